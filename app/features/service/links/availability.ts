import { getIsStorefront } from '#/core/featureFlags/merchantSelectors';
import {
  getAffiliateOfferBottomSheetV2Enable,
  getCardLinkedOffersEnabled,
  getEnableChangePin,
  getInboxNotificationsEnabled,
  getLumoraCardEnabled,
  getPromoWalletEnabled,
  getReferralEnabled,
  getShipmentTrackingEnabled,
} from '#/core/featureFlags/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { RootState } from '#/core/state/types';
import { getMembershipEnabled } from '#/features/account/consumer/flagSelectors';
import { getCommunicationPreferencesAvailable } from '#/features/account/consumer/preferenceSelectors';
import { getMayBeInLoyalty } from '#/features/rewards/loyalty/selectors';
import { getRecommendedSUPStores } from '#/features/shopping/search/selectors';
import { getGhostCardDisabledStoreIds } from '#/features/shopping/singleUseCard/selectors';
import {
  isFetchDataFromStorefrontManager,
  storefrontEntryList,
} from '#/features/shopping/storefronts/selectors';
import type { DeepLinkRoute } from './types';

type Options = DeepLinkRoute['options'];
type Rule = (state: RootState, options: Options) => boolean;

export const isSingleUseCardAvailable = (state: RootState, storeId: unknown) => {
  const recommended = getRecommendedSUPStores(state);
  return (
    (recommended.length === 0 || recommended.includes(String(storeId))) &&
    !getGhostCardDisabledStoreIds(state).includes(String(storeId))
  );
};

/** A link that marks its store as one for the single-use card opens only where that card works. */
const deeplinkAvailableForSUPMerchant: Rule = (state, { isSUP, storeId }) =>
  isSUP !== 'true' || isSingleUseCardAvailable(state, storeId);

const hasStorefront: Rule = (state, { storeId }) => {
  if (!isFetchDataFromStorefrontManager(state)) return getIsStorefront(String(storeId))(state);
  const entries = storefrontEntryList(state);
  return !entries || entries.some(({ id }) => id === Number(storeId));
};

const rules: Partial<Record<string, Rule>> = {
  promoWallet: getPromoWalletEnabled,
  addPromotion: getPromoWalletEnabled,
  communicationPreference: getCommunicationPreferencesAvailable,
  walletTab: getLumoraCardEnabled,
  lumoraCardPinWebViewContainer: state => getLumoraCardEnabled(state) && getEnableChangePin(state),
  referral: getReferralEnabled,
  inboxNotifications: getInboxNotificationsEnabled,
  cashbackWallet: getCardLinkedOffersEnabled,
  // To others these pages are empty.
  loyaltyAvailableOffers: getMayBeInLoyalty,
  loyaltyActiveOffers: getMayBeInLoyalty,
  loyaltyGiftCards: getMayBeInLoyalty,
  loyaltyBenefitDetail: getMayBeInLoyalty,
  loyaltyOfferBottomSheet: getMayBeInLoyalty,
  shipmentTrackingScreen: getShipmentTrackingEnabled,
  shipmentTrackingDetailScreen: getShipmentTrackingEnabled,
  membershipSignUpScreen: getMembershipEnabled,
  membershipManagement: getMembershipEnabled,
  storefronts: (state, options) =>
    hasStorefront(state, options) && deeplinkAvailableForSUPMerchant(state, options),
  offerBottomSheet: (state, options) =>
    getAffiliateOfferBottomSheetV2Enable(state) && deeplinkAvailableForSUPMerchant(state, options),
};

export const isAvailableForDeeplink = ({ name, options }: DeepLinkRoute): boolean =>
  rules[name]?.(getStore().getState(), options) ?? true;
