import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient } from '#/core/analytics/facade';
import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import { reportError } from '#/core/errors/reportError';
import { resetToLaunch, resetToPinLogin } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { timeout } from '#/core/requests/timeout';
import { call, put, select } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { setBadgeCount } from '#/features/account/inbox/setBadgeCount';
import { doSetAnonymousUserFFAndAnalytics } from '#/features/comingIn/launch/start/anonymousUser';
import { doLaunchState } from '#/features/comingIn/launch/start/countryBeforeLogin';
import { zendeskClient } from '#/features/service/helpCentre/zendeskClient';
import { locationTracking } from '#/platform/device/locationTracking';
import { clearCookies } from '#/platform/pages/cookies';
import { SIGN_OUT_FAILURE, SIGN_OUT_REQUEST, SIGN_OUT_STARTED, SIGN_OUT_SUCCESS } from '../actions';
import { clearAllTokens } from '../credentialStorage';
import { openAppLoad } from '../openAppLoad';
import { getAccessToken, getShowPinOnLaunch } from '../selectors';
import { INACTIVITY_LIMIT } from './timeLimits';

const localSteps: (() => unknown)[] = [
  clearAllTokens,
  () => timeout(clearCookies()),
  () => zendeskClient.unregisterForPush(),
  () => locationTracking.stop(),
  () => setBadgeCount(0),
];

/** Gives the first failure, if any. */
function* cleanUp(delta: number | undefined, isSessionLost: boolean): Saga<unknown> {
  const accessToken = yield* select(getAccessToken);
  const region = yield* select(getRegion);
  const serverSteps =
    !delta || delta < INACTIVITY_LIMIT
      ? [() => apiEndpoints.doLogoutRequest(accessToken ?? '', region)]
      : [];
  // Who signs out may close the app before a slow server has answered: the next start must know nobody.
  const steps = isSessionLost ? [...serverSteps, ...localSteps] : [...localSteps, ...serverSteps];
  let failure: unknown;
  for (const step of steps) {
    try {
      yield* call(step);
    } catch (error) {
      failure ??= error ?? new Error('Unknown failure');
      // A start without network gets here too, and must not cost the consumer the stored credential.
      if (isSessionLost) break;
    }
  }
  return failure;
}

function* getHasRememberedUser(): Saga<boolean> {
  const email = yield* call(() => AsyncStorage.getItem(LAST_USER_EMAIL));
  return Boolean(email);
}

/**
 * `delta`: milliseconds without activity, when the app signs out by itself.
 * `isSessionLost`: nobody asked for it, the device couldn't log in.
 */
export function* doSignOut(delta?: number, isSessionLost = false): Saga {
  yield* put({ type: SIGN_OUT_STARTED });
  yield* call(openAppLoad);
  const failure = yield* call(cleanUp, delta, isSessionLost);
  if (failure) {
    reportError(failure, 'LOGOUT ERROR: ', SIGN_OUT_REQUEST);
    yield* put({ type: SIGN_OUT_FAILURE, error: failure });
    amplitudeClient.logEventWithProps('Auth - Log out - Failed', {
      error: (failure as Partial<Error>).message,
    });
  } else {
    yield* put({ type: SIGN_OUT_SUCCESS });
    amplitudeClient.logEvent('Auth - Log out - Success');
  }

  yield* call(guard(doLaunchState));
  const hasRememberedUser = yield* call(guard(getHasRememberedUser));
  yield* call(guard(doSetAnonymousUserFFAndAnalytics), hasRememberedUser ?? true);
  yield* call(guard(zendeskClient.init));

  const showPin = yield* select(getShowPinOnLaunch);
  yield* call(NavigationService.dispatch, showPin ? resetToPinLogin() : resetToLaunch());
}
