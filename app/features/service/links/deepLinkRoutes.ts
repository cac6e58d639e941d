import {
  getIsSixtyDayQuestMobileFlagEnabled,
  getMyLumoraTabEnabled,
} from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getCarbonOffsetEnabled } from '#/features/rewards/carbonOffset/selectors';
import { MEMBERSHIP_STATUS } from '#/features/rewards/membership/constants';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import type { LinkedScreen, LinkParams } from './types';

interface Destination {
  screen: LinkedScreen | ((state: RootState) => LinkedScreen);
  /** What the screen is given beside the link's own params, or in their place. */
  params?: (link: LinkParams) => Record<string, unknown>;
  /** Where it is off, the address is a page of the web site. */
  isOn?: (state: RootState) => boolean;
}

const category: Destination = {
  screen: 'categoryScreenModal',
  params: () => ({ context: 'category-deeplink' }),
};

const favouriteStores: Destination = { screen: 'favorites', params: () => ({ tab: 'stores' }) };

const withoutBackTitle = () => ({ backTitle: '' });

/** Where the service's web links lead, by their paths. What each screen needs to open stands in `deepLinkRules.ts`. */
export const deepLinkRoutes = {
  '/': {
    screen: 'shopDirectory',
    // The same link opened again still changes the params.
    params: () => ({ timestamp: new Date() }),
  },
  '/:locale': 'stores',
  '/categories/:categorySlug': category,
  '/:locale/categories/:categorySlug': category,
  '/:locale/collections/:slug': 'productCollectionModal',
  '/:locale/collections-list/:slug': 'productCollectionListModal',
  '/:locale/builderPage/:url': 'builderPage',
  '/:locale/storefronts/:storeId': 'storefronts',
  '/:locale/affiliate-offer-bottom-sheet': 'offerBottomSheet',
  '/:locale/in-app-only': {
    screen: 'categoryScreen',
    params: () => ({ categorySlug: GHOST_CARD_CATEGORY_SLUG }),
    isOn: getGhostCardStoresEnabled,
  },
  '/:locale/favorites': 'favorites',
  '/:locale/favorites/stores': favouriteStores,
  '/:locale/favorites/stores/offers/:offerId': favouriteStores,
  '/shipment-tracking': 'shipmentTrackingScreen',
  '/shipment-tracking-details/:shipmentTrackingUuid': 'shipmentTrackingDetailScreen',

  '/:locale/payment-schedule': 'ordersManagement',
  '/:locale/order/:orderId': {
    screen: 'orderMain',
    params: ({ orderId, backTitle }) => ({ backTitle: backTitle ?? `ORDER # ${orderId}` }),
  },
  '/:locale/purchase-agreement/:purchaseAgreementId': {
    screen: 'purchaseAgreementMain',
    params: link => ({ backTitle: `ORDER # ${link.purchaseAgreementId}`, params: link }),
  },
  '/:locale/refunds-orphan': 'refundsOrphanRefund',
  '/:locale/payment-methods': 'paymentMethods',
  '/:locale/align-pay-day-drawer': 'alignPayDayDrawer',

  '/:locale/card': 'walletTab',
  '/:locale/card/set-pin': 'lumoraCardPinWebViewContainer',
  '/:locale/remove-card': 'lumoraCardRemoveCardModal',
  '/:locale/lumora-card-in-store/:storeId': 'lumoraCardInStoreMerchant',
  '/:locale/stores/:storeId/locations': {
    screen: 'storeLocationsModal',
    params: ({ storeId, storeName }) => ({
      filters:
        storeId && storeId !== '0' ? [`by_store[store_id]=${encodeURIComponent(storeId)}`] : '',
      nearbyCopy: storeName ?? '',
      fromDeepLink: true,
    }),
  },
  '/:locale/in-store-offers-wallet': 'cashbackWallet',

  '/my-lumora': {
    screen: state => (getMyLumoraTabEnabled(state) ? 'myLumoraTab' : 'shopDirectory'),
  },
  '/:locale/profile': 'profile',
  '/:locale/account': 'updateProfile',
  '/:locale/marketing-channel': 'communicationPreference',
  '/:locale/inbox': 'inboxNotifications',

  '/:locale/loyalty': 'loyalty',
  '/:locale/loyalty-opt-in': 'loyalty',
  '/:locale/loyalty-available-offers': 'loyaltyAvailableOffers',
  '/:locale/loyalty-active-offers': 'loyaltyActiveOffers',
  '/:locale/loyalty-gift-cards': 'loyaltyGiftCards',
  '/:locale/loyalty-offer-bottom-sheet': 'loyaltyOfferBottomSheet',
  '/:locale/loyalty-gpc': 'loyaltyGPCScreen',
  '/:locale/sixty-day-quest': {
    screen: 'firstSixtyDaysQuestScreen',
    isOn: getIsSixtyDayQuestMobileFlagEnabled,
  },
  '/:locale/carbon-offset': { screen: 'carbonOffsetScreen', isOn: getCarbonOffsetEnabled },
  '/:locale/refer': { screen: 'referral', params: withoutBackTitle },
  '/:locale/promo-wallet': { screen: 'promoWallet', params: withoutBackTitle },
  '/:locale/redeem-coupon': 'addPromotion',
  '/:locale/membership-signup': {
    screen: state =>
      getMembershipStatus(state) === MEMBERSHIP_STATUS.INELIGIBLE
        ? 'membershipIneligibleScreen'
        : 'membershipSignUpScreen',
  },
  '/:locale/membership-management': 'membershipManagement',
  '/:locale/manage-membership': 'membershipManagement',
  '/:locale/membership/billing-status': 'membershipBillingStatus',

  '/hc/:locale': 'helpCenter',
  '/hc/:locale/sections/:id': 'helpCenterSection',
  '/hc/:locale/articles/:id': 'helpCenterArticle',
  '/hc/:locale/requests/new': 'newTicket',
  '/hc/requests/:id': 'viewTicket',
} satisfies Record<string, LinkedScreen | Destination>;

export type DeepLinkPath = keyof typeof deepLinkRoutes;

export const getDestination = (path: DeepLinkPath): Destination => {
  const destination: LinkedScreen | Destination = deepLinkRoutes[path];
  return typeof destination === 'string' ? { screen: destination } : destination;
};
