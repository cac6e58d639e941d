/*
 * Decides whether the screen a link names may open for this consumer. Each rule reads the store's
 * state, and some also read the link's options, which arrive as text and are converted before they
 * are compared. The rules stand in a table by route name, and isAvailableForDeeplink looks up the
 * one that applies at the moment of the call.
 */
import { getMembershipEnabled } from '../consumer/flagSelectors';
import { getCommunicationPreferencesAvailable } from '../consumer/preferenceSelectors';
import { getIsStorefront } from '../featureFlags/merchantSelectors';
import {
  getAffiliateOfferBottomSheetV2Enable,
  getCardLinkedOffersEnabled,
  getEnableChangePin,
  getInboxNotificationsEnabled,
  getLumoraCardEnabled,
  getPromoWalletEnabled,
  getReferralEnabled,
  getShipmentTrackingEnabled,
} from '../featureFlags/selectors';
import { getGhostCardDisabledStoreIds } from '../ghostCard/selectors';
import { getMayBeInLoyalty } from '../loyalty/selectors';
import { getRecommendedSUPStores } from '../search/selectors';
import { getStore } from '../state/storeHolder';
import type { RootState } from '../state/types';
import { isFetchDataFromStorefrontManager, storefrontEntryList } from '../storefronts/selectors';
import type { DeepLinkRoute } from './types';

type Options = DeepLinkRoute['options'];
type Rule = (state: RootState, options: Options) => boolean;

/**
 * An empty list of recommended stores means no restriction, while the disabled list applies in
 * either case. With ['12'] recommended, store 12 passes and store 13 doesn't; once '12' is also
 * disabled, neither does. Ids are compared as strings, so a number and its text count as the same
 * store.
 */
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

/**
 * With the storefront manager as the source, a missing list lets the link through, whereas a list
 * that is present but empty refuses it. Ids there are compared as numbers: '42' becomes 42, and an
 * absent storeId becomes NaN, which matches no entry.
 */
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
  // Both conditions must hold: the store has a storefront, and a link marked for the single-use
  // card names a store where that card works.
  storefronts: (state, options) =>
    hasStorefront(state, options) && deeplinkAvailableForSUPMerchant(state, options),
  offerBottomSheet: (state, options) =>
    getAffiliateOfferBottomSheetV2Enable(state) && deeplinkAvailableForSUPMerchant(state, options),
};

/**
 * A route without a rule gives undefined, which ?? turns into true; a rule's own false stays
 * false. A new screen is therefore available to links until it gets an entry in the table.
 */
export const isAvailableForDeeplink = ({ name, options }: DeepLinkRoute): boolean =>
  rules[name]?.(getStore().getState(), options) ?? true;
