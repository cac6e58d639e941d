import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';

import { collectEvidence } from './evidence';
import { openWorld, type World } from './world';

// Also for the browser, wherever the machine is: the local back-end tells days by this clock.
process.env.TZ = 'UTC';

/** Only there to end what hangs: the machine may be busy. */
const SECONDS = 300;

let opening: Promise<World> | undefined;

after(async () => {
  const world = await opening?.catch(() => undefined);
  await world?.close();
  for (const error of world?.buildErrors ?? []) {
    console.log(`✖ ${error}`);
    process.exitCode = 1;
  }
});

const timeLimit = async () => {
  await sleep(SECONDS * 1000, undefined, { ref: false });
  throw new Error(`Not done after ${SECONDS} seconds`);
};

interface Options {
  /** Leaves its phones open for the next journey, unless it fails. */
  keepsPhones?: boolean;
}

/**
 * A test in the browser. Those of one file share a back-end. It fails on an error that nothing in the app caught, and
 * a failure comes with a picture of each phone and with what went wrong on it.
 */
export const journey = (
  name: string,
  run: (world: World) => Promise<void>,
  { keepsPhones = false }: Options = {},
) =>
  void test(name, async () => {
    const world = await (opening ??= openWorld({ isJourney: true }));
    try {
      await Promise.race([run(world), timeLimit()]);
      const hasCrashed = world.phones.some(({ crashes }) => crashes.length > 0);
      assert.ok(!hasCrashed, 'An error that nothing in the app caught');
    } catch (error) {
      const evidence = await Promise.all(world.phones.map(collectEvidence));
      await world.closePhones(true);
      const told = error instanceof Error ? error.stack : String(error);
      throw Object.assign(new Error(String(error)), {
        stack: [told, ...evidence.flat()].join('\n'),
      });
    }
    world.keepScripts();
    if (!keepsPhones) await world.closePhones();
  });
