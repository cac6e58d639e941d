import { spawn } from 'node:child_process';
import { once } from 'node:events';

import type { Lane } from './lane';
import { IN_GROUP, watch } from './processes';

export interface Outcome {
  passed: number;
  failed: number;
}

export interface Result extends Outcome {
  output: string;
}

export interface Check {
  name: string;
  run: (lane: Lane) => Promise<Result>;
  /** Runs beside whatever follows it, and keeps the cores busy that the others leave idle. */
  isAside?: boolean;
}

interface CommandOptions {
  /** Reads the counts out of what the command printed; without it the command itself is one test. */
  count?: (output: string) => Outcome;
  env?: Record<string, string>;
}

export const command =
  (text: string, { count, env }: CommandOptions = {}) =>
  async (): Promise<Result> => {
    const child = spawn(text, {
      ...IN_GROUP,
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      // The counts are read from plain text.
      env: { ...process.env, FORCE_COLOR: '0', ...env },
    });
    const { limit, takeOutput } = watch(child);
    const [code] = await limit(once(child, 'close'));
    const output = takeOutput();
    const outcome = count?.(output) ?? { passed: code === 0 ? 1 : 0, failed: 0 };
    // A command that breaks without a failed test counts as one.
    if (code !== 0 && outcome.failed === 0) outcome.failed = 1;
    return { ...outcome, output };
  };

/** Prints one line, and what the check printed if it failed. */
export const runCheck = async ({ name, run }: Check, lane: Lane): Promise<Outcome> => {
  const startedAt = Date.now();
  const { output, ...outcome } = await run(lane);
  const seconds = Math.round((Date.now() - startedAt) / 1000);
  console.log(`${outcome.failed ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (outcome.failed) console.log(output);
  return outcome;
};
