/** The shell between a phone, an ad plug-in and a game that only note what they are asked. */
import assert from 'node:assert/strict';
import { beforeEach, mock, test } from 'node:test';
import type { AdPlugin } from '../src/platform/ads.ts';
import type { PhoneBridge } from '../src/platform/phone.ts';
import { player } from '../src/kit/sound.ts';
import { classify } from '../src/shell/device.ts';
import { flags, updateVolume } from '../src/shell/flags.ts';
import { hooks } from '../src/shell/hooks.ts';

/** What was asked of the plug-in since the last look, and the ways to answer it. */
let asked: string[] = [];
/**
 * Calls wait here in the order they were made. The plug-in never answers by itself; a test does
 * that when it chooses.
 */
let answers: { success(text: string): void; failure(text: string): void }[] = [];
/**
 * Looking also empties the list, so each assertion sees only what was asked since the last one.
 */
const looked = (): string[] => asked.splice(0);
const note = (what: string): AdPlugin['load'] => (on, success, failure) => {
  asked.push(`${what} ${on}`);
  answers.push({ success, failure });
};
/**
 * The oldest open call is answered first. With none open this throws, so a test cannot answer what
 * was never asked.
 */
const succeed = (text: string): void => answers.shift()!.success(text);
const fail = (text: string): void => answers.shift()!.failure(text);

const phone = { device: {} as object | undefined, connection: 'wifi', on() {} } satisfies PhoneBridge;
// Static imports have run before this line. That is why ads.ts and life.ts are imported
// dynamically further down: they find the host in place.
globalThis.velmoraHost = {
  phone,
  ads: { initialise: note('initialise') as AdPlugin['initialise'], load: note('load'), show: note('show') },
};
// The hooks write into the same list as the plug-in, so the order between the two can be checked
// as well.
for (const hook of ['callPause', 'callUnpause', 'levelupLockUnlock'] as const) hooks[hook] = () => void asked.push(hook);

const wait = (seconds: number): void => mock.timers.tick(seconds * 1000);

type Ads = typeof import('../src/shell/ads.ts');
let ads: Ads;
/**
 * A new query makes a new module address, so ads.ts is evaluated again with its own fresh
 * variables. The flags and the player are shared by all copies.
 */
let copies = 0;
/** The ad glue as it is at page load. */
const loadAds = async (): Promise<Ads> => (await import(`../src/shell/ads.ts?${++copies}`)) as Ads;
/**
 * Loaded once, unlike ads.ts: whatever it remembers goes from one test to the next.
 */
const { onPause, onResume } = await import('../src/shell/life.ts');

// The timers are reset first, since enabling them twice throws, and faked before ads.ts is loaded,
// so that nothing it starts runs on the real clock. The lists are emptied after loading, and
// updateVolume brings the shared player in line with the restored flags.
beforeEach(async () => {
  mock.timers.reset();
  mock.timers.enable({ apis: ['setTimeout', 'setInterval', 'Date'] });
  ads = await loadAds();
  asked = [];
  answers = [];
  Object.assign(flags, { isSound: true, active: true, Paused: false, lockGame: false, gameMode: 'landscape', isAdPlaying: false });
  updateVolume();
});

/**
 * Brings the fresh copy to the state after a successful start, and drops the notes of it.
 */
const started = (): void => {
  ads.startAds(() => {});
  succeed('sdk initialized');
  looked();
};

test('the game loads once, whatever the plug-in answers and whether it does', async (t) => {
  t.mock.method(console, 'warn', () => {});
  const first: [string, () => void][] = [
    ['ready', () => succeed('sdk initialized')],
    ['no ads', () => fail('Init SDK Errror')],
    ['an unknown failure', () => fail('no service')],
    ['silence', () => wait(5)],
  ];
  // Each answer has to let the game load exactly once. A second start that succeeds, and ten more
  // seconds, must not load it again but do end in a request for a rewarded ad.
  for (const [name, answer] of first) {
    ads = await loadAds();
    answers = [];
    let loads = 0;
    ads.startAds(() => loads++);
    assert.equal(loads, 0, name);
    answer();
    assert.equal(loads, 1, name);
    ads.initiatePlugin('kidozSDK');
    // The newest call is answered, not the oldest: after silence the first one is still waiting in
    // the list.
    answers.at(-1)!.success('sdk initialized');
    wait(10);
    assert.equal(loads, 1, name);
    assert.equal(looked().at(-1), 'load reward', name);
  }
});

test('a plug-in that did not start is started again by every wish, and Next opens all the same', () => {
  ads.startAds(() => {});
  fail('Init SDK Errror');
  looked();
  ads.loadAd('interstitial');
  ads.showAd('reward');
  ads.onOnline();
  // One start for each of the three wishes. The hook between them comes from showAd, which lets
  // the player go on although no ad can be shown.
  assert.deepEqual(looked(), ['initialise initkidozSDK', 'levelupLockUnlock', 'initialise initkidozSDK', 'initialise initkidozSDK']);
  assert.equal(flags.isAdPlaying, false);
});

test('a load is asked for once, and again every 15 seconds after a failure, while nothing else goes on', () => {
  started();
  ads.loadAd('reward');
  ads.loadAd('reward');
  assert.deepEqual(looked(), ['load reward']);
  fail('no offers');
  wait(5);
  ads.loadAd('reward');
  fail('failed');
  looked();
  // The second failure came at 5 s and began the wait anew: at 19 s nothing has been asked, though
  // the first failure is more than 15 s old. The turn at 20 s falls into a pause and the one at 35
  // s into a lost connection; both pass without a request, and the one at 50 s loads.
  wait(14);
  assert.deepEqual(looked(), []);
  flags.Paused = true;
  wait(1);
  flags.Paused = false;
  phone.connection = 'none';
  wait(15);
  phone.connection = 'wifi';
  assert.deepEqual(looked(), []);
  wait(15);
  assert.deepEqual(looked(), ['load reward']);
  succeed('ready');
  // Once an ad is ready, neither time nor another wish asks for it again.
  wait(60);
  ads.loadAd('reward');
  assert.deepEqual(looked(), []);
  ads.loadAd('interstitial');
  // This failure leads to a start for that one type, and its success to the load that was wanted.
  fail('not initialised');
  succeed('initInterstitial');
  assert.deepEqual(looked(), ['load interstitial', 'initialise initinterstitial', 'load interstitial']);
});

test('what follows a shown ad', () => {
  started();
  const cases: ['interstitial' | 'reward', () => void, string[]][] = [
    ['interstitial', () => succeed('closed'), ['callUnpause']],
    ['interstitial', () => fail('not loaded'), ['load interstitial']],
    ['reward', () => fail('not loaded'), ['load reward']],
    ['reward', () => fail('not initialised'), ['initialise initreward']],
    ['reward', () => wait(120), []],
  ];
  for (const [type, answer, then] of cases) {
    // Drops calls the case before left open, such as the load after 'not loaded'; otherwise the
    // answer would go to that one instead of the show.
    answers = [];
    ads.showAd(type);
    assert.equal(flags.isAdPlaying, true);
    assert.deepEqual(looked(), type === 'reward' ? ['levelupLockUnlock', 'show reward'] : ['show interstitial']);
    answer();
    assert.equal(flags.isAdPlaying, false);
    assert.deepEqual(looked(), then);
  }
});

test('a press five seconds after a silent ad ends the wait, and its late answer does not end the next one', () => {
  started();
  ads.showAd('reward');
  // At 4.9 s a press changes nothing; at 5 s it ends the wait and brings the volume back.
  wait(4.9);
  ads.onPress();
  assert.equal(flags.isAdPlaying, true);
  wait(0.1);
  ads.onPress();
  assert.deepEqual([flags.isAdPlaying, player.volume], [false, 1]);
  ads.showAd('interstitial');
  // The queue still begins with the rewarded ad, so this is its late answer. The interstitial goes
  // on, and the press right after it comes too early to end that one.
  succeed('closed');
  ads.onPress();
  assert.equal(flags.isAdPlaying, true);
});

test('a device that resumes under a rewarded ad sounds again once the ad is closed; the next one is loaded later', () => {
  started();
  ads.showAd('reward');
  onPause();
  onResume();
  wait(0);
  // Resuming alone does not bring the sound back while the ad is up; closing it does. The next
  // load follows 20 s after that.
  assert.equal(player.volume, 0.0001);
  looked();
  succeed('closed');
  assert.equal(player.volume, 1);
  wait(19);
  assert.deepEqual(looked(), []);
  wait(1);
  assert.deepEqual(looked(), ['load reward']);
});

test('pause and resume', (t) => {
  onPause();
  assert.deepEqual([player.volume, ...looked()], [0.0001, 'callPause']);
  onResume();
  // Even with the device there, the sound returns by a timer, so the clock has to be ticked by
  // zero.
  wait(0);
  assert.equal(player.volume, 1);

  flags.gameMode = 'portrait';
  onPause();
  assert.deepEqual(looked(), []);

  // The device needs a moment: a pause that comes meanwhile counts.
  phone.device = undefined;
  // The phone is shared by all tests, so its device is put back even if this one fails.
  t.after(() => (phone.device = {}));
  onResume();
  onPause();
  // The pause came after the resume and wins: a whole second later the sound is still down. The
  // resume after it, with no pause following, takes half a second.
  wait(1);
  assert.equal(player.volume, 0.0001);
  onResume();
  wait(0.4);
  assert.equal(player.volume, 0.0001);
  wait(0.1);
  assert.equal(player.volume, 1);
});

test('devices', () => {
  const cases: [string, number, boolean, string][] = [
    ['Mozilla/5.0 (Linux; Android 14; Pixel 8)', 5, true, 'Android'],
    ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X)', 5, true, 'IOS'],
    ['Mozilla/5.0 (Linux; Android 9; like iPhone)', 5, true, 'IOS'],
    ['some iphone', 5, true, 'windows'],
    ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 0, false, 'windows'],
    ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 5, true, 'IOS'],
  ];
  // iPhone goes before Android when both are named. A Macintosh counts as IOS only with touch
  // points, since tablets of that make may call themselves one.
  for (const [userAgent, touchPoints, isMobile, detectDevice] of cases)
    assert.deepEqual(classify(userAgent, touchPoints), { isMobile, detectDevice }, userAgent);
});
