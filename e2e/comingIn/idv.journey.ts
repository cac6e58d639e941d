import assert from 'node:assert/strict';

import { linksFor } from '#/backend/phonePage/links';
import { findByEmail } from '#/backend/state/consumers';
import { turnPage } from '../support/cardSetUp';
import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';
import { watchSecret } from '../support/secrets';
import { searchAddress, streetIn } from '../support/signUp';

const EMAIL = 'first@mail.test';

/** As a value of their own. */
const DIGITS = /["=](1111|8642|5555|0000)(?![\w.-])/;

const watchDigits = (phone: Phone) => watchSecret(phone, DIGITS, /\/national-id-number$/);

const openCheck = async (phone: Phone) => {
  await phone.send('link', linksFor(findByEmail(EMAIL)!)['Identity check for the card']);
  await phone.see('Credit Report Authorization');
  // A press is lost while the screen slides in.
  await phone.settle();
};

const sendDigits = async (phone: Phone, digits: string) => {
  const field = phone.page.getByLabel('Enter Last 4 digits of SSN');
  await field.fill(digits.slice(0, 2));
  await field.blur();
  // The error stays until the field is left again.
  await field.fill(digits);
  await turnPage(phone, 'Continue application');
};

journey(
  'an American corrects address and name, is not verified, tries again and passes',
  async world => {
    const phone = await world.openPhone();
    const { page } = phone;
    await logIn(phone, EMAIL);
    const checkToldBackEndAlone = await watchDigits(phone);
    await openCheck(phone);

    await page.getByText('E-Sign Consent').click();
    await waitForRoute(phone, 'termsWebView');
    await phone.pressBack();

    await page.getByRole('link', { name: 'Change: Residential address' }).click();
    await searchAddress(phone, streetIn('US'));
    await page.getByTestId('confirmAddress').click();
    await page.getByTestId('addressSearch').waitFor({ state: 'detached' });
    await phone.settle();
    const address = await page.getByLabel('Residential address', { exact: true }).inputValue();
    assert.ok(address.startsWith(streetIn('US')), address);

    await page.getByRole('link', { name: 'Change: Full legal name' }).click();
    const middleName = page.getByLabel('Legal middle name');
    await middleName.fill('Jo');
    await page.getByRole('button', { name: 'Continue', exact: true }).click();
    await middleName.waitFor({ state: 'detached' });
    assert.equal(
      await page.getByLabel('Full legal name', { exact: true }).inputValue(),
      'Avery Jo Brooks',
    );

    await sendDigits(phone, '1111');
    await phone.see('We were unable to verify your identity');
    await page.getByTestId('submitBtn').click();
    await page.getByText("Please don't close this screen").waitFor({ state: 'detached' });

    await sendDigits(phone, '8642');
    await waitForRoute(phone, 'lumoraCardAddToWallet');
    await phone.pressBack();
    await waitForRoute(phone, 'idvConfirmInfo');
    await checkToldBackEndAlone(2);
  },
);

journey('a failed check ends in the shop, by the back button and by its own', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  const seeShop = async () => {
    await page.getByLabel('Enter Last 4 digits of SSN').waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
    assert.ok((await shownRoutes(phone)).includes('stores'));
  };
  await logIn(phone, EMAIL);
  const checkToldBackEndAlone = await watchDigits(phone);

  await openCheck(phone);
  await sendDigits(phone, '5555');
  await phone.see('We were unable to verify your identity');
  await phone.pressBack();
  await seeShop();

  await openCheck(phone);
  await sendDigits(phone, '0000');
  await page.getByRole('button', { name: 'Back to Shop' }).click();
  await seeShop();
  assert.match(JSON.stringify(await phone.calls()), /request_failure/);
  await checkToldBackEndAlone(2);
});
