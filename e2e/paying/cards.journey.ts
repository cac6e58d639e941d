import assert from 'node:assert/strict';

import { submitCard, TEST_CARDS, typeCard } from '../support/cardForm';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const tap = ({ page }: Phone, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click();

const cardRow = ({ page }: Phone, lastFour: string) =>
  page.getByRole('button', { name: new RegExp(`•••• +${lastFour}`) });

const openPaymentMethods = async (phone: Phone) => {
  await phone.page.getByRole('tab', { name: 'My Lumora' }).click();
  await phone.page.getByTestId('profileSettings').click();
  await tap(phone, /^Payment/);
  await cardRow(phone, '4242').waitFor();
};

/** Gives the billing address that went to the vault with the card. */
const saveCard = async (phone: Phone, cardNumber: string) => {
  const sent = phone.page.waitForRequest(
    request => request.url().endsWith('/tokenise') && request.method() === 'POST',
  );
  await submitCard(phone, cardNumber);
  await phone.see(new RegExp(`Successfully added \\w+ •••• ${cardNumber.slice(-4)}`));
  await waitForRoute(phone, 'paymentMethods');
  return (await sent).postDataJSON().address;
};

const prefer = async (phone: Phone, lastFour: string) => {
  await cardRow(phone, lastFour).click();
  await tap(phone, 'Set as preferred');
  await tap(phone, 'Yes, make preferred');
  await phone.see(new RegExp(`Your preferred payment is now .*${lastFour}`));
  await cardRow(phone, lastFour).getByText('Preferred').waitFor();
};

journey('cards are added with a searched and with a typed billing address', async world => {
  const phone = await world.openPhone(
    { country: 'US' },
    { signedInAs: 'jordan@mail.test', flags: { 'ach-eligibility-enabled': false } },
  );
  const { page } = phone;
  await openPaymentMethods(phone);

  await tap(phone, 'Add payment method');
  await tap(phone, 'Billing address');
  await page.getByTestId('addressSearch').fill('18 Maple');
  await page.getByTestId('address:0').click();
  await page.getByTestId('confirmAddress').click();
  await waitForRoute(phone, 'addCard');
  assert.match((await saveCard(phone, TEST_CARDS.plain)).street1, /^18 Maple/);
  await cardRow(phone, '1111').getByText('Preferred').waitFor();

  await phone.settle();
  await tap(phone, 'Add payment method');
  await tap(phone, 'Billing address');
  await tap(phone, 'Enter manually instead');
  await page.getByTestId('street1').fill('7 Orchard Lane');
  await page.getByTestId('updateBtn').click();
  await waitForRoute(phone, 'addCard');
  assert.equal((await saveCard(phone, '5555555555554444')).street1, '7 Orchard Lane');
  await cardRow(phone, '4444').waitFor();
});

journey('a new card is made preferred and, once another is, removed', async world => {
  const phone = await world.openPhone({ country: 'AU' }, { signedInAs: 'olivia@mail.test' });
  const { page } = phone;
  await openPaymentMethods(phone);
  await tap(phone, 'Add payment method');
  await typeCard(phone, TEST_CARDS.plain);
  await page.getByLabel('Set as preferred for new purchases').uncheck();
  assert.equal(await saveCard(phone, TEST_CARDS.plain), null);
  await cardRow(phone, '4242').getByText('Preferred').waitFor();

  await prefer(phone, '1111');
  await cardRow(phone, '1111').click();
  await waitForRoute(phone, 'paymentDetails');
  await phone.settle();
  assert.equal(await page.getByText('Remove this payment method').count(), 0);
  await phone.pressBack();

  await prefer(phone, '4242');
  await cardRow(phone, '1111').click();
  await tap(phone, 'Remove this payment method');
  await tap(phone, 'Remove');
  await phone.see(/You successfully removed .*1111/);
  await cardRow(phone, '4242').waitFor();
  assert.equal(await cardRow(phone, '1111').count(), 0);
});
