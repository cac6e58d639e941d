import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { openOrders } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const REFUND_PENDING = { data: { type: 'REFUND_PENDING' } };

const press = (phone: Phone, name: string | RegExp) =>
  phone.page.getByRole('button', { name }).last().click();

const pick = async (phone: Phone, label: string) => {
  await phone.page.getByTestId('refundsPicker').last().click();
  await phone.page.getByRole('radio', { name: label }).click();
};

journey('the notice leads to a choice of refunds, and a match lowers what is owed', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'refund@mail.test' });
  await openOrders(phone);
  const total = phone.page.getByTestId('totalOwed');
  const centsOwed = async () => Number((await total.innerText()).replaceAll(/\D/g, ''));
  await phone.see('Pay $28.09');
  const owedBefore = await centsOwed();
  await press(phone, 'Complete refund');
  await pick(phone, 'NORTHSIDE GROCER 014 $18.40');
  await phone.see('Refund #: 70411');
  await press(phone, 'Continue');

  await phone.see('Confirm your refund details');
  await pick(phone, 'Northside Grocer - $112.36');
  await phone.see('Purchase amount: $112.36');
  await phone.picture('refund-order');
  await press(phone, 'Submit');
  await phone.see('Thanks for finalizing the refund for your NORTHSIDE GROCER 014 order.');
  await phone.picture('refund-result');

  await press(phone, /back/i);
  await waitForRoute(phone, 'ordersManagement');
  await phone.see('Pay $9.69');
  await phone.settle();
  assert.equal(await centsOwed(), owedBefore - 1840);
  await phone.see('Refund pending');
});

journey('the only refund is matched without being chosen, in French', async world => {
  const phone = await world.openPhone(
    { country: 'FR', small: true },
    { signedInAs: 'remboursement@mail.test' },
  );
  await phone.settle();
  await phone.send('openedPush', REFUND_PENDING);
  await phone.see(/18,40\s€/);
  await phone.picture('refund-order-french');
  await pick(phone, 'Northside Grocer - 72,45');
  await phone.see(/72,45\s€/);
  await phone.page.getByTestId('submitRefund').click();
  await phone.page.getByTestId('orphanedRefundsHelp').waitFor();
});
