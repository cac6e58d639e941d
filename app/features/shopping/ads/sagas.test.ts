/*
 * Runs the whole app against a scripted back end and follows ads from the action that asks for
 * them to the state that screens read. Cases set flags, answers, faults or holds, send actions,
 * and then inspect the decision requests and the selectors. Between them they cover where
 * placements come from, what goes along with a request, what happens on failure or sign-out, and
 * how ended ads disappear.
 */
import { environment } from '#/core/config/environment';
import { action } from '#/core/state/actions';
import { signOut } from '#/features/comingIn/auth/actions';
import { GET_FEED_SUCCESS, RESET_FEED } from '#/features/shopping/feed/actions';
import {
  FETCH_STOREFRONT_ADS_REQUEST,
  FETCH_STOREFRONT_ADS_SUCCESS,
} from '#/features/shopping/storefronts/actions';
import { listSponsoredCategoryStores } from '#/features/shopping/stores/actions';
import { getSponsoredCategoryStores, getStoreItems } from '#/features/shopping/stores/selectors';
import type { SentDecisionRequest } from '#/platform/services/adDecisions.types';
import { decision, DECISIONS } from '#/test/ads';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  FETCH_ADS_RELEVANCY_SCORE_REQUEST,
  listAdBySlot,
  listAdEvents,
  preloadAdBySlot,
} from './actions';
import { KEVEL_VIDEO_METRICS_IDS } from './constants';
import { getAds, getAdsBySlot } from './selectors';

const SCORES = 'GET consumers/relevancyscore';
const CONSENT = 'GET ads/v1/consumers/subscriptions';
/**
 * The two setups differ in where the placements come from: flags of their own in the first, units
 * delivered by the shop feed in the second.
 */
const BY_FLAGS = { 'shop-feed-ad-unit': false };
const BY_FEED = { 'shop-feed-ad-unit': true, 'shop-feed-for-auth': true };

/**
 * The cast hides that there may have been no request yet; the result is then undefined and reading
 * a field of it throws.
 */
const lastRequest = (app: RunningApp) =>
  app.backEnd.callsOf(DECISIONS).at(-1)?.body as SentDecisionRequest;

// The rows cover both sources of placements, and the last one expects the call to action in
// French.
test.each([
  ['jordan', BY_FEED, 'Shop now'],
  ['emma', { ...BY_FLAGS, 'personalized-ads': true }, 'Shop now'],
  ['camille', BY_FLAGS, 'Découvrir'],
])('after the log-in of %s the first slot is filled', async (name, flags, ctaText) => {
  const app = await startApp(name, { flags });
  expect(getAdsBySlot(app.getState(), 'shop_ad_slot1')).toContainEqual(
    expect.objectContaining({ bannerType: 'native', ctaText }),
  );
});

test('what the feed has shown before there were scores and a consent is chosen anew', async () => {
  const flags = { ...BY_FEED, 'personalized-ads': true };
  const app = await startApp('emma', { signedOut: true, flags });
  // Both answers must be in place before the log-in, which is what sets off the requests for them.
  app.backEnd.answers[SCORES] = { data: { 7: 500 } };
  app.backEnd.answers[CONSENT] = { personalizedAds: 'SUBSCRIBED' };
  await app.logIn();
  const sent = app.backEnd.callsOf(DECISIONS).map(({ body }) => body as SentDecisionRequest);
  // Requests sent before the consent was known are filtered out. Exactly two placements may
  // remain, so each slot is chosen once with the consent, and both carry the score of 500 for
  // flight 7.
  const chosen = sent.filter(({ consent }) => consent?.gdpr).flatMap(body => body.placements);
  const overrides = { flights: { 7: { relevancyScore: 500 } } };
  expect(chosen).toMatchObject([
    { divName: 'shop_ad_slot1', overrides },
    { divName: 'shop_ad_slot2', overrides },
  ]);
});

// With the same flag on, one consumer's refusal is sent explicitly as false, while for the other
// the field is absent.
test.each([
  ['emma', { gdpr: false }],
  ['jordan', undefined],
])('the consent of %s is sent as %j', async (name, consent) => {
  const app = await startApp(name, { flags: { ...BY_FLAGS, 'personalized-ads': true } });
  await app.send(listAdEvents());
  expect(lastRequest(app).consent).toEqual(consent);
  expect(lastRequest(app).user.key).toBe(app.getState().consumer.id);
});

test('the second slot also asks for the spotlight’s types, each once', async () => {
  const app = await startApp('jordan', {
    flags: {
      ...BY_FLAGS,
      kevel_shop_ad_slot2: { ad_types: [1, 2] },
      kevel_shop_spotlight_display: { ad_types: [2, 4267] },
      kevel_ads_relevancy_score: false,
    },
  });
  // The slot's types [1, 2] and the spotlight's [2, 4267] merge into [1, 2, 4267], with the shared
  // 2 kept once. With the relevancy flag off, overrides is null and adsScoreRanking is false.
  await app.send(listAdEvents());
  expect(lastRequest(app).placements[1]).toMatchObject({
    divName: 'shop_ad_slot2',
    networkId: 1,
    adTypes: [1, 2, 4267],
    eventIds: KEVEL_VIDEO_METRICS_IDS,
    overrides: null,
    properties: { country: 'US', adsScoreRanking: false },
  });
});

test('the feed configures its units; a lazy one is left out of the list, and a preload reads the flag', async () => {
  const app = await startApp('jordan', { flags: BY_FEED });
  const unit = (divName: string, lazyLoading: boolean) => ({
    component: 'AdUnit' as const,
    data: { divName, zoneIds: [9], count: 1, adTypes: [4267], lazyLoading },
  });
  // Of these four entries just shop_ad_slot2 reaches the list request: null is skipped, the first
  // slot is lazy, and the unit named 'off' is not asked for.
  const feed = [
    null,
    unit('shop_ad_slot1', true),
    unit('shop_ad_slot2', false),
    unit('off', false),
  ];
  await app.send(action(RESET_FEED), action(GET_FEED_SUCCESS, { data: feed }));

  await app.send(listAdEvents());
  expect(lastRequest(app).placements).toMatchObject([
    { divName: 'shop_ad_slot2', eventIds: KEVEL_VIDEO_METRICS_IDS },
  ]);
  // Asked for by name, the lazy slot is loaded after all, with zone 9 from its feed unit. The
  // preload of the same slot takes zone 1 from the flag and sends no event ids.
  await app.send(listAdBySlot('shop_ad_slot1'));
  expect(lastRequest(app).placements).toMatchObject([{ zoneIds: [9] }]);
  await app.send(preloadAdBySlot('shop_ad_slot1'));
  expect(lastRequest(app).placements).toMatchObject([{ zoneIds: [1], eventIds: [] }]);

  // This slot has no unit in the feed. The count stays at the three requests made above, yet the
  // slot is marked as done, so nothing goes on waiting for it.
  await app.send(listAdBySlot('shop_ad_slot4'));
  expect(app.backEnd.callsOf(DECISIONS)).toHaveLength(3);
  expect(app.getState().adEvents.fetchingSlot.shop_ad_slot4?.hasDoneFecthBySlot).toBe(true);
});

test('a load waits for the scores that are on their way', async () => {
  const app = await startApp('jordan', { flags: BY_FLAGS });
  app.backEnd.answers[SCORES] = { data: { 7: 500 } };
  const release = app.backEnd.hold(SCORES);
  // The order counts: the scores are already being fetched when the list is asked for, so the load
  // has something to wait for.
  await app.send({ type: FETCH_ADS_RELEVANCY_SCORE_REQUEST }, listAdEvents());
  // While the scores are held, no request for decisions may go out. One sent now would lack the
  // override checked below.
  expect(app.backEnd.callsOf(DECISIONS)).toHaveLength(0);
  release();
  await app.settle();
  expect(lastRequest(app).placements[0].overrides).toEqual({
    flights: { 7: { relevancyScore: 500 } },
  });
});

test.each([
  ['no answer', 'timeout_error'],
  ['500', 'defaultError'],
] as const)('%s: the list keeps its ads, and nothing is asked again', async (fault, errorKey) => {
  const app = await startApp('jordan', { flags: BY_FLAGS });
  // Taken before the fault is set up, so the comparison shows that the failure left the earlier
  // ads in place.
  const items = getAds(app.getState());
  app.backEnd.fail(DECISIONS, fault);
  await app.send(listAdEvents());
  // Lets enough time go by for a timeout or a retry to show; a single call then proves there was
  // no second attempt.
  await app.waitOut();
  expect(app.getState().adEvents).toMatchObject({ errorKey, hasDoneFirstFetch: true, items });
  expect(app.backEnd.callsOf(DECISIONS)).toHaveLength(1);
});

test('ads that come after the sign-out are dropped', async () => {
  const app = await startApp('jordan', { flags: BY_FLAGS });
  // Holding the answer keeps the load unfinished across the sign-out. Without that the ads would
  // be stored first, and the case would check mere clearing instead of the dropping of late ones.
  const release = app.backEnd.hold(DECISIONS);
  await app.send(listAdBySlot('shop_ad_slot1'));
  await app.send(signOut());
  release();
  await app.settle();
  expect(getAds(app.getState())).toEqual({});
});

test('a storefront’s ad is asked for with its store', async () => {
  const app = await startApp('jordan');
  await app.send(action(FETCH_STOREFRONT_ADS_REQUEST, { storeId: '42' }));
  // The storeId travels in the placement's properties, where the choice of an ad can take it into
  // account.
  expect(lastRequest(app).placements).toMatchObject([{ properties: { storeId: '42' } }]);
  expect(app.find(FETCH_STOREFRONT_ADS_SUCCESS)).toBeDefined();
});

/**
 * Without an endDate the tile has no end, so the check for ended ads leaves it alone.
 */
const tile = (ctstoreId: string, endDate?: string) =>
  decision(1, { ctbannerType: 'shopTile', ctstoreId, customData: { endDate } });
const SPONSORED = { 'shop-sponsored-category-stores': { categories: [{ id: '77', size: 3 }] } };

test('tiles keep their places, and only unknown stores are looked up', async () => {
  const app = await startApp('jordan', { flags: SPONSORED });
  app.backEnd.answers[DECISIONS] = { decisions: { position1: tile('20002') } };
  await app.send(listSponsoredCategoryStores('77'));
  // This first load makes store 20002 known, which the second load relies on to show that it is
  // not looked up again.
  expect(getStoreItems(app.getState())).toHaveProperty('20002');

  // The empty second position must survive as null; if it were dropped, the tile for 999 would
  // move from third place to second.
  app.backEnd.answers[DECISIONS] = {
    decisions: { position1: tile('20002'), position2: null, position3: tile('999') },
  };
  await app.send(listSponsoredCategoryStores('77'));
  expect(getSponsoredCategoryStores(app.getState())[77]?.storeAds).toMatchObject([
    { storeId: '20002' },
    null,
    { storeId: '999' },
  ]);
  const { url } = app.backEnd.callsOf('GET stores').at(-1)!;
  expect(url).toContain('999');
  expect(url).not.toContain('20002');
});

test('what has ended is dropped, once', async () => {
  // Must come before the app starts: the loop that drops ended ads picks its delay from this
  // value, one hour when true and one second when false. Set later, the first wait would already
  // be an hour long.
  jest.replaceProperty(environment, 'isTest', false);
  const app = await startApp('jordan', { flags: { ...BY_FLAGS, ...SPONSORED } });
  // The ISO text ends in Z, so banners and tiles read the same moment from it, although they treat
  // a date without a zone differently.
  const soon = new Date(Date.now() + 5000).toISOString();
  const banner = (id: number, endDate?: string) => decision(id, { customData: { endDate } });
  app.backEnd.answers[DECISIONS] = { decisions: { a: [banner(1, soon), banner(2)] } };
  await app.send(listAdEvents());
  app.backEnd.answers[DECISIONS] = {
    decisions: { position1: tile('1', soon), position2: tile('2') },
  };
  await app.send(listSponsoredCategoryStores('77'));

  // After 2 of the 5 seconds both banners are still there. The next 8 bring the total to 10, well
  // past the end, and the ones without an end remain.
  await app.pass(2000);
  expect(getAdsBySlot(app.getState(), 'a')).toHaveLength(2);
  await app.pass(8000);
  expect(getAdsBySlot(app.getState(), 'a')).toMatchObject([{ adId: 2 }]);
  // Unlike a position that was empty on arrival, an ended tile leaves no gap: the second one moves
  // up to first place.
  expect(getSponsoredCategoryStores(app.getState())[77]?.storeAds).toMatchObject([
    { storeId: '2' },
  ]);
  // The check runs about once a second, but the banners are filtered just when one of them has
  // ended, so a single action is expected.
  expect(app.actions.filter(({ type }) => type === 'ads/AD_EVENTS_FILTERED')).toHaveLength(1);
});
