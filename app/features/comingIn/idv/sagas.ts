import { asApiError } from '#/core/errors/asApiError';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put, select, takeLeading } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { getProfile } from '#/features/account/consumer/selectors';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
  CHECK_IDV_FAILURE,
  CHECK_IDV_REQUEST,
  CHECK_IDV_SUCCESS,
  checkIDVFailure,
} from './actions';
import { IDV_FAILURE_CODES } from './constants';
import { replaceWaitingScreen } from './replaceWaitingScreen';
import type { IDVFailureCode } from './types';

const NO_ATTEMPTS_LEFT = 422;

const FINAL_CODES: (IDVFailureCode | undefined)[] = [
  IDV_FAILURE_CODES.DUPLICATE_IDENTITY,
  IDV_FAILURE_CODES.IDENTITY_CHECK_GATEWAY_ERROR,
  IDV_FAILURE_CODES.TOO_MANY_REQUESTS,
  IDV_FAILURE_CODES.MAX_ATTEMPTS_REACHED,
];

const getBody = (state: RootState, last4Ssn: string) => {
  const { name, dob, address } = getProfile(state) ?? {};
  return {
    ...name,
    dateOfBirth: dob && dayjs(dob).format('YYYY-MM-DD'),
    address: {
      address1: address?.line1,
      address2: address?.line2,
      postcode: address?.postcode,
      suburb: address?.suburb,
      state: address?.state,
    },
    partialNationalIdNumber: last4Ssn,
  };
};

function* checkIDVRequest({ data }: Action<typeof CHECK_IDV_REQUEST>): Saga {
  NavigationService.navigate('idvResult');
  const outcome = yield* request({
    successType: CHECK_IDV_SUCCESS,
    failureType: CHECK_IDV_FAILURE,
    apiFunction: apiEndpoints.verifyIDV,
    apiArgumentsArray: [yield* select(getBody, data.last4Ssn)],
  });
  if (outcome.type === CHECK_IDV_FAILURE) {
    if (asApiError(outcome.error).error === NO_ATTEMPTS_LEFT) {
      yield* put(checkIDVFailure(IDV_FAILURE_CODES.MAX_ATTEMPTS_REACHED));
    }
  } else if (outcome.data.status === 'VERIFIED') {
    replaceWaitingScreen('lumoraCardAddToWallet', {});
  } else {
    yield* put(checkIDVFailure(IDV_FAILURE_CODES.TRY_AGAIN));
  }
}

/** Must not wait for anything: the second failure of a 422 would find it still running. */
function* doCheckIDVFailure({ errorCode }: Action<typeof CHECK_IDV_FAILURE>): Saga {
  if (FINAL_CODES.includes(errorCode)) {
    yield* put(fetchConsumer());
    NavigationService.navigate('idvError', { idvContext: 'IN-STORE' });
    return;
  }
  NavigationService.navigate('idvTryAgain', {
    errorMessage: {
      title: t('idv.idvError.tryAgain.title'),
      description: t('idv.idvError.tryAgain.description'),
      cta: t('idv.idvError.tryAgain.cta'),
    },
    idvContext: 'IN-STORE',
  });
}

export function* idvRoot(): Saga {
  yield* takeLeading(CHECK_IDV_REQUEST, untilSignOut(checkIDVRequest));
  yield* takeLeading(CHECK_IDV_FAILURE, untilSignOut(doCheckIDVFailure));
}
