import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { GO_BACK, navigateToRouteRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { getActiveRouteName } from '#/core/navigation/routeState';
import type { Action } from '#/core/state/actions';
import { call, put, race, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  getCountryCode,
  getEmail,
  getMobileNumber,
  getRegion,
} from '#/features/account/consumer/selectors';
import { POST_AUTH_NEXT, postAuthNext } from '#/features/comingIn/launch/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { showAlert } from '#/platform/system/alert';
import {
  SET_PIN_CODE,
  PIN_CODE_TOGGLED,
  PIN_CODE_SET,
  PIN_SETUP_COMPLETED,
  pinSetupCompleted,
} from '../actions';
import { disablePin, enablePin } from './pinCodeStorage';

const SETUP_ROUTE = 'pinCodeEnable';

function* waitUntilLeft(): Saga<true> {
  while (true) {
    // The tabs announce themselves when they are built, also below this screen.
    yield* take(navigateToRouteRoutine.TRIGGER);
    if (!isOnShow(SETUP_ROUTE)) return true;
  }
}

export function* doPinCodeToggled({
  enabled,
  offersCancel,
}: Action<typeof PIN_CODE_TOGGLED>): Saga {
  if (!enabled) {
    disablePin().catch(recordError);
    yield* put({ type: PIN_CODE_SET, pinCodeEnabledFor: null });
    amplitudeClient.logEvent('Pin code login - Toggle - Disable - Success');
    return;
  }
  NavigationService.navigate(SETUP_ROUTE, { hideCancel: !offersCancel });
  const end = yield* race({
    completed: take(PIN_SETUP_COMPLETED),
    back: take(GO_BACK),
    // The screen's Cancel, which after a login leads to the next prompt.
    cancelled: take(POST_AUTH_NEXT),
    // Without this, a PIN that is set up elsewhere later would take the consumer one screen back.
    left: waitUntilLeft(),
  });
  if (end.left) return;
  if (!end.back) yield* call(NavigationService.goBack);
  if (end.cancelled) return;
  amplitudeClient.logEvent('Pin code login - Toggle - Enable - Success');
}

/** Whoever waits for the set-up goes on, without a PIN. */
function* failSetup(message: string): Saga {
  showAlert('', message);
  yield* put(pinSetupCompleted());
  yield* put(postAuthNext());
}

export function* doSetPinCode({ pinCode }: Action<typeof SET_PIN_CODE>): Saga {
  if (!pinCode) return;
  const currentRoute = getActiveRouteName(NavigationService.state());
  const email = yield* select(getEmail);
  const mobile = yield* select(getMobileNumber);
  const region = yield* select(getRegion);
  const countryCode = yield* select(getCountryCode);
  let isStored = false;
  try {
    // A PIN belongs to an account: without one there is nothing that it could unlock.
    if (email) isStored = yield* call(enablePin, pinCode, email, region, countryCode);
  } catch (error) {
    recordError(error);
    yield* call(failSetup, t('defaultError.defaultErrorMessage'));
    return;
  }
  if (!isStored) {
    yield* call(failSetup, t('biometrics.errorMessages.setup.noToken'));
    return;
  }
  yield* put({ type: PIN_CODE_SET, pinCodeEnabledFor: email });
  yield* put(pinSetupCompleted());
  amplitudeClient.logEventWithProps('Pin code login - Set up complete', {
    email,
    mobile,
    region,
    countryCode,
    currentRoute,
  });
}
