/*
 * Pays contributions on a partner's page that is embedded in the app, and checks the totals after
 * each way back: the partner's link, the app's close button and a cancelled checkout. The
 * footprint is read before the first payment and compared after it, while the second payment shows
 * that the first is not counted again. The last journey arrives by a link and must end with
 * nothing contributed.
 */
import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const button = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/**
 * The partner's page sits in a frame of its own, which locators on the outer page do not reach
 * into.
 */
const partnerPage = ({ page }: Phone) => page.getByTitle('Browser page').contentFrame();

const figure = ({ page }: Phone, name: string) => page.getByTestId(name).last();

/**
 * Drops the first character, the currency sign, so $12.30 gives 12.3. A longer sign or a thousands
 * separator would give NaN.
 */
const readFootprint = async (phone: Phone) => {
  await phone.settle();
  return Number((await figure(phone, 'carbonFootprint').innerText()).slice(1));
};

/**
 * Leaves the phone at the partner's checkout with nothing paid yet; the caller decides whether to
 * pay or cancel.
 */
const goToPartner = async (phone: Phone, amount: string) => {
  await button(phone, /Mangrove coast/).click();
  await button(phone, 'Contribute to this project').click();
  await phone.page.getByTestId('contributionAmount').fill(amount);
  await phone.picture('carbon-checkout');
  await button(phone, 'Make a payment').click();
};

for (const [system, country, email] of [
  ['android', 'US', 'jordan@mail.test'],
  ['ios', 'AU', 'olivia@mail.test'],
] as const) {
  journey(
    `${system}: what is paid at the partner counts, once, by either way back`,
    async world => {
      const phone = await world.openPhone({ system, country }, { signedInAs: email });
      await phone.page.getByRole('tab', { name: 'My Lumora' }).click();
      await phone.page.getByTestId('carbonOffsetCard').click();
      await button(phone, 'Get started').click();
      const footprint = await readFootprint(phone);
      await phone.picture('carbon-main');

      await goToPartner(phone, '2.30');
      await partnerPage(phone).getByText('Kenya').waitFor();
      await phone.picture('carbon-partner');
      await partnerPage(phone).getByRole('button', { name: 'Pay $2.30' }).click();
      await partnerPage(phone).getByRole('link', { name: 'Back to the app' }).click();
      await phone.see('Thanks for your contribution!');
      await figure(phone, 'totalContribution').getByText('$2.30').waitFor();
      // Both sides are rounded to cents, since subtracting 2.3 can leave a tiny binary remainder.
      assert.equal((await readFootprint(phone)).toFixed(2), (footprint - 2.3).toFixed(2));
      await phone.picture('carbon-thanks');
      const pageHeight = await phone.page.evaluate(() => document.body.scrollHeight);
      // The document must be exactly as high as the screen, so nothing is left over that could
      // make it scroll.
      assert.equal(pageHeight, phone.page.viewportSize()?.height);

      await goToPartner(phone, '2');
      await partnerPage(phone).getByRole('button', { name: 'Pay $2.00' }).click();
      // Closing the browser is only a fair test once the partner has finished the payment.
      await partnerPage(phone).getByText('Thank you!').waitFor();
      await button(phone, 'Close the browser').click();
      // 2.30 and 2.00 make 4.30; counting the first payment twice would give 6.60.
      await figure(phone, 'totalContribution').getByText('$4.30').waitFor();
    },
  );
}

journey(
  'the back button leaves a screen over a sheet, and a cancelled checkout costs nothing',
  async world => {
    const phone = await world.openPhone({ country: 'GB' }, { signedInAs: 'emma@mail.test' });
    await phone.send('link', 'https://varnel.example/en-GB/carbon-offset');
    await button(phone, 'Learn more').click();
    await phone.see('What is carbon offsetting?');
    // Going back must close only the explanation, because the button pressed next belongs to what
    // lay beneath it.
    await phone.pressBack();
    await button(phone, 'Get started').click();

    await goToPartner(phone, '5');
    // The wait starts before the press. Once the response is in, a total of zero means that the
    // cancellation was handled, not that it is still on its way.
    const reported = phone.page.waitForResponse(/carbon-offset\/patch-orders/);
    await partnerPage(phone).getByRole('link', { name: 'Cancel' }).click();
    await reported;
    await waitForRoute(phone, 'carbonOffsetScreen');
    await phone.settle();
    assert.equal(await figure(phone, 'totalContribution').innerText(), '£0.00');
    assert.equal(await phone.page.getByText('Thanks for your contribution!').count(), 0);
  },
);
