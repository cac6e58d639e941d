import { createSelector } from 'reselect';

import { settings } from '#/core/config/settings';
import { DEFAULT_COUNTRY_CODE_BY_LOCALE } from '#/core/constants/locales';
import { DEFAULT_COUNTRY_CODES_BY_REGION, type CountryCode } from '#/core/constants/regions';
import { I18n } from '#/core/i18n/I18n';
import type { RootState } from '#/core/state/types';
import { joinAddress } from '#/features/account/address/addressText';
import { AccountStatuses } from './constants';
import type { DeliveryAddress } from './types';
import { sendsNewDetail } from './verificationSteps';

export const getConsumer = (state: RootState) => state.consumer;
export const getConsumerId = (state: RootState) => state.consumer.id;
export const getEmail = (state: RootState) => state.consumer.email;
export const getMobileNumber = (state: RootState) => state.consumer.mobileNumber;
export const getProfile = (state: RootState) => state.consumer.profile;
export const getRegion = (state: RootState) => state.consumer.region;
export const getIsProfileConfirmed = (state: RootState) => state.consumer.profileConfirmed;
export const getAccountStatus = (state: RootState) => state.consumer.accountStatus;
export const getFrozenStatus = (state: RootState) => state.consumer.frozenStatus;
export const getDeactivateEligibility = (state: RootState) =>
  state.consumer.deactivationEligibility;
export const getVerificationStep = (state: RootState) => state.consumer.verificationStep;
export const getSessions = (state: RootState) => state.consumer.sessions;
export const getIsPosting = (state: RootState) => state.consumer.isPosting;
export const getIsFetchingConsumer = (state: RootState) => state.consumer.isFetching;
export const getErrorMessage = (state: RootState) => state.consumer.errorMessage;
export const getErrorKey = (state: RootState) => state.consumer.errorKey;
export const getPersistedErrorMessage = (state: RootState) =>
  state.consumer.persistedError.errorMessage;
export const getUpdateFinished = (state: RootState) => state.consumer.updateFinished;
export const getIsSubscribed = (state: RootState) => state.consumer.isSubscribed;
export const getIsEmailSubscribed = (state: RootState) =>
  state.consumer.marketingSubscription.emailOptin;
export const getIsPushNotificationSubscribed = (state: RootState) =>
  state.consumer.marketingSubscription.pushNotificationOptin;
export const getInboxOptin = (state: RootState) => state.consumer.marketingSubscription.inboxOptin;
export const getPersonalizedAdsOptin = (state: RootState) =>
  state.consumer.marketingSubscription.personalizedAdsOptin;
export const getUnloadedPreferences = (state: RootState) => state.consumer.unloadedPreferences;
export const getSubscriptionErrorMessage = (state: RootState) =>
  state.consumer.marketingSubscription.errorMessage;
export const getPromoWalletErrorMessage = (state: RootState) =>
  state.consumer.promoWallet.errorMessage;
export const getPromoWalletSessionViewed = (state: RootState) =>
  state.consumer.promoWallet.viewedInSession;
export const getIsPromoWalletFetching = (state: RootState) => state.consumer.promoWallet.isFetching;
export const getPromoWalletCoupons = (state: RootState) => state.consumer.promoWallet.coupons;

/** The consumer's country, or the best guess as long as it isn't known. */
export const getCountryCode = (state: RootState): CountryCode =>
  state.consumer.countryCode ??
  DEFAULT_COUNTRY_CODE_BY_LOCALE[I18n.currentLocale()] ??
  DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];

export const getIsFRITES = (state: RootState) => ['FR', 'IT', 'ES'].includes(getCountryCode(state));

export const isStatePickerSupported = (state: RootState) =>
  ['CA', 'US', 'AU'].includes(state.consumer.countryCode ?? '');

// The auth selectors build on these, so their slice is read here directly.
export const getIsFetching = (state: RootState) =>
  state.consumer.isFetching || state.auth.isFetching;

export const getIsVerifying = (state: RootState) =>
  state.consumer.isPosting || sendsNewDetail(state.consumer.verificationStep);

/** Who has only a surname has "-" for given names. */
export const getProfileName = (state: RootState) => {
  const name = state.consumer.profile?.name;
  return (name?.givenNames === '-' ? name.surname : name?.givenNames) ?? '';
};

export const getNames = createSelector([getProfile], profile => ({
  givenNames: profile?.name?.givenNames ?? '',
  surname: profile?.name?.surname ?? '',
}));

export const getProfileSurname = (state: RootState) => state.consumer.profile?.name?.surname ?? '';

const ADDRESS_FIELDS = ['line1', 'line2', 'suburb', 'state', 'postcode'] as const;

export const getAddress = createSelector([getProfile], profile => {
  if (!profile) return null;
  const address = profile.address ?? {};
  return Object.fromEntries(
    ADDRESS_FIELDS.filter(field => field in address).map(field => [field, address[field]]),
  );
});

export const getFormattedAddress = createSelector(
  [getAddress],
  address => address && joinAddress(address),
);

const byIdDescending = ({ id: a }: DeliveryAddress, { id: b }: DeliveryAddress) =>
  a < b ? 1 : a > b ? -1 : 0;

export const getConsumerDeliveryAddresses = createSelector(
  [(state: RootState) => state.consumer.deliveryAddresses],
  addresses => addresses.toSorted(byIdDescending),
);

export const getPreferredDeliveryAddress = (state: RootState) =>
  state.consumer.deliveryAddresses?.find(({ preferred }) => preferred) ?? null;

export const getPreferredDeliveryAddressFormatted = (state: RootState) => {
  const preferred = getPreferredDeliveryAddress(state);
  if (!preferred) return undefined;
  const { address1, address2, suburb, state: area, postcode } = preferred;
  return joinAddress({ address1, address2, suburb, area, postcode });
};

export const getHasHardshipStatus = createSelector(
  [getAccountStatus],
  status => status === AccountStatuses.HardshipAccountStatus,
);
export const getHasPaymentArrangementStatus = createSelector(
  [getAccountStatus],
  status => status === AccountStatuses.PaymentArrangementAccountStatus,
);
export const getHasWrittenOffStatus = createSelector(
  [getAccountStatus],
  status => status === AccountStatuses.WrittenOffAccountStatus,
);
export const getHasOnHoldStatus = createSelector(
  [getAccountStatus],
  status => status === AccountStatuses.OnHoldAccountStatus,
);
export const getHasRestrictedAccount = createSelector(
  [getHasHardshipStatus, getHasPaymentArrangementStatus],
  (hardship, arrangement) => hardship || arrangement,
);
export const getHasSuspendedAccount = getHasWrittenOffStatus;
export const getShowInternalHardship = getHasPaymentArrangementStatus;

export const getIsAccountSelfDeactivated = createSelector(
  [getFrozenStatus],
  frozenStatus => frozenStatus?.selfExclusion === true,
);

/** The wallet hides those that have run out. */
export const getCountPromoWalletCashbackCoupons = (state: RootState) =>
  (getPromoWalletCoupons(state) ?? []).filter(
    ({ campaignGroups, endTime }) =>
      campaignGroups?.includes('CASHBACK') && (endTime ?? Infinity) * 1000 > Date.now(),
  ).length;
