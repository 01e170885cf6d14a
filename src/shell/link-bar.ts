/** The link bar at the top of every screen. In the phone app only the maker's logo is left of it, and leads nowhere. */
import type { Clip } from '../kit/clip.ts';
import { isMobile } from './device.ts';

interface FullScreenButton extends Clip {
  fullScreen1: Clip;
  fullScreen2: Clip;
}

type LinkBar = Partial<Record<'BtnFacebook' | 'BtnYouTube' | 'BtnVQX' | 'moreBtn', Clip> & { fullScreenBtn: FullScreenButton }>;

const BUTTONS = ['BtnFacebook', 'BtnYouTube', 'BtnVQX', 'moreBtn', 'fullScreenBtn'] as const;

let bar: LinkBar = {};

/** To be called with each new screen or level. */
export function allBtnName(screen: Clip): void {
  bar = screen as LinkBar;
  for (const name of BUTTONS) {
    const button = bar[name];
    if (!button) continue;
    button.name = name;
    button.visible = name === 'BtnVQX';
    button.mouseEnabled = false;
  }
}

const isFullScreen = (): boolean => !!globalThis.document?.fullscreenElement;

/** Shows what a press on the full-screen button would do. */
export function toogleFullScreenBtn(full = isFullScreen()): void {
  const button = bar.fullScreenBtn;
  if (!button || isMobile) return;
  button.fullScreen1.visible = !full;
  button.fullScreen2.visible = full;
}

/** A press on one of the bar's buttons. Only a build that shows the full-screen button gets here with it. */
export function allBtnLinks(btnName: string): void {
  if (btnName !== 'fullScreenBtn' || !document.fullscreenEnabled) return;
  const full = isFullScreen();
  if (full && !isMobile) void document.exitFullscreen();
  else void document.documentElement.requestFullscreen();
  toogleFullScreenBtn(!full);
}
