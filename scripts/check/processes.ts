import type { ChildProcess } from 'node:child_process';

/** Without a word. On a small machine all unit tests take an hour, but they tell of each file. */
const LIMIT_MINUTES = 15;
const HAS_GROUPS = process.platform !== 'win32';

/** For Node: little of what tests run goes on long enough to repay an optimising compiler. */
export const SPARE_OPTIMISING = '--max-opt=1';

/** For a child's start, so that it can be ended with all that it starts. */
export const IN_GROUP = { detached: HAS_GROUPS };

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

/** Keeps what the child prints, and ends it with the checks. */
export const watch = (child: ChildProcess) => {
  let output = '';
  // Counted, as a clock would go on while a laptop sleeps.
  let silentMinutes = 0;
  const keep = (text: Buffer | string) => {
    output += text;
    silentMinutes = 0;
  };
  child.stdout?.on('data', keep);
  child.stderr?.on('data', keep);
  running.add(child);
  child.once('close', () => running.delete(child));

  return {
    /** What it has printed since this was last asked. */
    takeOutput: () => {
      const taken = output;
      output = '';
      return taken;
    },
    /** Ends the child if it hangs. */
    limit: async <Result>(work: Promise<Result>): Promise<Result> => {
      silentMinutes = 0;
      const timer = setInterval(() => {
        silentMinutes += 1;
        if (silentMinutes < LIMIT_MINUTES) return;
        keep(`\nEnded after ${LIMIT_MINUTES} minutes without a word.`);
        end(child);
      }, 60_000);
      return work.finally(() => clearInterval(timer));
    },
  };
};
