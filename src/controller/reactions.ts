/**
 * While nothing happens, whoever waits for the child grows impatient: Pimsy looks up, grows tense, sobs, and calms
 * down a little. A friend on stage does the same, with a voice of their own.
 */
import type { Clip } from '../kit/clip.ts';
import { presentLevel } from './levels.ts';
import { game, hush, pimsyMoods, sound, type Voice } from './state.ts';

/** From a label, or any that contains it where the same outfit or thing in hand has frames for all moods, to a label or so many frames on. */
interface Step {
  at?: string;
  having?: string;
  to: 'normal' | 'watch' | 'tense' | 'sobbing' | 1 | -1;
  /** Only once the request has been shown in full. */
  asked?: true;
}

const upset: readonly Step[] = [
  { at: 'tense', to: 'sobbing', asked: true },
  { at: 'sobbing', to: 'tense' },
  { having: 'Expnormal', to: 1, asked: true },
  { having: 'Exptense', to: 1 },
  { having: 'Expsobbing', to: -1 },
];

const pimsySteps: readonly Step[] = [
  { at: 'normal', to: 'watch' },
  { at: 'watch', to: 'tense', asked: true },
  { at: 'watch', to: 'normal' },
  { at: 'lookcostume', to: 'tense', asked: true },
  { at: 'cry', to: 'sobbing' },
  { having: 'AllExpnormal', to: 1 },
  { having: 'AllExpwatch', to: 1, asked: true },
  { having: 'AllExpwatch', to: -1 },
  { having: 'AllExpcry', to: -1 },
  ...upset,
];

const friendSteps: readonly Step[] = [
  { at: 'normal', to: 'tense', asked: true },
  { at: 'lookleft', to: 'tense', asked: true },
  ...upset,
];

const FRIEND_PATIENCE = 150;

export function babyReaction(): void {
  const who = game.currentBaby;
  if (who && game.responseTime >= (presentLevel().patience ?? 130)) {
    if (react(who, pimsySteps, game.pimsyHintCalled)) speak(who, pimsyVoices);
    game.responseTime = 0;
  }
  game.responseTime++;
}

export function friendReaction(): void {
  const who = game.currentFriend;
  if (who && game.frndresponseTime >= FRIEND_PATIENCE) {
    react(who, friendSteps, game.frndHintCalled);
    const voices = friendVoices[friendNamed(who.name)!];
    if (voices) speak(who, voices);
    game.frndresponseTime = 0;
  }
  game.frndresponseTime++;
}

function react(who: Clip, steps: readonly Step[], asked: boolean): boolean {
  const label = who.currentLabel ?? '';
  const step = steps.find((one) => (one.at ? label === one.at : label.includes(one.having!)) && (asked || !one.asked));
  if (!step) return false;
  who.gotoAndStop(typeof step.to === 'number' ? who.currentFrame + step.to : step.to);
  return true;
}

interface Voices {
  watch?: Voice;
  tense: Voice;
  sobbing: Voice;
}

const pimsyVoices: Voices = {
  watch: ['WatchSound', 'watchSND'],
  tense: ['TensedSound', 'tenseSND'],
  sobbing: ['SobSound', 'sobbingSND', true],
};

/** Akito lends his voice to the two other boys. */
const friendVoices: Record<string, Voices> = {
  mia: { tense: ['MiaTense', 'miaTensedSND'], sobbing: ['MiaSob', 'miaSobbingSND'] },
  layla: { tense: ['LaylaTense', 'laylaTensedSND'], sobbing: ['LaylaSob', 'laylasobbingSND'] },
  jas: { tense: ['JasTense', 'jasTensedSND'], sobbing: ['JasSob', 'jasSobbingSND'] },
  akito: { tense: ['AkitoTense', 'akitoTensedSND'], sobbing: ['AkitoSob', 'akitoSobbingSND'] },
  liam: { tense: ['AkitoTense', 'liamTensedSND'], sobbing: ['AkitoSob', 'liamSobbingSND'] },
  jake: { tense: ['AkitoTense', 'jackTensedSND'], sobbing: ['AkitoSob', 'jackSobbingSND'] },
};

const friendNamed = (name: string): string | undefined => Object.keys(friendVoices).find((friend) => name.includes(friend));

/** Entering a mood silences the others, so the voice comes after the step. */
function speak(who: Clip, voices: Voices): void {
  const label = who.currentLabel!;
  const mood = (['watch', 'tense', 'sobbing'] as const).find((one) => label === one || label.includes(`Exp${one}`));
  const voice = mood && voices[mood];
  if (voice) sound(...voice);
}

/** Whoever is carried keeps quiet. */
export function hushCarried(): void {
  const { dragObject, currentStep } = game;
  if (!dragObject || dragObject === currentStep!.Dobject) return;
  if (dragObject === currentStep!.Dbaby) return hush(...pimsyMoods);
  if (dragObject !== currentStep!.Dchar) return;
  const who = dragObject.currentLabel!;
  if (who === 'pimsy') hush(...pimsyMoods);
  else if (friendVoices[who]) hush(friendVoices[who].tense[1]!, friendVoices[who].sobbing[1]!);
}
