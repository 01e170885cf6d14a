/** From the loaded page to the first tick of the game. */
import type { Clip } from '../kit/clip.ts';
import { images } from '../kit/images.ts';
import { createClip } from '../kit/library.ts';
import { Loader } from '../kit/loader.ts';
import { player } from '../kit/sound.ts';
import { Stage } from '../kit/stage.ts';
import { startTicker } from '../kit/ticker.ts';
import { host } from '../platform/host.ts';
import { onOnline, onPress, startAds } from './ads.ts';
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
/** Not 'click': browsers send none while another finger is on the screen. */
const TAP = 'pointerup';

/** The pictures of the page's own covers, by the cover's id. They are loaded with the game's: later the network may be gone. */
const COVERS = [{ id: 'blackpatch', src: 'page/Bg_Pause.jpg' }, { id: 'portraitHint', src: 'page/portrait.png' }];

/**
 * Made once for the page, so a second attempt goes on with the same loader. It needs the covers
 * here because handleComplete takes their pictures out of images by id.
 */
const loader = new Loader('manifest.json', COVERS);

export function init(): void {
  document.body.classList.toggle('phone', isMobile);
  holdStill();
  // Browsers let a page sound only after a press or a key. In the capture phase these run before
  // the handlers of the element pressed, even if one of those stops the event.
  for (const event of ['pointerdown', 'pointerup', 'keydown']) document.addEventListener(event, () => player.wake(), true);
  document.addEventListener('pointerdown', onPress, true);
  host.phone.on('ready', onReady);
}

function onReady(): void {
  // Loading is handed to startAds as a callback and not called here. Pause and resume are heard
  // from this moment on, not before.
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
    // Cut off, not rounded: a share of 0.999 shows 99%, and 100% appears only at 1.
    await loader.load((share) => (line.textContent = `${Math.trunc(share * 100)}%`));
  } catch (error) {
    console.error(`The game could not be loaded: ${error}`);
    line.textContent = 'Tap to try again';
    const again = (): void => {
      line.textContent = 'Loading...';
      void loadAssets();
    };
    // The first tap removes the listener, so impatient tapping cannot start several loads side by
    // side. Another failure sets up a new one.
    document.addEventListener(TAP, again, { once: true });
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
  element('blackpatch')!.addEventListener(TAP, onTap);
  // The loaded image elements themselves move into the covers, no copies of them.
  for (const { id } of COVERS) element(id)!.prepend(Object.assign(images[id]!, { alt: '', draggable: false }) as HTMLImageElement);
  element('preloader')!.remove();
  show('animation_container', true);

  updateVolume();
  const music = playSound('WelcomeSound', true);
  music.volume = 0.2;
  hooks.onTitleMusic(music);

  // The fit follows a tenth of a second later, on a timer. The ticker comes last because each tick
  // needs the stage, with the root already on it.
  makeResponsive(stage);
  startTicker(TICKS_PER_SECOND, (time) => stage.tick(time));
}
