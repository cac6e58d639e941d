import assert from 'node:assert/strict';

import { answerChallenge, holdUpCard, submitCard, TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import {
  booksOf,
  byId,
  chooseAmount,
  chooseMethod,
  closeFailure,
  openOrder,
  PAID,
  payAndCheck,
  submitPayment,
  typeNewCard,
} from '../support/orderPayments';

const GENERATIONS = [
  { flagSet: 'newest', country: 'GB', email: 'emma@mail.test', overdue: '31.00' },
  { flagSet: 'older', country: 'AU', email: 'olivia@mail.test', overdue: '42.00' },
] as const;

for (const { flagSet, country, email, overdue } of GENERATIONS) {
  journey(
    `${flagSet}: a new card is refused, challenged and scanned, and then pays the balance`,
    async world => {
      const phone = await world.openPhone(
        { country, flagSet },
        { signedInAs: email, flags: { '3DS-enabled': true } },
      );
      const { page } = phone;
      const books = booksOf(email, 'plain');
      await openOrder(phone, books);
      await byId(phone, 'makePaymentButton').click();
      if (flagSet === 'newest')
        await page.getByRole('radio', { name: /Total left to pay/ }).click();
      else for (const name of ['3rd', '4th']) await page.getByRole('checkbox', { name }).click();
      await byId(phone, 'confirmAmountButton').click();

      await payAndCheck(phone, books, async () => {
        await typeNewCard(phone, TEST_CARDS.unsupportedIssuer);
        await phone.see('Invalid payment method');
        await phone.picture(`pay-${flagSet}-refused`);
        await closeFailure(phone);

        await submitCard(phone, TEST_CARDS.challengedAndScanned);
        await answerChallenge(phone, 'No, stop this');
        await phone.see('Authentication failed.');
        await closeFailure(phone);

        await byId(phone, 'submitCardBtn').click();
        await answerChallenge(phone, 'Yes, it is me');
        await page.getByRole('button', { name: 'Scan card', exact: true }).click();
        await holdUpCard(phone, '0044');
        await phone.see(PAID);
      });
      assert.equal(books.owed(), 0);
      await phone.picture(`pay-${flagSet}-paid-off`);
    },
  );

  journey(`${flagSet}: the wallet's sheet is cancelled, fails, and then pays`, async world => {
    const phone = await world.openPhone({ country, flagSet, system: 'ios' }, { signedInAs: email });
    const sheet = phone.page.getByRole('dialog', { name: 'Apple Pay' });
    const books = booksOf(email, 'overdue');
    const payByWallet = async (button: string) => {
      await chooseMethod(phone, /Apple\sPay/);
      await submitPayment(phone);
      await sheet.getByText(overdue).first().waitFor();
      await sheet.getByRole('button', { name: button }).click();
    };
    await openOrder(phone, books);
    await chooseAmount(phone);

    await payAndCheck(phone, books, async () => {
      await payByWallet('Cancel');
      await byId(phone, 'confirmPaymentMethodButton').waitFor();
      assert.equal(await phone.page.getByText('Whoops!').count(), 0);
      await payByWallet('Make this payment fail');
      await phone.see('something went wrong with your payment');
      await closeFailure(phone);
      await payByWallet('Confirm with side button');
      await phone.see(PAID);
    });
  });
}
