import { spawnSync } from 'node:child_process';

/** `npm ci` has done this, unless it was told to run no scripts. */
export const patchLibraries = () => {
  const { status, stdout } = spawnSync(
    process.execPath,
    [require.resolve('patch-package'), '--error-on-fail'],
    { encoding: 'utf8' },
  );
  // No reason to stop: it fails also where somebody is trying a change in a patched library.
  if (status !== 0) console.error(stdout);
};
