/** What kind of device the page runs on. */

export type Device = 'windows' | 'Android' | 'IOS';

export function classify(userAgent: string, touchPoints = 0): { isMobile: boolean; detectDevice: Device } {
  // An iPad's web view may call itself a Macintosh, which has no touch screen.
  const isPad = /Macintosh/.test(userAgent) && touchPoints > 1;
  return {
    isMobile: isPad || /iPhone|iPad|iPod|Android/i.test(userAgent),
    detectDevice: isPad || /iPad|iPhone|iPod/.test(userAgent) ? 'IOS' : /android/i.test(userAgent) ? 'Android' : 'windows',
  };
}

const { navigator } = globalThis;

export const { isMobile, detectDevice } = classify(navigator?.userAgent || navigator?.vendor || '', navigator?.maxTouchPoints);
