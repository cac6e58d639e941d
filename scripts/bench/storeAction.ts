import { build } from 'esbuild';
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';

const OUTPUT = 'dist/bench/store.js';

// Runs on a runtime without a compiler, as the app does on a phone.
const MEASURE = `
  import { store } from './app/shell/store';
  import { setSettings } from './app/shell/settings';
  import { developmentSettings } from './web/appSettings';
  setSettings(developmentSettings({ brand: 'Lumora', region: 'NORTH_AMERICA' }, 'http://localhost/'));
  store.dispatch({ type: 'APP_DID_MOUNT' });
  const run = count => {
    const startedAt = performance.now();
    for (let index = 0; index < count; index += 1) store.dispatch({ type: 'bench/ACTION' });
    return (performance.now() - startedAt) / count;
  };
  run(200);
  process.stdout.write('\\nmilliseconds ' + run(2000) + '\\n');
  process.exit(0);
`;

/** Milliseconds that one action takes through the real store, its reducers and all its watchers. */
export const measureStoreAction = async () => {
  await build({
    stdin: { contents: MEASURE, resolveDir: process.cwd(), loader: 'ts' },
    outfile: OUTPUT,
    bundle: true,
    platform: 'node',
    format: 'cjs',
    logLevel: 'error',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
    mainFields: ['browser', 'module', 'main'],
    define: {
      __DEV__: 'false',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_PUBLIC_USE_RN_FETCH': '"1"',
    },
    loader: { '.js': 'jsx', '.png': 'dataurl', '.ttf': 'empty' },
    jsx: 'automatic',
  });
  const prelude = 'dist/bench/browser.cjs';
  writeFileSync(
    prelude,
    `const { EventEmitter } = require('node:events');
     const target = new EventTarget();
     globalThis.window = globalThis;
     globalThis.addEventListener = target.addEventListener.bind(target);
     globalThis.removeEventListener = target.removeEventListener.bind(target);
     globalThis.location = { origin: 'http://localhost', hostname: 'localhost', href: 'http://localhost/' };
     const entries = new Map();
     globalThis.localStorage = { getItem: key => entries.get(key) ?? null, setItem: (key, value) => entries.set(key, value), removeItem: key => entries.delete(key) };
     globalThis.fetch = async () => new Response('{}');`,
  );
  const output = execFileSync('node', ['--jitless', '--require', `./${prelude}`, OUTPUT], {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  return Number(output.match(/milliseconds ([\d.]+)/)?.[1]);
};
