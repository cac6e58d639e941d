import { statSync } from 'node:fs';
import { availableParallelism } from 'node:os';

import { journeyFiles } from '../journeyFiles';
import type { Check, Outcome } from './runCheck';

export interface Stage {
  checks: Check[];
  /** How many of them run at once; without it, all. */
  lanes?: number;
  /** A check that fails is run once more, and that run counts. Its first failure is printed all the same. */
  hasSecondTry?: boolean;
}

const TABLE = 'e2e/screens.journey.ts';
/** Each journey is a browser and a back-end. */
const JOURNEY_LANES = Math.max(1, availableParallelism() - 1);
/** Three bundles are built at once, and every worker has to warm a compiler up. */
const BUNDLE_WORKERS = Math.ceil(availableParallelism() / 3);

const number = (output: string, pattern: RegExp) => Number(output.match(pattern)?.[1] ?? 0);

const jestCounts = (output: string): Outcome => {
  const line = output.match(/^Tests: .*$/m)?.[0] ?? '';
  return { passed: number(line, /(\d+) passed/), failed: number(line, /(\d+) failed/) };
};

const nodeCounts = (output: string): Outcome => ({
  passed: number(output, /^ℹ pass (\d+)/m),
  failed: number(output, /^ℹ fail (\d+)/m) + number(output, /^ℹ cancelled (\d+)/m),
});

const bundle = (name: string, platform: string): Check => ({
  name,
  command: `expo export --platform ${platform} --output-dir dist/${platform} --max-workers ${BUNDLE_WORKERS}`,
  env: { EXPO_OFFLINE: '1', CI: '1' },
});

/** On an empty cache every worker of the unit tests would compile the same two thousand files, side by side. */
const compileForUnitTests: Check = {
  name: 'what all unit tests load',
  command: 'jest --ci app/creditLimit/flow.test.tsx',
  count: () => ({ passed: 0, failed: 0 }),
};

const journeys = (name: string, file: string, env?: Check['env']): Check => ({
  name,
  command: `node --require tsx/cjs --test-reporter=spec ${file}`,
  count: nodeCounts,
  env: { FORCE_COLOR: '0', ...env },
});

const tableShares = Array.from({ length: JOURNEY_LANES }, (_, index) => {
  const share = `${index + 1}/${JOURNEY_LANES}`;
  return journeys(`table of screens, ${share}`, TABLE, { LANE: share });
});

/** Short files that take long: one builds the app anew, the other opens every route. */
const LONGEST = ['start', 'hostileLinks'];

const lengthOf = ({ name, path }: (typeof journeyFiles)[number]) =>
  LONGEST.includes(name) ? Number.MAX_SAFE_INTEGER : statSync(path).size;

/** The long ones first, so that the lanes end together. */
const roads = journeyFiles
  .toSorted((a, b) => lengthOf(b) - lengthOf(a))
  .map(({ name, path }) => journeys(`journeys: ${name}`, path));

/** One after the other: each of them fills the machine by itself. */
export const stages = {
  quick: {
    checks: [
      { name: 'format', command: 'oxfmt --check .' },
      { name: 'lint', command: 'oxlint --deny-warnings' },
      { name: 'types', command: 'tsc' },
      { name: 'types of the browser forms', command: 'tsc -p tsconfig.web.json' },
      { name: 'types of back-end, scripts and journeys', command: 'tsc -p tsconfig.node.json' },
    ],
  },
  bundles: {
    checks: [
      bundle('browser bundle', 'web'),
      bundle('iOS bundle', 'ios'),
      bundle('Android bundle', 'android'),
      compileForUnitTests,
    ],
  },
  size: { checks: [{ name: 'size of the first load', command: 'tsx scripts/check/firstLoad.ts' }] },
  unit: { checks: [{ name: 'unit and component tests', command: 'jest --ci', count: jestCounts }] },
  journeys: { checks: [...roads, ...tableShares], lanes: JOURNEY_LANES, hasSecondTry: true },
} satisfies Record<string, Stage>;
