import { build } from 'esbuild';
import { resolve } from 'node:path';
import type { Page } from 'playwright-core';

import { launchBrowser } from '#/e2e/support/browser';

const ROOT = resolve(__dirname, '../..');
const PAGE = 'https://drawing.test/';

type Options = { width?: number; height?: number; scale?: number };

/** Runs a piece of the app's own drawing code (TSX) in a headless browser. Where it failed, `close` throws. */
export async function openDrawing(
  source: string,
  { width = 800, height = 600, scale = 1 }: Options = {},
): Promise<{ page: Page; close: () => Promise<void> }> {
  const bundle = await build({
    stdin: {
      contents: `import './scripts/drawing/brand';\n${source}`,
      loader: 'tsx',
      resolveDir: ROOT,
    },
    bundle: true,
    write: false,
    format: 'iife',
    jsx: 'automatic',
    define: {
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      __DEV__: 'false',
      global: 'globalThis',
    },
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    mainFields: ['browser', 'module', 'main'],
    loader: { '.png': 'dataurl', '.js': 'jsx', '.ttf': 'empty' },
    logLevel: 'error',
  });

  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  let failure: Error | undefined;
  page.on('pageerror', error => {
    failure ??= error;
  });
  // Only a secure page has the video encoders.
  const body =
    '<!doctype html><meta charset="utf-8"><body style="margin:0"><div id="root"></div></body>';
  await page.route(PAGE, route => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(PAGE);
  await page.addScriptTag({ content: bundle.outputFiles[0].text });
  const close = async () => {
    await browser.close();
    if (failure) throw failure;
  };
  return { page, close };
}
