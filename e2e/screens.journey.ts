/** Opens the rows of e2e/screens. FEATURE and ROUTE narrow them; LANE takes a share of them. */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { journey } from './support/journey';
import { isInLane } from './support/lane';
import type { Phone } from './support/phone';
import { goHome, openRoute, waitForRoute } from './support/routes';
import { groupIntoVisits, readRows, type Row } from './support/screenTable';
import { beginVisit, findFaults } from './support/visit';

const { FEATURE, ROUTE = '' } = process.env;

const rows = readRows(FEATURE ? [FEATURE] : undefined).filter(({ route }) => route.includes(ROUTE));
assert.ok(rows.length > 0, 'No row of the table is meant');

const check = async (phone: Phone, { name, route, params, via, see, under = [] }: Row) => {
  const { page } = phone;
  const openedAt = Date.now();
  if (via) await via(phone).then(() => waitForRoute(phone, route));
  else await openRoute(phone, route, params);
  await phone.settle();
  assert.deepEqual(await findFaults(phone, openedAt), []);
  // Other tabs, and the screen under a sheet, are only hidden from screen readers.
  const onTop = page.locator(':not([aria-hidden=true] *):visible');
  const isDrawn = page.locator('*:visible');
  const waitFor = async (text: string | RegExp, where: Locator) => {
    const named = page.getByText(text).or(page.getByLabel(text)).or(page.getByPlaceholder(text));
    await named.and(where).first().waitFor({ timeout: 15_000 });
  };
  for (const text of [see].flat()) await waitFor(text, onTop);
  for (const text of [under].flat()) await waitFor(text, isDrawn);
  await phone.picture(`screen-${name}`);
  // The texts may have come late, and a fault with them.
  assert.deepEqual(await findFaults(phone, openedAt), []);
};

for (const visit of groupIntoVisits(rows).filter((_, index) => isInLane(index))) {
  let beginning: Promise<Phone> | undefined;
  for (const row of visit) {
    journey(
      `${row.name}, seen by ${row.consumer}`,
      async world => {
        // A log-in that has failed fails the rows after it at once. A row that fails takes its phone with it.
        let phone = await beginning;
        if (phone && world.phones.includes(phone)) await goHome(phone);
        else phone = await (beginning = beginVisit(world, row));
        await check(phone, row);
      },
      { keepsPhones: row !== visit.at(-1) },
    );
  }
}
