/** Ads: has them loaded ahead of time, shows them, and gets over everything that the plug-in may answer. */
import type { AdType } from '../platform/ads.ts';
import { host } from '../platform/host.ts';
import { flags, updateVolume } from './flags.ts';
import { hooks } from './hooks.ts';
import { showBlackPatch } from './pause.ts';

/** By this name the plug-in is started as a whole; by an ad type's name it is made ready for that type again. */
const SDK = 'kidozSDK';

const RETRY = 15_000;
const NEXT_REWARD = 20_000;
const PATIENCE = 5_000;
const LONGEST_AD = 120_000;
/** An ad that comes at all covers the game after so long. */
const SLOWEST_AD = 5_000;

interface AdState {
  /** None is being loaded, and none waits to be shown. */
  canLoad: boolean;
  retry?: ReturnType<typeof setInterval> | undefined;
  /** What the plug-in says once it has been made ready for this type again. */
  initialised: string;
}

const ads: Record<AdType, AdState> = {
  interstitial: { canLoad: false, initialised: 'initInterstitial' },
  reward: { canLoad: false, initialised: 'initReward' },
};

let isSDK = false;
/** The ad that was to be shown and has not answered yet. */
let awaited: { since: number } | null = null;
let preload: (() => void) | null = null;

/** The game loads once the plug-in has answered, whatever it says. A silent one is not waited for. */
export function startAds(loadAssets: () => void): void {
  preload = loadAssets;
  initiatePlugin(SDK);
  setTimeout(firstAnswer, PATIENCE);
}

function firstAnswer(): boolean {
  const start = preload;
  preload = null;
  start?.();
  return start !== null;
}

export function initiatePlugin(sdk: string): void {
  host.ads.initialise(`init${sdk}`, onInitSDK, onInitSDKError);
}

function onInitSDK(response: string): void {
  const isFirst = firstAnswer();
  if (response === 'sdk initialized') {
    isSDK = true;
    ads.interstitial.canLoad = ads.reward.canLoad = true;
    if (!isFirst) loadAd('reward');
  }
  for (const type of ['interstitial', 'reward'] as const) {
    if (response !== ads[type].initialised) continue;
    ads[type].canLoad = true;
    loadAd(type);
  }
}

function onInitSDKError(error: string): void {
  firstAnswer();
  if (error === 'Init SDK Errror') isSDK = false;
  else console.warn(`The ad plug-in did not start: ${error}`);
}

/** Asks for an ad to be ready later, unless one is. */
export function loadAd(type: AdType): void {
  const ad = ads[type];
  if (!isSDK) return initiatePlugin(SDK);
  if (!ad.canLoad) return;
  ad.canLoad = false;
  host.ads.load(
    type,
    (response) => {
      if (response !== 'ready') return;
      ad.canLoad = false;
      clearInterval(ad.retry);
    },
    (error) => {
      ad.canLoad = true;
      if (error === 'not initialised') initiatePlugin(type);
      else if (error === 'failed' || error === 'no offers') offerCheckTimer(type);
      else console.warn(`No ${type} ad: ${error}`);
    },
  );
}

/** Asks again every now and then, while nothing else goes on. */
function offerCheckTimer(type: AdType): void {
  const ad = ads[type];
  clearInterval(ad.retry);
  ad.retry = setInterval(() => {
    if (!flags.Paused && !flags.isAdPlaying && checkConnection()) loadAd(type);
  }, RETRY);
}

export function showAd(type: AdType): void {
  if (type === 'reward') hooks.levelupLockUnlock();
  if (!isSDK) return initiatePlugin(SDK);
  flags.isAdPlaying = true;
  const ad = (awaited = { since: Date.now() });
  // The levels stand still while an ad is up: one that never reports its end must not hold them for good.
  const giveUp = setTimeout(over, LONGEST_AD);
  function over(): void {
    clearTimeout(giveUp);
    if (awaited === ad) endWait();
  }
  host.ads.show(
    type,
    (response) => {
      over();
      if (response !== 'closed') return;
      ads[type].canLoad = true;
      onClosed[type]();
    },
    (error) => {
      over();
      ads[type].canLoad = true;
      if (error === 'not initialised') initiatePlugin(type);
      else if (error === 'not loaded') loadAd(type);
    },
  );
}

/** A press has reached the game, so no ad covers it. */
export function onPress(): void {
  if (awaited && Date.now() - awaited.since >= SLOWEST_AD) endWait();
}

function endWait(): void {
  awaited = null;
  flags.isAdPlaying = false;
  updateVolume();
}

const onClosed: Record<AdType, () => void> = {
  interstitial() {
    hooks.callUnpause();
    showBlackPatch(false);
  },
  reward: () => setTimeout(loadAd, NEXT_REWARD, 'reward'),
};

const checkConnection = (): boolean => host.phone.connection !== 'none';

/** The network is back. */
export function onOnline(): void {
  if (!isSDK) initiatePlugin(SDK);
  else if (ads.reward.canLoad) setTimeout(loadAd, 5000, 'reward');
}
