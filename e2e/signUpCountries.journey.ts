/*
 * Signs up new consumers in eight countries through the app, then checks what the backend has kept
 * of them. The country and its options choose the road: with or without an identity check, and
 * with a card or without. What the phone has sent and stored is searched for card and identity
 * numbers before it is closed. A second phone then logs in with the same email, so the account has
 * to come from the backend.
 */
import assert from 'node:assert/strict';

import type { CountryCode } from '../app/constants/regions';
import { addressesOf } from '../backend/state/addresses';
import { findByEmail } from '../backend/state/consumers';
import { STREETS } from '../backend/state/streets';
import { walletOf } from '../backend/state/wallet';
import { submitCard, TEST_CARDS } from './support/cardForm';
import { journey } from './support/journey';
import { logIn, passPrompts } from './support/logIn';
import { waitForRoute } from './support/routes';
import { completeProfile, createAccount, finishSignUp, NATIONAL_IDS } from './support/signUp';
import type { World } from './support/world';

/**
 * One consumer's way through the sign-up; an option left out means that its step is not expected.
 */
interface Road {
  country: CountryCode;
  addsCard?: boolean;
  /** The identity check tells that it was passed. */
  showsCheck?: boolean;
}

const signUp = async (world: World, { country, addsCard, showsCheck }: Road) => {
  const phone = await world.openPhone({ country });
  const { page } = phone;
  const { email } = await createAccount(phone);
  await completeProfile(phone, country);
  if (showsCheck) {
    await waitForRoute(phone, 'idCheckModal');
    await phone.see(/Congratulations!|Congrats!|Thank you!/);
    await page.getByRole('button', { name: 'Continue' }).last().click();
  }
  if (addsCard) {
    // This prompt is answered only in countries with a national id, and before the card form is
    // filled.
    if (country in NATIONAL_IDS) await page.getByTestId('allowAllButton').click();
    await submitCard(phone, TEST_CARDS.plain);
    await page.getByTestId('skipFirstCard').waitFor({ state: 'detached' });
    await passPrompts(phone, ['skipQuickLogin', 'startShopping']);
  } else {
    await finishSignUp(phone);
  }

  // The backend's state is read directly, so a screen that merely looks right isn't enough.
  const consumer = findByEmail(email);
  assert.ok(consumer);
  assert.deepEqual(
    [consumer.countryCode, consumer.surname, consumer.dob],
    [country, 'Sample', '1990-04-12'],
  );
  assert.equal(addressesOf(consumer).home.postcode, STREETS[country]?.streets[0].postcode);
  assert.equal(walletOf(consumer).cards.length, addsCard ? 1 : 0);
  // Gathered while the app is open, since the page's storage can't be read once it is closed.
  const kept =
    JSON.stringify(await phone.calls()) + (await page.evaluate(() => JSON.stringify(localStorage)));
  // The numbers of all listed countries are looked for, not just this consumer's own, so the check
  // needs no case for each country.
  for (const secret of [TEST_CARDS.plain, ...Object.values(NATIONAL_IDS)]) {
    assert.ok(!kept.includes(secret!), `${secret} was told or stored`);
  }

  await phone.closeApp();
  await logIn(await world.openPhone({ country }), email);
};

const PAIRS: Road[][] = [
  [{ country: 'US', addsCard: true }, { country: 'CA' }],
  [
    { country: 'AU', addsCard: true },
    { country: 'NZ', showsCheck: true },
  ],
  [{ country: 'GB', showsCheck: true }, { country: 'FR' }],
  [{ country: 'IT', addsCard: true }, { country: 'ES' }],
];

for (const roads of PAIRS) {
  const countries = roads.map(({ country }) => country).join(' and ');
  journey(`strangers in ${countries} sign up, and log in on another phone`, async world => {
    // Both sign-ups run at once against the same world, so the details of one consumer must not
    // slip into the other's account.
    await Promise.all(roads.map(road => signUp(world, road)));
  });
}
