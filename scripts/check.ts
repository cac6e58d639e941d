/** Runs every check, a few at a time, and adds up what passed and failed. */
import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';

interface Outcome {
  passed: number;
  failed: number;
}

interface Check {
  name: string;
  command: string;
  /** Reads the counts out of what the command printed; without it the command itself is one test. */
  count?: (output: string) => Outcome;
  env?: Record<string, string>;
}

const number = (output: string, pattern: RegExp) => Number(output.match(pattern)?.[1] ?? 0);

const jestCounts = (output: string): Outcome => {
  const line = output.match(/^Tests: .*$/m)?.[0] ?? '';
  return { passed: number(line, /(\d+) passed/), failed: number(line, /(\d+) failed/) };
};

const nodeCounts = (output: string): Outcome => ({
  passed: number(output, /^# pass (\d+)/m),
  failed: number(output, /^# fail (\d+)/m) + number(output, /^# cancelled (\d+)/m),
});

const run = ({ name, command, count, env }: Check): Promise<Outcome> =>
  new Promise(resolve => {
    const startedAt = Date.now();
    const child = spawn(command, { shell: true, env: { ...process.env, ...env } });
    let output = '';
    const keep = (text: Buffer) => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('close', code => {
      const outcome = count?.(output) ?? { passed: 0, failed: 0 };
      // A command that counts no test of its own, or that breaks without a failed one, counts as one.
      if (code !== 0 && outcome.failed === 0) outcome.failed = 1;
      if (code === 0 && outcome.passed === 0) outcome.passed = 1;
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      console.log(`${outcome.failed ? '✗' : '✓'} ${name} (${seconds} s)`);
      if (outcome.failed) console.log(output);
      resolve(outcome);
    });
  });

const journeys = readdirSync('e2e').filter(file => file.endsWith('.journey.ts'));
const offline = { EXPO_OFFLINE: '1', CI: '1' };

const quick: Check[] = [
  { name: 'format', command: 'oxfmt --check .' },
  { name: 'lint', command: 'oxlint --deny-warnings' },
  { name: 'types', command: 'tsc' },
  { name: 'types of the browser forms', command: 'tsc -p tsconfig.web.json' },
  { name: 'types of back-end, scripts and journeys', command: 'tsc -p tsconfig.node.json' },
];

const slow: Check[] = [
  { name: 'unit and component tests', command: 'jest --ci', count: jestCounts },
  {
    name: 'browser bundle',
    command: 'expo export --platform web --output-dir dist/web',
    env: offline,
  },
  {
    name: 'iOS and Android bundles',
    command: 'expo export --platform ios --platform android --output-dir dist/devices',
    env: offline,
  },
  {
    name: 'journeys',
    command: `node --import tsx --test --test-reporter=tap --test-concurrency=4 ${journeys.map(file => `e2e/${file}`).join(' ')}`,
    count: nodeCounts,
  },
];

const main = async () => {
  const outcomes = await Promise.all(quick.map(run));
  // One after the other: each of them fills the machine by itself.
  for (const check of slow) outcomes.push(await run(check));

  const sum = (key: keyof Outcome) => outcomes.reduce((total, outcome) => total + outcome[key], 0);
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') ? 1 : 0;
};

void main();
