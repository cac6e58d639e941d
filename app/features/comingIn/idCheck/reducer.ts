import { CLEAR_ERROR } from '#/core/errors/actions';
import { makeGetActionError } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { UPDATE_CONSUMER_ADDRESS_FAILURE } from '#/features/account/consumer/actions';
import { CHECK_IDV_SUCCESS } from '#/features/comingIn/idv/actions';
import * as types from './actions';
import type { IdCheckState, IdentitiesAnswer } from './types';

const initialState: IdCheckState = {
  isFetching: false,
  isPosting: false,
  identityCheckStatus: null,
  identityDocuments: null,
  currentWorkflow: null,
  lastWorkflow: null,
  errorMessage: null,
  hasPassedIdCheckInCurrentSession: false,
  passportCountries: {},
  passportCountryCode: '',
  softIdCheckAvailable: null,
  softIdCheckRemaining: null,
  biometricStatus: null,
  biometricEnabled: false,
  sdkToken: null,
  applicantId: null,
  creditHeaderCheckEnabled: false,
  identityCheckMetadata: null,
  rejectedBureaus: null,
  nzPolicyV2Enabled: false,
  usInStoreIDStatus: null,
};

const SOFT_CHECKS = 2;
const IDLE = { isFetching: false, isPosting: false };

const getActionError = makeGetActionError('idCheck.reducer');
const softCheckError = () => t('idCheck.reducer.defaultSoftCheckError');

const fromIdentities = (data: IdentitiesAnswer): Partial<IdCheckState> => {
  const documents = Array.isArray(data.identityDocuments) ? data.identityDocuments : null;
  const softChecks = documents?.filter(({ type }) => type === 'PROFILE').length ?? 0;
  return {
    identityCheckStatus: data.identityCheckStatus ?? null,
    identityDocuments: documents,
    softIdCheckAvailable: softChecks === 0,
    softIdCheckRemaining: softChecks < SOFT_CHECKS,
    biometricStatus: data.biometricCheckProgress ?? null,
    biometricEnabled: Boolean(data.biometricCheckEnabled),
    creditHeaderCheckEnabled: Boolean(data.creditHeaderCheckEnabled),
    identityCheckMetadata: data.identityCheckMetadata ?? null,
    nzPolicyV2Enabled: Boolean(data.nzPolicyV2Enabled),
    usInStoreIDStatus: data.usInStoreIDStatus ?? null,
  };
};

export const idCheck = (
  state: IdCheckState | undefined = initialState,
  action: AppAction,
): IdCheckState => {
  switch (action.type) {
    case types.START_ID_CHECK_WORKFLOW:
      return { ...state, currentWorkflow: action.workflowName, lastWorkflow: action.workflowName };
    case types.FINISH_ID_CHECK_WORKFLOW:
      return { ...state, currentWorkflow: null, sdkToken: null, rejectedBureaus: null };
    case types.CLEAR_LAST_ID_CHECK_WORKFLOW:
      return { ...state, lastWorkflow: null };
    case types.START_ID_CHECK_FROM_PROFILE:
      return { ...state, currentWorkflow: 'PROFILE' };
    case types.START_ID_CHECK_FROM_FAILED_PREAPPROVAL:
      return { ...state, currentWorkflow: 'FAILED_PREAPPROVAL' };

    case types.FETCH_CONSUMER_IDENTITIES_REQUEST:
    case types.FETCH_PASSPORT_COUNTRIES_REQUEST:
    case types.SELECT_PASSPORT_COUNTRY_REQUEST:
      return { ...state, isFetching: true };
    case types.FETCH_CONSUMER_IDENTITIES_SUCCESS:
      return { ...state, ...IDLE, ...fromIdentities(action.data) };
    case CHECK_IDV_SUCCESS:
      return action.data.status === 'VERIFIED'
        ? { ...state, usInStoreIDStatus: 'VERIFIED' }
        : state;
    case types.FETCH_CONSUMER_IDENTITIES_FAILURE: {
      // Else the form would stand there as before, though what it sent was verified.
      const isUntold = state.isPosting && !state.errorMessage;
      return { ...state, ...IDLE, ...(isUntold && getActionError(action)) };
    }
    case types.FETCH_PASSPORT_COUNTRIES_FAILURE:
      return { ...state, ...IDLE };
    case types.FETCH_PASSPORT_COUNTRIES_SUCCESS:
      return { ...state, ...IDLE, passportCountries: action.data };
    case types.SELECT_PASSPORT_COUNTRY_SUCCESS:
      return { ...state, isFetching: false, passportCountryCode: action.countryCode };
    case types.SELECT_PASSPORT_COUNTRY_FAILURE:
      return { ...state, isFetching: false };

    case types.VERIFY_LICENCE_REQUEST:
    case types.VERIFY_MEDICARE_REQUEST:
    case types.VERIFY_PASSPORT_REQUEST:
    case types.CREDIT_HEADER_REQUEST:
    case types.VERIFY_CONSUMER_PROFILE_REQUEST:
      return { ...state, isPosting: true, errorMessage: null };
    case types.VERIFY_LICENCE_SUCCESS:
    case types.VERIFY_MEDICARE_SUCCESS:
    case types.VERIFY_PASSPORT_SUCCESS: {
      const isRejected = action.data.status === 'REJECTED';
      return {
        ...state,
        errorMessage: isRejected ? t('idCheck.reducer.rejectedError') : null,
        hasPassedIdCheckInCurrentSession: !isRejected,
      };
    }
    case types.VERIFY_LICENCE_FAILURE:
    case types.VERIFY_MEDICARE_FAILURE:
    case types.VERIFY_PASSPORT_FAILURE:
      return { ...state, isPosting: false, ...getActionError(action) };

    case types.CREDIT_HEADER_SUCCESS:
      return {
        ...state,
        isPosting: false,
        errorMessage: null,
        rejectedBureaus: action.data.rejectedCreditBureaus ?? null,
      };
    case types.CREDIT_HEADER_FAILURE:
      return { ...state, isPosting: false, errorMessage: null };
    case types.CREDIT_HEADER_CLEAR:
      return { ...state, rejectedBureaus: null };

    case types.VERIFY_CONSUMER_PROFILE_SUCCESS:
      return {
        ...state,
        errorMessage: action.data.status === 'REJECTED' ? softCheckError() : null,
      };
    case types.VERIFY_CONSUMER_PROFILE_FAILURE:
      return { ...state, isPosting: false, errorMessage: softCheckError() };
    case types.SOFT_ID_CHECK_UNAVAILABLE:
      return { ...state, errorMessage: softCheckError() };
    case UPDATE_CONSUMER_ADDRESS_FAILURE:
      return { ...state, isPosting: false };
    case CLEAR_ERROR:
      return { ...state, errorMessage: null };

    case types.FETCH_SDK_TOKEN_SUCCESS:
      return { ...state, applicantId: action.data.applicantId, sdkToken: action.data.sdkToken };
    case types.RESET_SDK_TOKEN:
      return { ...state, sdkToken: state.sdkToken === '' ? '' : null };
    case types.SUBMIT_CHECK_REQUEST:
      return { ...state, sdkToken: null };
    case types.SUBMIT_CHECK_SUCCESS:
      return { ...state, biometricStatus: 'CHECK_SUBMITTED', applicantId: null };
    case types.SUBMIT_CHECK_FAILURE:
      return { ...state, sdkToken: '' };
    default:
      return state;
  }
};
