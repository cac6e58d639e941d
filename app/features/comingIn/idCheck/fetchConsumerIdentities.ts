import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { action, type Action, type Failure } from '#/core/state/actions';
import { put, selectState } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  FETCH_CONSUMER_IDENTITIES_FAILURE,
  FETCH_CONSUMER_IDENTITIES_REQUEST,
  FETCH_CONSUMER_IDENTITIES_SUCCESS,
  fetchPassportCountries,
} from './actions';
import { getPassportCountries } from './selectors';

export const logFailure = (event: string, { error }: Failure) =>
  amplitudeClient.logEventWithProps(event, { error: asApiError(error).json });

/** Gives nothing when the call failed. */
export function* fetchConsumerIdentities(): Saga<
  Action<typeof FETCH_CONSUMER_IDENTITIES_SUCCESS> | undefined
> {
  const state = yield* selectState();
  if (!getPassportCountries(state).length && ['AU', 'NZ'].includes(getCountryCode(state))) {
    yield* put(fetchPassportCountries());
  }
  yield* put(action(FETCH_CONSUMER_IDENTITIES_REQUEST));
  const outcome = yield* request({
    successType: FETCH_CONSUMER_IDENTITIES_SUCCESS,
    failureType: FETCH_CONSUMER_IDENTITIES_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerIdentities,
    reads: 'identity',
  });
  if (outcome.type === FETCH_CONSUMER_IDENTITIES_FAILURE) {
    logFailure('Fetch Consumer Identities - Failed', outcome);
    return undefined;
  }
  const { identityCheckStatus } = outcome.data;
  amplitudeClient.logEventWithProps('Fetch Consumer Identities - Success', { identityCheckStatus });
  return outcome;
}
