/** The full screens between the levels. One stands at a time. */
import type { Clip } from '../kit/clip.ts';
import type { PointerInput } from '../kit/display.ts';
import { createClip } from '../kit/library.ts';
import { allBtnLinks, allBtnName, toogleFullScreenBtn } from '../shell/link-bar.ts';
import { pressable } from './stages.ts';
import { game } from './state.ts';

/** What a click on each button does. */
export type Actions<Buttons extends string> = { readonly [button in Buttons]: () => void };

interface Screen {
  clip: Clip;
  onClick(click: PointerInput): void;
  left?: (() => void) | undefined;
}

/**
 * Opening a screen overwrites this without closing the one before, so closeScreen has to come
 * first, or the old clip stays on the root with its listener.
 */
let currentScreen: Screen | null = null;

/** `elsewhere` hears clicks beside the buttons, `left` that the screen goes. */
export function openScreen<Buttons extends string>(
  clip: Clip & Record<Buttons, Clip>,
  actions: Actions<Buttons>,
  { elsewhere, left }: { elsewhere?: () => void; left?: () => void } = {},
): void {
  const names = Object.keys(actions) as Buttons[];
  const onClick = ({ name }: PointerInput): void => {
    // Own keys only, so that a clip named like an inherited method, such as "toString", is not
    // taken for a button. Other names go to the link bar, and a click without a name counts as
    // beside the buttons.
    if (Object.hasOwn(actions, name)) actions[name as Buttons]();
    else if (name) allBtnLinks(name);
    else elsewhere?.();
  };
  currentScreen = { clip, onClick, left };
  game.root.addChild(clip);
  allBtnName(clip);
  toogleFullScreenBtn();
  // The keys of `actions` are also the names of child clips, so a key without a clip would fail
  // here.
  pressable(clip, ...(names as never[]));
  clip.on('click', onClick);
}

export function closeScreen(): void {
  if (!currentScreen) return;
  const { clip, onClick, left } = currentScreen;
  // Cleared before `left` runs, so that `left` may open another screen without losing it here.
  currentScreen = null;
  clip.off('click', onClick);
  game.root.removeChild(clip);
  left?.();
}

export const newScreen = <Buttons extends string>(symbol: string): Clip & Record<Buttons, Clip> =>
  createClip<Clip & Record<Buttons, Clip>>(symbol);
