import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { payDayOf } from '#/backend/state/orders/payDay';
import { journey } from '../support/journey';
import { openSettings } from '../support/logIn';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';

const OFFER = 'https://lumora.example/en-US/align-pay-day-drawer';

const press = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

const choose = async (phone: Phone, day: string) => {
  await phone.page.getByRole('radio', { name: day }).click();
  await press(phone, 'Continue');
  await press(phone, 'Got it');
};

journey('a pay day is chosen, changed and turned off from the payment settings', async world => {
  const phone = await world.openPhone({ country: 'AU' }, { signedInAs: 'olivia@mail.test' });
  const row = phone.page.getByTestId('alignPayDayCta');
  await openSettings(phone);
  await press(phone, 'Payment settings');
  await phone.see(/^New$/);
  await phone.picture('pay-day-row');

  for (const day of ['Tuesday', 'Friday']) {
    await row.click();
    await choose(phone, day);
    await phone.see(`is now on ${day}.`);
    await press(phone, 'Ok');
    await row.getByText(day).waitFor();
  }
  assert.equal(await phone.page.getByText(/^New$/).count(), 0);

  await row.click();
  await phone.page.getByRole('switch').click();
  await phone.see('We will turn off');
  await phone.escape();
  await phone.page.getByRole('radio', { name: 'Friday', checked: true }).waitFor();
  await phone.page.getByRole('switch').click();
  await press(phone, 'Turn off');
  await phone.see('Success, you no longer have preferred payment day set up.');
  await row.getByText('Choose a preferred day of the week').waitFor();
});

for (const [name, sheet, close, day] of [
  ['jordan', 'All done!', 'Ok', 'MONDAY'],
  ['hardship', 'Uh oh!', 'Close', null],
] as const) {
  journey(`the offer of a link ends on "${sheet}" for ${name}, then on the tabs`, async world => {
    const phone = await world.openPhone({}, { signedInAs: `${name}@mail.test` });
    await phone.send('link', OFFER);
    await press(phone, 'Try it now');
    await choose(phone, 'Monday');
    await phone.see(sheet);
    // The sheet's backdrop is called "Close" too.
    await phone.page.getByText(close, { exact: true }).click();

    await waitForRoute(phone, 'tabRoot');
    await phone.page.getByText(sheet).waitFor({ state: 'detached' });
    assert.ok((await shownRoutes(phone)).includes('tabRoot'));
    assert.equal(payDayOf(findByEmail(`${name}@mail.test`)!).preferredPaymentDay, day);
  });
}
