/** Prints how fast the app answers, beside the bars that it must keep, and ends with 1 if it misses one. */
import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { openWorld, type World } from '#/e2e/support/world';
import { holdFirstLoad } from './bench/firstLoad';
import { exportOneTextPage } from './bench/oneTextPage';
import { hold } from './bench/report';
import { LISTS, measureScrolling } from './bench/scrolling';
import { measureStarts } from './bench/starts';
import { measureStore } from './bench/storeAction';

const exportApp = (platform: string, ...flags: string[]) => {
  const folder = `dist/${platform}`;
  execFileSync(
    'node_modules/.bin/expo',
    ['export', '--platform', platform, '--output-dir', folder, ...flags],
    {
      env: { ...process.env, EXPO_OFFLINE: '1', CI: '1' },
      stdio: ['ignore', 'ignore', 'inherit'],
    },
  );
  return folder;
};

const hermesSize = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.hbc'))
    .reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);

const inWorld = async <Result>(folder: string, run: (world: World) => Promise<Result>) => {
  const world = await openWorld({ appFolder: folder });
  return run(world).finally(() => world.close());
};

const benchBrowser = async (app: World) => {
  await holdFirstLoad(app);

  const { oneText, first, signedIn, requests, repeated, tab, form } = await inWorld(
    exportOneTextPage(),
    page => measureStarts(app, page),
  );
  const times = ({ time }: { time: number }) =>
    `${time.toFixed(0)} ms; one text ${oneText.toFixed(0)} ms`;
  hold('Time to the first screen, CPU ÷ 4', first.ratio, 2.8, 'times', times(first));
  hold('Signed-in start to the drawn feed, CPU ÷ 4', signedIn.ratio, 5, 'times', times(signedIn));
  hold('Requests of a signed-in start until the feed', requests, 43, 'requests');
  // The content's second section mounts once the first one's answer has come.
  hold('Requests that a signed-in start repeats', repeated, 1, 'requests');
  hold('Tab switch, nine in ten, CPU ÷ 4', tab, 400, 'ms');
  hold('Form opening, nine in ten, CPU ÷ 4', form, 400, 'ms');

  for (const [name, list] of Object.entries(LISTS)) {
    const { most, longest } = await measureScrolling(app, list);
    hold(`Scrolling ${name}, 19 frames in 20, CPU ÷ 4`, most, 33, 'ms');
    hold(`Scrolling ${name}, longest frame, CPU ÷ 4`, longest, 100, 'ms');
  }
};

const main = async () => {
  await inWorld(exportApp('web'), benchBrowser);
  const { action, flows } = await measureStore();
  hold('One action through the store, no JIT', action * 1000, 200, 'µs');
  hold('Flows started before the first screen', flows, 150, 'flows');
  // As it ships: what crash reports need stands in the source map, and not in the bundle.
  const hermes = Math.max(
    ...['ios', 'android'].map(platform => hermesSize(exportApp(platform, '--source-maps'))),
  );
  hold('Hermes bundle', hermes / 1024 / 1024, 14, 'MB');
};

void main();
