import {
  getIsAdmobBannerEnabled,
  getLumoraCardEnabled,
  getReferralEnabled,
} from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import {
  getIsEnrolled,
  getIsLoyaltyEnabled,
  getLoyaltyV2PointChallengesKevelEnabled,
} from '#/features/rewards/loyalty/selectors';
import { MEMBERSHIP_STATUS } from '#/features/rewards/membership/constants';
import { getMembershipEnabled, getMembershipStatus } from '#/features/rewards/membership/selectors';
import { getIsDeviceContactlessCompatible } from '#/features/service/device/selectors';
import { getDeepLinkName, isDeepLink } from '#/features/service/links/readDeepLink';
import { isSingleUseCardAvailable } from '#/features/shopping/singleUseCard/isSingleUseCardAvailable';
import { ADS_BANNER_TYPE } from './constants';
import type { AdEventRecord } from './types';

/** These kinds are shown by their own rule alone, whatever they link to. */
const RULES_BY_KIND = new Map<string, (state: RootState) => unknown>([
  [ADS_BANNER_TYPE.LOYALTY, state => getIsLoyaltyEnabled(state) && !getIsEnrolled(state)],
  [ADS_BANNER_TYPE.LOYALTY_CHALLENGE, getLoyaltyV2PointChallengesKevelEnabled],
  [ADS_BANNER_TYPE.REFER, getReferralEnabled],
  [
    ADS_BANNER_TYPE.CREST_CARD_WAITLIST,
    state => getIsDeviceContactlessCompatible(state) && getLumoraCardEnabled(state),
  ],
  [
    ADS_BANNER_TYPE.CREST_CARD_GA,
    state =>
      getIsDeviceContactlessCompatible(state) &&
      getMembershipEnabled(state) &&
      getMembershipStatus(state) === MEMBERSHIP_STATUS.INACTIVE,
  ],
  [ADS_BANNER_TYPE.ADMOB, getIsAdmobBannerEnabled],
]);

export const isAvailableSUPEvent = (state: RootState, { singleUsePayment }: AdEventRecord) =>
  !singleUsePayment || isSingleUseCardAvailable(state, singleUsePayment.storeId);

export const isAvailableDeeplinkEvent = ({ clickUrl }: AdEventRecord) =>
  !isDeepLink(clickUrl) || getDeepLinkName(clickUrl) !== undefined;

/** The ads that may be shown now. The list is a new one each time: select it with `shallowEqual`. */
export const filterEvents = (state: RootState, events: readonly AdEventRecord[]) =>
  events.filter(event => {
    const rule = RULES_BY_KIND.get(event.bannerType);
    return rule
      ? rule(state)
      : isAvailableSUPEvent(state, event) && isAvailableDeeplinkEvent(event);
  });
