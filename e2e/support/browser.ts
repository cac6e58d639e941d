import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const NAMES = ['google-chrome', 'google-chrome-stable', 'chromium', 'chromium-browser', 'chrome'];
const APPS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const installedBrowser = () =>
  process.env.CHROME_PATH ??
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => NAMES.map(name => join(folder, name)))
    .concat(APPS)
    .find(existsSync);

/** An installed Chrome, else the one that comes inside an npm package (Linux only). */
export const launchBrowser = async (): Promise<Browser> => {
  const installed = installedBrowser();
  if (installed) return chromium.launch({ executablePath: installed });

  // Makes the package unpack the libraries that a bare Linux lacks. Must be set before it loads.
  process.env.AWS_LAMBDA_JS_RUNTIME = 'nodejs20.x';
  const { default: packed } = await import('@sparticuz/chromium');
  return chromium.launch({
    executablePath: await packed.executablePath(),
    args: packed.args.filter(arg => arg !== '--single-process'),
  });
};
