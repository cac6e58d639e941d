import { amplitudeClient } from '#/core/analytics/facade';
import { getErrorCode } from '#/core/errors/reportError';
import { showIdCheckAu, showIdCheckModal, showVerifyAddress } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action, Failure } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import * as actions from './actions';
import { fetchConsumerIdentities, logFailure } from './fetchConsumerIdentities';
import { isCheckOver } from './leavingSagas';
import { getNzPolicyV2Enabled } from './selectors';
import type { VerificationAnswer } from './types';

function* afterSoftCheck({ status }: VerificationAnswer, toHard?: boolean): Saga {
  amplitudeClient.logEventWithProps('Soft ID Check', { identityCheckStatus: status });
  const country = yield* select(getCountryCode);
  yield* fetchConsumerIdentities();
  if (yield* isCheckOver()) return;
  if (country === 'NZ') {
    NavigationService.dispatch(showIdCheckModal());
  } else if (country === 'GB') {
    yield* put({ type: actions.SHOW_ID_CHECK_RESULT_OR_FINISH });
  } else if (country === 'AU') {
    if (status === 'REJECTED') NavigationService.dispatch(showIdCheckAu(true, toHard));
    else yield* put(actions.finishIdCheckWorkflow());
  }
}

function* afterFailedSoftCheck(failure: Failure): Saga {
  logFailure('Soft ID Check - Failed', failure);
  const country = yield* select(getCountryCode);
  const needsAddress =
    country !== 'GB' && country !== 'AU' && getErrorCode(failure.error) === 'invalid_address';
  if (!needsAddress) yield* fetchConsumerIdentities();
  if (yield* isCheckOver()) return;
  if (needsAddress) NavigationService.dispatch(showVerifyAddress());
  else if (country === 'GB') yield* put({ type: actions.SHOW_ID_CHECK_RESULT_OR_FINISH });
  else NavigationService.dispatch(country === 'AU' ? showIdCheckAu() : showIdCheckModal());
}

export function* doVerifyConsumerProfile({
  toHard,
}: Action<typeof actions.VERIFY_CONSUMER_PROFILE_REQUEST>): Saga {
  const outcome = yield* request({
    successType: actions.VERIFY_CONSUMER_PROFILE_SUCCESS,
    failureType: actions.VERIFY_CONSUMER_PROFILE_FAILURE,
    apiFunction: apiEndpoints.doVerifyConsumerProfile,
    apiArgumentsArray: [yield* select(getNzPolicyV2Enabled)],
    changes: 'identity',
  });
  yield* outcome.type === actions.VERIFY_CONSUMER_PROFILE_SUCCESS
    ? afterSoftCheck(outcome.data, toHard)
    : afterFailedSoftCheck(outcome);
}

export function* doFinishAddressVerification(): Saga {
  if (yield* isCheckOver()) return;
  // Closing the check must not lead back to the address form.
  closeScreens('idCheckVerifyAddress');
  NavigationService.dispatch(showIdCheckModal());
}

export function* doVerifyCreditHeader(): Saga {
  const outcome = yield* request({
    successType: actions.CREDIT_HEADER_SUCCESS,
    failureType: actions.CREDIT_HEADER_FAILURE,
    apiFunction: apiEndpoints.doVerifyCreditHeader,
    changes: 'identity',
  });
  const needsDocument =
    outcome.type === actions.CREDIT_HEADER_SUCCESS
      ? outcome.data.status === 'REJECTED'
      : getErrorCode(outcome.error) === 'verification_not_performed';
  // Also after a failure: the agencies may have been asked, and their answer lost.
  if (!needsDocument) yield* fetchConsumerIdentities();
  else if (!(yield* isCheckOver())) NavigationService.dispatch(showIdCheckAu(true, true));
}
