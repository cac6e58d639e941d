import { asApiError } from '#/core/errors/asApiError';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { ask, put, select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { getCountryCode, getMobileNumber, getProfile } from '#/features/account/consumer/selectors';
import { replaceWaitingScreen } from '#/features/comingIn/idv/replaceWaitingScreen';
import { recordError } from '#/platform/measuring/crashLog';
import * as actions from '../actions';
import { MEMBERSHIP_CREDIT_STATUS, MEMBERSHIP_FAILURE_CODES } from '../constants';
import { getMembershipEligiblePlan } from '../selectors';
import type { MembershipApplicantDetails, MembershipFailureCode } from '../types';

const { TRY_AGAIN, MAX_ATTEMPTS, GENERIC, CREDIT_CHECK_FAILED, FROZEN_CREDIT } =
  MEMBERSHIP_FAILURE_CODES;

const TOO_MANY_REQUESTS = 429;

const getApplicant = (state: RootState): MembershipApplicantDetails => {
  const { name, address, dob } = getProfile(state) ?? {};
  return {
    name: {
      givenName: name?.givenNames,
      otherGivenName: name?.otherGivenNames,
      surname: name?.surname,
    },
    address: {
      line1: address?.line1,
      line2: address?.line2 ?? '',
      suburb: address?.suburb,
      state: address?.state,
      postCode: address?.postcode,
    },
    dob: dateFormatter.formatWithI18n(dob, dateFormatter.FORMAT_TYPE.NUMERIC),
    mobilePhone: getMobileNumber(state) ?? '',
    countryCode: getCountryCode(state),
  };
};

/** Each check says why the sign-up ends, or nothing. */
type Check = Saga<MembershipFailureCode | undefined>;

function* verifyIdentity(applicant: MembershipApplicantDetails, last4Ssn?: string): Check {
  if (!last4Ssn) return TRY_AGAIN;
  const outcome = yield* ask(actions.createMembershipIDVRequest({ ...applicant, last4Ssn }), [
    actions.CREATE_MEMBERSHIP_IDV_SUCCESS,
    actions.CREATE_MEMBERSHIP_IDV_FAILURE,
  ]);
  if (outcome.type === actions.CREATE_MEMBERSHIP_IDV_FAILURE)
    return asApiError(outcome.error).error === TOO_MANY_REQUESTS ? MAX_ATTEMPTS : GENERIC;
  return outcome.data?.verified ? undefined : TRY_AGAIN;
}

function* checkCredit(applicant: MembershipApplicantDetails): Check {
  const outcome = yield* ask(actions.createMembershipCreditCheckRequest(applicant), [
    actions.CREATE_MEMBERSHIP_CREDIT_CHECK_SUCCESS,
    actions.CREATE_MEMBERSHIP_CREDIT_CHECK_FAILURE,
  ]);
  if (outcome.type === actions.CREATE_MEMBERSHIP_CREDIT_CHECK_FAILURE) return GENERIC;
  switch (outcome.data?.status) {
    case MEMBERSHIP_CREDIT_STATUS.PASS:
      return undefined;
    case MEMBERSHIP_CREDIT_STATUS.FROZEN_CREDIT:
      return FROZEN_CREDIT;
    default:
      return CREDIT_CHECK_FAILED;
  }
}

function* checkApplicant(last4Ssn?: string): Check {
  const applicant = yield* select(getApplicant);
  const steps = (yield* select(getMembershipEligiblePlan))?.requiredSignupSteps;
  const failure = steps?.idv ? yield* verifyIdentity(applicant, last4Ssn) : undefined;
  if (failure || !steps?.creditCheck) return failure;
  return yield* checkCredit(applicant);
}

/** The waiting screen can't be left by hand, so whatever happens must lead on from it. */
export function* doCreateMembershipRequest({
  data,
}: Action<typeof actions.CREATE_MEMBERSHIP_REQUEST>): Saga {
  NavigationService.navigate('idvResult');
  try {
    const failure = yield* checkApplicant(data.last4Ssn);
    if (failure) {
      yield* put(actions.createMembershipFailure(failure));
      return;
    }
    replaceWaitingScreen('membershipConfirmPurchase', {});
    yield* put(actions.createMembershipSuccess());
  } catch (error) {
    recordError(error);
    yield* put(actions.createMembershipFailure(GENERIC));
  }
}

export function* doCreateMembershipIDVRequest({
  idvDetails,
}: Action<typeof actions.CREATE_MEMBERSHIP_IDV_REQUEST>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doCreateMembershipIDVRequest,
    apiArgumentsArray: [idvDetails],
    successType: actions.CREATE_MEMBERSHIP_IDV_SUCCESS,
    failureType: actions.CREATE_MEMBERSHIP_IDV_FAILURE,
  });
}

export function* doCreateMembershipCreditCheckRequest({
  creditCheckDetails,
}: Action<typeof actions.CREATE_MEMBERSHIP_CREDIT_CHECK_REQUEST>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doCreateMembershipCreditCheckRequest,
    apiArgumentsArray: [creditCheckDetails],
    successType: actions.CREATE_MEMBERSHIP_CREDIT_CHECK_SUCCESS,
    failureType: actions.CREATE_MEMBERSHIP_CREDIT_CHECK_FAILURE,
  });
}

const openTryAgain = (errorCode: typeof TRY_AGAIN | typeof GENERIC) =>
  replaceWaitingScreen('idvTryAgain', {
    idvContext: 'MEMBERSHIP',
    errorMessage: {
      title: t(`idv.idvError.${errorCode}.title`),
      description: t(`idv.idvError.${errorCode}.description`),
      cta: t(`idv.idvError.${errorCode}.cta`),
    },
  });

export function* doCreateMembershipFailure({
  errorCode,
}: Action<typeof actions.CREATE_MEMBERSHIP_FAILURE>): Saga {
  yield* put(actions.getMembershipStatus());
  switch (errorCode) {
    case FROZEN_CREDIT:
      replaceWaitingScreen('membershipFrozenCredit', {});
      break;
    case CREDIT_CHECK_FAILED:
    case MAX_ATTEMPTS:
      yield* put(fetchConsumer());
      replaceWaitingScreen('idvError', { idvContext: 'MEMBERSHIP' });
      break;
    default:
      openTryAgain(errorCode);
  }
}
