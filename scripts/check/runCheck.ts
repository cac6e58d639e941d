import { type ChildProcess, spawn } from 'node:child_process';

export interface Outcome {
  passed: number;
  failed: number;
}

export interface Check {
  name: string;
  command: string;
  /** Reads the counts out of what the command printed; without it the command itself is one test. */
  count?: (output: string) => Outcome;
  env?: Record<string, string>;
  /** Runs beside whatever follows it, and keeps the cores busy that the others leave idle. */
  isAside?: boolean;
}

const LIMIT_MINUTES = 15;
const HAS_GROUPS = process.platform !== 'win32';

const running = new Set<ChildProcess>();

/** With all that it has started: its shell alone would leave the command running. */
const end = (child: ChildProcess) => {
  try {
    if (HAS_GROUPS && child.pid) process.kill(-child.pid, 'SIGKILL');
    else child.kill();
  } catch {
    // It has ended by itself.
  }
};

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    running.forEach(end);
    process.exit(1);
  });
}

/** Prints one line, and what the command printed if it failed. */
export const runCheck = ({ name, command, count, env }: Check): Promise<Outcome> =>
  new Promise(resolve => {
    const startedAt = Date.now();
    const child = spawn(command, {
      shell: true,
      detached: HAS_GROUPS,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...env },
    });
    running.add(child);
    let output = '';
    const keep = (text: Buffer | string) => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    const limit = setTimeout(() => {
      keep(`\nEnded after ${LIMIT_MINUTES} minutes.`);
      end(child);
    }, LIMIT_MINUTES * 60_000);

    child.on('close', code => {
      clearTimeout(limit);
      running.delete(child);
      const outcome = count?.(output) ?? { passed: code === 0 ? 1 : 0, failed: 0 };
      // A command that breaks without a failed test counts as one.
      if (code !== 0 && outcome.failed === 0) outcome.failed = 1;
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      console.log(`${outcome.failed ? '✗' : '✓'} ${name} (${seconds} s)`);
      if (outcome.failed) console.log(output);
      resolve(outcome);
    });
  });
