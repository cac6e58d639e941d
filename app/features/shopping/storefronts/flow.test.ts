/*
 * Drives the storefront actions through a started app and checks the slice that results: what
 * survives a clearing or a sign-out, what late, failed or empty answers do to it, and where a
 * favourite ends up. Actions are sent, the fake back end answers, and the tests read the state
 * directly, without drawing a screen.
 */
import { signOut } from '#/features/comingIn/auth/actions';
import { startApp } from '#/test/startApp';
import {
  clearStorefrontResults,
  fetchPersonalizedProductSets,
  fetchStore,
  fetchStorefrontFromStorefrontManager,
  fetchStoreFrontAds,
  fetchStorefrontIdList,
} from './actions';
import { getStoreById, getStorefrontEntryById, storefrontEntryList } from './selectors';

const STRIDE = '20003';
const GLOW = '20007';
const STOREFRONT = 'GET stores/*/storefront';
const SUGGESTED = 'GET consumers/recommended_products_by_store';

/**
 * The requests for one store's storefront, its suggested products and its ads, sent together.
 */
const open = (id: string) => [
  fetchStorefrontFromStorefrontManager(id),
  fetchPersonalizedProductSets(id),
  fetchStoreFrontAds(id),
];

test('the list comes with the log-in, outlives a clearing and goes with the consumer', async () => {
  const app = await startApp('jordan');
  // Taken after the log-in, so it already holds the entry list.
  const before = app.getState().storefronts;
  expect(getStorefrontEntryById(STRIDE)(app.getState())).toMatchObject({ id: 20_003 });

  // The request for store '999' leaves an error behind, which gives the clearing something to
  // remove besides the results for Stride.
  await app.send(fetchStore('999'), ...open(STRIDE));
  expect(app.getState().storefronts).toMatchObject({ errorMessage: expect.any(String) });
  await app.send(clearStorefrontResults());
  // Strict equality also fails on keys that are present but undefined, so the error and the
  // remembered store ids must be gone altogether.
  expect(app.getState().storefronts).toStrictEqual(before);

  await app.send(signOut());
  expect(storefrontEntryList(app.getState())).toBeNull();
});

test('without the manager nobody asks for its list', async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  expect(storefrontEntryList(app.getState())).toBeNull();
});

test('late answers for the store that was open before are dropped', async () => {
  const app = await startApp('jordan');
  // Stride's storefront and suggestions are held back, so that Glow's answers come in first.
  const releases = [app.backEnd.hold(STOREFRONT), app.backEnd.hold(SUGGESTED)];
  await app.send(...open(STRIDE));
  app.backEnd.mend();
  await app.send(...open(GLOW));
  const held = app.getState().storefronts;
  expect(held.combinedStorefront?.collections?.[0].name).toBe('Morning routine');
  expect(held.personalizedProductSets?.[0].storeId).toBe(GLOW);

  releases.forEach(release => release());
  await app.settle();
  // Both storefront answers did arrive. Without this line the next one would also pass if the late
  // answer had never reached the reducer.
  expect(app.actions.filter(({ type }) => type.endsWith('MANAGER_SUCCESS'))).toHaveLength(2);
  expect(app.getState().storefronts).toEqual(held);
});

test("a store whose ads fail doesn't inherit the last one's", async () => {
  const app = await startApp('jordan');
  await app.send(fetchStoreFrontAds(STRIDE));
  // The slot has to be filled first, or the empty result below would prove nothing.
  expect(app.getState().storefronts.adEvents.storefront_ad_slot1).toHaveLength(2);
  app.backEnd.fail('POST ad-service/decisions', '500');
  await app.send(fetchStoreFrontAds(GLOW));
  // It is the request for another store that empties the ads; the failure then leaves them as they
  // are.
  expect(app.getState().storefronts.adEvents).toEqual({});
});

test.each([
  ['GET stores/20003', fetchStore(STRIDE), { isFetchingStore: false, store: null }, true],
  [
    'GET storefronts/storefronts',
    fetchStorefrontIdList(),
    { isFetchingStorefrontIdList: false, storefrontEntryList: expect.any(Array) },
    true,
  ],
  [
    STOREFRONT,
    fetchStorefrontFromStorefrontManager(STRIDE),
    { isFetchingStorefrontFromStorefrontManager: false, combinedStorefront: null },
    true,
  ],
  [
    SUGGESTED,
    fetchPersonalizedProductSets(STRIDE),
    { isFetchingPersonalizedProductSets: false, personalizedProductSets: null },
    false,
  ],
])('an empty answer to %s is its failure', async (route, request, expected, isRecorded) => {
  // The last column of the table tells whether the failure leaves an error message in the slice.
  // Failed suggestions leave none, and the entry list keeps the array it had from the log-in.
  const app = await startApp('jordan');
  app.backEnd.answers[route] = {};
  await app.send(request);
  expect(app.getState().storefronts).toMatchObject(expected);
  // Looks for the key itself, since the initial state has no `errorMessage`.
  expect('errorMessage' in app.getState().storefronts).toBe(isRecorded);
});

test('a fetched store carries its favourite; its copy in the directory has none', async () => {
  const app = await startApp('jordan');
  await app.send(fetchStore(STRIDE));
  // The favourite is joined on by the reducer when the fetched store arrives, so other copies of
  // the store don't get it.
  expect(app.getState().storefronts.store?.favorite).toBeDefined();
  expect(getStoreById(app.getState(), STRIDE)).not.toHaveProperty('favorite');
});
