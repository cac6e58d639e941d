import { select } from 'redux-saga/effects';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient, type EventProperties } from '../../analytics/facade';
import { GET_APPLE_PAY_TOKEN_SUCCESS } from '../../applePay/actions';
import { getLogWorldPayFeature, isWorldPayFeatureEnabled } from '../../applePay/selectors';
import type { AnyAction, RootState, Saga } from '../../state/types';

function* record(event: string, properties?: EventProperties): Saga {
  const state: RootState = yield select();
  if (!getLogWorldPayFeature(state)) return;
  amplitudeClient.logEventWithProps(event, {
    payment_merchant: isWorldPayFeatureEnabled(state) ? 'World-Pay' : 'Stripe',
    ...properties,
  });
}

export const recordStartGetApplePayToken = () =>
  record(analyticsEventNames.STARTED_GETTING_APPLE_PAY_TOKEN);

export const recordFinishGetApplePayToken = ({ type }: AnyAction) =>
  record(analyticsEventNames.FINISHED_GETTING_APPLE_PAY_TOKEN, {
    status: type === GET_APPLE_PAY_TOKEN_SUCCESS ? 'Success' : 'Failure',
  });
