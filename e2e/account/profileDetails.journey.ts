import assert from 'node:assert/strict';

import { findByEmail, RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import { standingOf } from '#/backend/state/orders/standing';
import { journey } from '../support/journey';
import { passPrompts } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openProfileDetails, profileRow, submitContactDetail } from '../support/profileDetails';
import { waitForRoute } from '../support/routes';
import { watchSecret } from '../support/secrets';
import { searchAddress } from '../support/signUp';

const button = ({ page }: Phone, name: string | RegExp) => page.getByRole('button', { name });

const enterCode = async (phone: Phone, heading: string, code = RIGHT_CODE) => {
  await phone.see(heading);
  await phone.page.getByLabel('Code').fill(code);
};

/** Once the screens above the details have gone. */
const seeDetail = async (phone: Phone, title: string, text: string) => {
  await waitForRoute(phone, 'updateProfile');
  await phone.settle();
  await profileRow(phone, title).filter({ hasText: text }).waitFor();
};

journey(
  'e-mail and mobile are changed by codes, and the next log-in takes the new e-mail',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
    const { page } = phone;
    await openProfileDetails(phone);
    const checkWrongCode = await watchSecret(phone, /\b908172\b/, /verify-sms(-resend)?$/);

    await profileRow(phone, 'Email address').click();
    await submitContactDetail(phone, 'newEmail', 'jordan.lee@mail.test');
    await enterCode(phone, "We'll need to verify your mobile number", '908172');
    await phone.see('Sorry, that code is incorrect. Please try again.');
    await phone.picture('details-1-wrong-code');
    await Promise.all([
      page.waitForResponse(/verify-sms-resend$/),
      page.getByRole('link', { name: 'Resend SMS code' }).click(),
    ]);
    await phone.picture('details-2-resent');
    await enterCode(phone, 'Resend SMS code');
    await enterCode(phone, 'Verify your new email address');
    await seeDetail(phone, 'Email address', 'jordan.lee@mail.test');
    await phone.picture('details-3-new-email');

    await profileRow(phone, 'Mobile phone').click();
    await submitContactDetail(phone, 'newMobile', '4155550141');
    await enterCode(phone, "We'll need to verify your email address");
    await phone.see('This mobile number is already in use.');
    await page.getByText("We'll need to verify your email address").waitFor({ state: 'detached' });
    await phone.picture('details-4-mobile-taken');
    await submitContactDetail(phone, 'newMobile', '4155559876');
    await enterCode(phone, "We'll need to verify your email address");
    await enterCode(phone, 'Verify your new mobile number');
    await seeDetail(phone, 'Mobile phone', '14155559876');
    // The request for a new code carries the last one.
    await checkWrongCode(2);

    await phone.pressBack();
    await button(phone, 'Log out').click();
    await page.getByTestId('logIn').click();
    assert.equal(await page.getByTestId('loginEmail').inputValue(), 'jordan.lee@mail.test');
    await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
    await page.getByTestId('loginButton').click();
    await passPrompts(phone);
  },
);

journey(
  'addresses and a frequent-flyer number come and go, but a debt keeps the account open',
  async world => {
    const phone = await world.openPhone({ country: 'AU' }, { signedInAs: 'olivia@mail.test' });
    const { page } = phone;
    const onShow = (testID: string) => page.getByTestId(testID).filter({ visible: true });
    await openProfileDetails(phone);

    await profileRow(phone, 'Billing Address').click();
    await searchAddress(phone, '7 Banksia');
    await onShow('confirmAddress').click();
    await seeDetail(phone, 'Billing Address', '7 Banksia Road');

    await profileRow(phone, 'Delivery address').click();
    await button(phone, 'Add Delivery Address').click();
    await page.getByTestId('deliveryName').fill('Nan');
    await page.getByTestId('deliveryPhone').fill('0412000111');
    await searchAddress(phone, '9 Pelican');
    await onShow('confirmAddress').click();
    await page.getByRole('radio', { name: /9 Pelican Parade/ }).click();
    await page.getByRole('radio', { name: /9 Pelican Parade/, checked: true }).waitFor();
    await button(phone, 'EDIT').click();
    await phone.picture('details-5-editing');
    await button(phone, 'Delete: 12 Harbour Street').click();
    await page.getByRole('radio', { name: /12 Harbour Street/ }).waitFor({ state: 'detached' });
    await phone.pressBack();
    await seeDetail(phone, 'Delivery address', '9 Pelican Parade');

    await profileRow(phone, 'Qantas Frequent Flyer').click();
    await page.getByLabel('Qantas Frequent Flyer Number').fill('1234567');
    await button(phone, /^Link$/).click();
    await seeDetail(phone, 'Qantas Frequent Flyer', '1234567');
    await profileRow(phone, 'Qantas Frequent Flyer').click();
    await page.getByRole('link', { name: 'Unlink your account' }).click();
    await waitForRoute(phone, 'updateFrequentFlyer');
    await phone.picture('details-6-linked');
    await button(phone, /^Unlink$/).click();
    await seeDetail(phone, 'Qantas Frequent Flyer', 'Link your Qantas');

    await button(phone, 'Close my account').click();
    await phone.see(/your balance must be zero/);
    await button(phone, /^Close$/).click();
    await waitForRoute(phone, 'updateProfile');
  },
);

journey('an account is closed, and reopened from the banner over the orders', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'first@mail.test' });
  const { page } = phone;
  const standing = standingOf(findByEmail('first@mail.test')!);
  await openProfileDetails(phone);

  await button(phone, 'Close my account').click();
  await page.getByTestId('reasonPicker').click();
  await phone.picture('details-7-reasons');
  const reason = page.getByTestId('Picker_item_1');
  await reason.click();
  await reason.waitFor({ state: 'detached' });
  await phone.see(/Want to spend less/);
  await phone.picture('details-8-break');
  await page.getByTestId('continueButton').click();
  await page.getByTestId('deactivateButton').click();
  await phone.see(/Your account is restricted from spending/);
  assert.equal(standing.selfExclusionReason, 'I need a break from Lumora');
  await phone.picture('details-9-closed');

  await page.getByRole('link', { name: 'Reactivate Account' }).click();
  await page.getByTestId('reactivateButton').click();
  await phone.see('Your Lumora account is active again.');
  await page.getByTestId('closeButton').click();
  await button(phone, 'Close my account').waitFor();
  assert.equal(standing.isSelfExcluded, false);
  await phone.pressBack();
  await waitForRoute(phone, 'profile');
});
