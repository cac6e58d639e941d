import AsyncStorage from '@react-native-async-storage/async-storage';

import { analyticsActions } from '#/core/analytics/actions';
import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { GUEST_EMAIL } from '#/core/constants/login';
import { GUEST_USER_ID } from '#/core/constants/storageKeys';
import { identifyDeviceForErrors, identifyUserForErrors } from '#/core/errors/identifyForErrors';
import { getRadarBeaconsEnabled } from '#/core/featureFlags/fieldSelectors';
import { getRadarIntegrationEnabled } from '#/core/featureFlags/selectors';
import { setConsumerId } from '#/core/requests/context';
import { inTime } from '#/core/requests/inTime';
import type { Action } from '#/core/state/actions';
import { call, put, selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getConsumer, getCountryCode } from '#/features/account/consumer/selectors';
import { getIsDeviceContactlessCompatible } from '#/features/service/device/selectors';
import { zendeskClient } from '#/features/service/helpCentre/zendeskClient';
import { locationTracking } from '#/platform/device/locationTracking';
import { attribution } from '#/platform/measuring/attribution';
import { marketing } from '#/platform/measuring/marketing';
import { errorText } from './errorText';

const LOCATION_TRACKING = {
  desiredStoppedUpdateInterval: 0,
  fastestStoppedUpdateInterval: 0,
  desiredMovingUpdateInterval: 600,
  fastestMovingUpdateInterval: 30,
  desiredSyncInterval: 20,
  desiredAccuracy: 'medium',
  stopDuration: 140,
  stopDistance: 70,
  sync: 'all',
  replay: 'stops',
  useStoppedGeofence: true,
  stoppedGeofenceRadius: 100,
  useMovingGeofence: false,
  movingGeofenceRadius: false,
  syncGeofences: true,
  useVisits: true,
  useSignificantLocationChanges: true,
};

const trackLocation = (state: RootState, consumerId: string) => {
  if (!getRadarIntegrationEnabled(state)) return;
  locationTracking.setUserId(consumerId);
  locationTracking.start({ ...LOCATION_TRACKING, beacons: getRadarBeaconsEnabled(state) });
};

const required = <Value>(name: string, value: Value): NonNullable<Value> => {
  if (!value) throw new Error(`${name} is ${String(value)}`);
  return value;
};

function* identifyAtHelpDesk(state: RootState, id: string, customerEmail: string): Saga {
  const { givenNames, surname } = required('profile', getConsumer(state).profile?.name);
  const {
    appId_JWT = '',
    clientId_JWT = '',
    zendeskUrl_JWT = '',
    zendeskUrl_JWT_UK = '',
  } = settings.zendesk;
  const identifiedSettings = {
    appId_JWT,
    zendeskUrl_JWT: getCountryCode(state) === 'GB' ? zendeskUrl_JWT_UK : zendeskUrl_JWT,
    clientId_JWT,
  };
  yield* call(zendeskClient.setIdentity, id, identifiedSettings, {
    customerEmail,
    customerName: `${givenNames} ${surname}`,
  });
}

function* identifyConsumer(isNew: boolean): Saga<Record<string, unknown>> {
  const state = yield* selectState();
  const consumer = getConsumer(state);
  const email = required('email', consumer.email);
  const id = required('user.id', consumer.id);

  amplitudeClient.setUserId(id);
  attribution.setRequestMetadata('$amplitude_user_id', id);
  const guestId = yield* call(() => AsyncStorage.getItem(GUEST_USER_ID));
  amplitudeClient.setUserProperties({ isGuest: false, linkedGuestUserId: guestId ?? undefined });
  analyticsTracker.identifyUser({ userId: id });
  if (email !== GUEST_EMAIL) marketing.setEmail(email);
  setConsumerId(id);
  trackLocation(state, id);
  yield* call(inTime(identifyAtHelpDesk), state, id, email);
  identifyUserForErrors(email, id);
  identifyDeviceForErrors();

  return {
    dobYear: consumer.profile?.dob?.getFullYear().toString(),
    countryCode: getCountryCode(state),
    registeredOnMobile: isNew,
    isDeviceContactlessCompatible: getIsDeviceContactlessCompatible(state),
  };
}

/** Tells every analytics, help and crash-reporting service who the consumer is. */
export function* profileAnalyticsSetup({
  onRegister,
}: Action<typeof analyticsActions.PRELOAD_PROFILE_ANALYTICS>): Saga {
  try {
    const profile = yield* call(identifyConsumer, Boolean(onRegister));
    analyticsTracker.setPeopleProperties(profile);
    yield* put({ type: analyticsActions.PROFILE_ANALYTICS_SUCCESS, profile });
  } catch (error) {
    yield* put({
      type: analyticsActions.PROFILE_ANALYTICS_FAILURE,
      errorMessage: `PROFILE ANALYTICS FAILED ${errorText(error)}`,
    });
  }
}
