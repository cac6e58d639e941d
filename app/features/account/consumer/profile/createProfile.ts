import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { getErrorCode } from '#/core/errors/reportError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { action } from '#/core/state/actions';
import { put, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { addressErrorCodes } from '#/features/account/address/addressErrorCodes';
import { attribution } from '#/platform/measuring/attribution';
import { captureException } from '#/platform/measuring/crashReporting';
import {
  CREATE_PROFILE_FAILURE,
  CREATE_PROFILE_SUCCESS,
  fetchConsumer,
  TERMS_APPROVED,
  termsApproved,
} from '../actions';
import type { ConsumerAddress } from '../types';
import { isRefusedAsTerritory, passesAddressValidation, TERRITORY_ERROR } from './addressChecks';
import { getNewProfileBody } from './profileBody';

/** Read once, so that a sign-up ends as it began. */
interface SignUpFlags {
  isRedesigned: boolean;
  hasCreditCheck: boolean;
}

function* askForTerms(): Saga {
  NavigationService.navigate('termsModal');
  yield* take(TERMS_APPROVED);
  NavigationService.goBack();
}

function* explainRefusal(error: unknown, address: ConsumerAddress, isRedesigned: boolean): Saga {
  const errorCode = getErrorCode(error);
  const codeAlone = { json: { errorCode } };
  const log = (event: string) =>
    amplitudeClient.logEventWithProps(event, { error: asApiError(error).json });

  if (addressErrorCodes.includes(errorCode)) {
    if (isRedesigned) {
      const isTerritory = yield* select(isRefusedAsTerritory, address, error);
      yield* put(
        action(CREATE_PROFILE_FAILURE, { error: isTerritory ? TERRITORY_ERROR : codeAlone }),
      );
    } else if (!isOnShow('registerAddressManual')) {
      NavigationService.navigate('registerAddressManual', { address });
    }
    log('Onboarding - ConsumerProfile Create - Failed');
  } else if (errorCode === 'invalid_registration') {
    yield* put(action(CREATE_PROFILE_FAILURE, { error: codeAlone }));
    captureException(new Error(`CREATE PROFILE ERROR: ${errorCode}`));
    log('Onboarding - ConsumerProfile create - Failed');
  }
}

/** Gives whether the profile stands. The slice goes on posting until the identity check has ended. */
export function* createProfile(
  address: ConsumerAddress,
  { isRedesigned, hasCreditCheck }: SignUpFlags,
): Saga<boolean> {
  if (!(yield* passesAddressValidation(address))) return false;
  // The redesigned form has the terms above its button.
  yield* isRedesigned ? put(termsApproved()) : askForTerms();

  const outcome = yield* request({
    successType: CREATE_PROFILE_SUCCESS,
    failureType: CREATE_PROFILE_FAILURE,
    apiFunction: apiEndpoints.doCreateConsumerProfileRequest,
    apiArgumentsArray: [yield* select(getNewProfileBody, address), hasCreditCheck],
    changes: 'account',
  });
  if (outcome.type === CREATE_PROFILE_FAILURE) {
    yield* explainRefusal(outcome.error, address, isRedesigned);
    return false;
  }
  yield* put(fetchConsumer());
  amplitudeClient.logEvent('Onboarding - ConsumerProfile create - Success');
  attribution.logCompleteRegistration();
  return true;
}
