import {
  getFontScale,
  getIsDeviceContactlessCompatible,
  getIsDeviceContactlessEnabled,
  getIsDeviceRooted,
} from '#/core/config/deviceFacts';
import { isAndroid } from '#/core/helpers/platform';
import { setConnection, setDeviceInfo } from '#/core/requests/context';
import type { Action } from '#/core/state/actions';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import { call, fork, put, select, takeEvery, takeLatest } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { IsLoading } from '#/core/state/loading/selectors';
import type { Saga } from '#/core/state/types';
import { GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST } from '#/features/paying/applePay/actions';
import { getBatteryLevel, getDeviceName, getIsBatteryCharging } from '#/platform/device/deviceInfo';
import { isScreenReaderEnabled } from '#/platform/device/screenReader';
import { marketing } from '#/platform/measuring/marketing';
import {
  accessibilityStatusChange,
  appStateChangeFinished,
  deviceActions,
  updateDeviceContactless,
} from './actions';
import { doShieldInit, watchSeonDeviceInfo, watchThreatmetrixProfiling } from './fraudSagas';
import {
  hybridPushNotificationHandler,
  openNextLaunchPush,
  watchFirebaseMessages,
  watchFirebaseToken,
  watchOpenWithNotificationChange,
} from './pushSagas';
import { getDeviceConnection } from './selectors';

const { APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND } = deviceActions;

type AppStateChange = Action<typeof APP_DID_ENTER_BACKGROUND | typeof APP_DID_ENTER_FOREGROUND>;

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
  yield* call(describeDevice);
  const isDeviceContactlessCompatible = yield* call(getIsDeviceContactlessCompatible);
  const isAndroidDeviceContactlessEnabled = isAndroid
    ? yield* call(getIsDeviceContactlessEnabled)
    : undefined;
  yield* put(
    updateDeviceContactless({ isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled }),
  );
}

function* doConnectedStatusChange(): Saga {
  const connection = yield* select(getDeviceConnection);
  setConnection(connection);
}

function* watchConnectedStatusChange(): Saga {
  // The first record may have come before anybody listened.
  yield* doConnectedStatusChange();
  yield* takeLatest(deviceActions.CONNECTION_STATUS_CHANGE, doConnectedStatusChange);
}

function* doAppStateChange({ type }: AppStateChange): Saga {
  if (type === APP_DID_ENTER_BACKGROUND) {
    // The login flows let marketing messages show again.
    marketing.setAutoDisplayPaused(true);
    if (isAndroid) return;
  }
  // The wallet's sheet makes the app inactive without leaving it.
  const isWalletOpen = yield* select(IsLoading, GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST);
  if (!isWalletOpen) yield* put(appStateChangeFinished());
}

function* watchAppStateChange(): Saga {
  yield* takeLatest([APP_DID_ENTER_BACKGROUND, APP_DID_ENTER_FOREGROUND], doAppStateChange);
}

function* doGetAccessibilityStatus(): Saga {
  const screenReaderEnabled = yield* call(isScreenReaderEnabled);
  yield* put(accessibilityStatusChange({ screenReaderEnabled, fontScale: getFontScale() }));
}

function* watchGetAccessibilityStatus(): Saga {
  yield* takeLatest(deviceActions.GET_ACCESSIBILITY_STATUS, doGetAccessibilityStatus);
}

function* startNotificationListeners(): Saga {
  yield* call(hybridPushNotificationHandler);
  yield* takeEvery(APP_DID_MOUNT, openNextLaunchPush);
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
  doShieldInit,
  watchGetAccessibilityStatus,
];

export function* deviceRoot(): Saga {
  for (const task of tasks) yield* fork(guard(task));
}
