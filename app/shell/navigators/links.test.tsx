import { act } from '@testing-library/react-native';

import { navigateToGuestShop, resetToTabRoot } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { DeepLinkPath } from '#/features/service/links/deepLinkRoutes';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { openWishlist } from '#/features/shopping/favorites/wishlists/openWishlist';
import type { FlagSetName } from '#/platform/device/phoneChoice.web';
import * as alert from '#/platform/system/alert';
import { openBrowserWithCard } from '#/test/singleUseCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { AppNavigationContainer } from './AppNavigationContainer';

// Without movement
jest.mock('#/core/config/environment', () => ({
  environment: { ...jest.requireActual('#/core/config/environment').environment, isTest: true },
}));
// The navigators are the real ones, their screens are empty.
jest.mock('#/core/navigation/lazyScreen', () => ({
  ...jest.requireActual('#/core/navigation/lazyScreen'),
  lazyScreenWithParams: () => () => () => null,
}));

/** Where each link is opened, and where one ends that opens no screen. */
const STAYS = 'termsWebView';

const newest: Record<DeepLinkPath, string> = {
  '/': 'shopDirectory',
  '/hc/:locale': 'zendeskHelpCenter',
  '/hc/:locale/requests/new': STAYS,
  '/hc/requests/:id': STAYS,
  '/hc/:locale/sections/:id': 'zendeskHelpCenter',
  '/hc/:locale/articles/:id': 'zendeskHelpArticle',
  '/:locale': 'shopDirectory',
  '/:locale/order/:orderId': 'orderMain',
  '/:locale/payment-schedule': 'ordersManagement',
  '/:locale/payment-methods': 'paymentMethods',
  '/:locale/categories/:categorySlug': 'categoryScreenModal',
  '/categories/:categorySlug': 'categoryScreenModal',
  '/:locale/account': 'updateProfile',
  '/:locale/remove-card': 'lumoraCardRemoveCardModal',
  '/:locale/card': 'lumoraCardInStore',
  '/:locale/card/set-pin': 'lumoraCardPinWebViewContainer',
  '/:locale/refer': 'referral',
  '/:locale/loyalty-opt-in': 'loyalty',
  '/:locale/loyalty': 'loyalty',
  '/:locale/refunds-orphan': 'refundsOrphanRefund',
  '/:locale/favorites': 'favorites',
  '/:locale/loyalty-available-offers': 'loyaltyAvailableOffers',
  '/:locale/loyalty-active-offers': 'loyaltyActiveOffers',
  '/:locale/loyalty-gift-cards': 'loyaltyGiftCards',
  '/:locale/loyalty-offer-bottom-sheet': 'loyaltyOfferBottomSheet',
  '/:locale/favorites/stores': 'favorites',
  '/:locale/favorites/stores/offers/:offerId': 'favorites',
  '/:locale/stores/:storeId/locations': 'storeLocationsModal',
  '/:locale/promo-wallet': 'promoWallet',
  '/:locale/in-store-offers-wallet': 'cashbackWallet',
  '/:locale/redeem-coupon': 'addPromotion',
  '/:locale/marketing-channel': 'communicationPreference',
  '/:locale/builderPage/:url': 'builderPage',
  '/:locale/collections/:slug': 'productCollectionModal',
  '/:locale/collections-list/:slug': 'productCollectionListModal',
  '/:locale/in-app-only': 'categoryScreen',
  '/:locale/carbon-offset': 'carbonOffsetScreen',
  '/:locale/inbox': 'inboxNotifications',
  '/:locale/profile': 'profile',
  '/:locale/purchase-agreement/:purchaseAgreementId': 'purchaseAgreementMain',
  '/:locale/membership-signup': 'membershipSignUpScreen',
  '/:locale/membership-management': 'membershipManagement',
  '/:locale/manage-membership': 'membershipManagement',
  '/:locale/storefronts/:storeId': 'storefronts',
  '/shipment-tracking': 'shipmentTrackingScreen',
  '/shipment-tracking-details/:shipmentTrackingUuid': 'shipmentTrackingDetailScreen',
  '/my-lumora': 'myLumoraScreen',
  '/:locale/membership/billing-status': 'membershipBillingStatus',
  '/:locale/loyalty-gpc': 'loyaltyGPCScreen',
  '/:locale/sixty-day-quest': 'firstSixtyDaysQuestScreen',
  '/:locale/align-pay-day-drawer': 'alignPayDayDrawer',
  '/:locale/lumora-card-in-store/:storeId': 'lumoraCardInStoreMerchant',
  '/:locale/affiliate-offer-bottom-sheet': 'offerBottomSheet',
};

const without = (...paths: DeepLinkPath[]) => Object.fromEntries(paths.map(path => [path, STAYS]));

const older = {
  ...newest,
  ...without(
    // The support service shows its own screens.
    '/hc/:locale',
    '/hc/:locale/sections/:id',
    '/hc/:locale/articles/:id',
    '/:locale/affiliate-offer-bottom-sheet',
    '/:locale/membership-signup',
    '/:locale/membership-management',
    '/:locale/manage-membership',
    '/:locale/membership/billing-status',
  ),
  // A page of the web site
  '/:locale/sixty-day-quest': 'inAppBrowser',
  '/my-lumora': 'shopDirectory',
};

const defaults = {
  ...older,
  ...without(
    '/:locale/redeem-coupon',
    '/:locale/carbon-offset',
    '/:locale/in-store-offers-wallet',
    '/:locale/marketing-channel',
    '/:locale/sixty-day-quest',
    '/:locale/in-app-only',
    '/:locale/inbox',
    '/:locale/loyalty-opt-in',
    '/:locale/loyalty',
    '/:locale/loyalty-active-offers',
    '/:locale/loyalty-available-offers',
    '/:locale/loyalty-gift-cards',
    '/:locale/loyalty-offer-bottom-sheet',
    '/:locale/card/set-pin',
    '/:locale/promo-wallet',
    '/:locale/refer',
    '/shipment-tracking',
    '/shipment-tracking-details/:shipmentTrackingUuid',
    '/:locale/storefronts/:storeId',
    '/:locale/card',
  ),
};

/** Whatever needs an account leads to where a guest gets one. */
const ofGuest: Partial<Record<DeepLinkPath, string>> = {
  ...Object.fromEntries(Object.keys(newest).map(path => [path, 'onboarding'])),
  ...without('/hc/:locale/requests/new', '/hc/requests/:id'),
  '/': 'shopDirectory',
  '/:locale': 'shopDirectory',
  '/:locale/card': 'walletTab',
  '/:locale/loyalty-opt-in': 'loyalty',
  '/:locale/loyalty': 'loyalty',
  '/my-lumora': 'myLumoraTab',
  '/hc/:locale': 'zendeskHelpCenter',
  '/hc/:locale/sections/:id': 'zendeskHelpCenter',
  '/hc/:locale/articles/:id': 'zendeskHelpArticle',
  '/:locale/categories/:categorySlug': 'categoryScreen',
  '/categories/:categorySlug': 'categoryScreen',
  '/:locale/collections/:slug': 'productCollectionModal',
  '/:locale/collections-list/:slug': 'productCollectionListModal',
  '/:locale/builderPage/:url': 'builderPage',
  '/:locale/affiliate-offer-bottom-sheet': 'offerBottomSheet',
  // Pages of the web site
  '/:locale/carbon-offset': 'inAppBrowser',
  '/:locale/sixty-day-quest': 'inAppBrowser',
  '/:locale/in-app-only': 'inAppBrowser',
};

const open = async (app: RunningApp, link: DeepLinkPath) => {
  const path = link.replace(':locale', 'en-US').replaceAll(/:\w+/g, '20007');
  act(() => void openLinkingURL({ url: `https://lumora.example${path}` }));
  await app.settle();
  return NavigationService.currentRoute()?.name;
};

const openNavigators = async (flagSet: FlagSetName = 'newest', isGuest = false) => {
  const flags = { 'browse-for-guest': isGuest };
  const app = await startApp('jordan', { flagSet, flags, signedOut: isGuest });
  await app.show(
    <AppNavigationContainer
      onRefUpdate={NavigationService.setTopLevelNavigator}
      onStateChange={() => {}}
    />,
  );
  act(() => NavigationService.dispatch(isGuest ? navigateToGuestShop() : resetToTabRoot()));
  await app.pass(100);
  return app;
};

it.each([
  ['the newest flags', newest, 'newest', false],
  ['the older flags', older, 'older', false],
  ['no flags', defaults, 'defaults', false],
  ['a guest', ofGuest, 'newest', true],
] as const)(
  'with %s every link of the service leads where it should',
  async (_, ends, flagSet, isGuest) => {
    const app = await openNavigators(flagSet, isGuest);
    const found: Partial<Record<DeepLinkPath, string>> = {};
    for (const path of Object.keys(newest) as DeepLinkPath[]) {
      act(() => NavigationService.navigate(STAYS));
      found[path] = await open(app, path);
    }
    expect(found).toEqual(ends);
  },
);

it('asks before a link closes the shop in which a single-use card is waiting', async () => {
  const ask = jest.spyOn(alert, 'showAlert').mockImplementation(() => {});
  const app = await openNavigators();
  act(() => void openBrowserWithCard(app));
  expect(await open(app, '/:locale/order/:orderId')).toBe('orderMain');
  expect(ask).not.toHaveBeenCalled();
  expect(await open(app, '/:locale/favorites')).toBe('orderMain');
  act(() => ask.mock.lastCall?.[2]?.[1].onPress?.());
  expect(NavigationService.currentRoute()?.name).toBe('favorites');
});

it('leads back from a wishlist to the lists that a link has opened over the tabs', async () => {
  const app = await openNavigators();
  await open(app, '/my-lumora');
  await open(app, '/:locale/favorites');
  act(() => openWishlist({ listId: '1', listName: 'Birthday' }));
  expect(NavigationService.currentRoute()?.name).toBe('favoriteProductWishlistDetail');
  act(() => NavigationService.goBack());
  expect(NavigationService.currentRoute()?.name).toBe('favorites');
});
