/*
 * Takes recurring payments and a pre-order through their detail screens: changing the payment
 * method, cancelling, replacing a card that is not accepted, and swiping to a receipt. Each
 * journey signs in its own consumer and checks results by what the screen shows, not in the
 * backend's state. Locators are looked up afresh at each use, so one kept at the top of a journey
 * follows the screen as it changes.
 */
import assert from 'node:assert/strict';

import { openMethodChange, showAgreements } from '../support/agreements';
import { holdUpCard, submitCard, TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import { openOrders } from '../support/ordersList';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';

/**
 * Several screens can be in the page together, so hidden matches are dropped and the last visible
 * one is taken.
 */
const button = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/**
 * Goes back by pressing a label's exact text, which a caller gives as the name of the screen to
 * return to.
 */
const goBack = ({ page }: Phone, label: string) =>
  page.getByText(label, { exact: true }).filter({ visible: true }).last().click();

journey('a recurring payment is opened, has its method changed and is cancelled', async world => {
  const phone = await world.openPhone({ system: 'ios' }, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  const method = page.getByTestId('agreementPaymentMethod');
  const confirm = page.getByTestId('confirmPaymentMethodButton');
  await openOrders(phone);
  await showAgreements(phone);
  await phone.see('3 active');
  await phone.picture('agreements-orders');
  await page.getByTestId('subscriptionsCard').click();
  // The name must be followed by a number, a word and a number, as in Glow Counter 12 May 2030,
  // with nothing after it.
  await button(phone, /^Glow Counter \d+ \w+ \d+$/).click();

  // A wallet sheet that is closed leaves the agreement as it was.
  await openMethodChange(phone);
  // Nothing can be confirmed before a method is chosen.
  assert.ok(await confirm.isDisabled());
  await page.getByRole('radio', { name: /Apple Pay/ }).click();
  await confirm.click();
  await page
    .getByRole('dialog', { name: 'Apple Pay' })
    .getByRole('button', { name: 'Cancel' })
    .click();
  // The button is still there, so closing the wallet has led back to the choice and not to the
  // agreement.
  await confirm.waitFor();
  await goBack(phone, 'Recurring Payments');
  await method.getByText('4242').waitFor();

  await openMethodChange(phone);
  await page.getByRole('radio', { name: /0008/ }).click();
  await confirm.click();
  await phone.see('Your card has successfully changed!');
  await method.getByText('0008').waitFor();

  await button(phone, 'Cancel Recurring Payment').click();
  await button(phone, 'Confirm').click();
  await page.getByText('Status: Inactive').waitFor();
  await phone.see('Your recurring payment has been cancelled.');
  // A cancelled agreement no longer lets its method be changed.
  assert.ok(await method.isDisabled());
  await phone.picture('agreements-cancelled');
  await goBack(phone, 'Recurring Payments');
  await page.getByRole('tab', { name: 'Inactive' }).click();
  await button(phone, /^Glow Counter \d+ \w+ \d+$/).waitFor();
});

journey('a cashless card is replaced by a new one, after a refusal and a scan', async world => {
  const phone = await world.openPhone({ country: 'AU' }, { signedInAs: 'olivia@mail.test' });
  const { page } = phone;
  await openRoute(phone, 'recurringPaymentsDetails', { billingAgreementId: 105 });
  const notice = page.getByText(/Cashless debit cards are not accepted/);
  await notice.waitFor();
  await phone.picture('agreements-cashless');

  await openMethodChange(phone);
  await page.getByRole('tab', { name: 'New payment method' }).click();
  await submitCard(phone, TEST_CARDS.refused);
  await phone.see('Whoops!');
  // The anchors keep out longer names that merely contain the word, which a plain string would
  // also match.
  await button(phone, /^Close$/).click();
  await submitCard(phone, TEST_CARDS.scanned);
  await button(phone, /scan/i).click();
  await holdUpCard(phone, '0010');
  await page.getByTestId('agreementPaymentMethod').getByText('0010').waitFor();
  // The count is taken at once, so it relies on the wait above for the new card to appear.
  assert.equal(await notice.count(), 0);
});

journey('a pre-order opens with its sheets, and a swipe brings its receipt', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await openOrders(phone);
  await showAgreements(phone);
  await button(phone, 'Information').click();
  await phone.see("What's a pre-order?");
  await page.getByTestId('bottomSheetCloseBtn').click();
  await page.getByTestId('purchaseAgreement-351').click();

  await page.getByTestId('swipeHint').waitFor({ state: 'attached' });
  // Hovering brings this part of the screen into view before the swipe, which uses fixed
  // positions.
  await page.getByTestId('purchaseAgreementPaymentMethod').hover();
  await page.mouse.move(340, 480);
  await page.mouse.down();
  // The pointer travels 300 pixels to the left in eight moves, so the app sees a drag and not one
  // jump.
  await page.mouse.move(40, 480, { steps: 8 });
  await page.mouse.up();
  // The hint goes away once the swipe has been taken, and the receipt is looked for only then.
  await page.getByTestId('swipeHint').waitFor({ state: 'detached' });
  await phone.see('Two-seat sofa (deposit)');
  await phone.see('Subtotal - 3 items');
  await phone.settle();
  await phone.picture('agreements-receipt');

  await page.getByTestId('purchaseAgreementOptionsBottomSheet').click();
  await page
    .getByTestId('orderOptionsButton-orders.orderOptionsBottomSheet.changePaymentMethod')
    .waitFor();
});
