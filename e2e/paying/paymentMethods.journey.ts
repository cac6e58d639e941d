import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { walletOf } from '#/backend/state/paying/wallet';
import { answerChallenge, submitCard, TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import { methodRow, openMethod, openPaymentSettings, press } from '../support/paymentMethods';
import { openRoute, shownRoutes, waitForRoute } from '../support/routes';

const REPORT = 'Report: Lost/stolen';

journey(
  'a lost card is neither listed nor preferred, and a second report is refused',
  async world => {
    const phone = await world.openPhone({ country: 'AU' }, { signedInAs: 'olivia@mail.test' });
    await openPaymentSettings(phone);
    await methodRow(phone, /4242/).getByText('Preferred').waitFor();
    await openMethod(phone, /4242/);
    await press(phone, REPORT);
    await phone.page.getByRole('checkbox', { name: 'Visa •••• 4242', checked: true }).waitFor();
    await press(phone, 'Confirm');
    await phone.see('Visa •••• 4242 Stolen');
    await press(phone, 'Remove');

    await phone.see('Successfully removed Visa •••• 4242');
    await methodRow(phone, /0008/).getByText('Preferred').waitFor();
    assert.equal(
      await phone.page
        .getByTestId('paymentListItem')
        .filter({ hasText: '4242' })
        .filter({ visible: true })
        .count(),
      0,
    );

    await openMethod(phone, /0008/);
    await press(phone, REPORT);
    await phone.see(/once a year/);
    await press(phone, 'OK');
    await waitForRoute(phone, 'paymentDetails');
  },
);

journey('with all cards reported, the next payment moves and no card is left', async world => {
  const phone = await world.openPhone(
    { country: 'NZ', small: true },
    { signedInAs: 'aroha@mail.test' },
  );
  await openPaymentSettings(phone);
  await openMethod(phone, /0008/);
  await press(phone, REPORT);
  await phone.page.getByRole('checkbox', { name: /4242/ }).click();
  await press(phone, 'Confirm');
  await phone.see('Removing all your cards');
  await phone.picture('methods-report-all');
  await press(phone, 'Remove');
  await phone.see(/rescheduled your next payment.* to \w+ \d\d, \d{4}\./);
  await phone.see(/no active payment methods/);
  await phone.picture('methods-none-left');
});

journey('a card list that cannot be loaded says so, and a card can be added', async world => {
  const phone = await world.openPhone(
    { country: 'US' },
    { signedInAs: 'jordan@mail.test', open: false },
  );
  const list = /consumers\/cards$/;
  await phone.page.route(list, route => route.abort());
  await phone.openApp();
  await openPaymentSettings(phone);
  await phone.page.getByRole('alert').filter({ hasText: /Sorry/ }).waitFor();
  assert.equal(await phone.page.getByText(/no active payment methods/).count(), 0);
  await phone.picture('methods-list-failed');

  // What is asked for at that moment would wait for ever.
  await phone.settle();
  await phone.page.unroute(list);
  await press(phone, 'Add payment method');
  await submitCard(phone, TEST_CARDS.plain);
  await methodRow(phone, /1111/).waitFor();
  await methodRow(phone, /4242/).waitFor();
});

journey(
  'for a store, a card is added through a challenge, another picked and it is deleted',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'ontime@mail.test' });
    const { page } = phone;
    await openRoute(phone, 'lumoraCardPaymentList');
    await page.getByRole('tab', { name: 'New payment method' }).click();
    await page.getByTestId('cardNumber').waitFor();
    await phone.settle();
    const firstTab = await page.getByRole('tab', { name: 'Payment methods' }).boundingBox();
    assert.ok(firstTab && firstTab.x >= 0, 'The focus has dragged the tabs out of the screen');
    assert.equal(await page.getByText('Card number is required').count(), 0);
    await submitCard(phone, TEST_CARDS.refused);
    await phone.see('your payment method was not accepted');
    await phone.picture('methods-store-refused');
    await submitCard(phone, TEST_CARDS.challenged);
    await answerChallenge(phone, 'Yes, it is me');
    await page.getByRole('radio', { name: /0028/, checked: true }).waitFor();
    assert.ok(await page.getByRole('button', { name: 'Continue' }).isDisabled());

    await page.getByRole('radio', { name: /0008/ }).click();
    await page.getByRole('radio', { name: /0008/, checked: true }).waitFor();
    await page.getByRole('link', { name: 'EDIT' }).click();
    await phone.picture('methods-store-edit');
    await page.getByRole('button', { name: 'Delete' }).first().click();
    await page.getByRole('radio', { name: /4242/ }).waitFor();
    await page.getByRole('radio', { name: /0028/ }).waitFor({ state: 'detached' });
    await press(phone, 'Continue');

    assert.notEqual((await shownRoutes(phone)).at(-1), 'lumoraCardPaymentList');
    const { cards } = walletOf(findByEmail('ontime@mail.test')!);
    assert.deepEqual(
      cards.map(({ truncatedNumber, preferred }) => [truncatedNumber, preferred]),
      [
        ['4242', false],
        ['0008', true],
      ],
    );
  },
);
