import { createSelector } from 'reselect';

import {
  getCardLinkedOffersEnabled,
  getCashbackGeneralAvailabilityEnabled,
} from '#/core/featureFlags/selectors';
import { ownEntry } from '#/core/helpers/ownEntry';
import { subtractAmount, sumAmounts } from '#/core/i18n/cents';
import type { MoneyText } from '#/core/i18n/money';
import type { RootState } from '#/core/state/types';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import {
  CASHBACK_STATUS,
  type CashbackBalances,
  type CashbackCampaign,
  type CashbackOfferLocation,
} from './types';

const NO_BALANCES: CashbackBalances = {};
const NO_CAMPAIGNS: CashbackCampaign[] = [];

export const getCashbackOptInStatus = (state: RootState) => state.cashback.status;
export const getIsEnrolled = (state: RootState) =>
  getCashbackOptInStatus(state) === CASHBACK_STATUS.ENROLLED;
export const getIsNotEnrolled = (state: RootState) =>
  getCashbackOptInStatus(state) === CASHBACK_STATUS.NOT_ENROLLED;
/** Also while the offers are being got ready. */
export const getHasJoinedCashback = (state: RootState) =>
  getIsEnrolled(state) || getCashbackOptInStatus(state) === CASHBACK_STATUS.ENROLLED_PENDING;
export const getIsHoldout = (state: RootState) => state.cashback.isHoldout === true;
export const getIsCashbackLoaded = (state: RootState) => state.cashback.isCashbackLoaded;
const getCashbackLocations = (state: RootState) => state.cashback.cashbackOfferLocations;
const getCashbackOffers = (state: RootState) => state.cashback.cashbackOffers;
export const getCashbackBalances = (state: RootState) => state.cashback.balances ?? NO_BALANCES;
export const getCashbackCurrentBalance = (state: RootState) =>
  getCashbackBalances(state).currentBalance;
const getCashbackCampaigns = (state: RootState) => state.cashback.campaigns ?? NO_CAMPAIGNS;

const getGeneralAvailabilityOrMembershipActive = (state: RootState) =>
  getCashbackGeneralAvailabilityEnabled(state) || getShouldShowMemberActive(state);

export const getIsCashbackEnabled = (state: RootState) =>
  getCardLinkedOffersEnabled(state) &&
  getGeneralAvailabilityOrMembershipActive(state) &&
  !getIsHoldout(state);

/** The first listed shop of each merchant. */
export const getCashbackOffersLocations = createSelector([getCashbackLocations], locations => {
  if (!locations) return undefined;
  // A plain record: merchants whose id is a whole number come first.
  const byMerchant: Record<string, CashbackOfferLocation> = {};
  for (const location of locations) byMerchant[location.merchantId] ??= { ...location };
  return Object.values(byMerchant);
});

export const getCashbackOfferById = (offerId: string) => (state: RootState) =>
  ownEntry(getCashbackOffers(state) ?? {}, offerId);

export const getCashbackLocationsByMerchantId = (merchantId: string) =>
  createSelector([getCashbackLocations], locations =>
    locations?.filter(location => location.merchantId === merchantId),
  );

const toAmount = (money?: MoneyText) => Number(money?.amount ?? 0);

export const getCurrentAmount = (state: RootState) => toAmount(getCashbackCurrentBalance(state));

/** Ever. What is earned meanwhile leaves it as it is. */
export const getRedeemedAmount = (state: RootState) =>
  subtractAmount(toAmount(getCashbackBalances(state).lifetimeBalance), getCurrentAmount(state));

/** The same once this campaign is redeemed too. */
export const getRedeemedWith = (state: RootState, id: string) => {
  const campaign = getCashbackCampaigns(state).find(({ campaignId }) => campaignId === id);
  return sumAmounts([getRedeemedAmount(state), campaign?.value.amount ?? NaN]);
};

const byValue = (one: CashbackCampaign, other: CashbackCampaign) =>
  toAmount(one.value) - toAmount(other.value);

const getCampaignsByValue = createSelector([getCashbackCampaigns], campaigns =>
  campaigns.toSorted(byValue),
);

export const getNextGoalBalance = createSelector(
  [getCampaignsByValue, getCurrentAmount],
  (campaigns, current) => campaigns.find(({ value }) => toAmount(value) > current)?.value,
);

export const getMinRedeemBalance = (state: RootState) => getCampaignsByValue(state).at(0)?.value;

export const getCanRedeem = (state: RootState) => {
  const cheapest = getMinRedeemBalance(state);
  return (
    Boolean(getCashbackCurrentBalance(state) && cheapest?.amount) &&
    getCurrentAmount(state) >= toAmount(cheapest)
  );
};

export const getRedeemablePromotions = createSelector(
  [getCashbackCampaigns, getCurrentAmount],
  (campaigns, current) => campaigns.filter(({ value }) => toAmount(value) <= current),
);
