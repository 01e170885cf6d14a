/** The bubbles in which Pimsy, her mother and the friends ask for things. */
import type { Clip } from '../kit/clip.ts';
import { pointHand } from './hand.ts';
import type { Labels } from './labels.ts';
import type { BubbleName } from './stages.ts';
import { game } from './state.ts';

/** A request has to say whose words it uses; a level's `cast.ts` does that once for all its figures. */
type Unsaid = { [whose in keyof Labels]: never };

/** Pimsy asks: the picture changes at once, the bubble comes up five ticks later. */
export function showHint<L extends Labels = Unsaid>(label: L['hint']): void {
  game.hintBubble = true;
  game.currentStep!.hint.hint.gotoAndStop(label);
}

/** Her mother asks, at once. */
export function showMHint<L extends Labels = Unsaid>(label: L['mhint']): void {
  openBubble('mhint', label);
}

/** One of the friends asks, at once. */
export function showOHint<L extends Labels = Unsaid>(label: L['ohint']): void {
  openBubble('ohint', label);
}

/** Pimsy thinks aloud: her bubble comes up without waiting. */
export function showThought<L extends Labels = Unsaid>(label: L['hint']): void {
  openBubble('hint', label);
}

function openBubble(whose: BubbleName, label: string): void {
  const bubble = game.currentStep![whose]!;
  bubble.visible = true;
  bubble.gotoAndPlay(1);
  bubble.hint.gotoAndStop(label);
}

/** Beside whoever asks. A bubble stays where it was put, and turned as it was, until it is moved again. */
export function moveTo(bubble: Clip, x: number, y: number): void {
  bubble.x = x;
  bubble.y = y;
}

/** Its tail to the other side. */
export function flip(bubble: Clip): void {
  bubble.scaleX *= -1;
}

const BUBBLE_DELAY = 5;

/** Counts towards Pimsy's bubble and brings it up. */
export function bubbleDelay(): void {
  if (!game.hintBubble || ++game.orderWait < BUBBLE_DELAY) return;
  game.orderWait = 0;
  game.hintBubble = false;
  const { hint } = game.currentStep!;
  hint.visible = true;
  hint.gotoAndPlay(2);
}

/** Called by Pimsy's bubbles when they are fully open. */
export function actHint_step1(): void {
  game.pimsyHintCalled = true;
  pointHand();
}

export const actHint_step2 = actHint_step1;
export const actHint_step4 = actHint_step1;

export function actHint_step3(): void {
  // Nobody should grow tense over breakfast on its way.
  if (game.currentStep!.hint.hint.currentLabel !== 'h_tray') game.pimsyHintCalled = true;
  pointHand();
}

/** Called by the friends' bubble when it is fully open. */
export function actOtherHint(): void {
  game.frndresponseTime = 0;
  game.frndHintCalled = true;
  pointHand();
}

/** Called by the mother's bubbles when they are fully open. */
export const SetHand1 = pointHand;
export const SetHand2 = pointHand;
