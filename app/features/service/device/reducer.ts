import type { AppAction } from '#/core/state/actions';
import type { ConnectivityRecord } from '#/platform/device/connectivity';
import { deviceActions } from './actions';
import type { ConnectionInfo, DeviceState } from './types';

const initialState: DeviceState = {
  preNotificationState: null,
  firebaseNotificationToken: null,
  threatmetrixSessionId: '',
  seonDeviceInfo: '',
  logReduxToCrashReporter: false,
  connection: {
    isConnected: null,
    type: null,
    isConnectionExpensive: null,
    ssid: null,
    strength: null,
    ipAddress: null,
    carrier: null,
  },
  accessibility: { screenReaderEnabled: false, fontScale: 1 },
  splashScreenEnabled: true,
};

const toConnection = ({ isConnected, type, details }: ConnectivityRecord): ConnectionInfo => ({
  isConnected: isConnected || '',
  type: type || '',
  isConnectionExpensive: details?.isConnectionExpensive?.toString() ?? '',
  ssid: details?.ssid || '',
  ipAddress: details?.ipAddress || '',
  carrier: details?.carrier || '',
  strength: details?.cellularGeneration || details?.strength || '',
});

export const device = (
  state: DeviceState | undefined = initialState,
  action: AppAction,
): DeviceState => {
  switch (action.type) {
    case deviceActions.FIREBASE_NOTIFICATION_TOKEN_RETRIEVED:
      return { ...state, firebaseNotificationToken: action.token };
    case deviceActions.THREATMETRIX_SESSION_ID_RECEIVED:
      return { ...state, threatmetrixSessionId: action.threatmetrixSessionId };
    case deviceActions.SEON_DEVICE_INFO_RECEIVED:
      return { ...state, seonDeviceInfo: action.seonDeviceInfo };
    case deviceActions.LOG_REDUX_TO_CRASH_REPORTER_CHANGED:
      return { ...state, logReduxToCrashReporter: action.enabled };
    case deviceActions.CONNECTION_STATUS_CHANGE:
      return { ...state, connection: toConnection(action.state) };
    case deviceActions.ACCESSIBILITY_STATUS_CHANGE: {
      const { screenReaderEnabled, fontScale } = action.state;
      return { ...state, accessibility: { screenReaderEnabled, fontScale } };
    }
    case deviceActions.UPDATE_DEVICE_CONTACTLESS: {
      const { isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled } = action;
      return { ...state, isDeviceContactlessCompatible, isAndroidDeviceContactlessEnabled };
    }
    case deviceActions.SET_SPLASH_SCREEN:
      return { ...state, splashScreenEnabled: action.enabled };
    case deviceActions.PRE_NOTIFICATION_STATE:
      return { ...state, preNotificationState: action.notificationState };
    default:
      return state;
  }
};
