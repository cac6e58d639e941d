/** Prints how fast the app answers, beside the bars that it must keep, and ends with 1 if it misses one. */
import { execSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { openWorld, type World } from '#/e2e/support/world';
import { holdFirstLoad } from './bench/firstLoad';
import { exportPlainApp } from './bench/plainApp';
import { hold } from './bench/report';
import { LISTS, measureScrolling } from './bench/scrolling';
import { measureStarts } from './bench/starts';
import { measureStore } from './bench/storeAction';

const exportApp = (platform: string, ...flags: string[]) => {
  const folder = `dist/${platform}`;
  execSync(`expo export --platform ${platform} --output-dir ${folder} ${flags.join(' ')}`, {
    env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', NODE_ENV: 'production' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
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

/** Holds the app's work against a plain app's, which a slow or busy machine slows as much. */
const holdWork = (measure: string, work: number, plain: number, bar: number) => {
  const note = `${work.toFixed(0)} ms; in a plain app ${plain.toFixed(0)} ms`;
  hold(`Work of ${measure}`, work / plain, bar, 'times', note);
};

const benchBrowser = async (app: World, plainApp: World) => {
  await holdFirstLoad(app);

  const starts = await measureStarts(app, plainApp);
  const { plainStart, plainTab } = starts;
  holdWork('a start until the first screen', starts.first, plainStart, 2.7);
  holdWork('a signed-in start until the feed', starts.signedIn, plainStart, 4.2);
  hold('Requests of a signed-in start until the feed', starts.requests, 43, 'requests');
  // The content's second section mounts once the first one's answer has come.
  hold('Requests that a signed-in start repeats', starts.repeated, 1, 'requests');
  holdWork('a tab switch', starts.tab, plainTab, 4.4);
  // The plain app has no form: a tab switch comes nearest.
  holdWork('opening a form', starts.form, plainTab, 3.2);

  for (const [name, list] of Object.entries(LISTS)) {
    const work = await measureScrolling(app, plainApp, list);
    holdWork(`scrolling ${name}`, work.scrolling, work.plain, list.bar);
  }
};

const main = async () => {
  await inWorld(exportApp('web'), app =>
    inWorld(exportPlainApp(), plainApp => benchBrowser(app, plainApp)),
  );
  const { action, empty, flows } = await measureStore();
  const note = `${(action * 1000).toFixed(0)} µs; an empty store ${(empty * 1000).toFixed(1)} µs`;
  hold('One action through the store, no JIT', action / empty, 150, 'times', note);
  hold('Flows started before the first screen', flows, 150, 'flows');
  // As it ships: what crash reports need stands in the source map, and not in the bundle.
  const hermes = Math.max(
    ...['ios', 'android'].map(platform => hermesSize(exportApp(platform, '--source-maps'))),
  );
  hold('Hermes bundle', hermes / 1024 / 1024, 14, 'MB');
};

void main();
