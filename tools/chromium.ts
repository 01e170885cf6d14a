/** The browser in which the page is tested, and the devices that it stands in for. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium as playwright } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

const chromium = (): string | undefined =>
  process.env['CHROMIUM'] ??
    (process.env['PATH'] ?? '').split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name))).find(existsSync);

export const DESKTOP: BrowserContextOptions = { viewport: { width: 1280, height: 720 } };

export const PHONE: BrowserContextOptions = {
  viewport: { width: 740, height: 360 },
  deviceScaleFactor: 3,
  hasTouch: true,
  isMobile: true,
  userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/126.0 Mobile Safari/537.36',
};

export const TABLET: BrowserContextOptions = { ...PHONE, viewport: { width: 1180, height: 820 }, deviceScaleFactor: 2 };

/** A browser without a window. */
export const launch = (args: string[] = []): Promise<Browser> => playwright.launch({ executablePath: chromium()!, args });

/** Debian's package can be installed by root alone; others are told what is missing. */
export function installChromium(): void {
  if (chromium()) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot) {
    console.log('Installing Chromium...');
    for (const args of [['update', '-qq'], ['install', '-y', '-qq', '--no-install-recommends', 'chromium']])
      spawnSync('apt-get', args, { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
  }
  if (chromium()) return;
  console.error('The page is tested in Chromium, which is not here. Install it, or name it in the variable CHROMIUM.');
  process.exit(1);
}
