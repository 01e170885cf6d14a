/** The phone's side of the app that hosts the game. */

export type PhoneEvent = 'ready' | 'pause' | 'resume' | 'online' | 'offline';

export interface PhoneBridge {
  /** What the bridge knows of the device; may still be missing when it is ready. */
  readonly device?: object | undefined;
  /** The kind of network, 'none' without one. */
  readonly connection: string;
  /** 'ready' also reaches those who ask after it has happened. */
  on(event: PhoneEvent, listener: () => void): void;
}

/** A plain browser is ready at once; its page is paused while it can't be seen. */
export function browserPhone(page: Window | undefined = globalThis.window): PhoneBridge {
  return {
    device: {},
    get connection() {
      return page?.navigator.onLine === false ? 'none' : 'unknown';
    },
    on(event, listener) {
      if (event === 'ready') queueMicrotask(listener);
      else if (event === 'online' || event === 'offline') page?.addEventListener(event, listener);
      else page?.document.addEventListener('visibilitychange', () => page.document.hidden === (event === 'pause') && listener());
    },
  };
}
