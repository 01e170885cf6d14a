/** The ad plug-in of the app that hosts the game. */

export type AdType = 'interstitial' | 'reward';

type Answer = (text: string) => void;

/** Each request is answered once, later, with a text to one of the two handlers. */
export interface AdPlugin {
  initialise(message: string, success: Answer, failure: Answer): void;
  load(type: AdType, success: Answer, failure: Answer): void;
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
