import { execSync } from 'node:child_process';
import { copyFileSync, cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const FOLDER = resolve('dist/plain-app');

/** Bundles the plain app that the app is held against, with the app's own settings. Gives the folder of the result. */
export const exportPlainApp = () => {
  rmSync(FOLDER, { recursive: true, force: true });
  // The settings look for reducers in app/.
  mkdirSync(join(FOLDER, 'app'), { recursive: true });
  const settings = ['babel.config.js', 'metro.config.js', 'scripts/metro', '.env', 'tsconfig.json'];
  for (const file of [...settings, 'app.json', 'platform/androidTheme.js']) {
    cpSync(file, join(FOLDER, file), { recursive: true });
  }
  copyFileSync('scripts/bench/page/index.web.tsx', join(FOLDER, 'index.web.tsx'));
  writeFileSync(join(FOLDER, 'package.json'), '{"name":"plain-app","private":true,"main":"index"}');
  symlinkSync(resolve('node_modules'), join(FOLDER, 'node_modules'), 'junction');
  execSync('expo export --platform web', {
    cwd: FOLDER,
    env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', NODE_ENV: 'production' },
    stdio: 'ignore',
  });
  return join(FOLDER, 'dist');
};
