import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { enterPassword } from '../support/logIn';

journey('a new phone opens on the carousel, later on the launch screen', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await phone.see('Pay it in 4.');
  await phone.picture('launch-carousel');
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginPassword').waitFor();

  await phone.openApp();
  await phone.see('Shop now. Pay later.');
  await phone.picture('launch-screen');
  await page.getByTestId('register').click();
  await phone.see('Create a new account');
});

journey('brand, texts and hosts follow the settings and the phone', async world => {
  const phone = await world.openPhone({
    brand: 'Varnel',
    region: 'EUROPE',
    languages: ['fr-FR'],
  });
  await phone.see('Payez en 3 fois');
  await phone.see('J’ai déjà un compte');
  await phone.picture('launch-varnel-french');
  await enterPassword(phone, 'camille@mail.test');
  await phone.page.getByTestId('skipQuickLogin').waitFor();
  await phone.picture('prompt-varnel-french');

  const text = await phone.page.locator('body').innerText();
  assert.doesNotMatch(text, /Lumora/);
  // Favourites and the personal feed have one host for every region.
  const paths = phone.requests
    .map(({ path }) => path)
    .filter(path => !/\/proxy\/fr\/(favorite|feed)\//.test(path))
    .join(' ');
  assert.match(paths, /\/europe\/v1/);
  assert.doesNotMatch(paths, /north-america|oceania/);
});

journey(
  'without an answer from the back-end the app opens, says so and lets the consumer go on',
  async world => {
    const phone = await world.openPhone({}, { hasClock: true, open: false });
    const { page } = phone;
    const everything = /\/flags|\/v[12]\//;
    await page.route(everything, () => {});
    // A time limit begins with its request.
    await Promise.all([page.waitForRequest(/\/flags/), phone.openApp()]);
    await page.getByTestId('appLoadingIndicator').waitFor();
    await page.clock.runFor('00:20');
    await phone.see('Pay it in 4.');

    await Promise.all([page.waitForRequest(/\/v[12]\//), enterPassword(phone, 'jordan@mail.test')]);
    await page.clock.runFor('00:40');
    await phone.see('trouble signing in');

    await page.unroute(everything);
    await page.route(everything, route => route.abort());
    await page.getByTestId('loginButton').click();
    await phone.see('trouble signing in');

    await page.unroute(everything);
    await page.getByTestId('loginButton').click();
    await page.getByTestId('skipQuickLogin').waitFor();
  },
);
