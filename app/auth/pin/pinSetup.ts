/*
 * Switches PIN login on and off from the settings and stores a newly chosen PIN. Turning it on
 * spans two sagas: doPinCodeToggled opens the set-up screen and waits, while doSetPinCode stores
 * the PIN and dispatches pinSetupCompleted to wake it. A failed set-up dispatches the same action,
 * so the waiting saga is released either way.
 */
import { call, put, race, select, take } from 'redux-saga/effects';

import { showAlert } from '../../../platform/alert';
import { recordError } from '../../../platform/crashLog';
import { amplitudeClient } from '../../analytics/facade';
import type { CountryCode, Region } from '../../constants/regions';
import { getCountryCode, getEmail, getMobileNumber, getRegion } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { postAuthNext } from '../../launch/actions';
import { navigateToRouteRoutine } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { getActiveRouteName } from '../../navigation/routeState';
import type { AnyAction, Saga } from '../../state/types';
import { PIN_CODE_SET, PIN_SETUP_COMPLETED, pinSetupCompleted } from '../actions';
import { disablePin, enablePin } from './pinCodeStorage';

const SETUP_ROUTE = 'pinCodeEnable';

/**
 * The type is compared first because other actions may have no payload to read a route from.
 */
const leavesSetup = ({ type, payload }: AnyAction) =>
  type === navigateToRouteRoutine.TRIGGER && payload.route !== SETUP_ROUTE;

export function* doPinCodeToggled({ enabled }: AnyAction & { enabled: boolean }): Saga {
  if (!enabled) {
    disablePin().catch(recordError);
    yield put({ type: PIN_CODE_SET, pinCodeEnabledFor: null });
    amplitudeClient.logEvent('Pin code login - Toggle - Disable - Success');
    return;
  }
  yield call(NavigationService.navigate, SETUP_ROUTE, { hideCancel: true });
  const end: { completed?: AnyAction; left?: AnyAction } = yield race({
    completed: take(PIN_SETUP_COMPLETED),
    back: take('GO_BACK'),
    // Without this, a PIN that is set up elsewhere later would take the consumer one screen back.
    left: take(leavesSetup),
  });
  // The consumer is already on the way to another screen, so a step back would undo that
  // navigation.
  if (end.left) return;
  if (end.completed) yield call(NavigationService.goBack);
  amplitudeClient.logEvent('Pin code login - Toggle - Enable - Success');
}

/** Whoever waits for the set-up goes on, without a PIN. */
function* failSetup(message: string): Saga {
  showAlert('', message);
  yield put(pinSetupCompleted());
  yield put(postAuthNext());
}

export function* doSetPinCode({ pinCode }: AnyAction & { pinCode: string }): Saga {
  if (!pinCode) return;
  // Read before pinSetupCompleted goes out, since that makes doPinCodeToggled go back and the
  // active route would then be another one.
  const currentRoute = getActiveRouteName(NavigationService.state());
  const email: string = yield select(getEmail);
  const mobile: string = yield select(getMobileNumber);
  const region: Region = yield select(getRegion);
  const countryCode: CountryCode = yield select(getCountryCode);
  let isStored = false;
  try {
    isStored = yield call(enablePin, pinCode, email, region, countryCode);
  } catch (error) {
    recordError(error);
    yield call(failSetup, t('defaultError.defaultErrorMessage'));
    return;
  }
  // enablePin can also end without an error and without having stored anything; PIN_CODE_SET is
  // then not dispatched either.
  if (!isStored) {
    yield call(failSetup, t('biometrics.errorMessages.setup.noToken'));
    return;
  }
  // Comes before pinSetupCompleted, so that whoever waits for the end of the set-up finds the PIN
  // already recorded.
  yield put({ type: PIN_CODE_SET, pinCodeEnabledFor: email });
  yield put(pinSetupCompleted());
  amplitudeClient.logEventWithProps('Pin code login - Set up complete', {
    email,
    mobile,
    region,
    countryCode,
    currentRoute,
  });
}
