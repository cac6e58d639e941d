import { createSelector } from 'reselect';

import { NATIONAL_ID_COUNTRY_CODES } from '#/core/constants/regions';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';

export const getRegoState = (state: RootState) => state.register;
export const getCRPEnabled = (state: RootState) => state.register.crpEnabled;
export const getIsFetching = (state: RootState) => state.register.isFetching;
export const getIsPosting = (state: RootState) => state.register.isPosting;
export const getErrorKey = (state: RootState) => state.register.errorKey;
export const getErrorMessage = (state: RootState) => state.register.errorMessage;
export const getRegisterErrorKey = getErrorKey;
export const getRegisterErrorMessage = getErrorMessage;
export const getRegistrationId = (state: RootState) => state.register.registrationId;
export const getSuccessNotice = (state: RootState) => state.register.successNotice;
export const getRegistrationStep = (state: RootState) => state.register.registrationStep;
export const getMobile = (state: RootState) => state.register.mobile;
export const getIsSubscribed = (state: RootState) => state.register.isSubscribed;

export const getRegisterProfile = createSelector(
  [getRegoState],
  ({ givenNames, otherGivenNames, surname, dob, nationalId }) => ({
    givenNames,
    otherGivenNames,
    surname,
    dob,
    nationalId,
  }),
);

/** Follows the country that the id's check follows, or a form could ask for what it doesn't show. */
export const getShouldCollectNationalId = (state: RootState) =>
  NATIONAL_ID_COUNTRY_CODES.includes(getCountryCode(state));
