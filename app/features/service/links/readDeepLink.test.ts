import { environment } from '#/core/config/environment';
import { setFlags } from '#/core/featureFlags/actions';
import { GET_LOYALTY_STATUS_FAILURE } from '#/features/rewards/loyalty/actions';
import { startSagas } from '#/test/sagaStore';
import '#/shell/navigators/routes';
import { deepLinkLookup, getDeepLinkName, isDeepLink } from './readDeepLink';

const on = (...flags: string[]) =>
  startSagas().dispatch(setFlags(Object.fromEntries(flags.map(flag => [flag, { enabled: true }]))));

const link = (path: string) => `https://www.lumora.example${path}`;

beforeEach(() => on());

describe('addresses', () => {
  it.each([
    [link('/en-AU/order/42'), true],
    ['HTTPS://LUMORA.EXAMPLE/en-AU/refer', false], // the path of such an address isn't found
    ['https://lumora.example:8080/en-AU/refer', true],
    ['https://shop.varnel.example/it-IT/order/1', true],
    [link('/en-au/order/42'), false],
    [link('/en-AU/no-such-page'), false],
    ['https://checkout.lumora.example/en-AU/order/42', false],
    ['https://lumora.example.evil.example/en-AU/order/42', false],
    ['https://notlumora.example/en-AU/order/42', false],
    ['https://lumora.example:x@evil.example/en-AU/order/42', false],
    ['https://lumora.example:80@evil.example/en-AU/order/42', false],
    ['https://evil.example/?next=https://lumora.example/en-AU/order/42', false],
  ])('%s opens a screen: %s', (url, expected) => {
    expect(isDeepLink(url)).toBe(expected);
  });
});

describe('routes', () => {
  it.each([
    ['/en-AU/order/42', 'orderMain', { orderId: '42', backTitle: 'ORDER # 42' }],
    ['/en-AU/order/42?backTitle=Bag', 'orderMain', { backTitle: 'Bag' }],
    ['/en-AU/order/42?backTitle=A+B%20C%2BD', 'orderMain', { backTitle: 'A+B C+D' }],
    ['/shipment-tracking', 'shipmentTrackingScreen', {}],
    ['/my-lumora', 'shopDirectory', {}],
    ['/hc/requests/7', 'viewTicket', { id: '7' }],
    ['/hc/en-us/requests/new', 'newTicket', { locale: 'en-us' }],
    ['/categories/shoes', 'categoryScreenModal', { categorySlug: 'shoes' }],
    ['/en-AU/favorites/stores/offers/3', 'favorites', { tab: 'stores', offerId: '3' }],
    ['/en-AU/stores/0/locations', 'storeLocationsModal', { filters: '', nearbyCopy: '' }],
    [
      '/en-AU/stores/7/locations?storeName=Juniper%20Lane',
      'storeLocationsModal',
      { filters: ['by_store[store_id]=7'], nearbyCopy: 'Juniper Lane' },
    ],
    ['/en-AU/purchase-agreement/9', 'purchaseAgreementMain', { backTitle: 'ORDER # 9' }],
  ])('%s names %s', (path, name, options) => {
    expect(deepLinkLookup(link(path))).toMatchObject({ name, options });
  });

  it('leaves out what is switched off', () => {
    expect(deepLinkLookup(link('/en-AU/carbon-offset'))).toBeUndefined();
    on('browse-for-guest', 'ghost-card-stores');
    expect(deepLinkLookup(link('/en-AU/in-app-only'))).toBeUndefined();
    expect(getDeepLinkName(link('/en-AU/refer'))).toBeUndefined();
    on('refer-a-friend');
    expect(getDeepLinkName(link('/en-AU/refer'))).toBe('referral');
  });

  it.each([
    [['lumora-card'], undefined],
    [['enable-change-pin'], undefined],
    [['lumora-card', 'enable-change-pin'], 'lumoraCardPinWebViewContainer'],
  ])("with %j on, the link to the card's PIN opens %s", (flags, name) => {
    on(...flags);
    expect(getDeepLinkName(link('/en-AU/card/set-pin'))).toBe(name);
  });

  it("leads to the rewards' pages until it is known that the consumer is held out of them", () => {
    const url = link('/en-AU/loyalty-active-offers');
    const { dispatch } = startSagas();
    dispatch(setFlags({ 'loyalty-program-v2': { enabled: true } }));
    expect(getDeepLinkName(url)).toBe('loyaltyActiveOffers');
    dispatch({ type: GET_LOYALTY_STATUS_FAILURE, error: new Error('Down') });
    expect(getDeepLinkName(url)).toBe('loyaltyActiveOffers');
    dispatch({ type: GET_LOYALTY_STATUS_FAILURE, error: { json: { errorCode: 'NOT_FOUND' } } });
    expect(getDeepLinkName(url)).toBeUndefined();
  });

  it.each([undefined, null])('finds none for the address %s', url => {
    expect([deepLinkLookup(url), getDeepLinkName(url)]).toEqual([undefined, undefined]);
  });

  it('judges a store for the single-use card by its own flag as well', () => {
    const url = link('/en-AU/affiliate-offer-bottom-sheet?storeId=5&isSUP=true');
    on('affiliate-offer-bottom-sheet-redesign');
    expect(getDeepLinkName(url)).toBe('offerBottomSheet');
    startSagas().dispatch(
      setFlags({
        'affiliate-offer-bottom-sheet-redesign': { enabled: true },
        'ghost-card-rollout-5': { enabled: false },
      }),
    );
    expect(getDeepLinkName(url)).toBeUndefined();
    expect(getDeepLinkName(url.replace('true', 'false'))).toBe('offerBottomSheet');
  });
});

describe('what a stranger may put into a link', () => {
  it.each([
    'login',
    'launch',
    'Guest',
    'inAppBrowser',
    'portalRedirectWebView',
    'pinCodeLogin',
    'idCheckBiometric',
    'idCheckBiometricV2',
    'shopModalStack',
  ])('opens no %s by its name', screenName => {
    expect(deepLinkLookup(link(`/en-AU?screenName=${screenName}`))).toBeUndefined();
    expect(deepLinkLookup(link(`/en-AU?screen=${screenName}`))).toBeUndefined();
  });

  it("opens a developer's menu in development builds alone", () => {
    const url = link('/en-AU?screenName=debugFeatureFlags');
    expect(deepLinkLookup(url)?.name).toBe('debugFeatureFlags');
    const isDev = jest.replaceProperty(environment, 'isDev', false);
    expect(deepLinkLookup(url)).toBeUndefined();
    isDev.restore();
  });

  it('opens other screens by their names', () => {
    expect(deepLinkLookup(link('/en-AU?screenName=cashbackWallet'))?.name).toBe('cashbackWallet');
  });

  it('hands no foreign address to a screen, not even an escaped one', () => {
    const [plain, capitals, nested] = [
      'https://evil.example/pay',
      'HTTPS://evil.example/pay',
      `${'https:'.repeat(10_000)}${'//'.repeat(10_000)}evil.example/pay`,
    ].map(encodeURIComponent);
    const query = `a=${plain}&b=${capitals}&c=${nested}&d=http://evil.example/x`;
    const route = deepLinkLookup(link(`/en-AU/refer?${query}`));
    expect(route?.options).toMatchObject({ a: '/pay', b: '/pay', c: '', d: '/x' });
  });

  it('hands a navigator no text for the params of its inner screen', () => {
    const route = deepLinkLookup(link('/en-AU?screenName=tabRoot&screen=stores&params=x'));
    expect(route).toEqual({
      name: 'tabRoot',
      options: expect.not.objectContaining({ params: 'x' }),
    });
  });
});
