import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { ordersOf } from '#/backend/state/orders/orders';
import { couponsOf } from '#/backend/state/rewards/promoWallet';
import { waitForCardTab } from '../support/cardTab';
import { press } from '../support/disputes';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { goHome, markHome, waitForRoute } from '../support/routes';
import { openCheckout, payAtTill, pressPay } from '../support/till';

const SITE = 'https://lumora.example/en-US';

const openAccount = async (phone: Phone) => {
  await phone.page.getByRole('tab', { name: 'My Lumora' }).click();
  await phone.page.getByTestId('promotionsCard').waitFor();
  await phone.settle();
};

const countCoupons = ({ page }: Phone) =>
  page.getByRole('button', { name: 'Terms apply.' }).filter({ visible: true }).count();

const enterCode = async (phone: Phone, code: string) => {
  await phone.page.getByLabel('Enter promo code').fill(code);
  await press(phone, 'Submit');
};

journey('promo codes are added by hand and by link, once each', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await markHome(phone);
  await openAccount(phone);
  await phone.see('You have 2 active promotions');
  await page.getByTestId('promotionsCard').click();
  await phone.see('15% off your online Fern & Thread order of $60+');
  await phone.see(/^Use by \w+ \d+, \d+ 11:59pm P[SD]T$/);
  await phone.settle();
  assert.equal(await countCoupons(phone), 2);
  await press(phone, /^Terms apply\./);
  await phone.see(/^This promotional credit gives \$10 off one Lumora order of \$50\+/);
  await phone.picture('promotion-terms');
  await phone.escape();
  await waitForRoute(phone, 'promoWallet');

  await press(phone, 'Enter promo code');
  await enterCode(phone, 'WINTER10');
  await phone.see('Promo code is not valid');
  await phone.picture('promo-code-refused');
  await enterCode(phone, 'welcome20');
  await phone.see('Promo successfully added!');
  await phone.see('$20 off your order of $100+');
  await phone.picture('promo-code-added');

  await goHome(phone);
  await phone.send('link', `${SITE}/promo-wallet?code=GLOW5`);
  await phone.see('$5 off your Glow Counter order of $30+');
  await phone.settle();
  assert.equal(await countCoupons(phone), 4);
  // The screen is open already.
  await phone.send('link', `${SITE}/promo-wallet?code=GLOW5`);
  await phone.see('Promo code is not valid');
  await phone.settle();
  assert.equal(await countCoupons(phone), 4);

  await goHome(phone);
  await phone.send('link', `${SITE}/redeem-coupon?code=GLOW5`);
  await waitForRoute(phone, 'addPromotion');
  await phone.send('link', `${SITE}/redeem-coupon?code=SPRING15`);
  await press(phone, 'Submit');
  await waitForRoute(phone, 'shopDirectory');
  await openAccount(phone);
  await phone.see('You have 5 active promotions');
});

journey("a referral code is copied and shared, and brings the friend's coupon", async world => {
  const advocate = await world.openPhone({}, { signedInAs: 'ontime@mail.test' });
  const { page, context } = advocate;
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await openAccount(advocate);
  await page.getByTestId('referAFriendCard').click();
  await page.getByTestId('referralCode').click();
  await advocate.see('Code copied!');
  await advocate.picture('referral');
  const code = await clipboard();
  assert.match(code, /^TAYLOR\d+$/);

  await press(advocate, 'How it works');
  await advocate.see('Your friend gets $10');
  await advocate.escape();
  await page.getByText('Your friend gets $10').waitFor({ state: 'detached' });
  await press(advocate, 'Share');
  await press(advocate, 'Copy link');
  await page.getByRole('button', { name: 'Copy link' }).waitFor({ state: 'detached' });
  const link = await clipboard();
  assert.equal(link, `${SITE}/promo-wallet?code=${code}`);

  const friend = await world.openPhone({}, { signedInAs: 'first@mail.test' });
  await friend.send('link', link);
  await friend.see('Promo successfully added!');
  await friend.see('$10 off your order of $50+');
  await friend.picture('referral-friend');
  assert.deepEqual(
    couponsOf(findByEmail('first@mail.test')!).map(({ advocate: by }) => by?.email),
    ['ontime@mail.test'],
  );
});

journey("the shop's banners turn, in the older shop and in a category", async world => {
  const phone = await world.openPhone(
    { country: 'NZ', flagSet: 'older' },
    { signedInAs: 'aroha@mail.test', hasClock: true },
  );
  const { page } = phone;
  // The category's other tab has them too.
  const banners = (group: string) => page.getByTestId(`promoEvents-${group}`).first();
  const turnsTo = async (group: string, title: string) => {
    const banner = banners(group).getByLabel(title);
    await page.clock.runFor(10_000);
    await page.waitForFunction(
      element => Math.abs(element.getBoundingClientRect().left) < 1,
      await banner.elementHandle(),
    );
    return banner;
  };
  await banners('home').waitFor();
  await phone.settle();
  await turnsTo('home', 'Shop together, save together');
  await phone.picture('promo-events');
  await (await turnsTo('home', 'Run further')).click();
  await waitForRoute(phone, 'categoryScreen');
  await phone.send('link', 'https://lumora.example/en-NZ/categories/beauty');
  await banners('10').waitFor();
  await phone.settle();
  await turnsTo('10', 'Five-minute mornings');
  await phone.picture('promo-events-category');
});

journey('a promotion for stores is announced, and comes off a purchase there', async world => {
  const consumer = findByEmail('promo@mail.test')!;
  const phone = await world.openPhone({}, { signedInAs: consumer.email });
  await phone.see('$10 off in store');
  await press(phone, 'Get it now');
  await waitForCardTab(phone);
  await openCheckout(phone);
  await phone.see('Active promotions are automatically applied');
  await press(phone, /View$/);
  await phone.see('$10 off your in-store order of $40+');
  await phone.settle();
  await phone.pressBack();
  await pressPay(phone);
  await payAtTill(phone, '60');
  await phone.see('$10 off promo has been applied to your order');
  await phone.picture('promotion-spent');
  assert.equal(ordersOf(consumer)[0].promo, 1000);
  assert.deepEqual(couponsOf(consumer), []);
});
