/** Saves a picture of each route that is named, as the server of `npm start` builds it now. */
import './useDevelopmentServer';
import { mkdirSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { parseArgs } from 'node:util';

import { collectEvidence, refusedCalls } from '#/e2e/support/evidence';
import type { Phone } from '#/e2e/support/phone';
import { goHome, openRoute, routeName, shownRoutes } from '#/e2e/support/routes';
import { beginVisit, findFaults } from '#/e2e/support/visit';
import { openWorld, type World } from '#/e2e/support/world';

const USAGE = `npm run look -- <consumer|nobody> <route> ['{params}'] [--tap <text>]… [<route> …]… [options]
  <route>          profile, launch/login, tabRoot/stores/storefronts; . for the first screen
  --tap <text>     then taps what has this test id, label or text
  --phone '{}'     country, system, flagSet, guest, small, languages
  --flags '{}'     on top of the flag set: '{"some-flag":false}'
  --fail <regex>   answers matching calls ("GET /europe/v1/…") with a 500
  --height <n>     a taller window, for a long screen
  --sharp          three pixels a point
  --out <path>     a folder, or a .png for one route`;

interface Target {
  route: string;
  params?: object;
  taps: string[];
}

const text = { type: 'string' } as const;
const {
  values: options,
  positionals,
  tokens,
} = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    tap: text,
    phone: text,
    flags: text,
    fail: text,
    height: text,
    out: text,
    sharp: { type: 'boolean' },
  },
});

/** Params and taps belong to the route before them. */
const readTargets = () => {
  const targets: Target[] = [];
  const consumer = tokens.find(({ kind }) => kind === 'positional');
  for (const token of tokens) {
    const last = targets.at(-1);
    if (token.kind === 'option' && token.name === 'tap') last?.taps.push(token.value);
    if (token.kind !== 'positional' || token === consumer) continue;
    if (last && token.value.startsWith('{')) last.params = JSON.parse(token.value);
    else targets.push({ route: token.value, taps: [] });
  }
  return targets;
};

const picturePaths = (targets: Target[]) => {
  const out = resolve(options.out ?? mkdtempSync(join(tmpdir(), 'look-')));
  if (out.endsWith('.png') && targets.length === 1) return [out];
  return targets.map(({ route }, index) =>
    join(
      out.replace(/\.png$/, ''),
      `${index + 1}-${route === '.' ? 'first' : routeName(route)}.png`,
    ),
  );
};

const tap = ({ page }: Phone, name: string) =>
  page
    .getByTestId(name)
    .or(page.getByLabel(name, { exact: true }))
    .or(page.getByText(name, { exact: true }))
    .filter({ visible: true })
    .last()
    .click();

const show = async (phone: Phone, { route, params, taps }: Target) => {
  if (route !== '.') await openRoute(phone, route, params);
  await phone.settle();
  for (const name of taps) {
    await tap(phone, name);
    await phone.settle();
  }
};

const tellFault = (fault: string) => {
  console.log(`  ✗ ${fault}`);
  process.exitCode = 1;
};

const look = async (world: World, targets: Target[]) => {
  const phone = await beginVisit(world, {
    consumer: positionals[0],
    phone: JSON.parse(options.phone ?? '{}'),
    flags: options.flags && JSON.parse(options.flags),
    failing: options.fail ? new RegExp(options.fail) : undefined,
  });
  const { page, crashes, requests } = phone;
  if (options.height) {
    await page.setViewportSize({ ...page.viewportSize()!, height: Number(options.height) });
  }

  const paths = picturePaths(targets);
  let told = { at: 0, crashes: 0, requests: 0 };
  for (const [index, target] of targets.entries()) {
    if (index > 0) await goHome(phone);
    const failure = await show(phone, target).catch((error: Error) => [error.message]);
    mkdirSync(dirname(paths[index]), { recursive: true });
    await page.screenshot({ path: paths[index], scale: options.sharp ? 'device' : 'css' });

    console.log(`${paths[index]}  (${(await shownRoutes(phone)).join('/')})`);
    for (const call of refusedCalls(phone, told.requests)) console.log(`  refused: ${call}`);
    const uncaught = crashes.slice(told.crashes).map(crash => `uncaught: ${crash}`);
    [...(failure ?? []), ...uncaught, ...(await findFaults(phone, told.at))].forEach(tellFault);
    told = { at: Date.now(), crashes: crashes.length, requests: requests.length };
  }
};

const main = async () => {
  const targets = readTargets();
  if (targets.length === 0) {
    tellFault(USAGE);
    return;
  }
  const world = await openWorld();
  try {
    await look(world, targets);
    world.keepScripts();
  } catch (error) {
    const evidence = await Promise.all(world.phones.map(collectEvidence));
    tellFault([String(error), ...evidence.flat()].join('\n    '));
  } finally {
    world.buildErrors.forEach(tellFault);
    await world.close();
  }
};

void main();
