/** The ad plug-in of the app that hosts the game. */

export type AdType = 'interstitial' | 'reward';

type Answer = (text: string) => void;

/** Each request is answered once, later, with a text to one of the two handlers. The texts count letter for letter. */
export interface AdPlugin {
  /**
   * The message is "initkidozSDK" to start the plug-in, and "initinterstitial" or "initreward" to make it ready for that
   * type again. The game begins to load with the first answer, whatever it says, or after five seconds without one.
   *
   * Success:
   * - "sdk initialized": it has started. Until it has said so it is asked for no ad, but is started again whenever the
   *   game would load or show one, and when the network comes back.
   * - "initInterstitial", "initReward": it is ready for that type again, and one is loaded.
   * - Any other text, such as "ok", leads to nothing: the plug-in does not count as started.
   *
   * Failure:
   * - "Init SDK Errror", with its three r: it does not count as started, even if it did before.
   * - Any other text is written to the console.
   */
  initialise(message: string, success: Answer, failure: Answer): void;
  /**
   * A rewarded ad is asked for 10 seconds into a level, an interstitial 5 seconds after Next has led on. After any
   * success no other of that type is loaded until this one has been shown.
   *
   * Success:
   * - "ready": it waits to be shown, and the asking again ends.
   *
   * Failure:
   * - "not initialised": the plug-in is made ready for that type again.
   * - "failed", "no offers": it is asked again every 15 seconds, while there is a network, no pause and no ad.
   * - Any other text ("null adtype", "invalid adtype", "busy thread") is written to the console.
   */
  load(type: AdType, success: Answer, failure: Answer): void;
  /**
   * The rewarded ad is shown for a tap on the locked Next, which opens whatever comes of it; the interstitial for Play
   * again. The levels stand still until any answer, a press that reaches the game after five seconds, or for two minutes.
   *
   * Success:
   * - "closed": it is over, and another may be loaded. The next rewarded one is, 20 seconds later.
   * - After any other text no ad of that type is loaded again.
   *
   * Failure:
   * - "not initialised": the plug-in is made ready for that type again.
   * - "not loaded": one is loaded, for the next time.
   * - Any other text leads to nothing more.
   */
  show(type: AdType, success: Answer, failure: Answer): void;
}

const SHOWN_FOR = 100;

/** Stands in where there is no plug-in: answers as one would, and its ads are over in a moment. */
export function noAds(): AdPlugin {
  const loaded = new Set<AdType>();
  const later = (answer: Answer, text: string, time = 0): void => void setTimeout(answer, time, text);
  return {
    initialise(message, success) {
      const answers: Record<string, string> = { initinterstitial: 'initInterstitial', initreward: 'initReward' };
      later(success, answers[message] ?? 'sdk initialized');
    },
    load(type, success) {
      loaded.add(type);
      later(success, 'ready');
    },
    show(type, success, failure) {
      if (loaded.delete(type)) later(success, 'closed', SHOWN_FOR);
      else later(failure, 'not loaded');
    },
  };
}
