import assert from 'node:assert/strict';

import { findProduct } from '#/backend/shop/products';
import { addConsumer, findByEmail, SEED_PASSWORD } from '#/backend/state/consumers';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { seededShipmentId } from '#/backend/state/orders/shipments';
import { favouritesOf } from '#/backend/state/shopping/favourites';
import { logInToCheck, tap, type } from '../support/documentChecks';
import { press } from '../support/favorites';
import { journey } from '../support/journey';
import { logIn, passPrompts } from '../support/logIn';
import type { Phone } from '../support/phone';
import { goHome, markHome, openRoute, waitForRoute } from '../support/routes';
import { openSearch } from '../support/shop';
import {
  completeProfile,
  createAccount,
  enterAccount,
  enterSmsCode,
  NATIONAL_IDS,
  newAccount,
  streetIn,
} from '../support/signUp';

const jordan = findByEmail('jordan@mail.test')!;

const birthdayList = favouritesOf(jordan).wishlists[1];

const SCREENS: [route: string, params: object, ofJordan: RegExp][] = [
  ['tabRoot/myLumoraTab', {}, /Total you owe \$[1-9]/],
  ['ordersManagement', {}, /Copper Kettle Co/],
  ['orderMain', { orderId: seededOrderId(jordan, 'monthlyPlan') }, /Loop Cycles/],
  ['purchaseAgreementMain', { purchaseAgreementId: 351 }, /Marlow Sofas/],
  ['recurringPaymentsDetails', { billingAgreementId: 301 }, /Glow Counter/],
  ['paymentMethods', {}, /4242|Bayside Bank|jordan-pays/],
  ['shipmentTrackingScreen', {}, /Fern & Thread/],
  [
    'shipmentTrackingDetailScreen',
    { shipmentTrackingUuid: seededShipmentId(jordan, 'outForDelivery') },
    /TW77301958/,
  ],
  ['tabRoot/stores/favorites', {}, /Birthday|3 items/],
  ['tabRoot/stores/favorites', { tab: 'stores' }, /Sunday Linen/],
  [
    'tabRoot/stores/favoriteProductWishlistDetail',
    { listId: birthdayList.id, listName: 'A list' },
    new RegExp(findProduct(birthdayList.products[0].id)!.name),
  ],
];

/** Screens that lie below count too, but not the feed: it names the same stores to everybody. */
const drawnText = ({ page }: Phone) =>
  page.locator('#root').evaluate(root => {
    const copy = root.cloneNode(true) as Element;
    copy.querySelectorAll('[data-testid=shopFeed]').forEach(feed => feed.remove());
    const typed = [...root.querySelectorAll('input')].map(field => field.value);
    return [copy.textContent, ...typed].join('\n');
  });

journey('who logs in next on the same phone sees nothing of the consumer before', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, jordan.email);
  await markHome(phone);
  for (const [route, params, ofJordan] of SCREENS) {
    await openRoute(phone, route, params);
    await phone.see(ofJordan);
    await goHome(phone);
  }
  await openRoute(phone, 'profile');
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByTestId('logIn').waitFor();
  const sent = phone.requests.length;
  const oldTokens = new Set(phone.requests.flatMap(({ token }) => token ?? []));

  // Nothing of her own arrives to cover what was left behind.
  await page.route(
    /order|amount-due|agreement|\/cards|bank|payment|shipment|favou?rite|wishlist/,
    route =>
      route.request().resourceType() === 'fetch' && !route.request().url().includes('.bundle')
        ? route.abort()
        : route.fallback(),
  );
  await logIn(phone, 'margot@mail.test');
  await phone.settle();
  await markHome(phone);
  const anyOfJordan = new RegExp(
    ['Jordan', ...SCREENS.map(([, , { source }]) => source)].join('|'),
  );
  for (const [route, params] of SCREENS) {
    // Some leave again at once.
    await page.evaluate(`openRoute('${route}', ${JSON.stringify(params)})`);
    await phone.settle();
    assert.doesNotMatch(await drawnText(phone), anyOfJordan, route);
    await goHome(phone);
  }
  assert.doesNotMatch(
    await page.evaluate(() => JSON.stringify(localStorage)),
    /Bayside Bank|Copper Kettle|Birthday|TW77301958/,
  );
  assert.ok(!phone.requests.slice(sent).some(({ token }) => token && oldTokens.has(token)));
});

journey('who logs in after a guest takes over nothing that the guest looked for', async world => {
  const phone = await world.openPhone({ guest: true });
  const { page } = phone;
  await (await openSearch(phone)).fill('slip dre');
  await press(phone, 'slip dress');
  await page.getByTestId('product-results').getByTestId('productCard').first().click();
  await phone.settle();

  await openRoute(phone, 'launch/login');
  await page.getByTestId('loginEmail').fill('margot@mail.test');
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await waitForRoute(phone, 'Main');
  await passPrompts(phone);
  await phone.settle();
  assert.doesNotMatch(await drawnText(phone), /slip dre/);
  assert.equal(await (await openSearch(phone)).inputValue(), '');
  await phone.settle();
  assert.doesNotMatch(await drawnText(phone), /slip dre|Recently Viewed/);
  await phone.see('No recent searches');
});

journey('a sign-up that is given up leaves nothing in the next one', async world => {
  const phone = await world.openPhone({ country: 'ES', languages: ['en-ES'] });
  const { page } = phone;
  await createAccount(phone);
  await completeProfile(phone, 'ES', { givenNames: 'Ximena', surname: 'Duplicate' });
  await phone.pressBack();
  await waitForRoute(phone, 'registerSkipBottomSheet');
  await phone.settle();
  await page.getByTestId('leaveProfileStep').click();
  await page.getByTestId('leaveProfileStep').waitFor({ state: 'detached' });

  await enterAccount(phone, newAccount());
  await enterSmsCode(phone);
  await page.getByTestId('smsCode').waitFor({ state: 'detached' });
  // The frame of the first sign-up, while it slides out, shows the step too.
  await page.getByTestId('givenNames').first().waitFor();
  await phone.settle();
  assert.equal(await page.getByTestId('givenNames').count(), 1);
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  assert.doesNotMatch(
    `${await drawnText(phone)}\n${stored}`,
    new RegExp(`Ximena|Duplicate|^1990$|${NATIONAL_IDS.ES}|${streetIn('ES').slice(3)}`, 'm'),
  );
});

const openLicenceForm = async (phone: Phone, name: string) => {
  await logInToCheck(phone, name, 'Verify with government ID');
  await tap(phone, 'Verify with government ID');
  await press(phone, /^State of issue/);
  await phone.page.getByRole('radio', { name: 'WA', exact: true }).click();
  await phone.page.getByRole('radio').first().waitFor({ state: 'detached' });
};

journey(
  "the next identity check begins without the last one's person and document",
  async world => {
    const phone = await world.openPhone({ country: 'AU' });
    const { page } = phone;
    const before = findByEmail('papers-au@mail.test')!;
    await openLicenceForm(phone, 'papers-au');
    await type(phone, 'Licence number', '1230000');
    await type(phone, "Driver's licence card number", 'L123456789');
    await tap(phone, 'Agree and Continue');
    await phone.see(/unable to verify your identity/);
    await openRoute(phone, 'profile');
    await press(phone, 'Log out');

    addConsumer({
      email: 'next-au@mail.test',
      mobile: '455700001',
      countryCode: 'AU',
      givenNames: 'Nina',
      surname: before.surname,
      hasHistory: false,
    });
    await openLicenceForm(phone, 'next-au');
    await phone.see('Agree and Continue');
    const stored = await page.evaluate(() => JSON.stringify(localStorage));
    assert.doesNotMatch(
      `${await drawnText(phone)}\n${stored}`,
      new RegExp(`1230000|L123456789|unable to verify|${before.givenNames}`),
    );
  },
);
