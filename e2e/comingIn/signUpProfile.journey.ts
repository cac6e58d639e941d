import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { addressesOf } from '#/backend/state/account/addresses';
import { findByEmail } from '#/backend/state/consumers';
import { walletOf } from '#/backend/state/paying/wallet';
import { answerChallenge, submitCard, TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import { enterPassword, logIn, passPrompts } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import {
  completeOlderProfile,
  completeProfile,
  createAccount,
  enterDetails,
  finishSignUp,
  searchAddress,
  streetIn,
  watchSignUpSecrets,
} from '../support/signUp';

const field = ({ page }: Phone, testID: string) =>
  page.getByTestId(testID).filter({ visible: true }).last();

const fillIn = async (phone: Phone, texts: Record<string, string>) => {
  for (const [testID, text] of Object.entries(texts)) await field(phone, testID).fill(text);
};

const tap = ({ page }: Phone, text: string) => page.getByText(text, { exact: true }).last().click();

const waitUntilGone = ({ page }: Phone, text: string) =>
  page.getByText(text, { exact: true }).waitFor({ state: 'detached' });

const chooseState = async (phone: Phone, label: string, neighbour: string) => {
  await phone.page
    .getByRole('button')
    .filter({ has: field(phone, 'statePicker') })
    .click();
  await tap(phone, label);
  await waitUntilGone(phone, neighbour);
};

const seeUnscrolled = async ({ page }: Phone, text: Locator) => {
  const element = await text.elementHandle();
  await page.waitForFunction(shown => {
    const { top, bottom } = shown.getBoundingClientRect();
    return top > 0 && bottom <= innerHeight;
  }, element);
};

const consumerOf = (email: string) => findByEmail(email) ?? assert.fail(`${email} has no account`);

journey('a profile gets past its refusals', async world => {
  const phone = await world.openPhone({ small: true });
  const { email } = await createAccount(phone);
  await field(phone, 'givenNames').waitFor();
  await phone.page.getByRole('button', { name: /back/i }).last().click();
  await phone.see('Are you sure you want to go back?');
  await phone.picture('profile-leave');
  await tap(phone, 'No, I will complete my profile');
  await waitUntilGone(phone, 'Yes, I want to go back');

  await completeProfile(phone, 'US', { surname: 'Duplicate' });
  await seeUnscrolled(phone, phone.page.getByRole('alert').first());
  await phone.picture('profile-refused');
  assert.equal(await field(phone, 'surname').inputValue(), 'Duplicate');
  assert.ok(await field(phone, 'submitProfile').isDisabled());

  await field(phone, 'surname').fill('O’Brien');
  await field(phone, 'addressRow').click();
  await searchAddress(phone, '404 Maple');
  await phone.see('There was an issue fetching that address');
  await phone.picture('profile-lookup-failed');
  await tap(phone, 'Enter manually instead');
  await fillIn(phone, { line1: '5 Quarry Road', suburb: 'Salem', postcode: '973' });
  await chooseState(phone, 'OREGON', 'OHIO');
  await field(phone, 'confirmAddress').click();
  await waitUntilGone(phone, 'Confirm address');
  await field(phone, 'submitProfile').click();
  await phone.see(/valid zip/i);
  await phone.picture('profile-zip-refused');

  await field(phone, 'addressRow').click();
  assert.equal(await field(phone, 'line1').inputValue(), '5 Quarry Road');
  await field(phone, 'postcode').fill('97301');
  await field(phone, 'confirmAddress').click();
  await waitUntilGone(phone, 'Confirm address');
  await field(phone, 'submitProfile').click();

  await phone.see('5 Quarry Road, Salem, OR, 97301, US');
  assert.equal(consumerOf(email).surname, "O'Brien");
});

journey('a profile is made after a log-in, and its first card gets past the bank', async world => {
  const phone = await world.openPhone();
  await enterPassword(phone, 'new@mail.test');
  await field(phone, 'givenNames').waitFor();
  const checkSecrets = await watchSignUpSecrets(phone);
  await completeProfile(phone, 'US');
  await field(phone, 'skipFirstCard').waitFor();
  await phone.pressBack();
  await phone.page.getByText(streetIn('US')).filter({ visible: true }).last().click();
  await waitForRoute(phone, 'addCardAddressSearch');
  await phone.pressBack();
  await phone.page.getByTestId('addressSearch').waitFor({ state: 'detached' });
  await submitCard(phone, TEST_CARDS.refused);
  await phone.see('your payment method was not accepted');
  await phone.picture('first-card-refused');
  await submitCard(phone, TEST_CARDS.challenged);
  await answerChallenge(phone, 'Yes, it is me');
  await passPrompts(phone, ['skipQuickLogin', 'startShopping']);
  assert.equal(walletOf(consumerOf('new@mail.test')).cards.length, 1);
  await checkSecrets(2);
});

journey('the first generation leads from names to a card, and to a later log-in', async world => {
  const phone = await world.openPhone({ flagSet: 'older' });
  const checkSecrets = await watchSignUpSecrets(phone);
  const { email } = await createAccount(phone);
  await enterDetails(phone, { dob: '12/04/2020' });
  await field(phone, 'submitProfile').click();
  await phone.see('You must be 18 or older');
  await phone.picture('older-names-refused');
  await enterDetails(phone);
  await field(phone, 'submitProfile').click();

  await searchAddress(phone, streetIn('US'));
  await field(phone, 'confirmAddress').waitFor();
  await phone.picture('older-address-found');
  await tap(phone, 'Enter manually instead');
  assert.equal(await field(phone, 'line1').inputValue(), streetIn('US'));
  await field(phone, 'line2').fill('Flat 2');
  await field(phone, 'confirmAddress').click();
  await phone.see('Disagree and close');
  await phone.picture('older-terms');
  await phone.pressBack();
  await waitUntilGone(phone, 'Disagree and close');
  await field(phone, 'confirmAddress').click();
  await field(phone, 'agreeToTerms').click();

  await fillIn(phone, {
    cardNumber: TEST_CARDS.refused,
    cardHolderName: 'Sam Sample',
    cardExpiryMonth: '3',
    cardExpiryYear: '39',
    cardSecurityCode: '737',
  });
  await field(phone, 'submitCardBtn').click();
  await phone.see('your payment method was not accepted');
  await phone.picture('older-card-refused');
  assert.equal(await field(phone, 'cardExpiryMonth').inputValue(), '03');
  await field(phone, 'cardNumber').fill(TEST_CARDS.plain);
  await field(phone, 'submitCardBtn').click();
  await passPrompts(phone);
  assert.equal(addressesOf(consumerOf(email)).home.line2, 'Flat 2');
  assert.equal(walletOf(consumerOf(email)).cards.length, 1);
  await checkSecrets(4);

  await phone.closeApp();
  await logIn(await world.openPhone({ flagSet: 'older' }), email);
});

journey(
  'closed at the profile the sign-up goes on, closed later it starts signed in',
  async world => {
    const phone = await world.openPhone({ country: 'CA', small: true });
    await createAccount(phone);
    await enterDetails(phone);
    await phone.picture('profile-french-small');
    await phone.settle();
    await phone.openApp();
    await completeProfile(phone, 'CA');
    await seeUnscrolled(phone, field(phone, 'skipFirstCard'));
    await phone.picture('first-card-french-small');
    await phone.settle();
    await phone.openApp();
    await passPrompts(phone);
  },
);

journey('the first generation sends an Italian id, and its card can be skipped', async world => {
  const phone = await world.openPhone({ country: 'IT', flagSet: 'older', small: true });
  const { email } = await createAccount(phone);
  await completeOlderProfile(phone, 'IT');
  await finishSignUp(phone);
  assert.ok(consumerOf(email).profileConfirmed);
});

journey('a consumer moves house, and adds a delivery address', async world => {
  const phone = await world.openPhone({ country: 'AU' });
  const addresses = addressesOf(consumerOf('olivia@mail.test'));
  await logIn(phone, 'olivia@mail.test');
  await openRoute(phone, 'updateAddressV2');
  await searchAddress(phone, '7 Banksia');
  await field(phone, 'confirmAddress')
    .and(phone.page.locator(':not([aria-disabled=true])'))
    .waitFor();
  await tap(phone, 'Enter manually instead');
  await field(phone, 'line2').fill('PO Box 1');
  await phone.see('Sorry, we do not accept PO Box addresses.');
  await phone.picture('address-po-box');
  await field(phone, 'line2').fill('Unit 4');
  await field(phone, 'confirmAddress').click();
  await waitUntilGone(phone, "What's your new address?");
  assert.deepEqual([addresses.home.line1, addresses.home.line2], ['7 Banksia Road', 'Unit 4']);

  await openRoute(phone, 'addDeliveryAddress');
  const name = phone.page.getByTestId('deliveryName').filter({ visible: true }).last();
  await name.fill('Nan');
  await phone.page.getByTestId('deliveryPhone').fill('0412000111');
  for (let round = 0; round < 2; round += 1) {
    await tap(phone, 'Enter manually instead');
    await tap(phone, 'Search for an address instead');
    await waitUntilGone(phone, 'Search for an address instead');
    assert.equal(await name.inputValue(), 'Nan');
  }
  await searchAddress(phone, '9 Wattlebird');
  await phone.page.getByRole('switch').click();
  await field(phone, 'confirmAddress').click();
  await waitForRoute(phone, 'updateDeliveryAddress');
  assert.equal(
    addresses.delivery.find(({ preferred }) => preferred)?.address1,
    '9 Wattlebird Lane',
  );
});
