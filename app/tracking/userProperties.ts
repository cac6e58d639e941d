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
import type { Action } from '../state/actions';
import { call, select, selectState, takeEvery } from '../state/effects';
import type { Saga } from '../state/types';
import { writeDeviceIdentityCookie } from './deviceIdentityCookie';

function* setUserProperties(properties: EventProperties): Saga {
  const state = yield* selectState();
  amplitudeClient.setUserProperties(getMergeFFs(properties, getFeatureFlagOverrides(state)));
  if (getAppDeviceIdCheckoutEnabled(state)) yield* call(writeDeviceIdentityCookie);
}

const doUserProperties = ({ data }: Action<typeof SET_FLAGS>) => setUserProperties(data);

/** Which experiments the consumer takes part in, as the flag service chose them. */
const doLogExperiment = ({ data }: Action<typeof SET_FLAGS>) => {
  for (const [experimentName, experimentValue] of Object.entries(data)) {
    if (!experimentName.includes('experiment')) continue;
    amplitudeClient.logEventWithProps('Triggered Experiment', { experimentName, experimentValue });
  }
};

const doApplePayUserProperty = ({
  applePayAvailability,
}: Action<typeof SET_APPLE_PAY_AVAILABILITY>) =>
  setUserProperties({
    'apple-pay-available-but-no-usable-payment-method':
      applePayAvailability === APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  });

function* doAccessibilityUserProperty(): Saga {
  const state = yield* selectState();
  yield* setUserProperties({
    accessibility: {
      'accessibility-text': getFontScale(state),
      'accessibility-reader': getIsScreenReaderEnabled(state),
    },
  });
}

function* doLocationPermissionChange(): Saga {
  const { foreground, background } = yield* select(getLocationPermissionAllowed);
  yield* setUserProperties({ 'location-permission-status': { foreground, background } });
}

/** Keeps product analytics' picture of the user in step with the flags and the device. */
export function* amplitudeRoot(): Saga {
  yield* takeEvery(SET_FLAGS, doUserProperties);
  yield* takeEvery(SET_FLAGS, doLogExperiment);
  yield* takeEvery(SET_APPLE_PAY_AVAILABILITY, doApplePayUserProperty);
  yield* takeEvery(deviceActions.ACCESSIBILITY_STATUS_CHANGE, doAccessibilityUserProperty);
  yield* takeEvery(UPDATE_USER_LOCATION_PERMISSION_STATUS, doLocationPermissionChange);
}
