import {
  getIsSixtyDayQuestMobileFlagEnabled,
  getMyLumoraTabEnabled,
} from '#/core/featureFlags/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { RootState } from '#/core/state/types';
import { getGhostCardStoresEnabled } from '#/features/account/consumer/flagSelectors';
import { getCarbonOffsetEnabled } from '#/features/rewards/carbonOffset/selectors';
import { MEMBERSHIP_STATUS } from '#/features/rewards/membership/constants';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';
import { isOpenToLinks, namesClosedScreen } from '../openToLinks';
import type { DeepLinkRoute, MatchedLink } from '../types';
import type { LinkRouteName } from '../webLinkPaths';

type Options = MatchedLink['options'];
type FixUp = (options: Options, state: RootState) => DeepLinkRoute | undefined;

const rename =
  (name: string, extra?: DeepLinkRoute['options']): FixUp =>
  options => ({ name, options: { ...options, ...extra } });

const onlyIf =
  (isOn: (state: RootState) => boolean, fixUp: FixUp): FixUp =>
  (options, state) =>
    isOn(state) ? fixUp(options, state) : undefined;

const openShop: FixUp = options => ({
  name: 'shopDirectory',
  // The same link opened again still changes the params.
  options: { ...options, timestamp: new Date() },
});

const openCategory = rename('categoryScreenModal', { context: 'category-deeplink' });
const openFavouriteStores = rename('favorites', { tab: 'stores' });

const fixUps: Partial<Record<LinkRouteName, FixUp>> = {
  shopDirectory: openShop,
  ghostCardMerchants: onlyIf(
    getGhostCardStoresEnabled,
    rename('categoryScreen', { categorySlug: GHOST_CARD_CATEGORY_SLUG }),
  ),
  loyaltyAlias: rename('loyalty'),
  carbonOffsetScreen: onlyIf(getCarbonOffsetEnabled, rename('carbonOffsetScreen')),
  firstSixtyDaysQuestScreen: onlyIf(
    getIsSixtyDayQuestMobileFlagEnabled,
    rename('firstSixtyDaysQuestScreen'),
  ),
  category: openCategory,
  categoryAlias: openCategory,
  order: options => ({
    name: 'orderMain',
    options: { backTitle: `ORDER # ${options.orderId}`, ...options },
  }),
  orders: rename('ordersManagement'),
  offers: openFavouriteStores,
  offer: openFavouriteStores,
  storeLocationsModal: options => ({
    name: 'storeLocationsModal',
    options: {
      ...options,
      filters:
        options.storeId && options.storeId !== '0'
          ? [`by_store[store_id]=${encodeURIComponent(options.storeId)}`]
          : '',
      nearbyCopy: options.storeName ?? '',
      fromDeepLink: true,
    },
  }),
  purchaseAgreement: options => ({
    name: 'purchaseAgreementMain',
    options: {
      ...options,
      backTitle: `ORDER # ${options.purchaseAgreementId}`,
      params: options,
    },
  }),
  promoWallet: rename('promoWallet', { backTitle: '' }),
  referral: rename('referral', { backTitle: '' }),
  myLumoraTab: (options, state) => ({
    name: getMyLumoraTabEnabled(state) ? 'myLumoraTab' : 'shopDirectory',
    options,
  }),
  membershipSignUpScreen: (options, state) => ({
    name:
      getMembershipStatus(state) === MEMBERSHIP_STATUS.INELIGIBLE
        ? 'membershipIneligibleScreen'
        : 'membershipSignUpScreen',
    options,
  }),
  membershipManagementAlias: rename('membershipManagement'),
  affiliateOfferBottomSheet: rename('offerBottomSheet'),
};

/** Turns what a link names into the screen that shows it; nothing where that is switched off. */
export const addMissedParams = (route: MatchedLink): DeepLinkRoute | undefined => {
  const { name, options } = route;
  if (namesClosedScreen(options)) return undefined;
  const { screenName } = options;
  if (screenName) return isOpenToLinks(screenName) ? { name: screenName, options } : undefined;
  const fixUp = fixUps[name as LinkRouteName];
  return fixUp ? fixUp(options, getStore().getState()) : route;
};
