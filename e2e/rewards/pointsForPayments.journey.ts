import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import {
  booksOf,
  chooseAmount,
  openOrder,
  PAID,
  payAndCheck,
  submitPayment,
} from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';

const openTab = ({ page }: Phone, name: string) => page.getByRole('tab', { name }).click();

const payNext = async (phone: Phone, email: string, toast: RegExp) => {
  const books = booksOf(email, 'plain');
  await openOrder(phone, books);
  await chooseAmount(phone);
  await payAndCheck(phone, books, async () => {
    await submitPayment(phone);
    await phone.see(toast);
    await phone.picture(`toast-${email}`);
  });
};

journey(
  'an instalment paid on time brings its points, and the tier that they reach is celebrated once',
  async world => {
    const email = 'rewards-tier@mail.test';
    const phone = await world.openPhone({}, { signedInAs: email });
    const { page } = phone;
    await openTab(phone, 'Rewards');
    await phone.see('190');
    await phone.settle();
    await phone.picture('hub-before');

    await payNext(phone, email, /unlocked Gold benefits/);
    await page.getByText('Explore new benefits').click();
    await waitForRoute(phone, 'loyaltyTierUnlockedBottomSheet');
    await phone.see("You've unlocked");
    await phone.see('Gold');
    await phone.settle();
    await phone.picture('new-tier');
    await page.getByRole('button', { name: 'Explore benefits' }).click();
    await phone.see('200');
    await phone.see('Gold benefits');
    await phone.settle();
    await phone.picture('hub-after');

    await phone.closeApp();
    await phone.openApp();
    await openTab(phone, 'Rewards');
    await phone.see('200');
    await phone.settle();
    assert.equal(await page.getByText("You've unlocked", { exact: true }).count(), 0);
  },
);

const seeNoRewards = async (phone: Phone, email: string) => {
  const { page } = phone;
  const assertNone = async () => {
    await phone.settle();
    assert.equal(await page.getByText(/Nuvra|Rewards/).count(), 0);
  };
  assert.equal(await page.getByRole('tab').count(), 3);
  await assertNone();
  await payNext(phone, email, PAID);
  await assertNone();
  await phone.pressBack();
  await openTab(phone, 'My Lumora');
  await assertNone();
  await phone.picture('account');
};

journey('who is held out of the rewards sees nothing of them', async world => {
  const phone = await world.openPhone(
    {},
    { signedInAs: 'rewards-none@mail.test', hasWholeFeed: true },
  );
  await seeNoRewards(phone, 'rewards-none@mail.test');
});

journey('nor does anybody while they are switched off', async world => {
  const phone = await world.openPhone(
    {},
    { signedInAs: 'ontime@mail.test', flags: { 'loyalty-program-v2': false } },
  );
  await seeNoRewards(phone, 'ontime@mail.test');
});

journey(
  'who enters the sweepstakes of a content page is asked to join the rewards, once',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'rewards@mail.test' });
    const { page } = phone;
    await phone.settle();
    await phone.send('link', 'https://lumora.example/en-US/builderPage/summer-week');
    const enter = page.getByRole('button', { name: 'Enter sweepstakes' });
    await enter.click();
    await waitForRoute(phone, 'loyaltyOptInBottomSheet');
    await phone.settle();
    await phone.picture('sweepstakes-join');
    await page.getByRole('button', { name: 'Join for free' }).click();
    await phone.see('Mint benefits');

    await phone.send('link', 'https://lumora.example/en-US/builderPage/summer-week');
    await enter.click();
    await phone.see(/already entered/i);
    assert.equal((await shownRoutes(phone)).at(-1), 'builderPage');
  },
);
