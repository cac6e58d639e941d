/** Runs the files of journeys that it is sent. They share its browser, but no module of ours: each gets a new back-end. */
import { resolve, sep } from 'node:path';
import { after, afterEach, describe, test } from 'node:test';

import '#/e2e/support/pages';
import type { JourneyFile } from './lane';

/** What the hook is given, more than its types tell. */
interface Ended {
  name: string;
  passed: boolean;
  error: Error | null;
}

const isOurs = (path: string) => !path.includes(`${sep}node_modules${sep}`);
const shared = new Set(Object.keys(require.cache));

const forgetModules = () => {
  for (const path of Object.keys(require.cache))
    if (isOurs(path) && !shared.has(path)) delete require.cache[path];
};

process.on('message', ({ path, share }: JourneyFile) => {
  if (share) process.env.LANE = share;
  else delete process.env.LANE;
  const result = { passed: 0, failed: 0, output: '' };

  void describe(path, () => {
    afterEach(context => {
      const { name, passed, error } = context as unknown as Ended;
      result[passed ? 'passed' : 'failed'] += 1;
      const { stack } = (error?.cause ?? error ?? {}) as Partial<Error>;
      result.output += passed ? `✔ ${name}\n` : `✖ ${name}\n${stack}\n`;
    });
    try {
      require(resolve(path));
    } catch (error) {
      void test('The file loads', () => {
        throw error;
      });
    }
    after(() => {
      forgetModules();
      process.send!(result);
    });
  });
});

process.on('disconnect', () => process.exit());
