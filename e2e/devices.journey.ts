/**
 * Opens most rows of e2e/screens in the scripts that devices run, on a played phone: what has a form of its own in the
 * browser runs here as on a device. Android and iPhone take turns, unless SYSTEM names one of them; FEATURE, ROUTE and
 * LANE narrow the rows.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';

import { buildServer } from '#/backend/server';
import { findByEmail, SEED_PASSWORD } from '#/backend/state/consumers';
import type { PhoneChoice } from '#/platform/device/phoneChoice.web';
import { type PlayedPhone, startPlayedPhone } from './device/playedPhone';
import { PROMPT_CLOSERS } from './support/logIn';
import { booksOf } from './support/orderPayments';
import { routeName } from './support/routes';
import { groupIntoVisits, readRows } from './support/screenTable';
import { BROKEN_TEXT, type Visitor } from './support/visit';

type System = PhoneChoice['system'];

const { SYSTEM, FEATURE, ROUTE = '', LANE = '1/1' } = process.env;
const SYSTEMS = (SYSTEM ? [SYSTEM] : ['android', 'ios']) as System[];
const SECONDS = 60;
const [lane, lanes] = LANE.split('/').map(Number);
const isOurs = (_: unknown, index: number) => index % lanes === lane - 1;

const logIn = async (phone: PlayedPhone, email: string) => {
  await phone.press('logIn');
  await phone.type('loginEmail', email);
  await phone.type('loginPassword', SEED_PASSWORD);
  await phone.press('loginButton');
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

const openRoute = async (
  { routes, waitFor, settle }: PlayedPhone,
  path: string,
  params?: object,
) => {
  routes.openRoute(path, params);
  await waitFor(() => routes.shownRoutes().includes(routeName(path)), `the route ${path}`);
  await settle();
};

const server = buildServer({});
const listening = server.listen({ port: 0, host: '127.0.0.1' });

after(async () => {
  server.server.closeAllConnections();
  await server.close();
});

const beginVisit = async (
  system: System,
  { consumer, phone: choice, flags }: Visitor,
  isBare = false,
) => {
  const seeded = findByEmail(`${consumer}@mail.test`);
  const country = seeded?.countryCode as PhoneChoice['country'] | undefined;
  const phone = await startPlayedPhone(
    `dist/played/${system}.js`,
    `${await listening}/`,
    { ...(country && { country }), ...choice, system },
    flags,
    isBare,
  );
  await phone.waitFor(() => phone.texts().length > 0, 'the first screen');
  if (seeded) await logIn(phone, seeded.email);
  await phone.settle();
  phone.routes.markHome();
  return phone;
};

const rows = readRows(FEATURE ? [FEATURE] : undefined).filter(
  ({ route, via, failing, phone }) =>
    route.includes(ROUTE) && !via && !failing && (!phone?.system || SYSTEMS.includes(phone.system)),
);

for (const [index, visit] of groupIntoVisits(rows).entries()) {
  if (!isOurs(visit, index)) continue;
  // Turns change with each round of the lanes, so that every lane has both.
  const turn = Math.floor(index / lanes) + index;
  const system = visit[0].phone?.system ?? SYSTEMS[turn % SYSTEMS.length];
  let beginning: ReturnType<typeof beginVisit> | undefined;
  for (const { name, consumer, route, params } of visit) {
    test(`${name}, seen by ${consumer} (${system})`, { timeout: SECONDS * 1000 }, async () => {
      const phone = await (beginning ??= beginVisit(system, visit[0]));
      phone.routes.goHome();
      // Closing screens take a moment to go.
      await sleep(300);
      await openRoute(phone, route, params);
      assert.deepEqual(phone.faults.splice(0), []);
      assert.deepEqual(
        phone.texts().filter(text => text.match(BROKEN_TEXT)),
        [],
      );
    });
  }
  test('the phone is turned off', async () => (await beginning!).turnOff());
}

const shells = SYSTEMS.flatMap(system => [
  { system, consumer: 'jordan', shell: 'the whole shell', isBare: false },
  { system, consumer: 'olivia', shell: 'a shell without modules of its own', isBare: true },
]);

for (const { system, consumer, shell, isBare } of shells.filter(isOurs)) {
  test(`an order is paid once in ${shell} (${system})`, { timeout: SECONDS * 1000 }, async () => {
    const phone = await beginVisit(system, { consumer }, isBare);
    const books = booksOf(`${consumer}@mail.test`, 'twoOnOneDay');
    const before = books.sent();
    await openRoute(phone, 'orderMain', { orderId: books.order.id });
    await phone.press('makePaymentButton');
    await phone.press('confirmAmountButton');
    await phone.settle();
    await phone.press('confirmPaymentMethodButton');
    await phone.waitFor(() => books.sent() > before, 'the payment');
    await phone.settle();
    assert.deepEqual(phone.faults, []);
    phone.turnOff();
  });
}

for (const system of SYSTEMS.filter(isOurs)) {
  test(`the map of stores has pins (${system})`, { timeout: SECONDS * 1000 }, async () => {
    const phone = await beginVisit(system, { consumer: 'jordan' });
    await openRoute(phone, 'storeLocationsModal');
    await phone.waitFor(() => phone.isShown('mapPin'), 'a pin');
    assert.deepEqual(phone.faults, []);
    phone.turnOff();
  });
}

if (SYSTEMS.includes('android') && isOurs(null, 0)) {
  test(
    'an open sheet keeps its screen from the screen reader',
    { timeout: SECONDS * 1000 },
    async () => {
      const phone = await beginVisit('android', { consumer: 'jordan' });
      await openRoute(phone, 'shipmentTrackingScreen');
      await phone.waitFor(() => phone.isRead('shipmentIntroButton'), 'the sheet');
      assert.equal(phone.isRead('Track new package'), false);
      await phone.press('shipmentIntroButton');
      await phone.waitFor(() => phone.isRead('Track new package'), 'the screen');
      assert.deepEqual(phone.faults, []);
      phone.turnOff();
    },
  );
}
