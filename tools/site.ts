/** The built game on a free port, and a browser to visit it with. */
import type { Browser } from 'playwright-core';
import { launch } from './chromium.ts';
import { serve } from './serve.ts';

export interface Site {
  browser: Browser;
  url: string;
  close(): Promise<void>;
}

export async function openSite(): Promise<Site> {
  const [browser, { server, url }] = await Promise.all([launch(), serve(0)]);
  return { browser, url, close: () => browser.close().finally(() => server.close()) };
}
