import { fork } from 'node:child_process';
import { once } from 'node:events';
import { devNull } from 'node:os';
import { join } from 'node:path';

import { IN_GROUP, SPARE_OPTIMISING, watch } from './processes';
import type { Result } from './runCheck';

export interface JourneyFile {
  path: string;
  /** As LANE takes it. */
  share?: string;
}

const startProcess = () => {
  const child = fork(join(__dirname, 'laneProcess.ts'), {
    ...IN_GROUP,
    silent: true,
    execArgv: [
      SPARE_OPTIMISING,
      '--require',
      'tsx/cjs',
      '--test-reporter=dot',
      `--test-reporter-destination=${devNull}`,
    ],
  });
  const broken = once(child, 'close').then((): Result[] => [{ passed: 0, failed: 1, output: '' }]);
  return { child, broken, ...watch(child) };
};

/**
 * Runs files of journeys one after the other in one process. It starts with the first, and anew after a failure, which
 * may leave anything behind.
 */
export const openLane = () => {
  let running: ReturnType<typeof startProcess> | undefined;
  const close = () => {
    if (running?.child.connected) running.child.disconnect();
    running = undefined;
  };
  return {
    close,
    run: async (file: JourneyFile): Promise<Result> => {
      if (!running?.child.connected) running = startProcess();
      const { child, broken, limit, takeOutput } = running;
      child.send(file);
      const [result]: Result[] = await limit(Promise.race([once(child, 'message'), broken]));
      const output = result.output + takeOutput();
      if (result.failed) close();
      return { ...result, output };
    },
  };
};

export type Lane = ReturnType<typeof openLane>;
