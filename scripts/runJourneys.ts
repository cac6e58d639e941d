import './useDevelopmentServer';
import { spawnSync } from 'node:child_process';

/** Runs one file of journeys against the server of `npm start`, and ends as it does. */
export const runJourneys = (
  file: string,
  flags: string[],
  env: Record<string, string | undefined> = {},
) => {
  const { status } = spawnSync(
    process.execPath,
    // A journey's browser stays open.
    ['--require', 'tsx/cjs', '--test-force-exit', '--test-reporter=spec', ...flags, file],
    { stdio: 'inherit', env: { ...process.env, ...env } },
  );
  process.exitCode = status ?? 1;
};
