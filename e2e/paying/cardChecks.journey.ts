import assert from 'node:assert/strict';

import {
  answerChallenge,
  bankPage,
  holdUpCard,
  submitCard,
  TEST_CARDS,
  typeCard,
} from '../support/cardForm';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { openRoute, shownRoutes, waitForRoute } from '../support/routes';

const press = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const save = ({ page }: Phone) => page.getByTestId('submitCardBtn').click();
const closeFailure = ({ page }: Phone) =>
  page.getByRole('dialog').getByLabel('Close', { exact: true }).click();
const shownRoute = async (phone: Phone) => (await shownRoutes(phone)).at(-1);

journey('a refused card says why and keeps what was typed', async world => {
  const phone = await world.openPhone({ country: 'US' }, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await openRoute(phone, 'addCard');

  await typeCard(phone, TEST_CARDS.refused);
  await page.getByLabel('preferred').uncheck();
  await save(phone);
  await phone.see('your payment method was not accepted');
  assert.equal(await page.getByTestId('cardHolderName').inputValue(), 'Sam Sample');
  assert.equal(await page.getByLabel('preferred').isChecked(), false);
  await phone.picture('cards-refused');

  await submitCard(phone, TEST_CARDS.unsupportedIssuer);
  await phone.see('Card type is not supported.');
  await phone.picture('cards-whoops');
  await closeFailure(phone);
  await submitCard(phone, TEST_CARDS.plain);
  await phone.see('Successfully added Visa •••• 1111');
});

journey('a card that must be scanned is added once the right one is shown', async world => {
  const phone = await world.openPhone(
    { country: 'AU', flagSet: 'older' },
    { signedInAs: 'olivia@mail.test' },
  );
  await openRoute(phone, 'addCard');
  await submitCard(phone, TEST_CARDS.scanned);
  await phone.see('verify the card you are trying to add');
  await phone.pressBack();
  await waitForRoute(phone, 'addCard');
  await phone.settle();
  assert.equal(await phone.page.getByText('Whoops!').count(), 0);

  await save(phone);
  await press(phone, 'Scan card');
  await holdUpCard(phone, '4242');
  await phone.see('Please scan the card ending in •••• 0010, or go back to try a different card');
  await phone.picture('cards-no-match');
  await press(phone, 'Scan again');
  await holdUpCard(phone, '0010');
  await phone.see('Successfully added Visa •••• 0010');
  assert.ok(!(await shownRoutes(phone)).includes('addCard'));
});

journey('three scans of the wrong card end the addition', async world => {
  const phone = await world.openPhone(
    { country: 'FR', small: true },
    { signedInAs: 'camille@mail.test' },
  );
  await openRoute(phone, 'addCard');
  await phone.picture('cards-small-form');
  await submitCard(phone, TEST_CARDS.scanned);
  await waitForRoute(phone, 'cardScan');
  await phone.picture('cards-small-prompt');
  for (const button of ['Scanner la carte', 'Scanner à nouveau', 'Scanner à nouveau']) {
    await phone.settle();
    await phone.picture('cards-small-no-match');
    await press(phone, button);
    await holdUpCard(phone, '4242');
  }
  await phone.see('Nous n’avons pas pu vérifier votre carte');
  await phone.settle();
  await press(phone, 'Retour');
  await phone.settle();
  assert.equal(await shownRoute(phone), 'addCard');
  assert.ok(await phone.page.getByTestId('submitCardBtn').isEnabled());
});

journey(
  'a challenge is failed, left by the back button, tapped away and then passed',
  async world => {
    const phone = await world.openPhone({ country: 'GB' }, { signedInAs: 'emma@mail.test' });
    const { page } = phone;
    const untilChallenged = () => bankPage(phone).getByText('Is it you?').waitFor();
    const seeFailure = async (text: string) => {
      await phone.see(text);
      await phone.settle();
      assert.equal(await shownRoute(phone), 'addCard');
      await closeFailure(phone);
      await save(phone);
      await untilChallenged();
    };
    await openRoute(phone, 'addCard');
    await submitCard(phone, TEST_CARDS.challenged);
    await untilChallenged();
    await phone.picture('cards-challenge');

    await answerChallenge(phone, 'No, stop this');
    await seeFailure('Authentication failed.');
    await phone.pressBack();
    await seeFailure('Authentication cancelled.');
    await page.getByTestId('threeDSBackdrop').click({ position: { x: 20, y: 60 } });
    await seeFailure('Authentication cancelled.');

    let release = () => {};
    const isReleased = new Promise<void>(resolve => (release = resolve));
    await page.route('**/threeDS/finalise', route => isReleased.then(() => route.fallback()));
    await answerChallenge(phone, 'Yes, it is me');
    await phone.see('We are verifying your card details.');
    await phone.send('back', undefined);
    await phone.picture('cards-verifying');
    assert.equal(await shownRoute(phone), 'addCard3DSWebView');
    release();
    await phone.see('Successfully added Visa •••• 0028');
    assert.ok(!(await shownRoutes(phone)).includes('addCard'));
  },
);

journey('a card is challenged and then scanned, on an iPhone', async world => {
  const phone = await world.openPhone(
    { country: 'NZ', system: 'ios' },
    { signedInAs: 'aroha@mail.test' },
  );
  await openRoute(phone, 'addCard');
  await submitCard(phone, TEST_CARDS.challengedAndScanned);
  await answerChallenge(phone, 'Yes, it is me');
  await waitForRoute(phone, 'cardScan');
  await phone.picture('cards-iphone-prompt');
  await phone.page.getByRole('button', { name: /back/i }).last().click();
  await phone.settle();
  assert.equal(await shownRoute(phone), 'addCard');

  await save(phone);
  await answerChallenge(phone, 'Yes, it is me');
  await press(phone, 'Scan card');
  await holdUpCard(phone, '0044');
  await phone.see('Successfully added Visa •••• 0044');
  assert.ok(!(await shownRoutes(phone)).includes('addCard'));
});
