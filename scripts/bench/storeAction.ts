import { build } from 'esbuild';
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';

const OUTPUT = 'dist/bench/store.js';

/** Milliseconds that one action takes through the real store, its watchers and subscribers, without a JIT as on a phone. */
export const measureStoreAction = async () => {
  await build({
    entryPoints: ['scripts/bench/page/dispatchActions.ts'],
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
    `const target = new EventTarget();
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
