/** The app around the page. It may bring its own phone bridge and ad plug-in by setting `velmoraHost` before the game's script runs. */
import { type AdPlugin, noAds } from './ads.ts';
import { browserPhone, type PhoneBridge } from './phone.ts';

export interface Host {
  phone: PhoneBridge;
  ads: AdPlugin;
}

declare global {
  var velmoraHost: Partial<Host> | undefined;
}

export const host: Host = { phone: globalThis.velmoraHost?.phone ?? browserPhone(), ads: globalThis.velmoraHost?.ads ?? noAds() };
