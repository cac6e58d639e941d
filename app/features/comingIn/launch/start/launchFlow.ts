import AsyncStorage from '@react-native-async-storage/async-storage';
import { Keyboard } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { Attributes, putTraceLoginAttribute } from '#/core/analytics/tracing';
import { settings } from '#/core/config/settings';
import {
  HAS_LAUNCHED_BEFORE,
  LAST_USER_EMAIL,
  LAST_USER_MOBILE,
} from '#/core/constants/storageKeys';
import { recordFatalError } from '#/core/errors/recordFatalError';
import {
  getBrowseForGuestEnabled,
  getIsOnboardingDisabled,
  getRegistrationRedesignV1Enabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { initialiseLocale } from '#/core/i18n/locale';
import {
  navigateToGuestShop,
  resetToLaunch,
  resetToLaunchRoute,
  resetToPinLogin,
  showOnboardingModel,
} from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { inTime } from '#/core/requests/inTime';
import { call, put, select, takeAnybodys } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { createRequestStatusSelector } from '#/core/state/requestStatus/selectors';
import type { Saga } from '#/core/state/types';
import {
  DEVICE_LOGIN_ERROR,
  DEVICE_LOGIN_SUCCESS,
  NO_STORED_CREDENTIAL,
  credentialReceived,
} from '#/features/comingIn/auth/actions';
import {
  clearExpiredCredential,
  getDeviceCredential,
} from '#/features/comingIn/auth/credentialStorage';
import { getShowPinOnLaunch } from '#/features/comingIn/auth/selectors';
import { isEligibleForRollingSessionToken } from '#/features/comingIn/auth/session/rollingToken';
import { LOGIN_WITH_BIOMETRICS, loginWithBiometrics } from '#/features/comingIn/biometrics/actions';
import { doGetBiometricsStatus } from '#/features/comingIn/biometrics/sagas';
import { getIsBiometricsLoginAvailable } from '#/features/comingIn/biometrics/selectors';
import { userMobileSet, verifyRequired } from '#/features/comingIn/register/actions';
import { checkForPartialRegistration } from '#/features/comingIn/register/checkForPartialRegistration';
import { zendeskClient } from '#/features/service/helpCentre/zendeskClient';
import { GET_FEED_REQUEST } from '#/features/shopping/feed/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { errorText } from '#/platform/measuring/errorText';
import { POST_AUTH_FAILED, PRELOAD_GUEST, postAuthFlow } from '../actions';
import { doSetAnonymousUserFFAndAnalytics } from './anonymousUser';
import { doLaunchState } from './countryBeforeLogin';
import { forgetOldPhone } from './forgetOldPhone';

const getBiometricsLoginStatus = createRequestStatusSelector(LOGIN_WITH_BIOMETRICS.baseType);

const readItem = (key: string) => AsyncStorage.getItem(key);

const go = (action: Parameters<typeof NavigationService.dispatch>[0]) =>
  call(NavigationService.dispatch, action);

/** Gives whether the device remembers a consumer. */
function* startSignedOut(): Saga<boolean> {
  yield* call(clearExpiredCredential);
  const email = yield* call(readItem, LAST_USER_EMAIL);
  yield* call(doSetAnonymousUserFFAndAnalytics, Boolean(email));
  yield* call(zendeskClient.init);
  return Boolean(email);
}

function* resumeRegistration(): Saga {
  yield* call(startSignedOut);
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  if (isRedesigned) {
    const mobile = yield* call(readItem, LAST_USER_MOBILE);
    yield* put(userMobileSet(mobile));
    yield* go(
      resetToLaunchRoute('register', {
        isLaunchVerification: true,
        registrationRedesignEnabled: true,
      }),
    );
  }
  yield* put(verifyRequired(true));
}

function* logInByItself(): Saga {
  const credential = yield* call(getDeviceCredential, true);
  yield* put(credentialReceived(credential, undefined, 'launch'));
  const { type } = yield* takeAnybodys([DEVICE_LOGIN_SUCCESS, DEVICE_LOGIN_ERROR]);
  // The session loop signs out on the same error, and chooses the screen.
  if (type === DEVICE_LOGIN_ERROR) return;
  putTraceLoginAttribute(Attributes.loginTypes.autoLogin);
  yield* put(postAuthFlow());
}

function* showFirstLaunch(): Saga {
  Keyboard.dismiss();
  const isOnboardingDisabled = yield* select(getIsOnboardingDisabled);
  yield* go(isOnboardingDisabled ? resetToLaunch() : showOnboardingModel());
  AsyncStorage.setItem(HAS_LAUNCHED_BEFORE, 'true').catch(recordError);
}

function* showQuickLogin(): Saga {
  const hasBiometrics = yield* select(getIsBiometricsLoginAvailable);
  const status = yield* select(getBiometricsLoginStatus);
  const showPin = yield* select(getShowPinOnLaunch);
  if (hasBiometrics && !status?.isLoading && !status?.error) {
    yield* put(loginWithBiometrics.request('launch'));
  } else {
    yield* go(showPin ? resetToPinLogin() : resetToLaunch());
  }
}

function* browseAsGuest(): Saga {
  Keyboard.dismiss();
  yield* put({ type: PRELOAD_GUEST });
  yield* put({ type: GET_FEED_REQUEST });
  amplitudeClient.setUserProperties({ isGuest: true });
  yield* go(navigateToGuestShop());
}

function* startWithoutCredential(): Saga {
  yield* put({ type: NO_STORED_CREDENTIAL });
  const hasRememberedUser = yield* call(startSignedOut);
  const isGuestBrowsingOn = yield* select(getBrowseForGuestEnabled);
  if (isGuestBrowsingOn) {
    yield* call(hasRememberedUser ? showQuickLogin : browseAsGuest);
    return;
  }
  const hasLaunchedBefore = yield* call(readItem, HAS_LAUNCHED_BEFORE);
  yield* call(hasLaunchedBefore ? showQuickLogin : showFirstLaunch);
}

function* decideLaunch(): Saga {
  yield* call(() => forgetOldPhone().catch(recordError));
  yield* call(guard(inTime(doGetBiometricsStatus)));
  yield* call(doLaunchState);
  const isRegistering = yield* call(checkForPartialRegistration);
  const freshCredential = yield* call(getDeviceCredential);
  if (isRegistering && !freshCredential) {
    yield* call(resumeRegistration);
    return;
  }
  const isEligible = yield* call(isEligibleForRollingSessionToken);
  yield* call(freshCredential || isEligible ? logInByItself : startWithoutCredential);
}

function* loadTexts(): Saga {
  yield* call(initialiseLocale, settings.defaultRegion);
}

/** Decides where the consumer lands when the app starts. */
export function* launchFlow(): Saga {
  try {
    yield* call(decideLaunch);
  } catch (error) {
    recordFatalError(new Error(`LAUNCH FLOW ERROR: ${errorText(error)}`));
    // It may have failed before there were any texts.
    yield* call(guard(loadTexts));
    yield* put({ type: POST_AUTH_FAILED, errorMessage: t('defaultError.defaultErrorMessage') });
    NavigationService.navigate('launch');
  }
}
