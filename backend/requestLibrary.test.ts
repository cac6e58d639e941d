import { setAuthToken } from '#/core/requests/context';
import {
  mobileApiProxyCalls,
  mobileApiProxyClient,
} from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { rindaleCalls, rindaleClient } from '#/core/requests/kestro/clients/rindaleClient';
import {
  mobileShopServiceAuthProxyClient,
  mobileShopServiceProxyClient,
} from '#/core/requests/kestro/clients/shopServiceClients';
import {
  storeDirectoryCalls,
  storeDirectoryClient,
} from '#/core/requests/kestro/clients/storeDirectoryClient';
import { KnownError } from '#/core/requests/kestro/errors';
import { logIn, runBackEnd } from './runForTests';
import { findStore } from './shop/stores';
import { findByEmail } from './state/consumers';
import { ordersOf } from './state/orders/orders';
import { issueCard, openCheckout } from './state/shopping/checkouts';
import { favouritesOf } from './state/shopping/favourites';

runBackEnd();

const email = 'jordan@mail.test';
beforeEach(() => logIn(email));

const locale = 'en-US';
const usd = (amount: string) => ({ amount, currency: 'USD' });
const consent = { consented: true, version: 'V2' };
const consentStatus = { creditChecks: consent, prescreenedOffers: consent };
const place = {
  name: 'Jordan Lee',
  line1: '1 Main St',
  area1: 'SF',
  region: 'CA',
  postcode: '94104',
  countryCode: 'US',
  phoneNumber: '4155550132',
};
const item = { name: 'Lamp', quantity: 1, pageUrl: null, imageUrl: null, price: usd('40.00') };
const purchase = {
  shopDirectoryMerchantId: '100012',
  shopDirectoryId: '20012',
  amount: usd('40.00'),
  consumer: { phoneNumber: '1', givenNames: 'Jordan', surname: 'Lee', email },
  billing: place,
  items: [item],
  merchant: {
    redirectConfirmUrl: 'https://lumora.example/confirmCheckout',
    redirectCancelUrl: 'https://lumora.example/cancelCheckout',
  },
  userInput: { usingSuggestedAmount: false, usingUserOverrideAmount: false },
};

const jordan = () => findByEmail(email)!;
const wishlist = () => ({ listId: favouritesOf(jordan()).wishlists[0].id });
const shipment = async () => {
  const { data } = await mobileApiProxyClient.getShipments();
  const { shipmentTrackingUuid, orderId } = data.payload!.shipments[0];
  return { shipmentTrackingUuid, orderId };
};
/** Jordan is overdue, and may spend nothing. */
const SPENDER = 'ontime@mail.test';
const checkout = async (hasCard = false) => {
  await logIn(SPENDER);
  const { redirectConfirmUrl, redirectCancelUrl } = purchase.merchant;
  const opened = openCheckout(findByEmail(SPENDER)!, {
    amount: 4000,
    store: findStore(20_012)!,
    confirmUrl: redirectConfirmUrl,
    cancelUrl: redirectCancelUrl,
  });
  if (hasCard) issueCard(opened);
  const { token, singleUseCardToken, ppaConfirmToken } = opened;
  return { token, singleUseCardToken, ppaConfirmToken };
};

/** What the calls are given; those that aren't named take nothing. */
const INPUTS: Record<string, object | (() => object | Promise<object>)> = {
  registrations: {
    countryCode: 'US',
    email: 'nina@mail.test',
    mobile: '4155557777',
    password: 'Sunny-Day-42',
    deviceId: '1',
  },
  updateCreditConsent: { consentStatus, channel: 'MOBILE_SHOP' },
  getFavoriteProductLists: { locale },
  getFavoriteProductWishlistItems: () => ({ ...wishlist(), locale }),
  postProductWishlist: { name: 'Summer', locale },
  postProductFavorite: () => ({
    ...wishlist(),
    type: 'PRODUCT',
    locale,
    attributes: { id: '20003-2' },
  }),
  patchProductWishlist: () => ({
    listId: favouritesOf(jordan()).wishlists[1].id,
    name: 'Winter',
    locale,
  }),
  deleteProductWishlist: () => ({ listId: favouritesOf(jordan()).wishlists[1].id, locale }),
  deleteFavoriteProductFromWishlist: () => ({
    ...wishlist(),
    type: 'PRODUCT',
    locale,
    attributes: { id: '20003-2' },
  }),
  createSingleUseCard: () => logIn(SPENDER).then(() => purchase),
  analyzeSingleUseCard: purchase,
  configSingleUseCard: { shopDirectoryMerchantId: '100012', shopDirectoryId: '20012' },
  confirmSingleUseCard: checkout,
  cancelSingleUseCard: checkout,
  adjustSingleUseCard: async () => ({ ...(await checkout(true)), amount: usd('60.01') }),
  getSingleUseCardOrderDetails: () => ({ orderId: String(ordersOf(jordan())[0].id) }),
  getTotalOfferDiscountRedeemed: { nuvra: true },
  createShipment: { courier: 'two-wheels', trackingNumber: '1', merchantName: 'A', orderId: null },
  deleteShipment: shipment,
  getShipmentByTrackingId: shipment,
  getShipmentByLMOrderId: () => ({ orderId: String(ordersOf(jordan())[0].id) }),
  getShipmentTrackingEvents: shipment,
  getShipmentPreferenceByTrackingId: shipment,
  detectCourier: { trackingNumber: '123' },
  updateShipmentPreferences: async () => ({
    ...(await shipment()),
    isEmailNotificationsEnabled: true,
    isPushNotificationsEnabled: false,
  }),
  getCollectionBySlug: { slug: 'women' },
  getRecommendedCollections: { include: ['top_products'] },
  getCategory: { slug: 'women' },
  getStore: { storeId: '20001' },
};

type Client = Record<string, (input?: object) => Promise<{ data: unknown }>>;

const inputOf = async (name: string) => {
  const input = INPUTS[name];
  return typeof input === 'function' ? input() : input;
};

// A client only gives an answer that the call's success schema accepts.
describe.each([
  ['core back-end', rindaleCalls, rindaleClient],
  ['mobile API proxy', mobileApiProxyCalls, mobileApiProxyClient],
  ['store directory', storeDirectoryCalls, storeDirectoryClient],
])('%s', (_name, calls, client) => {
  test.each(Object.keys(calls))('%s answers as its schema says', async name => {
    const request = (client as unknown as Client)[name](await inputOf(name));
    await expect(request).resolves.toHaveProperty('data');
  });
});

test('the shop feed has sections for guests and consumers', async () => {
  const page = { offset: 0, pageSize: 20 };
  const own = await mobileShopServiceAuthProxyClient.getPersonalizedFeed(page);
  setAuthToken(null);
  const guest = await mobileShopServiceProxyClient.getFeed(page);
  const sections = [own, guest].map(({ data }) => data.feed.map(item => item?.component));
  expect(sections).toEqual([
    expect.arrayContaining(['RecommendedStores', 'CategoryStoresCarousel']),
    expect.arrayContaining(['WhatIsLumora', 'CategoryStoresCarousel']),
  ]);
});

const refusalOf = async (request: Promise<unknown>) => {
  const failure = await request.catch((error: unknown) => error);
  // Refusals that no schema of the call accepts are unknown.
  if (!(failure instanceof KnownError)) throw new Error('Not a known refusal', { cause: failure });
  return failure.data;
};

const signUp = (fields: object) =>
  rindaleClient.registrations({
    ...(INPUTS.registrations as Parameters<typeof rindaleClient.registrations>[0]),
    email: 'fresh@mail.test',
    mobile: '4155556666',
    ...fields,
  });
const buy = (fields: object) =>
  mobileApiProxyClient.createSingleUseCard({ ...purchase, ...fields });

test.each<[errorCode: string, request: () => Promise<unknown>]>([
  ['conflict', () => signUp({ email })],
  ['email_exists_in_another_region', () => signUp({ email: 'olivia@mail.test' })],
  ['existing_phone_number', () => signUp({ mobile: '4155550132' })],
  ['weak_password', () => signUp({ password: 'short' })],
  ['too_many_requests', () => signUp({ email: 'too_many_requests@mail.test' })],
  ['checkout_amount_too_low', () => buy({ amount: usd('14.99') })],
  ['checkout_amount_too_high', () => buy({ amount: usd('1000.01') })],
  ['restricted_items', () => buy({ items: [{ ...item, name: 'Gift card' }] })],
  ['empty_cart_contents', () => buy({ items: [] })],
  [
    'Unauthorized',
    async () =>
      mobileApiProxyClient.confirmSingleUseCard({
        ...(await checkout()),
        ppaConfirmToken: 'guess',
      }),
  ],
  [
    'unauthorized',
    () => {
      setAuthToken(null);
      return mobileApiProxyClient.getShipments();
    },
  ],
])('refuses with "%s"', async (errorCode, request) => {
  await expect(refusalOf(request())).resolves.toMatchObject({ errorCode });
});

test('a full wishlist says how many products it takes', async () => {
  const add = (id: string) =>
    mobileApiProxyClient.postProductFavorite({
      ...wishlist(),
      type: 'PRODUCT',
      locale,
      attributes: { id },
    });
  const fill = async () => {
    for (let index = 0; index < 40; index++) await add(`page-${index}`);
  };
  await expect(refusalOf(fill())).resolves.toMatchObject({ metadata: { limit: 30 } });
});
