import { amplitudeClient } from '#/core/analytics/facade';
import { getAuDLCardNumberState } from '#/core/featureFlags/fieldSelectors';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { action, type Action } from '#/core/state/actions';
import { put, select, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import * as actions from './actions';
import { fetchConsumerIdentities, logFailure } from './fetchConsumerIdentities';
import { isCheckOver } from './leavingSagas';
import { getNzPolicyV2Enabled, getSoftIdCheckAvailable } from './selectors';

export const DOCUMENT_OUTCOMES = [
  ...actions.ID_SUCCESS_TYPES,
  actions.VERIFY_LICENCE_FAILURE,
  actions.VERIFY_MEDICARE_FAILURE,
  actions.VERIFY_PASSPORT_FAILURE,
] as const;

const getPolicyMark = (state: RootState) =>
  getNzPolicyV2Enabled(state) ? { nzPolicyV2Applied: true } : {};

export function* doVerifyLicence({
  driverLicence,
  countryCode,
}: Action<typeof actions.VERIFY_LICENCE_REQUEST>): Saga {
  const state = yield* selectState();
  const hasCardNumber = getAuDLCardNumberState(state)?.includes(driverLicence.stateCode ?? '');
  yield* request({
    successType: actions.VERIFY_LICENCE_SUCCESS,
    failureType: actions.VERIFY_LICENCE_FAILURE,
    apiFunction: hasCardNumber
      ? apiEndpoints.doCreateLicenceIdentityWithDlCardNumber
      : apiEndpoints.doCreateLicenceIdentity,
    apiArgumentsArray: [{ ...driverLicence, ...getPolicyMark(state) }, countryCode],
    changes: 'identity',
  });
}

export function* doVerifyMedicare({
  medicareIdentity,
}: Action<typeof actions.VERIFY_MEDICARE_REQUEST>): Saga {
  yield* request({
    successType: actions.VERIFY_MEDICARE_SUCCESS,
    failureType: actions.VERIFY_MEDICARE_FAILURE,
    apiFunction: apiEndpoints.doCreateMedicareIdentity,
    apiArgumentsArray: [medicareIdentity],
    changes: 'identity',
  });
}

export function* doVerifyPassport({
  passportIdentity,
}: Action<typeof actions.VERIFY_PASSPORT_REQUEST>): Saga {
  yield* request({
    successType: actions.VERIFY_PASSPORT_SUCCESS,
    failureType: actions.VERIFY_PASSPORT_FAILURE,
    apiFunction: apiEndpoints.doCreatePassportIdentity,
    apiArgumentsArray: [{ ...passportIdentity, ...(yield* select(getPolicyMark)) }],
    changes: 'identity',
  });
}

/** Under New Zealand's first policy a document is half of the check, and the profile the other half. */
export function* doHandleVerifyResponse(outcome: Action<(typeof DOCUMENT_OUTCOMES)[number]>): Saga {
  yield* fetchConsumerIdentities();
  const state = yield* selectState();
  const isVerified = 'data' in outcome && outcome.data.status === 'VERIFIED';
  if (!isVerified || getCountryCode(state) !== 'NZ' || getNzPolicyV2Enabled(state)) return;
  yield* getSoftIdCheckAvailable(state)
    ? put({ type: actions.VERIFY_CONSUMER_PROFILE_REQUEST })
    : put({ type: actions.SOFT_ID_CHECK_UNAVAILABLE });
}

export function* doFetchSdkToken(): Saga {
  const outcome = yield* request({
    successType: actions.FETCH_SDK_TOKEN_SUCCESS,
    failureType: actions.FETCH_SDK_TOKEN_FAILURE,
    apiFunction: apiEndpoints.doFetchSdkTokenRequest,
  });
  if (outcome.type === actions.FETCH_SDK_TOKEN_FAILURE)
    logFailure('Fetch SDK Token - Failed', outcome);
  else amplitudeClient.logEvent('Fetch SDK Token - Success');
  // Kept, it would send the next check straight to the chooser.
  if (yield* isCheckOver()) yield* put(action(actions.RESET_SDK_TOKEN));
}

export function* doSubmitCheck({ applicantId }: Action<typeof actions.SUBMIT_CHECK_REQUEST>): Saga {
  const outcome = yield* request({
    successType: actions.SUBMIT_CHECK_SUCCESS,
    failureType: actions.SUBMIT_CHECK_FAILURE,
    apiFunction: apiEndpoints.doSubmitCheckRequest,
    apiArgumentsArray: [{ applicantId }],
    changes: 'identity',
  });
  if (outcome.type === actions.SUBMIT_CHECK_FAILURE)
    logFailure('Submit biometric check - Failed', outcome);
  else amplitudeClient.logEvent('Submit biometric check - Success');
}

export function* fetchPassportCountries(): Saga {
  yield* request({
    successType: actions.FETCH_PASSPORT_COUNTRIES_SUCCESS,
    failureType: actions.FETCH_PASSPORT_COUNTRIES_FAILURE,
    apiFunction: apiEndpoints.doFetchPassportCountries,
  });
}

export function* selectPassportCountry({
  countryCode,
}: Action<typeof actions.SELECT_PASSPORT_COUNTRY_REQUEST>): Saga {
  yield* put(
    countryCode
      ? action(actions.SELECT_PASSPORT_COUNTRY_SUCCESS, { countryCode })
      : action(actions.SELECT_PASSPORT_COUNTRY_FAILURE),
  );
}
