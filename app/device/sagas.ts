import { call, fork, put, select, takeLatest } from 'redux-saga/effects';

import { getBatteryLevel, getDeviceName, getIsBatteryCharging } from '../../platform/deviceInfo';
import { marketing } from '../../platform/marketing';
import { isScreenReaderEnabled } from '../../platform/screenReader';
import { getIsAuthenticated } from '../auth/selectors';
import {
  getFontScale,
  getIsDeviceContactlessCompatible,
  getIsDeviceContactlessEnabled,
  getIsDeviceRooted,
} from '../config/deviceFacts';
import { getInboxNotificationsEnabled } from '../featureFlags/selectors';
import { isAndroid } from '../helpers/platform';
import { FETCH_INBOX_UNREAD_COUNT } from '../inbox/actions';
import { getInboxUnreadCount } from '../inbox/selectors';
import { setBadgeCount } from '../inbox/setBadgeCount';
import { setConnection, setDeviceInfo } from '../requests/context';
import { IsLoading } from '../state/loading/selectors';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, RootState, Saga } from '../state/types';
import {
  accessibilityStatusChange,
  appStateChangeFinished,
  deviceActions,
  updateDeviceContactless,
} from './actions';
import { doShieldInit, watchSeonDeviceInfo, watchThreatmetrixProfiling } from './fraudSagas';
import {
  hybridPushNotificationHandler,
  watchFirebaseMessages,
  watchFirebaseToken,
  watchOpenWithNotificationChange,
} from './pushSagas';
import { getDeviceConnection } from './selectors';
import type { ConnectionInfo } from './types';

const { APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND } = deviceActions;
const APP_STATE_CHANGES = [APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND];

const describeDevice = async () => {
  const [batteryLevel, isBatteryCharging, deviceName, isAndroidDeviceRooted] = await Promise.all([
    getBatteryLevel(),
    getIsBatteryCharging(),
    getDeviceName(),
    isAndroid ? getIsDeviceRooted() : undefined,
  ]);
  setDeviceInfo({ batteryLevel, isBatteryCharging, deviceName, isAndroidDeviceRooted });
};

/** Read once: every request of this launch carries them. */
function* setAsyncGlobalDeviceValues(): Saga {
  yield call(describeDevice);
  const isDeviceContactlessCompatible: boolean = yield call(getIsDeviceContactlessCompatible);
  const isAndroidDeviceContactlessEnabled: boolean | undefined = isAndroid
    ? yield call(getIsDeviceContactlessEnabled)
    : undefined;
  yield put(
    updateDeviceContactless({ isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled }),
  );
}

function* doConnectedStatusChange(): Saga {
  const connection: ConnectionInfo = yield select(getDeviceConnection);
  setConnection(connection);
}

function* watchConnectedStatusChange(): Saga {
  yield takeLatest(deviceActions.CONNECTION_STATUS_CHANGE, guard(doConnectedStatusChange));
}

function* doAppStateChange({ type }: AnyAction): Saga {
  if (type === APP_DID_ENTER_BACKGROUND) {
    // The login flows let them show again.
    marketing.setAutoDisplayPaused(true);
    if (isAndroid) return;
  }
  // The wallet's sheet makes the app inactive without leaving it.
  const isWalletOpen: boolean = yield select((state: RootState) =>
    IsLoading(state, 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST'),
  );
  if (!isWalletOpen) yield put(appStateChangeFinished());
}

function* watchAppStateChange(): Saga {
  yield takeLatest(APP_STATE_CHANGES, guard(doAppStateChange));
}

function* doInboxNotificationsUpdate({ type }: AnyAction): Saga {
  if (!(yield select(getInboxNotificationsEnabled)) || !(yield select(getIsAuthenticated))) return;
  if (type === APP_DID_ENTER_BACKGROUND) {
    yield call(setBadgeCount, yield select(getInboxUnreadCount));
  } else {
    yield put({ type: FETCH_INBOX_UNREAD_COUNT });
  }
}

function* watchInboxNotificationsUpdate(): Saga {
  yield takeLatest(APP_STATE_CHANGES, guard(doInboxNotificationsUpdate));
}

function* doGetAccessibilityStatus(): Saga {
  const screenReaderEnabled: boolean = yield call(isScreenReaderEnabled);
  yield put(accessibilityStatusChange({ screenReaderEnabled, fontScale: getFontScale() }));
}

function* watchGetAccessibilityStatus(): Saga {
  yield takeLatest(deviceActions.GET_ACCESSIBILITY_STATUS, guard(doGetAccessibilityStatus));
}

function* startNotificationListeners(): Saga {
  yield call(hybridPushNotificationHandler);
}

const tasks = [
  setAsyncGlobalDeviceValues,
  watchConnectedStatusChange,
  watchThreatmetrixProfiling,
  watchFirebaseMessages,
  watchFirebaseToken,
  startNotificationListeners,
  watchAppStateChange,
  watchOpenWithNotificationChange,
  watchSeonDeviceInfo,
  watchInboxNotificationsUpdate,
  doShieldInit,
  watchGetAccessibilityStatus,
];

export function* deviceRoot(): Saga {
  for (const task of tasks) yield fork(guard(task));
}
