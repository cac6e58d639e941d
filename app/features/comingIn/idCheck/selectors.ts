import { createSelector } from 'reselect';

import { getFeatureFlags } from '#/core/featureFlags/readFlags';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { IdentityCheckStatus } from './types';

export const getIsPosting = (state: RootState) => state.idCheck.isPosting;
export const getIsFetching = (state: RootState) => state.idCheck.isFetching;
export const getErrorMessage = (state: RootState) => state.idCheck.errorMessage;
export const getCurrentWorkflow = (state: RootState) => state.idCheck.currentWorkflow;
export const getLastWorkflow = (state: RootState) => state.idCheck.lastWorkflow;
export const getSdkToken = (state: RootState) => state.idCheck.sdkToken;
export const getApplicantId = (state: RootState) => state.idCheck.applicantId;
export const getRejectedBereaus = (state: RootState) => state.idCheck.rejectedBureaus;
export const getPassportCountryCode = (state: RootState) => state.idCheck.passportCountryCode;
export const getSoftIdCheckAvailable = (state: RootState) => state.idCheck.softIdCheckAvailable;
export const getSoftIdCheckRemaining = (state: RootState) => state.idCheck.softIdCheckRemaining;
export const getNzPolicyV2Enabled = (state: RootState) => state.idCheck.nzPolicyV2Enabled;
export const getUsInStoreIDStatus = (state: RootState) => state.idCheck.usInStoreIDStatus;
export const getHasPassedIdCheckInCurrentSession = (state: RootState) =>
  state.idCheck.hasPassedIdCheckInCurrentSession;

/** The back-end decides who has to be checked, and who has passed. */
export const getIdStatusType = (state: RootState) => state.idCheck.identityCheckStatus;

const hasStatus =
  (...statuses: (IdentityCheckStatus | null)[]) =>
  (state: RootState) =>
    statuses.includes(getIdStatusType(state));

export const getIsIdVerified = hasStatus('VERIFIED');
export const getIsIdPartialVerified = hasStatus('PARTIAL_VERIFIED');
export const getIsIdNotVerified = hasStatus('NOT_VERIFIED');
export const getIsIdFailed = hasStatus('FAILED');
export const getIsIdNotRequired = hasStatus('NOT_REQUIRED');
export const getIsIdStatusFinal = hasStatus('VERIFIED', 'FAILED');
export const getShouldShowIdCheck = hasStatus('NOT_VERIFIED', 'PARTIAL_VERIFIED', 'FAILED');

/** The other countries have no such check. */
export const getHasIdCheck = (state: RootState) =>
  ['AU', 'NZ', 'GB'].includes(getCountryCode(state));

export const getShowIdCheckProfileStatus = (state: RootState) =>
  !getIsIdNotRequired(state) && getHasIdCheck(state);

export const getIsBiometricPending = ({ idCheck }: RootState) =>
  idCheck.biometricStatus === 'CHECK_SUBMITTED';

export const getIsBiometricOpen = ({ idCheck }: RootState) =>
  idCheck.biometricEnabled && idCheck.biometricStatus === 'NOT_STARTED';

export const getShouldPerformCreditHeaderCheck = ({ idCheck }: RootState) =>
  idCheck.creditHeaderCheckEnabled &&
  Boolean(idCheck.identityCheckMetadata?.shouldPerformCreditHeaderCheck);

export const getHasSoftChance = ({ idCheck }: RootState) =>
  (idCheck.identityCheckMetadata?.numberOfProfileCheckAttemptsLeft ?? 0) > 0;

/** Overrides from the developer menu don't count. */
export const getShowPassportVerification = (state: RootState) =>
  Boolean(getFeatureFlags(state)['enable-passport-for-hard-id-verification']?.enabled);

export const getShowMedicareVerification = (state: RootState) => getCountryCode(state) === 'AU';

export const getPassportCountries = createSelector(
  [(state: RootState) => state.idCheck.passportCountries],
  countries => Object.entries(countries ?? {}).map(([value, label]) => ({ label, value })),
);
