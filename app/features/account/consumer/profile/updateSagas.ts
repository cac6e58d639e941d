import { CommonActions } from '@react-navigation/native';

import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { getErrorCode } from '#/core/errors/reportError';
import { getUKIdRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { action, type Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { VERIFY_CONSUMER_PROFILE_REQUEST } from '#/features/comingIn/idCheck/actions';
import { captureException } from '#/platform/measuring/crashReporting';
import * as actions from '../actions';
import { doConsumerFetch, doFetchDuringCheck } from '../doConsumerFetch';
import { getCountryCode } from '../selectors';
import type { ConsumerAddress } from '../types';
import { isRefusedAsTerritory, passesAddressValidation, TERRITORY_ERROR } from './addressChecks';
import { getProfileBody } from './profileBody';

/** An address that fails ends the posting that its request began. */
function* maySend(address: ConsumerAddress): Saga<boolean> {
  const isValid = yield* passesAddressValidation(address);
  if (!isValid) yield* put(action(actions.UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE));
  return isValid;
}

export function* doConsumerProfileUpdate({
  address,
}: Action<typeof actions.UPDATE_PROFILE_REQUEST>): Saga {
  if (!(yield* maySend(address))) return;
  const outcome = yield* request({
    successType: actions.UPDATE_PROFILE_SUCCESS,
    failureType: actions.UPDATE_PROFILE_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerProfileRequest,
    apiArgumentsArray: [yield* select(getProfileBody, address)],
    changes: 'account',
  });
  if (outcome.type === actions.UPDATE_PROFILE_FAILURE) {
    const { type, error } = outcome;
    amplitudeClient.logEventWithProps('Consumer profile update - Failed', {
      error: asApiError(error).json,
    });
    captureException(new Error(`UPDATE PROFILE ERROR: ${type} ${getErrorCode(error)}`));
    return;
  }
  amplitudeClient.logEvent('Consumer profile update - Success');
  const country = yield* select(getCountryCode);
  yield* call(doConsumerFetch);
  yield* put(action(VERIFY_CONSUMER_PROFILE_REQUEST, { toHard: true }));
  const hasNewerScan = yield* select(getUKIdRegistrationRedesignV1Enabled);
  if (country === 'GB' && !hasNewerScan) closeScreens('idCheckBiometric');
}

const sendAddress = (address: ConsumerAddress) =>
  request({
    successType: actions.UPDATE_CONSUMER_ADDRESS_SUCCESS,
    successArgs: { address },
    failureType: actions.UPDATE_CONSUMER_ADDRESS_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerAddressRequest,
    apiArgumentsArray: [address],
    changes: 'account',
  });

const returnWithParamsKept = (screen: string) =>
  NavigationService.dispatch(CommonActions.navigate(screen, undefined, { pop: true, merge: true }));

export function* doConsumerAddressUpdate({
  address,
  navigationScreen,
}: Action<typeof actions.UPDATE_CONSUMER_ADDRESS_REQUEST>): Saga {
  if (!(yield* maySend(address))) return;
  const hasLeft = watchLeaving();
  const outcome = yield* sendAddress(address);
  if (outcome.type === actions.UPDATE_CONSUMER_ADDRESS_FAILURE) {
    if (yield* select(isRefusedAsTerritory, address, outcome.error)) {
      yield* put(action(actions.UPDATE_CONSUMER_ADDRESS_FAILURE, { error: TERRITORY_ERROR }));
    }
    return;
  }
  yield* put(
    showToast({ content: t('consumer.deliveryAddress.updateAddress.finished'), type: 'SUCCESS' }),
  );
  if (!hasLeft()) {
    if (navigationScreen) returnWithParamsKept(navigationScreen);
    else NavigationService.goBack();
  }
  yield* call(navigationScreen ? doFetchDuringCheck : doConsumerFetch);
}

export function* doConsumerAddressVerify({
  address,
}: Action<typeof actions.VERIFY_CONSUMER_ADDRESS_REQUEST>): Saga {
  const outcome = (yield* maySend(address)) ? yield* sendAddress(address) : null;
  if (outcome?.type !== actions.UPDATE_CONSUMER_ADDRESS_SUCCESS) {
    yield* put(action(actions.VERIFY_CONSUMER_ADDRESS_FAILURE));
    return;
  }
  yield* put(action(actions.VERIFY_CONSUMER_ADDRESS_SUCCESS));
  yield* put({ type: VERIFY_CONSUMER_PROFILE_REQUEST });
}
