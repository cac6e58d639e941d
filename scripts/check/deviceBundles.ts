/**
 * Builds the app for a device, and its script for e2e/devices.journey.ts. Both are plain scripts, neither minified nor
 * bytecode: so the second finds the modules that the first has compiled in the cache. Hermes reads the app's in between.
 */
import { execFileSync, execSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const platform = process.argv[2];

const HERMES: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

const expo = (command: string, env?: Record<string, string>) =>
  execSync(`expo ${command} --platform ${platform}`, {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });

const folder = `dist/${platform}`;
expo(`export --output-dir ${folder} --no-minify --no-bytecode`);

const scripts = join(folder, '_expo/static/js', platform);
execFileSync(
  join('node_modules/hermes-compiler/hermesc', HERMES[process.platform]!),
  [
    '-O0',
    '-w',
    '-emit-binary',
    '-out',
    `${folder}/app.hbc`,
    join(scripts, readdirSync(scripts)[0]),
  ],
  { stdio: 'inherit' },
);

expo(
  `export:embed --entry-file e2e/device/entry.ts --bundle-output dist/played/${platform}.js --dev false --minify false --bytecode false`,
  { PLAYED_PHONE: '1' },
);
