/*
 * Pays parts of orders and moves orders to other payment methods, then compares the books kept by
 * the backend with what was chosen on the screen. Amounts in the books are in cents, and the
 * balance is noted before a payment so that the difference can be checked. Helpers end a payment
 * by waiting for the order to come back, and the books are read only after that. Several journeys
 * build on their own earlier steps, so the order of the payments and method changes matters.
 */
import assert from 'node:assert/strict';

import { playBankLink } from '../support/bankLink';
import { answerChallenge, submitCard, TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import { openAmountChoice, openMethodChange, typeOnKeypad } from '../support/orderAmounts';
import { booksOf, byId, chooseMethod, submitPayment } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const confirmButton = (phone: Phone) => byId(phone, 'confirmPaymentMethodButton');

/**
 * The route can change before the screen has come to rest, so both are waited for.
 */
const backAtOrder = async (phone: Phone) => {
  await waitForRoute(phone, 'orderMain');
  await phone.settle();
};

/**
 * Serves payments that need nothing more after the press. A wallet or a card challenge puts a step
 * in between and uses the shorter wait directly.
 */
const confirmMethod = async (phone: Phone) => {
  await submitPayment(phone);
  await backAtOrder(phone);
};

journey('instalments are ticked in their order and paid together', async world => {
  const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  const books = booksOf('jordan@mail.test', 'overdue');
  const owed = books.owed();
  const box = (name: string) => page.getByRole('checkbox', { name });

  await openAmountChoice(phone, books.order.id);
  // The 4th payment cannot be ticked while an earlier one is still due, so the choice is refused
  // and cannot be confirmed.
  await box('4th payment').click();
  await phone.see(/You must select your current due/);
  assert.ok(await byId(phone, 'confirmAmountButton').isDisabled());
  await phone.picture('ticks-invalid');
  // The second press takes the tick away again, which leaves the 3rd payment to be ticked in its
  // turn.
  await box('4th payment').click();
  await box('3rd payment').click();

  // Opening and closing the sheet for a custom amount must not disturb the ticks: the button still
  // offers $58.00 afterwards.
  await page.getByTestId('customPayment').click();
  await page.getByRole('button', { name: /close/i }).click();
  await page.getByRole('button', { name: 'Confirm amount $58.00' }).click();
  await confirmMethod(phone);
  assert.equal(books.owed(), owed - 5800);
});

journey('in Italy cents are typed with a comma, on the keypad and in the sheet', async world => {
  // Both phones below work on this one order, so the second starts from what the first has left to
  // pay.
  const books = booksOf('giulia@mail.test', 'plain');
  const owed = books.owed();

  const phone = await world.openPhone({ country: 'IT' }, { signedInAs: 'giulia@mail.test' });
  await openAmountChoice(phone, books.order.id);
  await typeOnKeypad(phone, '10,2');
  await phone.picture('keypad-comma');
  // One decimal typed as 10,2 is shown as 10,20 and booked as 1020 cents. The pattern also accepts
  // a non-breaking space before the sign.
  await phone.page.getByRole('button', { name: /10,20\s€/ }).click();
  await confirmMethod(phone);
  assert.equal(books.owed(), owed - 1020);

  const older = await world.openPhone(
    { country: 'IT', flagSet: 'older', small: true },
    { signedInAs: 'giulia@mail.test' },
  );
  await openAmountChoice(older, books.order.id);
  await older.picture('ticks-small');
  await older.page.getByTestId('customPayment').click();
  // Writes cents as the sheet expects them: 1234 becomes 12.34 and then 12,34.
  const typeCents = (cents: number) =>
    older.page.getByTestId('customAmountInput').fill((cents / 100).toFixed(2).replace('.', ','));
  // One cent above the balance is too much, and the sheet names the excess of 0,01.
  await typeCents(books.owed() + 1);
  await older.see(/0,01\s€/);
  await older.picture('sheet-too-much');
  // Exactly the balance is accepted, which brings the books to zero.
  await typeCents(books.owed());
  await older.page.getByTestId('confirmCustomAmountButton').click();
  await confirmMethod(older);
  assert.equal(books.owed(), 0);
});

for (const [flagSet, kind] of [
  ['newest', 'plain'],
  ['older', 'promo'],
] as const) {
  journey(`${flagSet}: an order is moved to each kind of saved method`, async world => {
    const phone = await world.openPhone(
      { flagSet, system: 'ios' },
      { signedInAs: 'jordan@mail.test' },
    );
    const { page } = phone;
    const books = booksOf('jordan@mail.test', kind);

    await openMethodChange(phone, books.order.id);
    await chooseMethod(phone, /7719/);
    await phone.see(/Pinecrest Savings has restricted their prepaid/);
    // A blocked card can be picked, but the choice cannot be confirmed.
    assert.ok(await confirmButton(phone).isDisabled());
    await confirmButton(phone).scrollIntoViewIfNeeded();
    await phone.picture('card-blocked');
    await chooseMethod(phone, /1005/);
    // The first press asks for the card's code; the press inside the later confirmation sends it.
    await submitPayment(phone);
    await page.keyboard.type('1234');
    await phone.picture('card-code');
    await confirmMethod(phone);
    assert.equal(books.order.payment.truncatedNumber, '1005');

    // The bank account has to stay last, because the next step expects it to be the order's
    // current method.
    for (const [name, method] of [
      ['Tindle', 'TINDLE_PAY'],
      ['6789', 'ACH_BANK_ACCOUNT'],
    ]) {
      await openMethodChange(phone, books.order.id);
      await chooseMethod(phone, new RegExp(name));
      await confirmMethod(phone);
      assert.equal(books.order.payment.method, method);
    }

    await openMethodChange(phone, books.order.id);
    // Seen before anything is chosen, as the account saved by the loop is already selected.
    await phone.see(/By selecting checking account ending in 6789/);
    await confirmButton(phone).scrollIntoViewIfNeeded();
    await phone.picture('bank-chosen');
    await chooseMethod(phone, /Apple Pay/);
    // This press only opens the wallet; the payment is confirmed there, so the wait for the order
    // comes afterwards.
    await submitPayment(phone);
    await page.getByRole('button', { name: 'Confirm with side button' }).click();
    await backAtOrder(phone);
    assert.equal(books.order.payment.method, 'APPLE_PAY');
  });
}

journey(
  'an order gets a new card after a refused one, then a newly linked account',
  async world => {
    const phone = await world.openPhone(
      { system: 'ios', emptyWallet: true },
      { signedInAs: 'ontime@mail.test' },
    );
    const { page } = phone;
    const books = booksOf('ontime@mail.test', 'plain');

    await openMethodChange(phone, books.order.id);
    await phone.picture('wallet-set-up');
    await page.getByRole('tab', { name: 'New payment method' }).click();
    await submitCard(phone, TEST_CARDS.refused);
    await phone.see('Whoops!');
    await phone.picture('card-refused');
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    // The refused number is still in the form, so the next card has to replace it.
    assert.match(await page.getByTestId('cardNumber').inputValue(), /0002$/);
    await page.getByTestId('addBankAccountButton').scrollIntoViewIfNeeded();
    await phone.picture('new-method');
    await submitCard(phone, TEST_CARDS.challenged);
    // This card is accepted only after the challenge is answered, and the order returns by itself
    // then.
    await answerChallenge(phone, 'Yes, it is me');
    await backAtOrder(phone);
    assert.equal(books.order.payment.truncatedNumber, '0028');

    await openMethodChange(phone, books.order.id);
    await page.getByRole('tab', { name: 'New payment method' }).click();
    await page.getByTestId('addBankAccountButton').click();
    await playBankLink(phone, 'Bayside Bank');
    await chooseMethod(phone, /Bills Checking/);
    await page.getByRole('button', { name: 'Link bank account' }).click();
    await phone.see('Your account is linked!');
    await byId(phone, 'closeBtn').click();
    // The linked account must arrive already selected, since it is confirmed without being picked.
    await page.getByRole('radio', { name: '7788', checked: true }).waitFor();
    await confirmMethod(phone);
    // A bank account's last digits are kept in a different field from those of a card.
    assert.equal(books.order.payment.numberMask, '7788');
  },
);
