/*
 * Logs the start and finish of fetching an Apple Pay token, but only while the state's logging
 * feature is on. Both exported handlers return the generator made by record, so the work happens
 * when the listener runs it.
 */
import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import type { Action } from '#/core/state/actions';
import { selectState } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  type GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from '#/features/paying/applePay/actions';
import {
  getLogWorldPayFeature,
  isWorldPayFeatureEnabled,
} from '#/features/paying/applePay/selectors';

function* record(event: string, properties?: EventProperties): Saga {
  // The state is read anew for each event, so a flag that changes between start and finish can
  // leave one without the other or name different merchants.
  const state = yield* selectState();
  if (!getLogWorldPayFeature(state)) return;
  amplitudeClient.logEventWithProps(event, {
    payment_merchant: isWorldPayFeatureEnabled(state) ? 'World-Pay' : 'Stripe',
    ...properties,
  });
}

export const recordStartGetApplePayToken = () =>
  record(analyticsEventNames.STARTED_GETTING_APPLE_PAY_TOKEN);

export const recordFinishGetApplePayToken = ({
  type,
}: Action<typeof GET_APPLE_PAY_TOKEN_SUCCESS | typeof GET_APPLE_PAY_TOKEN_FAILURE>) =>
  record(analyticsEventNames.FINISHED_GETTING_APPLE_PAY_TOKEN, {
    status: type === GET_APPLE_PAY_TOKEN_SUCCESS ? 'Success' : 'Failure',
  });
