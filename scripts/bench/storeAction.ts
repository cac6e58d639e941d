import { build } from 'esbuild';
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';

const OUTPUT = 'dist/bench/store.js';

/**
 * Milliseconds that one action takes through the real store, its watchers and subscribers, without a JIT as on a
 * phone, and through an empty store; and how many flows the app starts before its first screen.
 */
export const measureStore = async () => {
  await build({
    entryPoints: ['scripts/bench/page/dispatchActions.ts'],
    outfile: OUTPUT,
    bundle: true,
    platform: 'node',
    format: 'cjs',
    logLevel: 'error',
    alias: {
      'react-native': 'react-native-web',
      'redux-saga/effects': '@redux-saga/core/effects',
      'redux-saga': './scripts/bench/page/countedSaga.ts',
    },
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
  // A node without a JIT has no WebAssembly either, and warns of it unless it is told so.
  const flags = ['--jitless', '--no-expose-wasm', '--require', `./${prelude}`];
  const run = (...args: string[]) =>
    execFileSync('node', [...flags, OUTPUT, ...args], {
      encoding: 'utf8',
      stdio: ['ignore', 'pipe', 'inherit'],
    });
  const [, action, empty] = run().match(/milliseconds ([\d.]+) ([\d.]+)/) ?? [];
  return {
    action: Number(action),
    empty: Number(empty),
    flows: Number(run('count').match(/flows (\d+)/)?.[1]),
  };
};
