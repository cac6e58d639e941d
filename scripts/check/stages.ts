import { statSync } from 'node:fs';
import { availableParallelism, totalmem } from 'node:os';

import { journeyFiles } from '../journeyFiles';
import { SPARE_OPTIMISING } from './processes';
import { type Check, command, type Outcome } from './runCheck';

export interface Stage {
  checks: Check[];
  /** How many of them run at once; without it, all. */
  lanes?: number;
  /** A check that fails is run once more, and that run counts. Its first failure is printed all the same. */
  hasSecondTry?: boolean;
  /** Waits for what earlier stages left running aside. */
  needsBundles?: boolean;
}

const TABLE = 'e2e/screens.journey.ts';
/** The played phones leave sockets and timers open. */
const DEVICES = '--test-force-exit e2e/devices.journey.ts';
/**
 * More than there are cores: a journey waits a third of its time for something to appear or to calm down. Each lane
 * comes to take more than a gigabyte.
 */
const JOURNEY_LANES = Math.min(
  Math.ceil(availableParallelism() * 1.5),
  Math.ceil(totalmem() / 1.5e9),
);
/** Every further worker would have to warm the compiler up, and other checks keep the cores busy meanwhile. */
const FEW_WORKERS = { BUNDLE_WORKERS: '1' };

const number = (output: string, pattern: RegExp) => Number(output.match(pattern)?.[1] ?? 0);

const jestCounts = (output: string): Outcome => {
  const line = output.match(/^Tests: .*$/m)?.[0] ?? '';
  return { passed: number(line, /(\d+) passed/), failed: number(line, /(\d+) failed/) };
};

const nodeCounts = (output: string): Outcome => ({
  passed: number(output, /^ℹ pass (\d+)/m),
  failed: number(output, /^ℹ fail (\d+)/m) + number(output, /^ℹ cancelled (\d+)/m),
});

const bundle = (name: string, build: string): Check => ({
  name,
  isAside: true,
  run: command(build, {
    env: { ...FEW_WORKERS, EXPO_OFFLINE: '1', CI: '1', NODE_ENV: 'production' },
  }),
});

/**
 * Every test file loads the app anew, and leaves it behind as garbage: V8 would keep it for two
 * collections more, and copy most of what is loaded twice. The workers get these options too.
 */
const JEST = [
  'node',
  '--retain-maps-for-n-gc=0',
  '--max-semi-space-size=32',
  SPARE_OPTIMISING,
  'node_modules/jest/bin/jest.js',
].join(' ');

/** On an empty cache every worker of the unit tests would compile the same two thousand files, side by side. */
const compileForUnitTests: Check = {
  name: 'what all unit tests load',
  run: command('jest --ci app/features/comingIn/register/screens/screens.test.tsx', {
    count: () => ({ passed: 0, failed: 0 }),
  }),
};

const journeys = (name: string, path: string, share?: string): Check => ({
  name,
  run: lane => lane.run({ path, share }),
});

/** For what may leave its process in any state. */
const ownProcess = (name: string, options: string, LANE = '1/1'): Check => ({
  name,
  run: command(`node ${SPARE_OPTIMISING} --require tsx/cjs --test-reporter=spec ${options}`, {
    count: nodeCounts,
    env: { ...FEW_WORKERS, LANE },
  }),
});

/** The same file several times, each with a share of what is in it. */
const inShares = (check: typeof journeys, name: string, file: string, shares: number) =>
  Array.from({ length: shares }, (_, index) => {
    const share = `${index + 1}/${shares}`;
    return check(`${name}, ${share}`, file, share);
  });

/** Builds the app as the development server does, so it runs with the bundles. */
const START = 'start';
/** Opens every route. */
const EVERY_LINK = 'hostileLinks';

const find = (name: string) => journeyFiles.find(file => file.name === name)!.path;

const shortRoads = journeyFiles
  .filter(({ name }) => name !== START && name !== EVERY_LINK)
  .toSorted((a, b) => statSync(b.path).size - statSync(a.path).size)
  .map(({ name, path }) => journeys(`journeys: ${name}`, path));

/** The long ones first, so that the lanes end together. */
const roads = [
  ...inShares(journeys, `journeys: ${EVERY_LINK}`, find(EVERY_LINK), 3),
  ...inShares(journeys, 'table of screens', TABLE, JOURNEY_LANES),
  ...inShares(ownProcess, "screens in the devices' scripts", DEVICES, 4),
  ...shortRoads,
];

/** One after the other, but for what is aside: each of them fills the machine by itself. */
export const stages = {
  quick: {
    checks: [
      { name: 'format', run: command('oxfmt --check .'), isAside: true },
      { name: 'lint', run: command('oxlint --deny-warnings'), isAside: true },
      { name: 'types', run: command('tsc -p tsconfig.app.json'), isAside: true },
      {
        name: 'types of the browser forms',
        run: command('tsc -p tsconfig.web.json'),
        isAside: true,
      },
      {
        name: 'types of back-end, scripts and journeys',
        run: command('tsc -p tsconfig.node.json'),
        isAside: true,
      },
      {
        name: 'texts',
        run: command('jest --ci scripts/textIds.test.ts', { count: jestCounts }),
        isAside: true,
      },
    ],
  },
  bundles: {
    checks: [
      bundle('browser bundle', 'expo export --platform web --output-dir dist/web'),
      bundle('iOS bundles', 'tsx scripts/check/deviceBundles.ts ios'),
      bundle('Android bundles', 'tsx scripts/check/deviceBundles.ts android'),
      { ...ownProcess(`journeys: ${START}`, find(START)), isAside: true },
      compileForUnitTests,
    ],
  },
  unit: {
    checks: [
      { name: 'unit and component tests', run: command(`${JEST} --ci`, { count: jestCounts }) },
    ],
  },
  size: {
    checks: [
      {
        name: 'size of the first load',
        run: command('tsx scripts/check/firstLoad.ts'),
        isAside: true,
      },
    ],
    needsBundles: true,
  },
  journeys: { checks: roads, lanes: JOURNEY_LANES, hasSecondTry: true, needsBundles: true },
} satisfies Record<string, Stage>;
