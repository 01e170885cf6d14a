/** Fits the stage to the window, sharp on fine screens, and hides it while the device is held upright. */
import type { Stage } from '../kit/stage.ts';
import { isMobile } from './device.ts';
import { flags, updateVolume } from './flags.ts';
import { show } from './page.ts';
import { showBlackPatch } from './pause.ts';

const WIDTH = 800;
const HEIGHT = 480;

/** Turning a device changes the window's size in several steps. */
const SETTLING = 100;

export function makeResponsive(stage: Stage): void {
  const resizeCanvas = (): void => void setTimeout(scale, SETTLING, stage);
  window.addEventListener('resize', resizeCanvas);
  resizeCanvas();
  // A device that is short of memory takes the canvas's picture away, above all while the app is in the background.
  stage.canvas!.addEventListener('contextrestored', () => stage.draw());
  document.addEventListener('visibilitychange', () => stage.draw());
}

/** Phones are filled to the edge, other windows keep the picture's proportions. The factors are canvas pixels to a stage point. */
function fit(width: number, height: number, ratio: number, fill: boolean): { scaleX: number; scaleY: number } {
  const x = width / WIDTH;
  const y = height / HEIGHT;
  return fill ? { scaleX: ratio * x, scaleY: ratio * y } : { scaleX: ratio * Math.min(x, y), scaleY: ratio * Math.min(x, y) };
}

function scale(stage: Stage): void {
  const { innerWidth, innerHeight, devicePixelRatio } = window;
  const { scaleX, scaleY } = fit(innerWidth, innerHeight, devicePixelRatio || 1, isMobile);
  Object.assign(stage.canvas!, { width: WIDTH * scaleX, height: HEIGHT * scaleY });
  Object.assign(stage, { scaleX, scaleY });
  // A canvas loses its picture with its size.
  stage.draw();
  turn(innerHeight > innerWidth ? 'portrait' : 'landscape');
}

function turn(mode: 'portrait' | 'landscape'): void {
  flags.gameMode = mode;
  flags.lockGame = mode === 'portrait';
  updateVolume();
  show('portraitHint', flags.lockGame);
  showBlackPatch(flags.Paused && !flags.lockGame);
}
