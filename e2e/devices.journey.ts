/**
 * Opens the rows of e2e/screens in the scripts that devices run, on a played phone: whatever the browser has forms of
 * its own for runs here as on a device. SYSTEM names the phone; FEATURE, ROUTE and LANE narrow the rows.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { buildServer } from '../backend/server';
import { findByEmail, SEED_PASSWORD } from '../backend/state/consumers';
import type { PhoneChoice } from '../platform/device/phoneChoice.web';
import { type PlayedPhone, startPlayedPhone } from './device/playedPhone';
import { PROMPT_CLOSERS } from './support/logIn';
import { groupIntoVisits, readRows, type Row } from './support/screenTable';
import { BROKEN_TEXT } from './support/visit';

const { SYSTEM = 'android', FEATURE, ROUTE = '', LANE = '1/1' } = process.env;
const SCRIPT = `dist/played/${SYSTEM}.js`;
const [lane, lanes] = LANE.split('/').map(Number);

const rows = readRows(FEATURE ? [FEATURE] : undefined).filter(
  ({ route, via, failing, phone }) =>
    route.includes(ROUTE) && !via && !failing && (phone?.system ?? SYSTEM) === SYSTEM,
);

const logIn = async (phone: PlayedPhone, email: string) => {
  await phone.press('existing account');
  await phone.type('email', email);
  await phone.type('password', SEED_PASSWORD);
  await phone.press('login');
  let closers = PROMPT_CLOSERS;
  for (;;) {
    const isInside = () => phone.routes.shownRoutes().includes('tabRoot');
    const next = await phone.waitFor(
      () => closers.find(phone.isShown) ?? (isInside() && 'tabs'),
      'the tabs',
    );
    if (next === 'tabs') return;
    await phone.press(next);
    closers = closers.filter(name => name !== next);
  }
};

const beginVisit = async ({ consumer, phone: choice }: Row) => {
  const server = buildServer({});
  const backEnd = `${await server.listen({ port: 0, host: '127.0.0.1' })}/`;
  const seeded = findByEmail(`${consumer}@mail.test`);
  const country = seeded?.countryCode as PhoneChoice['country'] | undefined;
  const phone = await startPlayedPhone(SCRIPT, backEnd, {
    ...(country && { country }),
    ...choice,
    system: SYSTEM as PhoneChoice['system'],
  });
  if (seeded) await logIn(phone, seeded.email);
  await phone.settle();
  phone.routes.markHome();
  const end = async () => {
    phone.turnOff();
    server.server.closeAllConnections();
    await server.close();
  };
  return { phone, end };
};

for (const visit of groupIntoVisits(rows).filter((_, index) => index % lanes === lane - 1)) {
  let beginning: ReturnType<typeof beginVisit> | undefined;
  for (const { name, consumer, route, params } of visit) {
    test(`${name}, seen by ${consumer}`, { timeout: 60_000 }, async () => {
      const { phone } = await (beginning ??= beginVisit(visit[0]));
      phone.routes.goHome();
      phone.routes.openRoute(route, params);
      await phone.settle();
      assert.ok(phone.routes.shownRoutes().includes(route.slice(route.lastIndexOf('/') + 1)));
      assert.deepEqual(phone.faults.splice(0), []);
      assert.deepEqual(
        phone.texts().filter(text => text.match(BROKEN_TEXT)),
        [],
      );
    });
  }
  test('the phone is turned off', async () => {
    const { end } = await beginning!;
    await end();
  });
}
