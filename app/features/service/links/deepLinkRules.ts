import { environment } from '#/core/config/environment';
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
import { findRoute } from '#/core/navigation/routeTable';
import { getStore } from '#/core/state/storeHolder';
import type { RootState, Saga } from '#/core/state/types';
import { getCommunicationPreferencesAvailable } from '#/features/account/consumer/preferenceSelectors';
import { getMayBeInLoyalty } from '#/features/rewards/loyalty/selectors';
import { fetchWaitlist } from '#/features/rewards/membership/flows/status';
import { getMembershipEnabled } from '#/features/rewards/membership/selectors';
import { isSingleUseCardAvailable } from '#/features/shopping/singleUseCard/isSingleUseCardAvailable';
import {
  isFetchDataFromStorefrontManager,
  storefrontEntryList,
} from '#/features/shopping/storefronts/selectors';
import type { DeepLinkRoute, LinkedScreen, LinkParams } from './types';

type Options = DeepLinkRoute['options'];

interface Rule {
  /** Where it is off, the link opens nothing. */
  isOn?: (state: RootState, options: Options) => boolean;
  /** Finds out whether it is on: a link that starts the app comes before that is known. */
  findOut?: () => Saga;
  /** Every other screen needs an account. */
  isForGuests?: boolean;
  /** Lies over a content page that linked to it, even over one that shows the same kind of screen already. */
  isStacked?: boolean;
}

/** A link that marks its store as one for the single-use card opens only where that card works. */
const hasItsCard = (state: RootState, { isSUP, storeId }: Options) =>
  isSUP !== 'true' || isSingleUseCardAvailable(state, storeId);

const hasStorefront = (state: RootState, { storeId }: Options) => {
  if (!isFetchDataFromStorefrontManager(state)) return getIsStorefront(String(storeId))(state);
  const entries = storefrontEntryList(state);
  return !entries || entries.some(({ id }) => id === Number(storeId));
};

const forGuests: Rule = { isForGuests: true };
/** To others these pages are empty. */
const forRewards: Rule = { isOn: getMayBeInLoyalty };
const membership: Rule = { isOn: getMembershipEnabled, findOut: fetchWaitlist };
const parcels: Rule = { isOn: getShipmentTrackingEnabled, isStacked: true };

/** When links may open a screen, for whom, and how. Those that none may open say so in their feature's `routes.ts`. */
const rules: Partial<Record<LinkedScreen, Rule>> = {
  shopDirectory: forGuests,
  stores: forGuests,
  categoryScreen: { isStacked: true },
  categoryScreenModal: { isForGuests: true, isStacked: true },
  productCollectionModal: forGuests,
  productCollectionListModal: forGuests,
  builderPage: { isForGuests: true, isStacked: true },
  storefronts: {
    isOn: (state, options) => hasStorefront(state, options) && hasItsCard(state, options),
  },
  offerBottomSheet: {
    isOn: (state, options) =>
      getAffiliateOfferBottomSheetV2Enable(state) && hasItsCard(state, options),
    isForGuests: true,
  },
  shipmentTrackingScreen: parcels,
  shipmentTrackingDetailScreen: parcels,

  walletTab: { isOn: getLumoraCardEnabled, isForGuests: true },
  lumoraCardPinWebViewContainer: {
    isOn: state => getLumoraCardEnabled(state) && getEnableChangePin(state),
  },
  cashbackWallet: { isOn: getCardLinkedOffersEnabled },

  myLumoraTab: forGuests,
  communicationPreference: { isOn: getCommunicationPreferencesAvailable },
  inboxNotifications: { isOn: getInboxNotificationsEnabled },

  loyalty: forGuests,
  loyaltyAvailableOffers: forRewards,
  loyaltyActiveOffers: forRewards,
  loyaltyGiftCards: forRewards,
  loyaltyBenefitDetail: forRewards,
  loyaltyOfferBottomSheet: forRewards,
  referral: { isOn: getReferralEnabled },
  promoWallet: { isOn: getPromoWalletEnabled },
  addPromotion: { isOn: getPromoWalletEnabled },
  membershipSignUpScreen: membership,
  membershipIneligibleScreen: membership,
  membershipManagement: membership,
  membershipBillingStatus: membership,

  helpCenter: forGuests,
  helpCenterSection: forGuests,
  helpCenterArticle: forGuests,
  newTicket: forGuests,
  viewTicket: forGuests,
};

export const getRule = (screen: string): Rule => rules[screen as LinkedScreen] ?? {};

export const isForRewards = ({ name }: { name: string }) => getRule(name) === forRewards;

export const isAvailableForDeeplink = ({ name, options }: DeepLinkRoute) =>
  getRule(name).isOn?.(getStore().getState(), options) ?? true;

/** Each would open its first screen, which is closed. */
const CLOSED_NAVIGATORS = [
  'Main',
  'Guest',
  'launch',
  'idCheckBiometric',
  'idCheckBiometricV2',
  'shopModalStack',
];

/** Anyone can write a link: it may open no screen that could be turned against the consumer. */
export const isOpenToLinks = (routeName: string): boolean => {
  const links = findRoute(routeName)?.links;
  if (links === 'developmentOnly') return environment.isDev;
  return links !== 'closed' && !CLOSED_NAVIGATORS.includes(routeName);
};

/** A navigator opens the inner route that its param `screen` names. */
export const namesClosedScreen = ({ screen }: LinkParams) =>
  screen !== undefined && !isOpenToLinks(screen);
