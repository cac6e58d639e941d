/*
 * Sends user properties to amplitudeClient whenever flags, Apple Pay availability, accessibility
 * settings or location permission change. The root saga starts one watcher for each kind of news,
 * with two for SET_FLAGS, since flags are stored as properties and experiments are also logged as
 * events. Handlers either take their values from the action or read them back from the store, and
 * those that set properties all end in setUserProperties.
 */
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { SET_FLAGS } from '#/core/featureFlags/actions';
import { getFeatureFlagOverrides } from '#/core/featureFlags/readFlags';
import { getAppDeviceIdCheckoutEnabled } from '#/core/featureFlags/selectors';
import type { Action } from '#/core/state/actions';
import { call, select, selectState, takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { UPDATE_USER_LOCATION_PERMISSION_STATUS } from '#/features/inStore/locations/actions';
import { getLocationPermissionAllowed } from '#/features/inStore/locations/selectors';
import { SET_APPLE_PAY_AVAILABILITY } from '#/features/paying/applePay/actions';
import { APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD } from '#/features/paying/applePay/constants';
import { deviceActions } from '#/features/service/device/actions';
import { getFontScale, getIsScreenReaderEnabled } from '#/features/service/device/selectors';
import { writeDeviceIdentityCookie } from './deviceIdentityCookie';
import { getMergeFFs } from './flagProperties';

/**
 * Reads the state afresh on each call, so the flag overrides passed to getMergeFFs are those in
 * force at that moment. The cookie comes last: by the time it is written, the properties have been
 * handed over.
 */
function* setUserProperties(properties: EventProperties): Saga {
  const state = yield* selectState();
  amplitudeClient.setUserProperties(getMergeFFs(properties, getFeatureFlagOverrides(state)));
  if (getAppDeviceIdCheckoutEnabled(state)) yield* call(writeDeviceIdentityCookie);
}

const doUserProperties = ({ data }: Action<typeof SET_FLAGS>) => setUserProperties(data);

/** Which experiments the consumer takes part in, as the flag service chose them. */
const doLogExperiment = ({ data }: Action<typeof SET_FLAGS>) => {
  // Runs over the whole flag set on every SET_FLAGS, so an experiment is logged again each time
  // flags arrive, whatever its value.
  for (const [experimentName, experimentValue] of Object.entries(data)) {
    // The match is a case-sensitive substring: "my-experiment-a" is logged, "My-Experiment-A" is
    // not.
    if (!experimentName.includes('experiment')) continue;
    amplitudeClient.logEventWithProps('Triggered Experiment', { experimentName, experimentValue });
  }
};

/**
 * Any other availability sends false rather than nothing, so an earlier true doesn't linger.
 */
const doApplePayUserProperty = ({
  applePayAvailability,
}: Action<typeof SET_APPLE_PAY_AVAILABILITY>) =>
  setUserProperties({
    'apple-pay-available-but-no-usable-payment-method':
      applePayAvailability === APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  });

/**
 * Ignores the action and reads the store, which works because reducers handle an action before
 * sagas see it.
 */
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
