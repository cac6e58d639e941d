import { amplitudeClient } from '#/core/analytics/facade';
import {
  getRegistrationRedesignV1Enabled,
  getUKIdRegistrationRedesignV1Enabled,
} from '#/core/featureFlags/selectors';
import { parseTypedDate } from '#/core/helpers/validators/dates';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { action, type Action } from '#/core/state/actions';
import { call, fork, put, select, selectState } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { createConsumerProfile, updateConsumerProfile } from '#/features/account/consumer/actions';
import { mapSubscribe } from '#/features/account/consumer/preferenceSagas';
import { getCountryCode } from '#/features/account/consumer/selectors';
import * as actions from './actions';
import type { ProfileDetails } from './types';

type ProfileRequest = Action<typeof actions.REGISTER_STEP_1_REQUEST>;

function* findError(details: ProfileDetails): Saga<string | undefined> {
  const country = yield* select(getCountryCode);
  return yield* call(() =>
    import('./checkRegisterError').then(
      file => file.checkRegisterError(details, country),
      () => 'defaultError',
    ),
  );
}

/** A new profile goes on in `shell/postLogin/signUpSequence.ts`. */
function* goOnWith({ address, isUpdating }: ProfileRequest): Saga {
  const state = yield* selectState();
  const isRedesigned = getRegistrationRedesignV1Enabled(state);
  if (address) {
    const isNew = isRedesigned && !isUpdating;
    yield* put(isNew ? createConsumerProfile(address) : updateConsumerProfile(address));
    return;
  }
  const hasOlderScan =
    getCountryCode(state) === 'GB' && !getUKIdRegistrationRedesignV1Enabled(state);
  if (isUpdating && (!isRedesigned || hasOlderScan)) {
    NavigationService.navigate('resubmitAddressContainer');
  } else if (!isRedesigned) {
    NavigationService.navigate('registerAddressSearch');
  }
}

export function* doRegisterStep1(details: ProfileRequest): Saga {
  const { givenNames, surname, otherGivenNames, nationalId, isUpdating } = details;
  const errorCode = yield* findError(details);
  const dob = parseTypedDate(details.dob)?.toDate();
  if (errorCode || !dob) {
    amplitudeClient.logEventWithProps('ConsumerProfile mobile check - Failed', {
      errorCode,
      isUpdating,
    });
    yield* put(action(actions.REGISTER_STEP_1_FAILURE, { error: { json: { errorCode } } }));
    return;
  }
  yield* put(
    action(actions.REGISTER_STEP_1_SUCCESS, {
      givenNames,
      surname,
      dob,
      otherGivenNames,
      nationalId: nationalId || undefined,
    }),
  );
  yield* goOnWith(details);
}

function* sendSubscription(isSubscribed: boolean): Saga {
  yield* request({
    successType: actions.SUBSCRIPTION_SUCCESS,
    successArgs: { marketingOpt: isSubscribed },
    failureType: actions.SUBSCRIPTION_FAILURE,
    failureArgs: { marketingOpt: !isSubscribed },
    apiFunction: apiEndpoints.doToggleConsumerSubscriptionNew,
    apiArgumentsArray: [mapSubscribe(isSubscribed), mapSubscribe(isSubscribed)],
    changes: 'account',
  });
}

export function* doRegisterMarketingSubscription(
  details: Action<typeof actions.SUBSCRIPTION_REQUEST>,
): Saga {
  const { isSubscribed } = details;
  try {
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    if (!isRedesigned && (yield* findError(details))) return;
    yield* fork(sendSubscription, isSubscribed);
    amplitudeClient.logEventWithProps('Onboarding - Marketing opt - Success', { isSubscribed });
  } catch (error) {
    amplitudeClient.logEventWithProps('Onboarding - Marketing opt - Failed', { error });
    yield* put(action(actions.SUBSCRIPTION_FAILURE, { error }));
  }
}
