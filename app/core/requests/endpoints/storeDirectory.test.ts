/*
 * Checks the requests to the store directory, the shop proxy and the storefront service, and how
 * much each tells about the consumer. Two tables of rows are merged into one list of cases, and a
 * single test runs them all: it calls the endpoint, expects the answer back unchanged, then
 * compares address, body and headers. Further tests cover guests, the feed, whose token comes from
 * shared context and not from an argument, and a failing collection request. The locale is also
 * shared context and must be set before any request is made.
 */
import { answerEveryCall } from '#/test/hosts';
import { setAuthToken, setCurrentLocale } from '../context';
import { storeDirectoryEndpoints } from './storeDirectory';

const endpoints = storeDirectoryEndpoints;
/**
 * Rows for version 2 of the directory, or for another host, spell out their address in full.
 */
const directory = 'https://stores.test/api/v1/';
/**
 * A complete address that already has a query with a locale. Endpoints that accept one must append
 * with an ampersand and add no second locale, as in "?locale=en-GB&per_page=1".
 */
const given = 'https://stores.test/api/v1/categories/7/stores?locale=en-GB';

// The locale is held by the context module, not passed in, and it ends up in queries, in bodies
// and in the paths of the proxy.
beforeAll(() => setCurrentLocale('en-GB'));

/** What a request tells about the consumer: all, the device alone, or nothing. */
type Openness = 'token' | 'device' | 'nothing';

/**
 * The member is checked against the real endpoints, so a renamed one fails to compile, but the
 * arguments are unknown and are not checked. A row without a body expects that none is sent.
 */
type Row = [
  member: keyof typeof endpoints,
  args: unknown[],
  openness: Openness,
  request: string,
  body?: unknown,
];

/**
 * Endpoints called in two steps, first with country and token. Some rows come in pairs to show a
 * switch: filters turn the category products from a GET into a POST, and a final true sends the
 * store search to the proxy, where '2' no longer appears as search_version. Brackets are encoded
 * in id%5B%5D but stay raw in include[], and the comparison is exact, so that difference must be
 * kept.
 */
const curried: Row[] = [
  [
    'doFetchStoresById',
    [[1, 2], true],
    'device',
    `GET ${directory}stores?app=true&per_page=100&id%5B%5D=1&id%5B%5D=2&single_use_payment_capable=true&locale=en-GB&all_locales=true`,
  ],
  [
    'doFetchStoresById',
    [],
    'device',
    `GET ${directory}stores?app=true&per_page=100&locale=en-GB&all_locales=true`,
  ],
  ['doFetchStoreById', ['5'], 'device', `GET ${directory}stores/5?locale=en-GB&all_locales=true`],
  [
    'doFetchProductsById',
    [['p1']],
    'device',
    `GET ${directory}products?app=true&per_page=100&id%5B%5D=p1&locale=en-GB&all_locales=true`,
  ],
  ['doFetchCategories', [], 'token', `GET ${directory}categories?app=true&locale=en-GB`],
  [
    'doFetchCategories',
    ['navigation_items'],
    'token',
    `GET ${directory}navigation_items?app=true&locale=en-GB`,
  ],
  [
    'doFetchFeaturedCategories',
    ['featured', true],
    'token',
    `GET ${directory}categories/featured?include[]=top_stores&include[]=top_store_categories&single_use_payment_capable=true&locale=en-GB`,
  ],
  [
    'doFetchCategoryStores',
    [given, ['has_in_store', 'has_offer'], 'distance', true],
    'token',
    `GET ${given}&sort_by=distance&has_in_store=true&has_offer=true&single_use_payment_capable=true`,
  ],
  [
    'doFetchCategoryStoresPersonal',
    ['a/b', [], 'newest'],
    'token',
    `GET ${directory}categories/a%2Fb/stores_personalized?locale=en-GB&sort_by=newest`,
  ],
  ['doFetchShopChips', [], 'token', `GET ${directory}navigation_items?app_chips=true&locale=en-GB`],
  ['doFetchCategoryFeaturedStores', [given], 'token', `GET ${given}&per_page=1`],
  ['doFetchRecommendedStores', [], 'token', `GET ${directory}stores/personalized?locale=en-GB`],
  [
    'doFetchRecommendedStores',
    [true],
    'token',
    `GET ${directory}stores/personalized?single_use_payment_capable=true&locale=en-GB`,
  ],
  [
    'doFetchRecommendedInStoreStores',
    [51.5, -0.1, 20],
    'token',
    `GET ${directory}personalized_in_store_stores?by_user_location[latitude]=51.5&by_user_location[longitude]=-0.1&by_user_location[search_radius]=20&locale=en-GB`,
  ],
  ['doFetchCategoryProducts', [given], 'token', `GET ${given}`],
  [
    'doFetchCategoryProducts',
    [given, true, 'c1', { brand: 'b' }],
    'token',
    `POST ${given}`,
    { filters: { brand: 'b' } },
  ],
  [
    'doFetchSearchQuerySuggestions',
    ['a & b', 'c1'],
    'token',
    `GET ${directory}search/autocomplete?q=a%20%26%20b&cor_id=c1&limit=3&locale=en-GB`,
  ],
  [
    'doSearchProductsShopApi',
    ['shoes', 'c1'],
    'token',
    `POST ${directory}products/search?locale=en-GB`,
    { query: 'shoes', offset: 0, limit: 24, filters: {}, locale: 'en-GB' },
  ],
  [
    'doSearchProductsShopFeedApi',
    ['shoes', 'c1', {}, 24],
    'token',
    'POST https://proxy.us.test/gb/feed/en-GB/v1/product/search',
    { query: 'shoes', offset: 24, limit: 24, filters: {}, locale: 'en-GB' },
  ],
  [
    'doSearchStores',
    ['a&b', true, '2', true, ['has_offer'], 'distance', 'c1', true, 'near=1', false],
    'token',
    `GET ${directory}stores/search?q=a%26b&cor_id=c1&search_version=2&autocomplete=true&single_use_payment_capable=true&near=1&sort_by=distance&has_offer=true&locale=en-GB`,
  ],
  [
    'doSearchStores',
    ['shoes', false, '2', false, [], 'relevance', 'c1', false, undefined, true],
    'token',
    'GET https://proxy.us.test/gb/feed/en-GB/stores/search?q=shoes&cor_id=c1&sort_by=relevance',
  ],
  [
    'doGetStoreByMerchantId',
    ['m1'],
    'device',
    'GET https://stores.test/api/v2/stores/merchant/m1?strict_match=false&locale=en-GB',
  ],
  ['doListLocations', ['a=1'], 'nothing', `GET ${directory}locations?a=1&locale=en-GB`],
  [
    'doSearchLocations',
    ['a=1', 'b & c'],
    'nothing',
    `GET ${directory}locations/search?q=b%20%26%20c&a=1&locale=en-GB`,
  ],
  [
    'doListCategoryLocations',
    ['a=1', 'shoes'],
    'nothing',
    `GET ${directory}categories/shoes/locations?a=1&locale=en-GB`,
  ],
  [
    'doGetGeocodeAutocompleteLocations',
    ['High St #1'],
    'device',
    `GET ${directory}geocode/autocomplete?input=High%20St%20%231&locale=en-GB`,
  ],
  [
    'doGetGeocodeLocation',
    ['p/1'],
    'device',
    `GET ${directory}geocode_place_id?place_id=p%2F1&locale=en-GB`,
  ],
  [
    'doGetGeocode',
    [{ postcode: 'SW1A 1AA' }, 'GB'],
    'device',
    `GET ${directory}geocode?address=SW1A%201AA&country=GB&locale=en-GB&all_locales=true`,
  ],
  ['doGetInStoreCarousels', ['a=1'], 'nothing', `GET ${directory}carousels?a=1&locale=en-GB`],
  [
    'doGetInStoreCategories',
    [],
    'nothing',
    `GET ${directory}category_carousels?card_tab_category_carousels=true&locale=en-GB`,
  ],
  [
    'doListActivePromoEvents',
    [],
    'nothing',
    `GET ${directory}promotional_events?platform=mobile&locale=en-GB`,
  ],
  ['doFetchGiftCards', [], 'device', `GET ${directory}gift_cards?locale=en-GB`],
  [
    'doFetchPersonalizedGiftCards',
    [],
    'token',
    `GET ${directory}gift_cards/personalized?locale=en-GB`,
  ],
  ['doFetchStoreOffer', ['o1'], 'token', `GET ${directory}offers/o1?locale=en-GB`],
  [
    'doFetchNuvraAffiliateOffers',
    [],
    'token',
    `GET ${directory}offers?nuvra_exclusive=true&locale=en-GB`,
  ],
];

/**
 * Endpoints called in one step. They are given neither country nor token, and accordingly no row
 * here expects a token.
 */
const plain: Row[] = [
  ['doSearchStoresPaginate', [given], 'device', `GET ${given}`],
  [
    'doListLocationPlaceDetails',
    ['5', 'l1', 'a=1'],
    'nothing',
    `GET ${directory}stores/5/locations/l1/place_details?a=1&locale=en-GB`,
  ],
  ['deFetchStorefrontsIdList', [], 'device', 'GET https://storefronts.test/storefronts'],
  [
    'doFetchStorefrontFromStorefrontMangerById',
    ['5'],
    'device',
    'GET https://storefronts.test/stores/5/storefront',
  ],
];

/**
 * The endpoints differ in their signatures, so one loose type is needed to call them all with a
 * spread list.
 */
type AnyFunction = (...args: unknown[]) => unknown;

/**
 * Marks each row with the outer arguments its endpoint needs; null stands for an endpoint without
 * an outer call. Every two-step endpoint gets a token, so a row marked 'device' or 'nothing' also
 * proves that the token is held back.
 */
const cases = [
  ...curried.map(row => ({ row, outer: ['GB', 'token'] })),
  ...plain.map(row => ({ row, outer: null })),
].map(({ row: [member, args, openness, request, body], outer }) => ({
  member,
  args,
  openness,
  request,
  body,
  outer,
}));

test.each(cases)('$member $args', async ({ member, args, openness, request, body, outer }) => {
  // The autocomplete endpoint is answered with a bare list, the others with an object that holds
  // one.
  const answer = member === 'doGetGeocodeAutocompleteLocations' ? [] : { data: [] };
  const backEnd = answerEveryCall(answer);
  const endpoint = endpoints[member] as AnyFunction;
  // With outer arguments, the first call returns the function that takes the row's own arguments;
  // without them, the endpoint is that function already.
  const call = (outer ? endpoint(...outer) : endpoint) as AnyFunction;

  await expect(call(...args)).resolves.toEqual(answer);

  const { headers, ...sent } = backEnd.lastCall();
  // Comparing address and body together means that a failure shows both at once.
  expect([sent.request, sent.body]).toEqual([request, body]);
  // The lm-build header stands for the device details. A 'token' row must have both headers, a
  // 'device' row lm-build alone and a 'nothing' row neither.
  expect({ token: headers.get('authorization'), device: headers.has('lm-build') }).toEqual({
    token: openness === 'token' ? 'Bearer token' : null,
    device: openness !== 'nothing',
  });
});

// Leaving out the token must drop the header altogether, not send one with an empty or undefined
// token.
test('a guest sends no authorisation at all', async () => {
  const backEnd = answerEveryCall();
  await endpoints.doFetchShopChips('GB')();
  expect(backEnd.lastCall().headers.has('authorization')).toBe(false);
});

describe('feed and recommended collections', () => {
  const feed = { feed: [{ component: 'WhatIsLumora' }] };
  // Null for both leaves the offset and the page size out: the feed addresses expected below have
  // no query.
  const window = { offset: null, pageSize: null };

  test('a guest and a consumer have feeds of their own', async () => {
    // The token is stored before both feed calls, so the guest request has one within reach and
    // must still not send it.
    setAuthToken({ accessToken: 'held', expiresInSeconds: 60, expiryDate: new Date() });
    const backEnd = answerEveryCall(feed);
    // The feed comes back wrapped in a data object, whereas the table above expects each answer as
    // it was sent.
    await expect(endpoints.doFetchFeed({ ...window, type: 'SHOP_PROXY_REQUEST' })).resolves.toEqual(
      { data: feed },
    );
    await endpoints.doFetchFeed({ ...window, type: 'SHOP_PROXY_AUTHORIZED_REQUEST' });

    // The type alone separates the two calls. Both paths begin with "au", but the guest goes to
    // the "au" proxy host and the consumer to the "us" one, with "/personalized" at the end.
    const [guest, consumer] = backEnd.calls;
    expect(guest.request).toBe('GET https://proxy.au.test/au/feed/en-GB/v1/feed');
    expect(guest.headers.has('authorization')).toBe(false);
    // Without a token, the guest-uuid header is what the guest request carries instead.
    expect(guest.headers.has('guest-uuid')).toBe(true);
    expect(consumer.request).toBe('GET https://proxy.us.test/au/feed/en-GB/v1/feed/personalized');
    expect(consumer.headers.get('authorization')).toBe('Bearer held');
  });

  test('collections ask for their products and fail as every other request does', async () => {
    const backEnd = answerEveryCall({}, 500);
    // The rejection is a plain object with the status and the parsed body, not an Error, so it is
    // compared as a whole.
    await expect(endpoints.doFetchRecommendedProductCollection()).rejects.toEqual({
      error: 500,
      json: {},
    });
    // The failed call is recorded too, which allows its address to be checked after the rejection.
    expect(backEnd.lastCall().request).toBe(
      'GET https://stores.test/api/v2/collections/recommended?include%5B%5D=top_products&locale=en-GB',
    );
  });
});
