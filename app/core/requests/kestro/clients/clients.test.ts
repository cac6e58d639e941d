import { answerEveryCall } from '#/test/hosts';
import { setAuthToken, setCountryCode, setCurrentLocale, setRegion } from '../../context';
import { onTokenNeeded } from '../../validAccessToken';
import type { CallDefinition } from '../call';
import { mobileApiProxyCalls, mobileApiProxyClient } from './mobileApiProxyClient';
import { rindaleCalls, rindaleClient } from './rindaleClient';
import { storeDirectoryCalls, storeDirectoryClient } from './storeDirectoryClient';

const core = 'https://core.eu.test/v1/consumers';
const proxy = 'https://proxy.eu.test/gb';
const favourites = 'https://proxy.us.test/gb/favorite/v1/collection';
const directory = 'https://stores.test/api';

const tokenFor = (seconds: number, accessToken = 'held') => ({
  accessToken,
  expiresInSeconds: seconds,
  expiryDate: new Date(Date.now() + seconds * 1000),
});

beforeEach(() => {
  setAuthToken(tokenFor(60));
  setRegion('EUROPE');
  setCountryCode('GB');
  setCurrentLocale('en-GB');
});

type Row = [method: string, input: object | undefined, request: string, body?: unknown];

const tokens = { token: 't', ppaConfirmToken: 'p', singleUseCardToken: 's' };
const amount = { amount: '5.00', currency: 'GBP' };
const locale = 'en-GB';
const consent = { consented: true, version: 'V1' };
const consentStatus = { creditChecks: consent, prescreenedOffers: consent };

const rindale: Row[] = [
  ['getCreditConsent', undefined, `GET ${core}/account/credit-check/consent`],
  [
    'updateCreditConsent',
    { consentStatus, channel: 'MOBILE_SHOP' },
    `POST ${core}/account/credit-check/consent`,
    { consentStatus, channel: 'MOBILE_SHOP' },
  ],
  ['postCheckoutLoginToken', undefined, `POST ${core}/security/checkout-login-token`],
];

const mobileApiProxy: Row[] = [
  ['getFavoriteProductLists', { locale }, `GET ${favourites}?locale=en-GB`],
  ['postProductWishlist', { name: 'n', locale }, `POST ${favourites}`, { name: 'n', locale }],
  [
    'patchProductWishlist',
    { listId: 'l1', name: 'n', locale },
    `PATCH ${favourites}/l1`,
    { name: 'n', locale },
  ],
  ['deleteProductWishlist', { listId: 'l1', locale }, `DELETE ${favourites}/l1`, { locale }],
  [
    'getFavoriteProductWishlistItems',
    { listId: 'l1', locale },
    `GET ${favourites}/l1/favorite?locale=en-GB`,
  ],
  [
    'postProductFavorite',
    { listId: 'l1', type: 'PRODUCT', locale, attributes: { id: 'p1' } },
    `POST ${favourites}/l1/favorite`,
    { type: 'PRODUCT', locale, attributes: { id: 'p1' } },
  ],
  [
    'deleteFavoriteProductFromWishlist',
    { listId: 'l1', type: 'PRODUCT', locale, attributes: { id: 'p1' } },
    `DELETE ${favourites}/l1/favorite`,
    { type: 'PRODUCT', locale, attributes: { id: 'p1' } },
  ],
  ['getLoyaltyTierInfo', undefined, `GET ${proxy}/loyalty/v2/tier-info`],
  [
    'getTotalOfferDiscountRedeemed',
    { nuvra: true },
    `GET ${proxy}/v2/promo/redemptions/summary?nuvra=true`,
  ],
  [
    'configSingleUseCard',
    { shopDirectoryMerchantId: 'm1', shopDirectoryId: 'd1' },
    `GET ${proxy}/single_use_cards/merchant/config?shopDirectoryMerchantId=m1&shopDirectoryId=d1`,
  ],
  [
    'analyzeSingleUseCard',
    { shopDirectoryId: 'd1', amount },
    `POST ${proxy}/single_use_cards/analyze_checkout`,
    { shopDirectoryId: 'd1', amount },
  ],
  [
    'createSingleUseCard',
    { shopDirectoryId: 'd1', amount, userInput: { usingSuggestedAmount: true } },
    `POST ${proxy}/single_use_cards`,
    { shopDirectoryId: 'd1', amount, userInput: { usingSuggestedAmount: true } },
  ],
  ['confirmSingleUseCard', tokens, `POST ${proxy}/single_use_cards/confirm`, tokens],
  [
    'adjustSingleUseCard',
    { ...tokens, amount },
    `POST ${proxy}/single_use_cards/adjust`,
    { ...tokens, amount },
  ],
  ['cancelSingleUseCard', tokens, `POST ${proxy}/single_use_cards/cancel`, tokens],
  [
    'getSingleUseCardOrderDetails',
    { orderId: '7' },
    `GET ${proxy}/single_use_cards/order_details/7`,
  ],
  [
    'detectCourier',
    { trackingNumber: '../favorite/1?' },
    `GET ${proxy}/shipment-tracking/couriers/detect/..%2Ffavorite%2F1%3F`,
  ],
  ['getActiveCouriers', undefined, `GET ${proxy}/shipment-tracking/couriers`],
  [
    'createShipment',
    { courier: 'dhl', trackingNumber: '1', merchantName: null, orderId: null },
    `POST ${proxy}/shipment-tracking/shipments`,
    { courier: 'dhl', trackingNumber: '1', merchantName: null, orderId: null },
  ],
  ['getShipments', undefined, `GET ${proxy}/shipment-tracking/shipments`],
  ['getTrackedOrders', undefined, `GET ${proxy}/shipment-tracking/shipments/orders`],
  ['getShipmentByLMOrderId', { orderId: '7' }, `GET ${proxy}/shipment-tracking/shipments/orders/7`],
  ...(
    [
      ['getShipmentByTrackingId', 'GET', ''],
      ['deleteShipment', 'DELETE', ''],
      ['getShipmentTrackingEvents', 'GET', '/events'],
      ['getShipmentPreferenceByTrackingId', 'GET', '/preferences'],
    ] as const
  ).map(([name, method, end]): Row => [
    name,
    { shipmentTrackingUuid: 'u1' },
    `${method} ${proxy}/shipment-tracking/shipments/u1${end}`,
  ]),
  [
    'updateShipmentPreferences',
    {
      shipmentTrackingUuid: 'u1',
      isEmailNotificationsEnabled: true,
      isPushNotificationsEnabled: false,
    },
    `PUT ${proxy}/shipment-tracking/shipments/u1/preferences`,
    { isEmailNotificationsEnabled: true, isPushNotificationsEnabled: false },
  ],
];

const storeDirectory: Row[] = [
  ['getCategory', { slug: 'a/b' }, `GET ${directory}/v1/categories/a%2Fb?locale=en-GB`],
  ['getCollectionBySlug', { slug: 'new' }, `GET ${directory}/v2/collections/new?locale=en-GB`],
  [
    'getRecommendedCollections',
    { include: ['top_products'] },
    `GET ${directory}/v2/collections/recommended?include%5B%5D=top_products&locale=en-GB`,
  ],
  ['getStore', { storeId: '5' }, `GET ${directory}/v1/stores/5?locale=en-GB`],
];

const cases = [
  { client: rindaleClient, calls: rindaleCalls, rows: rindale },
  { client: mobileApiProxyClient, calls: mobileApiProxyCalls, rows: mobileApiProxy },
  { client: storeDirectoryClient, calls: storeDirectoryCalls, rows: storeDirectory },
].flatMap(({ client, calls, rows }) =>
  rows.map(([method, input, request, body]) => ({
    method,
    input,
    request,
    body,
    call: (client as Record<string, unknown>)[method] as (input?: object) => Promise<unknown>,
    scenarios: (calls as Record<string, CallDefinition>)[method].scenarios,
  })),
);

test.each(cases)('$method', async ({ input, request, body, call, scenarios }) => {
  const { response: example = {} } = scenarios.find(({ primary }) => primary)!;
  const backEnd = answerEveryCall(example.body ?? '', example.status ?? 200);

  await expect(call(input)).resolves.toEqual({ data: example.body ?? '' });

  const sent = backEnd.lastCall();
  expect(sent).toMatchObject({ request, body });
  expect(sent.headers.get('authorization')).toBe('Bearer held');
  expect(sent.headers.get('lm-countrycode')).toBe(
    request.includes('single_use_cards') ? 'GB' : null,
  );
});

test('a token that has run out is renewed first', async () => {
  onTokenNeeded(() => setAuthToken(tokenFor(60, 'new')));
  setAuthToken(tokenFor(0));
  const backEnd = answerEveryCall('');
  await mobileApiProxyClient.deleteProductWishlist({ listId: 'l1', locale });
  expect(backEnd.lastCall().headers.get('authorization')).toBe('Bearer new');
});

test('every declared error is told apart from the others by its example', async () => {
  const errors = Object.entries({ ...rindaleCalls, ...storeDirectoryCalls }).flatMap(
    ([method, { scenarios }]) =>
      scenarios.filter(({ primary }) => !primary).map(scenario => ({ method, scenario })),
  );
  const clients = { ...rindaleClient, ...storeDirectoryClient } as Record<string, unknown>;
  for (const { method, scenario } of errors) {
    answerEveryCall(scenario.response?.body, scenario.response?.status);
    const call = clients[method] as (input: object) => Promise<unknown>;
    await expect(call({ slug: 'a', storeId: '5' })).rejects.toMatchObject({
      name: 'KnownError',
      scenario: { name: scenario.name },
    });
  }
});
