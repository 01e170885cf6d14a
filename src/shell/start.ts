/** From the loaded page to the first tick of the game. */
import type { Clip } from '../kit/clip.ts';
import { createClip } from '../kit/library.ts';
import { loadManifest } from '../kit/loader.ts';
import { player } from '../kit/sound.ts';
import { Stage } from '../kit/stage.ts';
import { startTicker } from '../kit/ticker.ts';
import { host } from '../platform/host.ts';
import { onOnline, startAds } from './ads.ts';
import { isMobile } from './device.ts';
import { updateVolume } from './flags.ts';
import { hooks } from './hooks.ts';
import { onPause, onResume } from './life.ts';
import { element, holdStill, show } from './page.ts';
import { onTap } from './pause.ts';
import { keepUp } from './pointer.ts';
import { makeResponsive } from './scaling.ts';
import { playSound } from './sounds.ts';

declare global {
  /** The root symbol, and the stage that it stands on. */
  var exportRoot: Clip;
  var stage: Stage;
}

const TICKS_PER_SECOND = 24;

export function init(): void {
  document.body.classList.toggle('phone', isMobile);
  holdStill();
  for (const event of ['pointerdown', 'pointerup', 'keydown']) document.addEventListener(event, () => player.wake(), true);
  host.phone.on('ready', onReady);
}

function onReady(): void {
  const connect = (): void => {
    startAds(loadAssets);
    host.phone.on('pause', onPause);
    host.phone.on('resume', onResume);
    host.phone.on('online', onOnline);
  };
  setTimeout(connect, host.phone.device ? 0 : 1000);
}

async function loadAssets(): Promise<void> {
  const line = element('progress_count')!;
  try {
    await loadManifest('manifest.json', (share) => (line.textContent = `${Math.trunc(share * 100)}%`));
  } catch (error) {
    console.error(`Nothing could be loaded: ${error}`);
    line.textContent = 'Tap to try again';
    const again = (): void => {
      line.textContent = 'Loading...';
      void loadAssets();
    };
    document.addEventListener('click', again, { once: true });
    return;
  }
  handleComplete();
}

function handleComplete(): void {
  const canvas = element('canvas') as HTMLCanvasElement;
  globalThis.exportRoot = createClip('Velmora');
  globalThis.stage = new Stage(canvas);
  stage.addChild(exportRoot);
  stage.listen(canvas);
  keepUp(stage, exportRoot, canvas);
  stage.hovering = !isMobile;
  stage.onCursor = (hand) => canvas.classList.toggle('hand', hand);
  element('blackpatch')!.addEventListener('click', onTap);
  show('preloader', false);
  show('animation_container', true);

  updateVolume();
  const music = playSound('WelcomeSound', true);
  music.volume = 0.2;
  hooks.onTitleMusic(music);

  makeResponsive(stage);
  startTicker(TICKS_PER_SECOND, (time) => stage.tick(time));
}
