/** The built page in a browser, as a child's device shows it. */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, afterEach, before, test } from 'node:test';
import type { BrowserContextOptions, Page, Route } from 'playwright-core';
import { DESKTOP, launch, PHONE } from '../tools/chromium.ts';
import { download } from '../tools/download.ts';
import { root } from '../tools/folders.ts';
import { openSite, type Site } from '../tools/site.ts';
import { pageWith } from './bundle.ts';

/**
 * One server and one browser serve nearly the whole file, and each test opens its own page in
 * them.
 */
let site: Site;
/**
 * Page errors from all devices gather here, even those that no test waits for.
 */
const errors: Error[] = [];

// The hook waits for the assignment, so no test can read site before it is set.
before(async () => void (site = await openSite()));
after(() => site.close());
// splice empties the list while reading it, so an error fails the test in which it occurred and
// not the next ones too.
afterEach(() => assert.deepEqual(errors.splice(0), []));

/** Opens nothing yet: a test may first change what the page will meet. */
async function device(options: BrowserContextOptions): Promise<Page> {
  // A new context for each device keeps storage, routes and the offline switch of one test away
  // from the others.
  const page = await (await site.browser.newContext(options)).newPage();
  page.on('pageerror', (error) => errors.push(error));
  // The first gain of all is the one that everything sounds through.
  await page.addInitScript(() => {
    // The browser's own method is fetched before it is replaced; the replacement calls it with the
    // same context and merely remembers the result.
    const { createGain } = AudioContext.prototype;
    AudioContext.prototype.createGain = function() {
      const gain = createGain.call(this);
      // Only the first gain is kept, and later ones leave it alone. If the game made another gain
      // before its main one, the volume checks would read the wrong node.
      (globalThis as any).master ??= gain;
      return gain;
    };
  });
  return page;
}

/**
 * The stage starts at scale 1 and gets another once it is fitted to the window. A viewport that
 * happened to give exactly 1 would wait here until the timeout.
 */
const started = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => 'stage' in globalThis && stage.scaleX !== 1, null, { timeout: 30_000 });
/**
 * The browser holds a gain as a 32-bit float, so .0001 does not read back exactly. Rounding to
 * four places makes the comparison with 0.0001 possible.
 */
const volume = (page: Page): Promise<number> => page.evaluate(() => +(globalThis as any).master.gain.value.toFixed(4));
/**
 * Eight numbers in a fixed order: the canvas's own pixels, its box on the page, then the scale of
 * the stage. The expected lists below follow this order.
 */
const canvas = (page: Page): Promise<number[]> =>
  page.evaluate(() => {
    const { width, height } = stage.canvas!;
    const box = stage.canvas!.getBoundingClientRect();
    return [width, height, box.left, box.top, box.width, box.height, stage.scaleX, stage.scaleY].map((value) => +value.toFixed(3));
  });
const turnedAway = (page: Page, hidden: boolean): Promise<void> =>
  page.evaluate((value) => {
    // The property has to be configurable, or the second call, which turns the page back, would
    // throw. The event is sent by hand because redefining the value does not trigger it.
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

/** Sooner, for tests that look at no picture and hear no sound. */
async function startWithoutAssets(page: Page): Promise<void> {
  // The route must be in place before the page is opened, or the real manifest might be fetched
  // first.
  await page.route('**/manifest.json', (route) => route.fulfill({ json: { manifest: [] } }));
  await page.goto(site.url);
  await started(page);
}

/** Presses a button of the screen that stands, where it stands. */
async function click(page: Page, button: string): Promise<void> {
  // The last child of exportRoot is taken as the current screen. Its 800 by 480 units are mapped
  // to the canvas's box: with a box 1200 wide starting at 40, x = 400 is pressed at 640.
  const at = await page.evaluate((name) => {
    const { x, y } = (exportRoot.children.at(-1) as any)[name].localToGlobal(0, 0);
    const box = stage.canvas!.getBoundingClientRect();
    return { x: box.left + (x / 800) * box.width, y: box.top + (y / 480) * box.height };
  }, button);
  await page.mouse.click(at.x, at.y);
}

async function tapBesideThumb(page: Page): Promise<void> {
  // Playwright's own tap makes a single touch, so the two points are sent over the DevTools
  // protocol.
  const screen = await page.context().newCDPSession(page);
  const [thumb, finger] = [{ id: 1, x: 20, y: 300 }, { id: 2, x: 400, y: 200 }];
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [thumb, finger] });
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [finger] });
}

test('the whole download is at most 13 MB', () => assert.ok(download() <= 13, `${download()} MB`));

test('a bad address is refused, and the server goes on', async () => {
  const answers: number[] = [];
  // The slash in the fifth path is escaped so that fetch does not resolve the dots itself and the
  // server sees the path as written. The 200 for game.js at the end shows that the server still
  // answers after five refusals.
  for (const path of ['/', '/:99999/', 'images', '%00', '..%2fpackage.json', 'game.js'])
    answers.push((await fetch(site.url + path)).status);
  assert.deepEqual(answers, [400, 400, 404, 404, 404, 200]);
});

test('a desktop loads everything, plays, pauses and goes on', async () => {
  const page = await device(DESKTOP);
  await page.addInitScript(() => {
    // The loading line is recorded from inside the page, since it may change faster than a test
    // could ask for it. The first entry is the text the page comes with, and one is added whenever
    // it is replaced.
    const lines: string[] = ((globalThis as any).lines = []);
    addEventListener('DOMContentLoaded', () => {
      const line = document.getElementById('progress_count')!;
      lines.push(line.textContent!);
      new MutationObserver(() => lines.push(line.textContent!)).observe(line, { childList: true });
    });
  });
  await page.goto(site.url);
  await started(page);
  const lines = await page.evaluate((): string[] => (globalThis as any).lines);
  assert.equal(lines[0], 'Loading...');
  assert.ok(lines.slice(1).every((line) => /^\d+%$/.test(line)));
  assert.equal(lines.at(-1), '100%');
  // Both scales agree with the size: 800 × 1.5 = 1200 and 480 × 1.5 = 720.
  assert.deepEqual(await canvas(page), [1200, 720, 40, 0, 1200, 720, 1.5, 1.5]);
  assert.equal(await volume(page), 1);

  // As a browser keeps it that waits for a touch; this one may not.
  await page.evaluate(() => (globalThis as any).master.context.suspend());
  await click(page, 'BtnPlay');
  await page.waitForFunction(() => (globalThis as any).master.context.state === 'running');
  // click presses whatever screen is on top, so each press has to wait until the new screen, known
  // by one of its parts, is there.
  await page.waitForFunction(() => 'BtnStart' in exportRoot.children.at(-1)!);
  await click(page, 'BtnStart');
  await page.waitForFunction(() => 'bighand' in exportRoot.children.at(-1)!);
  await turnedAway(page, true);
  assert.ok(await page.isVisible('#blackpatch'));
  assert.equal(await volume(page), 0.0001);
  // Coming back is not enough: the sound stays down until the cover is tapped. The short wait
  // gives a volume that rises by itself time to show.
  await turnedAway(page, false);
  await page.waitForTimeout(50);
  assert.equal(await volume(page), 0.0001);
  // Upright and back again: the hint must come and go with the shape of the window, while the
  // cover stays until it is tapped.
  for (const [width, height, state] of [[720, 1280, 'visible'], [1280, 720, 'hidden']] as const) {
    await page.setViewportSize({ width, height });
    await page.waitForSelector('#portraitHint', { state });
  }
  assert.ok(await page.isVisible('#blackpatch'), 'turning the device has taken the cover away');
  await page.click('#blackpatch');
  assert.ok(await page.isHidden('#blackpatch'));
  assert.equal(await volume(page), 1);
});

test("with the README's host the game starts, and takes 24 ticks a second on a slow screen and on a fast one", async () => {
  const page = await device(PHONE);
  // The first js block of the README is run as it stands, so the example there is tested too.
  // Without such a block the match is null and the test throws.
  await page.addInitScript(/```js\n(.*?)```/s.exec(readFileSync(`${root}README.md`, 'utf8'))![1]!);
  await startWithoutAssets(page);
  const ticks = await page.evaluate(async () => {
    // The ticker asks for its next frame, and from then on gets its frames from here.
    const frame = await new Promise<FrameRequestCallback>((asked) => (globalThis.requestAnimationFrame = (next) => (asked(next), 0)));
    let [time, count] = [performance.now(), 0];
    // The game itself stands still; only the calls that the ticker makes are counted.
    stage.tick = () => void count++;
    return [60, 144].map((perSecond) => {
      count = 0;
      // Ten seconds are played for each rate, 600 frames at 60 and 1440 at 144. The count is
      // divided by ten and rounded, so 235 to 244 ticks pass as 24.
      for (let shown = 0; shown < 10 * perSecond; shown++) frame(time += 1000 / perSecond);
      return Math.round(count / 10);
    });
  });
  assert.deepEqual(ticks, [24, 24]);
});

test('what follows the pointer is drawn between ticks, but nothing that a press has only half changed', async () => {
  const page = await device(DESKTOP);
  await startWithoutAssets(page);
  await page.evaluate(() => {
    // With an empty tick, no regular drawing can hide what is drawn between ticks.
    stage.tick = () => {};
    stage.drawChanges = () => ((globalThis as any).drawn = ((globalThis as any).drawn ?? 0) + 1);
  });
  // Three frames are let pass before the count is read, so a drawing that waits for the next frame
  // is included. If nothing was ever drawn, the value is undefined and the check for more than
  // zero fails.
  const drawn = (): Promise<number> => page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    return (globalThis as any).drawn;
  });
  await page.mouse.move(400, 300);
  const before = await drawn();
  assert.ok(before > 0);
  await page.mouse.down();
  // This move happens while the button is down, so the count must stay where it was.
  await page.mouse.move(300, 300);
  assert.equal(await drawn(), before);
});

test('a phone is filled to the edge, and silent and covered while it is held upright', async () => {
  const page = await device(PHONE);
  await startWithoutAssets(page);
  // Here the two scales differ, 2220 / 800 = 2.775 and 1080 / 480 = 2.25: the picture is stretched
  // to fill the screen. The canvas has three pixels for each one of its box.
  assert.deepEqual(await canvas(page), [2220, 1080, 0, 0, 740, 360, 2.775, 2.25]);

  await page.setViewportSize({ width: 360, height: 740 });
  await page.waitForSelector('#portraitHint', { state: 'visible' });
  assert.equal(await volume(page), 0.0001);
  await page.setViewportSize({ width: 740, height: 360 });
  await page.waitForSelector('#portraitHint', { state: 'hidden' });
  assert.equal(await volume(page), 1);
});

test('whatever the game needs and does not get, the page offers to try again, and a tap beside a resting thumb counts', async () => {
  // The real answer is fetched and passed on with only the first half of its body, so it looks
  // like a success that ended too soon.
  const cutShort = async (route: Route): Promise<void> => {
    const response = await route.fetch();
    const body = await response.body();
    await route.fulfill({ response, body: body.subarray(0, body.length >> 1) });
  };
  // The script is missing, cut, empty or never answered, and the pictures arrive damaged. The
  // handler that does nothing leaves its request open, so the page must give up on it by its own
  // patience.
  const faults: [file: string, fault: (route: Route) => unknown][] = [
    ['manifest.json', (route) => route.abort()],
    ['game.js', (route) => route.abort()],
    ['game.js', cutShort],
    ['game.js', (route) => route.fulfill({ body: '' })],
    ['game.js', () => {}],
    ['_127.png', cutShort],
    ['Bg_Pause.jpg', cutShort],
  ];
  // The cases run side by side, since some of them consist mainly of waiting. Each has its own
  // device, so their routes don't mix.
  await Promise.all(faults.map(async ([file, fault]) => {
    const page = await device(PHONE);
    // One picture is listed, so that the case with a damaged _127.png has something to load.
    // Playwright asks the route added last first, so the fault below takes precedence over this
    // one, even for manifest.json.
    await page.route('**/manifest.json', (route) => route.fulfill({ json: { manifest: [{ src: 'images/_127.png', id: '_127' }] } }));
    // As browsers do that make the best of a broken picture.
    await page.addInitScript(
      'const unpack = createImageBitmap; createImageBitmap = (file) => unpack(file).catch(() => unpack(new ImageData(1, 1)))',
    );
    await page.route(`**/${file}`, fault);
    await page.goto(site.url);
    await page.waitForSelector('text=Tap to try again');
    // Only the fault is removed, by naming its handler. The short manifest stays in force for the
    // second try.
    await page.unroute(`**/${file}`, fault);
    await tapBesideThumb(page);
    await started(page);
    await page.close();
  }));
});

test('the pause picture is there when the network has gone, and a resting thumb does not keep it up', async () => {
  const page = await device(PHONE);
  await startWithoutAssets(page);
  await page.context().setOffline(true);
  // The cover is shown directly, so the test depends on the picture alone and not on what makes
  // the game pause.
  await page.evaluate(() => document.getElementById('blackpatch')!.classList.remove('hidden'));
  // decode rejects if the picture can't be had, so one that was to be fetched only when first
  // shown would fail here.
  await page.$eval('#blackpatch img', (picture: HTMLImageElement) => picture.decode());
  await tapBesideThumb(page);
  await page.waitForSelector('#blackpatch', { state: 'hidden' });
});

test('what was drawn once, through a filter or with a shadow, outlives a loss of the graphics chip', async (t) => {
  // This test crashes the graphics process, so it gets a browser of its own. SwiftShader renders
  // in software, which lets the test run on machines without a graphics card.
  const withChip = await launch(['--enable-gpu', '--use-angle=swiftshader', '--ignore-gpu-blocklist']);
  t.after(() => withChip.close());
  const page = await pageWith(withChip, "export { canvases } from './src/kit/canvases.ts'", 'kit');
  // The kept canvas is filled and copied to a visible one, whose event will tell when graphics are
  // back. The closing promise makes evaluate wait for a frame, so that both have been drawn before
  // the crash.
  await page.evaluate(`
    globalThis.kept = kit.canvases.make(300, 300).getContext('2d');
    globalThis.shown = document.body.appendChild(document.createElement('canvas')).getContext('2d');
    kept.fillRect(0, 0, 300, 300);
    shown.drawImage(kept.canvas, 0, 0);
    globalThis.restored = new Promise((done) => (shown.canvas.oncontextrestored = done));
    new Promise(requestAnimationFrame)`);
  const system = await withChip.newBrowserCDPSession();
  // Where 2d canvases are not accelerated, a crash would take nothing from them and no restored
  // event might come, so the test is skipped.
  if ((await system.send('SystemInfo.getInfo')).gpu.featureStatus?.['2d_canvas'] !== 'enabled') return t.skip('no chip to lose');
  await system.send('Browser.crashGpuProcess');
  // The pixel is read only after the visible canvas has been restored. Filled black has an alpha
  // of 255, while a canvas that lost its content would give 0.
  assert.equal(await page.evaluate('restored.then(() => kept.getImageData(0, 0, 1, 1).data[3])'), 255);
});

test('back online, an ad plug-in that had failed is started again', async () => {
  const page = await device(PHONE);
  await page.addInitScript(() => {
    const asked: string[] = ((globalThis as any).asked = []);
    globalThis.velmoraHost = {
      ads: {
        initialise(message, _, failure) {
          asked.push(message);
          // The failure is reported after initialise has returned, as an answer from a real
          // plug-in would be.
          setTimeout(failure, 0, 'Init SDK Errror');
        },
        load() {},
        show() {},
      },
    };
  });
  await startWithoutAssets(page);
  // Going offline and back makes the browser send its online event. Two calls are expected in all,
  // the one at the start and the one after it.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await page.waitForFunction(() => (globalThis as any).asked.length === 2);
});
