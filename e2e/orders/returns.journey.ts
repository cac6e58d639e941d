import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { addDays } from '#/backend/state/dates';
import { findOrder } from '#/backend/state/orders/orders';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { dayjs } from '#/core/i18n/dayjs';
import { chooseFromMenu, openOrder, pick, press } from '../support/disputes';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const typeDate = async ({ page }: Phone, pieces: string) => {
  const fields = page.locator('input[data-testid=returnDate]');
  for (const [index, piece] of pieces.split('/').entries()) await fields.nth(index).fill(piece);
};

journey('goods are returned by mail, and the order shows the moved date', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  const jordan = findByEmail('jordan@mail.test')!;
  const order = findOrder(jordan, seededOrderId(jordan, 'plain'));
  const dueDates = () => order.instalments.map(({ dueDate }) => dueDate!);
  const [first, next, ...later] = dueDates();
  const moved = addDays(next, 14);

  await chooseFromMenu(phone, order.id, 'returningAnOrder');
  await phone.picture('21-return');
  await press(phone, 'Returning by mail');
  await phone.picture('22-by-mail');
  await press(phone, 'Submit return details');
  await phone.picture('23-details');
  await pick(phone, /Have you sent/, 0);
  await pick(phone, /Why are you returning/, 2);
  await typeDate(phone, dayjs().add(1, 'day').format('MM/DD/YYYY'));
  await phone.see(/no later than today/);
  await phone.picture('24-details-wrong');
  assert.ok(await page.getByRole('button', { name: 'Submit', exact: true }).isDisabled());
  await page.locator('input[data-testid=returnDate]').first().selectText();
  await page.keyboard.type(dayjs().format('MMDDYYYY'));
  await press(phone, 'Submit');
  await phone.see(new RegExp(`now due on ${dayjs(moved).format('MMMM DD, YYYY')}`));
  await phone.picture('25-pushed');
  assert.deepEqual(dueDates(), [first, moved, ...later]);

  await press(phone, 'OK, got it');
  await waitForRoute(phone, 'orderMain');
  await phone.see('Pending return');
  await phone.settle();
  await phone.picture('26-order');
  const row = await page.getByTestId('instalment-2').innerText();
  assert.match(row, new RegExp(`${dayjs(moved).format('MMM')}\\s0?${dayjs(moved).date()}\\b`));

  await page.getByTestId('returnOrderButton').click();
  await press(phone, 'Returning by mail');
  await press(phone, 'Submit return details');
  await pick(phone, /Have you sent/, 1);
  await pick(phone, /Why are you returning/, 3);
  await press(phone, 'Submit');
  await phone.see('You have already told us about a return for this order.');
  await phone.picture('27-refused');
  assert.equal(await page.getByText(/It's now due/).count(), 0);
  assert.deepEqual(dueDates(), [first, moved, ...later]);
});

journey(
  'with the card a return can be made in store; an overdue order keeps its date',
  async world => {
    const phone = await world.openPhone(
      { country: 'FR', small: true },
      { signedInAs: 'camille@mail.test' },
    );
    await openOrder(phone, seededOrderId(findByEmail('camille@mail.test')!, 'overdue'));
    await phone.page.getByTestId('returnOrderButton').click();
    await waitForRoute(phone, 'returnOrder');
    await phone.picture('31-ways-fr');
    await press(phone, 'En magasin');
    await waitForRoute(phone, 'lumoraCardReturnOrderModal');
    await phone.pressBack();
    await waitForRoute(phone, 'returnOrder');

    await press(phone, 'Par courrier');
    await phone.picture('32-by-mail-fr');
    await press(phone, 'Signaler mon retour');
    await phone.picture('33-details-fr');
    await pick(phone, /renvoyé/, 1);
    await pick(phone, /Pourquoi/, 0);
    await phone.picture('34-details-fr');
    await press(phone, 'Envoyer');
    await waitForRoute(phone, 'returnResult');
    await phone.see(/en retard/);
    await phone.picture('35-not-pushed-fr');
  },
);
