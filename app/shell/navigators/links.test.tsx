import { act } from '@testing-library/react-native';

import { navigateToGuestShop, resetToTabRoot } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { deepLinkRoutes, type LinkRouteName } from '#/features/service/links/webLinkPaths';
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

const newest: Record<LinkRouteName, string> = {
  shopDirectory: 'shopDirectory',
  helpCenter: 'zendeskHelpCenter',
  newTicket: STAYS,
  viewTicket: STAYS,
  helpCenterSection: 'zendeskHelpCenter',
  helpCenterArticle: 'zendeskHelpArticle',
  stores: 'shopDirectory',
  order: 'orderMain',
  orders: 'ordersManagement',
  paymentMethods: 'paymentMethods',
  category: 'categoryScreenModal',
  categoryAlias: 'categoryScreenModal',
  updateProfile: 'updateProfile',
  lumoraCardRemoveCardModal: 'lumoraCardRemoveCardModal',
  walletTab: 'lumoraCardInStore',
  lumoraCardPinWebViewContainer: 'lumoraCardPinWebViewContainer',
  referral: 'referral',
  loyalty: 'loyalty',
  loyaltyAlias: 'loyalty',
  refundsOrphanRefund: 'refundsOrphanRefund',
  favorites: 'favorites',
  loyaltyAvailableOffers: 'loyaltyAvailableOffers',
  loyaltyActiveOffers: 'loyaltyActiveOffers',
  loyaltyGiftCards: 'loyaltyGiftCards',
  loyaltyOfferBottomSheet: 'loyaltyOfferBottomSheet',
  offers: 'favorites',
  offer: 'favorites',
  storeLocationsModal: 'storeLocationsModal',
  promoWallet: 'promoWallet',
  cashbackWallet: 'cashbackWallet',
  addPromotion: 'addPromotion',
  communicationPreference: 'communicationPreference',
  builderPage: 'builderPage',
  productCollectionModal: 'productCollectionModal',
  productCollectionListModal: 'productCollectionListModal',
  ghostCardMerchants: 'categoryScreen',
  carbonOffsetScreen: 'carbonOffsetScreen',
  inboxNotifications: 'inboxNotifications',
  profile: 'profile',
  purchaseAgreement: 'purchaseAgreementMain',
  membershipSignUpScreen: 'membershipSignUpScreen',
  membershipManagement: 'membershipManagement',
  membershipManagementAlias: 'membershipManagement',
  storefronts: 'storefronts',
  shipmentTrackingScreen: 'shipmentTrackingScreen',
  shipmentTrackingDetailScreen: 'shipmentTrackingDetailScreen',
  myLumoraTab: 'myLumoraScreen',
  membershipBillingStatus: 'membershipBillingStatus',
  loyaltyGPCScreen: 'loyaltyGPCScreen',
  firstSixtyDaysQuestScreen: 'firstSixtyDaysQuestScreen',
  alignPayDayDrawer: 'alignPayDayDrawer',
  lumoraCardInStoreMerchant: 'lumoraCardInStoreMerchant',
  affiliateOfferBottomSheet: 'offerBottomSheet',
};

const without = (...names: LinkRouteName[]) => Object.fromEntries(names.map(name => [name, STAYS]));

const older = {
  ...newest,
  ...without(
    // The support service shows its own screens.
    'helpCenter',
    'helpCenterSection',
    'helpCenterArticle',
    'affiliateOfferBottomSheet',
    'membershipSignUpScreen',
    'membershipManagement',
    'membershipManagementAlias',
  ),
  // A page of the web site
  firstSixtyDaysQuestScreen: 'inAppBrowser',
  myLumoraTab: 'shopDirectory',
};

const defaults = {
  ...older,
  ...without(
    'addPromotion',
    'carbonOffsetScreen',
    'cashbackWallet',
    'communicationPreference',
    'firstSixtyDaysQuestScreen',
    'ghostCardMerchants',
    'inboxNotifications',
    'loyalty',
    'loyaltyAlias',
    'loyaltyActiveOffers',
    'loyaltyAvailableOffers',
    'loyaltyGiftCards',
    'loyaltyOfferBottomSheet',
    'lumoraCardPinWebViewContainer',
    'promoWallet',
    'referral',
    'shipmentTrackingScreen',
    'shipmentTrackingDetailScreen',
    'storefronts',
    'walletTab',
  ),
};

/** Whatever needs an account leads to where a guest gets one. */
const ofGuest: Partial<Record<LinkRouteName, string>> = {
  ...Object.fromEntries(Object.keys(newest).map(name => [name, 'onboarding'])),
  ...without('newTicket', 'viewTicket'),
  shopDirectory: 'shopDirectory',
  stores: 'shopDirectory',
  walletTab: 'walletTab',
  loyalty: 'loyalty',
  loyaltyAlias: 'loyalty',
  myLumoraTab: 'myLumoraTab',
  helpCenter: 'zendeskHelpCenter',
  helpCenterSection: 'zendeskHelpCenter',
  helpCenterArticle: 'zendeskHelpArticle',
  category: 'categoryScreen',
  categoryAlias: 'categoryScreen',
  productCollectionModal: 'productCollectionModal',
  productCollectionListModal: 'productCollectionListModal',
  builderPage: 'builderPage',
  affiliateOfferBottomSheet: 'offerBottomSheet',
  // Pages of the web site
  carbonOffsetScreen: 'inAppBrowser',
  firstSixtyDaysQuestScreen: 'inAppBrowser',
  ghostCardMerchants: 'inAppBrowser',
};

const open = async (app: RunningApp, name: LinkRouteName) => {
  const path = deepLinkRoutes[name].replace(':locale', 'en-US').replaceAll(/:\w+/g, '20007');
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
    const found: Partial<Record<LinkRouteName, string>> = {};
    for (const name of Object.keys(newest) as LinkRouteName[]) {
      act(() => NavigationService.navigate(STAYS));
      found[name] = await open(app, name);
    }
    expect(found).toEqual(ends);
  },
);

it('asks before a link closes the shop in which a single-use card is waiting', async () => {
  const ask = jest.spyOn(alert, 'showAlert').mockImplementation(() => {});
  const app = await openNavigators();
  act(() => void openBrowserWithCard(app));
  expect(await open(app, 'order')).toBe('orderMain');
  expect(ask).not.toHaveBeenCalled();
  expect(await open(app, 'favorites')).toBe('orderMain');
  act(() => ask.mock.lastCall?.[2]?.[1].onPress?.());
  expect(NavigationService.currentRoute()?.name).toBe('favorites');
});
