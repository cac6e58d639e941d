/*
 * Logs one consumer in, visits the screens that show her data, logs her out and lets another
 * consumer log in on the same phone, then looks for anything left of the first. The same table
 * serves both passes: its patterns must match in the first and must not in the second. Requests
 * for the new consumer's own data are aborted, so stale content cannot be hidden by fresh answers.
 * Local storage and the tokens of the later requests are checked as well.
 */
import assert from 'node:assert/strict';

import { findByEmail } from '../backend/state/consumers';
import { seededOrderId } from '../backend/state/orderSeeds/kinds';
import { seededShipmentId } from '../backend/state/shipments';
import { journey } from './support/journey';
import { logIn } from './support/logIn';
import type { Phone } from './support/phone';
import { goHome, markHome, openRoute } from './support/routes';

const jordan = findByEmail('jordan@mail.test')!;

/**
 * The pattern for the total asks for a first digit from 1 to 9, so a total of $0.00 does not count
 * as hers.
 */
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
];

/** Screens that lie below count too, but not the feed: it names the same stores to everybody. */
const drawnText = ({ page }: Phone) =>
  page.locator('#root').evaluate(root => {
    // The feed is cut out of a copy, which leaves the running app's own page untouched.
    const copy = root.cloneNode(true) as Element;
    copy.querySelectorAll('[data-testid=shopFeed]').forEach(feed => feed.remove());
    return copy.textContent ?? '';
  });

journey('who logs in next on the same phone sees nothing of the consumer before', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, jordan.email);
  await markHome(phone);
  for (const [route, params, ofJordan] of SCREENS) {
    await openRoute(phone, route, params);
    // Proves that the pattern does match her data; without this the later search for it could pass
    // for no reason.
    await phone.see(ofJordan);
    await goHome(phone);
  }
  await openRoute(phone, 'profile');
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByLabel('existing account').waitFor();
  // Marks where the first consumer's requests end, since those may rightly carry her tokens.
  const sent = phone.requests.length;
  const oldTokens = new Set(phone.requests.flatMap(({ token }) => token ?? []));

  // Nothing of her own arrives to cover what was left behind.
  await page.route(/order|amount-due|agreement|\/cards|bank|payment|shipment/, route =>
    route.request().resourceType() === 'fetch' && !route.request().url().includes('.bundle')
      ? route.abort()
      : route.fallback(),
  );
  await logIn(phone, 'margot@mail.test');
  await phone.settle();
  await markHome(phone);
  // Joins the patterns into one, so every screen is searched for all of her data and not just for
  // what that screen once showed.
  const anyOfJordan = new RegExp(
    ['Jordan', ...SCREENS.map(([, , { source }]) => source)].join('|'),
  );
  for (const [route, params] of SCREENS) {
    // Some leave again at once.
    await page.evaluate(`openRoute('${route}', ${JSON.stringify(params)})`);
    // The check below does not wait, so whatever the screen is going to draw must be there first.
    await phone.settle();
    assert.doesNotMatch(await drawnText(phone), anyOfJordan, route);
    await goHome(phone);
  }
  assert.doesNotMatch(
    await page.evaluate(() => JSON.stringify(localStorage)),
    /Bayside Bank|Copper Kettle|TW77301958/,
  );
  // Requests without a token are passed over; one that reuses an old token fails the journey.
  assert.ok(!phone.requests.slice(sent).some(({ token }) => token && oldTokens.has(token)));
});
