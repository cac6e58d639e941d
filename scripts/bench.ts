/** Prints how fast the app answers, beside the bars that it must keep. */
import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { measureInBrowser } from './bench/browser';
import { exportOneTextPage } from './bench/oneTextPage';
import { measureStoreAction } from './bench/storeAction';

const exportApp = (folder: string, ...platforms: string[]) =>
  execFileSync(
    'node_modules/.bin/expo',
    ['export', ...platforms.flatMap(platform => ['--platform', platform]), '--output-dir', folder],
    { env: { ...process.env, EXPO_OFFLINE: '1', CI: '1' }, stdio: 'ignore' },
  );

const largestFile = (folder: string, ending: string) =>
  Math.max(
    ...readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(file => file.endsWith(ending))
      .map(file => statSync(join(folder, file)).size),
  );

const main = async () => {
  exportApp('dist/web', 'web');
  exportApp('dist/devices', 'ios', 'android');
  const storeAction = await measureStoreAction();
  const { firstLoad, starts, touches } = await measureInBrowser('dist/web', exportOneTextPage());
  const hermes = largestFile('dist/devices', '.hbc') / 1024 / 1024;

  const rows: [measure: string, value: string, bar: string, isKept: boolean | null][] = [
    [
      'First-load script, gzip',
      `${firstLoad.total.toFixed(0)} KB (common file ${firstLoad.common.toFixed(0)} KB)`,
      '650 KB',
      firstLoad.total <= 650,
    ],
    [
      'Time to the first screen, CPU ÷ 4',
      `${starts.app.toFixed(0)} ms; one text ${starts.oneText.toFixed(0)} ms; ${starts.ratio.toFixed(2)} times`,
      '1.7 times',
      starts.ratio <= 1.7,
    ],
    [
      'Tab switch, nine in ten, CPU ÷ 4',
      `${touches.tab.toFixed(0)} ms`,
      '400 ms',
      touches.tab <= 400,
    ],
    [
      'Form opening, nine in ten, CPU ÷ 4',
      `${touches.form.toFixed(0)} ms`,
      '400 ms',
      touches.form <= 400,
    ],
    ['Scrolling the longest feed', 'the shop feed is not built yet', 'no frame over 33 ms', null],
    [
      'One action through the store, no JIT',
      `${storeAction.toFixed(3)} ms`,
      '0.2 ms',
      storeAction <= 0.2,
    ],
    ['Hermes bundle', `${hermes.toFixed(1)} MB`, '12 MB', hermes <= 12],
  ];
  for (const [measure, value, bar, isKept] of rows) {
    const mark = isKept === null ? ' ' : isKept ? '✓' : '✗';
    console.log(`${mark} ${measure.padEnd(38)} ${value.padEnd(52)} ${bar}`);
  }
};

void main();
