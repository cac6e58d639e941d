/** Runs every check, or the stages that are named (`npm test -- bundles journeys`), and adds up the outcomes. */
import { existsSync, rmSync } from 'node:fs';

import { prepareBrowser } from '#/e2e/support/browser';
import { openLane } from './check/lane';
import { type Check, type Outcome, runCheck } from './check/runCheck';
import { type Stage, stages } from './check/stages';
import { patchLibraries } from './patchLibraries';

/** What runs beside the stages. */
const aside: Promise<Outcome>[] = [];

const runStage = async ({
  checks,
  lanes = checks.length,
  hasSecondTry,
}: Stage): Promise<Outcome[]> => {
  aside.push(...checks.filter(({ isAside }) => isAside).map(check => runCheck(check, openLane())));
  const waiting = checks.filter(({ isAside }) => !isAside);
  const outcomes: Outcome[] = [];
  const again: Check[] = [];
  const runLane = async () => {
    const lane = openLane();
    for (let check; (check = waiting.shift());) {
      const outcome = await runCheck(check, lane);
      if (outcome.failed && hasSecondTry)
        again.push({ ...check, name: `${check.name}, second try` });
      else outcomes.push(outcome);
    }
    lane.close();
  };
  await Promise.all(Array.from({ length: lanes }, runLane));
  // With the machine to themselves, which tells a fault from a race with the other browsers.
  if (again.length > 0) outcomes.push(...(await runStage({ checks: again, lanes: 2 })));
  return outcomes;
};

const runJourneys = async () => {
  if (!process.env.APP_SERVER && !existsSync(process.env.APP_FOLDER ?? 'dist/web/index.html')) {
    console.log('✗ journeys: there is no browser bundle');
    return [{ passed: 0, failed: 1 }];
  }
  try {
    await prepareBrowser();
  } catch (error) {
    console.log(`✗ journeys: ${String(error)}`);
    return [{ passed: 0, failed: 1 }];
  }
  return runStage(stages.journeys);
};

const main = async () => {
  const named = process.argv.slice(2);
  const unknown = named.find(name => !(name in stages));
  if (unknown)
    throw new Error(`${unknown} is none of the stages: ${Object.keys(stages).join(', ')}`);

  patchLibraries();
  const outcomes: Outcome[] = [];
  let bundling: Promise<unknown> | undefined;
  for (const [name, stage] of Object.entries<Stage>(stages)) {
    if (named.length > 0 && !named.includes(name)) continue;
    if (stage.needsBundles) await (bundling ??= Promise.all(aside));
    // The journeys must not pass on an earlier bundle.
    if (name === 'bundles') rmSync('dist/web', { recursive: true, force: true });
    outcomes.push(...(await (name === 'journeys' ? runJourneys() : runStage(stage))));
  }
  outcomes.push(...(await Promise.all(aside)));

  const sum = (key: keyof Outcome) => outcomes.reduce((total, outcome) => total + outcome[key], 0);
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') ? 1 : 0;
};

void main();
