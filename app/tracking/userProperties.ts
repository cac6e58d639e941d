import { call, select, takeEvery } from 'redux-saga/effects';

import { amplitudeClient, type EventProperties } from '../analytics/facade';
import { SET_APPLE_PAY_AVAILABILITY } from '../applePay/actions';
import { APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD } from '../applePay/constants';
import { deviceActions } from '../device/actions';
import { getFontScale, getIsScreenReaderEnabled } from '../device/selectors';
import { SET_FLAGS } from '../featureFlags/actions';
import { getMergeFFs } from '../featureFlags/getMergeFFs';
import { getFeatureFlagOverrides } from '../featureFlags/readFlags';
import { getAppDeviceIdCheckoutEnabled } from '../featureFlags/selectors';
import { UPDATE_USER_LOCATION_PERMISSION_STATUS } from '../locations/actions';
import { getLocationPermissionAllowed } from '../locations/selectors';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, RootState, Saga } from '../state/types';
import { writeDeviceIdentityCookie } from './deviceIdentityCookie';

function* setUserProperties(properties: EventProperties): Saga {
  const state: RootState = yield select();
  amplitudeClient.setUserProperties(getMergeFFs(properties, getFeatureFlagOverrides(state)));
  if (getAppDeviceIdCheckoutEnabled(state)) yield call(writeDeviceIdentityCookie);
}

const doUserProperties = ({ data }: AnyAction) => setUserProperties(data);

/** Which experiments the consumer takes part in, as the flag service chose them. */
const doLogExperiment = ({ data }: AnyAction) => {
  for (const [experimentName, experimentValue] of Object.entries(data)) {
    if (!experimentName.includes('experiment')) continue;
    amplitudeClient.logEventWithProps('Triggered Experiment', { experimentName, experimentValue });
  }
};

const doApplePayUserProperty = ({ applePayAvailability }: AnyAction) =>
  setUserProperties({
    'apple-pay-available-but-no-usable-payment-method':
      applePayAvailability === APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  });

function* doAccessibilityUserProperty(): Saga {
  const state: RootState = yield select();
  yield* setUserProperties({
    accessibility: {
      'accessibility-text': getFontScale(state),
      'accessibility-reader': getIsScreenReaderEnabled(state),
    },
  });
}

function* doLocationPermissionChange(): Saga {
  const { foreground, background } = getLocationPermissionAllowed(yield select());
  yield* setUserProperties({ 'location-permission-status': { foreground, background } });
}

const watchers: [type: string, worker: (action: AnyAction) => Saga | void][] = [
  [SET_FLAGS, doUserProperties],
  [SET_FLAGS, doLogExperiment],
  [SET_APPLE_PAY_AVAILABILITY, doApplePayUserProperty],
  [deviceActions.ACCESSIBILITY_STATUS_CHANGE, doAccessibilityUserProperty],
  [UPDATE_USER_LOCATION_PERMISSION_STATUS, doLocationPermissionChange],
];

/** Keeps product analytics' picture of the user in step with the flags and the device. */
export function* amplitudeRoot(): Saga {
  for (const [type, worker] of watchers) yield takeEvery(type, guard(worker));
}
