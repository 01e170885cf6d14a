/** The game's own modules for pages in a real browser. */
import { build } from 'esbuild';
import type { Browser, Page } from 'playwright-core';
import { root } from '../tools/folders.ts';

/** A script that puts what the source exports into one global. Its imports start from the project's folder. */
export async function bundle(source: string, globalName: string): Promise<string> {
  const { outputFiles } = await build({
    stdin: { contents: source, resolveDir: root },
    bundle: true,
    write: false,
    format: 'iife',
    globalName,
  });
  return outputFiles[0]!.text;
}

/** An empty page with such a global. */
export async function pageWith(browser: Browser, source: string, globalName: string): Promise<Page> {
  const page = await browser.newPage();
  await page.addScriptTag({ content: 'var __name = (named) => named' }); // tsx marks functions with it
  await page.addScriptTag({ content: await bundle(source, globalName) });
  return page;
}
