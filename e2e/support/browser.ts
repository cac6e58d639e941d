import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { chromium, type LaunchOptions } from 'playwright-core';

const NAMES = ['google-chrome', 'google-chrome-stable', 'chromium', 'chromium-browser', 'chrome'];
const APPS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

const installedBrowser = () =>
  process.env.CHROME_PATH ??
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => NAMES.map(name => join(folder, name)))
    .concat(APPS)
    .find(existsSync);

/** In the package itself: a new version is unpacked anew, and no other user of the machine is in its way. */
const UNPACKED = join(__dirname, '../../node_modules/@sparticuz/chromium/unpacked');

const usualFolder = tmpdir();

/** The package unpacks into the temporary folder, and expects all there. */
const withTemporaryFolder = async <T>(folder: string, run: () => Promise<T>) => {
  process.env.TMPDIR = folder;
  return run().finally(() => (process.env.TMPDIR = usualFolder));
};

/** The package's fonts are looked for in /tmp, wherever it has unpacked them. */
const pointToFonts = (folder: string) => {
  const file = join(folder, 'fonts/fonts.conf');
  writeFileSync(file, readFileSync(file, 'utf8').replaceAll('>/tmp/fonts', `>${UNPACKED}/fonts`));
};

/**
 * As the package unpacks the browser, Linux maps it in pages of two megabytes. In a virtual machine it then takes a
 * sixth more time for everything.
 */
const copyAnew = (file: string) => {
  copyFileSync(file, `${file}.copy`);
  renameSync(`${file}.copy`, file);
};

/**
 * An installed Chrome, else the one that comes inside an npm package. That one is unpacked at the first call after an
 * installation: call this before starting several processes, or each of them unpacks it.
 */
export const prepareBrowser = async (): Promise<LaunchOptions> => {
  const installed = installedBrowser();
  if (installed) return { executablePath: installed };
  if (process.platform !== 'linux' || process.arch !== 'x64')
    throw new Error('No Chrome was found: install it, or name its file in CHROME_PATH.');

  // Makes the package unpack the libraries that a bare Linux lacks. Must be set before it loads.
  process.env.AWS_LAMBDA_JS_RUNTIME = 'nodejs20.x';
  const { default: packed } = await withTemporaryFolder(
    UNPACKED,
    () => import('@sparticuz/chromium'),
  );
  if (!existsSync(UNPACKED)) {
    // Only what is complete gets the name: who ends the checks meanwhile finds no half of a browser next time.
    const folder = mkdtempSync(`${UNPACKED}-`);
    copyAnew(await withTemporaryFolder(folder, () => packed.executablePath()));
    pointToFonts(folder);
    // Another process may have been faster.
    if (existsSync(UNPACKED)) rmSync(folder, { recursive: true });
    else renameSync(folder, UNPACKED);
  }
  return {
    executablePath: join(UNPACKED, 'chromium'),
    // Imitating a graphics card costs a third of a journey's time, and without a zygote every page's process starts from
    // scratch. Without web security any frame could reach into the app.
    args: [
      ...packed.args.filter(
        arg => !/single-process|zygote|gpu|angle|swiftshader|web-security/.test(arg),
      ),
      '--disable-gpu',
      '--disable-software-rasterizer',
    ],
  };
};

const DISABLED = '--disable-features=';

/** Of several lists of features the browser heeds only the last. */
const joinFeatures = (args: string[]) => {
  const lists = args.filter(arg => arg.startsWith(DISABLED));
  const features = lists.map(list => list.slice(DISABLED.length));
  return [...args.filter(arg => !lists.includes(arg)), DISABLED + features.join(',')];
};

export const launchBrowser = async (moreArgs: string[] = []) => {
  const { args = [], ...options } = await prepareBrowser();
  return chromium.launch({ ...options, args: joinFeatures([...args, ...moreArgs]) });
};
