/** Anybody can write a link that names a screen and its params. */
import assert from 'node:assert/strict';
import type { Request } from 'playwright-core';

import { journey } from '../support/journey';
import { isInLane } from '../support/lane';
import type { Phone } from '../support/phone';
import { goHome, linkableRoutes, shownRoutes } from '../support/routes';
import { beginVisit, findFaults } from '../support/visit';

/**
 * What these screens read from their params, and what React and the navigators read. But not `merge`: navigators that
 * merge take a text for the inner params without a word.
 */
const PARAMS = `
  idvContext isLoadingAction navigationScreen reason referenceId
  gpcId invite openInvite screenContext shareResults teamId
  availableOffersCurrentCycle isAlreadyActive benefit benefitTier benefitTitle unlocked
  adEvent backTitle displayOfferFilter pageTitle productIds sharing store storeId collectionKey
  filters fromDeepLink searchQuery selectLocationsOnly
  initIndex initSectionId
  doAfterClosing reloadOffers scrollTo
  context inStore isDefault listId listName logParams merchantId offerId tab timestamp
  analytics categorySlug id name productCollection products selectedCategory slug source url
  enableAnimation plus showSavePreferences
  anchor backRouteName billingAgreementId children code data day error extraAction initial key modal
  navigation orderId orderPaid params path pop previousScreen projectId projectPhotoUrl purchaseAgreementId
  ref referrer route saveOnSelect screen shipmentTrackingUuid showDoneButton state token`
  .trim()
  .split(/\s+/);

/** Links reach these inside the shop tab, where they have no presentation of their own. */
const IN_THE_SHOP = [
  'shopDirectory',
  'searchContainer',
  'storeSearchResults',
  'productSearchResults',
  'categoryScreen',
  'productCollectionModal',
  'productCollectionListModal',
  'builderPage',
  'storefronts',
  'favoriteProductWishlistDetail',
];

/** Without a real one these don't stay open, and their other params go unread. */
const NEEDED_TO_OPEN: Partial<Record<string, Record<string, string>>> = {
  builderPage: { url: 'summer-week' },
  storefronts: { storeId: '20003' },
  lumoraCardInStoreMerchant: { storeId: '20003' },
  // A navigator opens the inner screen that it has, and only then reads what is for that screen.
  tabRoot: { screen: 'stores' },
  stores: { screen: 'categoryScreen' },
  storesNavigator: { screen: 'searchContainer' },
  walletTab: { screen: 'lumoraCardInStore' },
  myLumoraTab: { screen: 'myLumoraScreen' },
  categoriesMenu: { screen: 'categoriesMenuRoot' },
};

const NAVIGATORS = [
  'tabRoot',
  'stores',
  'storesNavigator',
  'walletTab',
  'myLumoraTab',
  'categoriesMenu',
  'shopModalStack',
  'idCheckBiometric',
  'idCheckBiometricV2',
];

/** These put a param into a request, an address or a look-up. */
const TAKING_IDS = [
  'orderMain',
  'purchaseAgreementMain',
  'recurringPaymentsDetails',
  'shipmentTrackingDetailScreen',
  'loyaltyGPCScreen',
  'carbonOffsetPatchCheckoutScreen',
  'termsWebView',
  'zendeskHelpCenter',
  'lumoraCardInStoreMerchant',
  'cashbackOfferDetailScreen',
  'favorites',
  'builderPage',
  'categoryScreenModal',
  'storeLocationsModal',
  'productCollectionModal',
  'productCollectionListModal',
  'storefronts',
  'favoriteProductWishlistDetail',
  'promoWallet',
  'membershipBillingStatus',
];

const ANY_OBJECTS_KEY = 'constructor';
const STRAY = 'strayed';
const BAD_IDS = [
  undefined,
  '..',
  `//${STRAY}.example/../../${STRAY}?a=<img src=x onerror=evil()>#%`,
];

/** Six only ask, leaving the inbox has read it, and a friend's link adds its promo code. */
const HARMLESS =
  /\/(promo\/referral\/code|flags|decisions|create-link-token|checkout-login-token|pre-approval-summary|pos-card\/pin|readAll)$/;

/** One journey would be too long for all routes. */
const SHARES = 4;

const linkTo = (screenName: string, value?: string) => {
  const needed = value === ANY_OBJECTS_KEY ? NEEDED_TO_OPEN[screenName] : undefined;
  const params = value
    ? PARAMS.map(name => `&${name}=${encodeURIComponent(needed?.[name] ?? value)}`)
    : [];
  return `https://lumora.example/en-US/inbox?screenName=${screenName}${params.join('')}`;
};

const hasWayOn = ({ page }: Phone) =>
  page
    .locator(':is(button, [role=button], [role=tab]):not([aria-hidden=true] *):visible')
    .first()
    .waitFor({ timeout: 5000 })
    .then(
      () => true,
      () => false,
    );

const isUnasked = (request: Request) => {
  const { hostname, pathname } = new URL(request.url());
  const changes = !['GET', 'HEAD'].includes(request.method()) && !HARMLESS.test(pathname);
  return changes || hostname.includes(STRAY) || pathname.split('/').includes(STRAY);
};

const followAll = async (phone: Phone, links: (readonly [route: string, value?: string])[]) => {
  const requests: Request[] = [];
  phone.page.on('request', request => requests.push(request));
  const faults: string[] = [];
  let opened = 0;
  for (const [route, value] of links) {
    const openedAt = Date.now();
    await phone.send('link', linkTo(route, value));
    await phone.settle();
    const found = [
      ...((await hasWayOn(phone)) ? [] : ['no way on']),
      ...phone.crashes.splice(0).map(crash => `uncaught: ${crash}`),
      ...(await findFaults(phone, openedAt)),
      ...requests
        .splice(0)
        .filter(isUnasked)
        .map(call => `unasked: ${call.method()} ${call.url()}`),
    ];
    faults.push(...found.map(fault => `${route} with ${value}: ${fault}`));
    const isOpen = (await shownRoutes(phone)).includes(route);
    if (isOpen) opened += 1;
    else if (value === ANY_OBJECTS_KEY && IN_THE_SHOP.includes(route))
      faults.push(`${route} didn't open`);
    await goHome(phone);
  }
  assert.deepEqual(faults, []);
  assert.ok(opened > links.length / 2, 'The links open no screens');
};

for (let share = 0; share < SHARES; share += 1) {
  if (!isInLane(share)) continue;
  journey(`params of the wrong kind break no screen (${share + 1}/${SHARES})`, async world => {
    const phone = await beginVisit(world, { consumer: 'jordan' });
    const all = [...(await linkableRoutes(phone)), ...IN_THE_SHOP, ...NAVIGATORS];
    const routes = all.filter((_, index) => index % SHARES === share);
    await followAll(
      phone,
      routes.map(route => [route, ANY_OBJECTS_KEY]),
    );
  });
}

if (isInLane(SHARES)) {
  journey('a missing or hostile id leads nowhere else', async world => {
    const phone = await beginVisit(world, { consumer: 'jordan' });
    await followAll(
      phone,
      TAKING_IDS.flatMap(route => BAD_IDS.map(id => [route, id] as const)),
    );
  });
}
