import assert from 'node:assert/strict';

import { addressesOf } from '#/backend/state/account/addresses';
import { STREETS } from '#/backend/state/account/streets';
import { findByEmail } from '#/backend/state/consumers';
import { walletOf } from '#/backend/state/paying/wallet';
import type { CountryCode } from '#/core/constants/regions';
import { submitCard, TEST_CARDS } from './cardForm';
import { journey } from './journey';
import { logIn, passPrompts } from './logIn';
import { waitForRoute } from './routes';
import {
  completeProfile,
  createAccount,
  finishSignUp,
  NATIONAL_IDS,
  watchSignUpSecrets,
} from './signUp';

interface Road {
  addsCard?: boolean;
  /** The identity check tells that it was passed. */
  showsCheck?: boolean;
}

/** From the carousel to the tabs, and then a log-in on another phone. */
export const signUpJourney = (country: CountryCode, { addsCard = false, showsCheck }: Road = {}) =>
  journey(`a stranger in ${country} signs up, and logs in on another phone`, async world => {
    const phone = await world.openPhone({ country });
    const { page } = phone;
    const checkSecrets = await watchSignUpSecrets(phone);
    const { email } = await createAccount(phone);
    await completeProfile(phone, country);
    if (showsCheck) {
      await waitForRoute(phone, 'idCheckModal');
      await phone.see(/Congratulations!|Congrats!|Thank you!/);
      await page.getByRole('button', { name: 'Continue' }).last().click();
    }
    if (addsCard) {
      if (country in NATIONAL_IDS) await page.getByTestId('allowAllButton').click();
      await submitCard(phone, TEST_CARDS.plain);
      await page.getByTestId('skipFirstCard').waitFor({ state: 'detached' });
      await passPrompts(phone, ['skipQuickLogin', 'startShopping']);
    } else {
      await finishSignUp(phone);
    }

    const consumer = findByEmail(email);
    assert.ok(consumer);
    assert.deepEqual(
      [consumer.countryCode, consumer.surname, consumer.dob],
      [country, 'Sample', '1990-04-12'],
    );
    assert.equal(addressesOf(consumer).home.postcode, STREETS[country]?.streets[0].postcode);
    assert.equal(walletOf(consumer).cards.length, addsCard ? 1 : 0);
    // Beside the password and the code.
    await checkSecrets(2 + Number(country in NATIONAL_IDS) + Number(addsCard));

    await phone.closeApp();
    await logIn(await world.openPhone({ country }), email);
  });
