import type { ConnectivityRecord } from '../../platform/connectivity';
import type { PushData } from '../../platform/pushMessaging';
import type { AccessibilityStatus, PreNotificationState } from './types';

export const deviceActions = {
  APP_DID_ENTER_FOREGROUND: 'device/APP_DID_ENTER_FOREGROUND',
  APP_DID_ENTER_BACKGROUND: 'device/APP_DID_ENTER_BACKGROUND',
  APP_STATE_CHANGE_FINISHED: 'device/APP_STATE_CHANGE_FINISHED',
  LOG_REDUX_TO_CRASH_REPORTER_CHANGED: 'device/LOG_REDUX_TO_CRASH_REPORTER_CHANGED',
  FIREBASE_NOTIFICATION_TOKEN_RETRIEVED: 'device/FIREBASE_NOTIFICATION_TOKEN_RETRIEVED',
  THREATMETRIX_SESSION_ID_RECEIVED: 'device/THREATMETRIX_SESSION_ID_RECEIVED',
  SEON_DEVICE_INFO_RECEIVED: 'device/SEON_DEVICE_INFO_RECEIVED',
  CONNECTION_STATUS_CHANGE: 'device/CONNECTION_STATUS_CHANGE',
  UPDATE_DEVICE_CONTACTLESS: 'device/UPDATE_DEVICE_CONTACTLESS',
  OPEN_WITH_NOTIFICATION: 'device/OPEN_WITH_NOTIFICATION',
  PRE_NOTIFICATION_STATE: 'device/PRE_NOTIFICATION_STATE',
  ACCESSIBILITY_STATUS_CHANGE: 'device/ACCESSIBILITY_STATUS_CHANGE',
  GET_ACCESSIBILITY_STATUS: 'device/GET_ACCESSIBILITY_STATUS',
  SET_SPLASH_SCREEN: 'device/SET_SPLASH_SCREEN',
} as const;

/** An app-state change and what hangs on it is over: links that came in the meantime may open. */
export const appStateChangeFinished = () => ({ type: deviceActions.APP_STATE_CHANGE_FINISHED });

export const logReduxToCrashReporterChanged = (enabled: boolean) => ({
  type: deviceActions.LOG_REDUX_TO_CRASH_REPORTER_CHANGED,
  enabled,
});

export const connectionStatusChange = (state: ConnectivityRecord) => ({
  type: deviceActions.CONNECTION_STATUS_CHANGE,
  state,
});

export const updateDeviceContactless = ({
  isDeviceContactlessCompatible,
  isAndroidDeviceContactlessEnabled,
}: {
  isDeviceContactlessCompatible: boolean;
  isAndroidDeviceContactlessEnabled?: boolean;
}) => ({
  type: deviceActions.UPDATE_DEVICE_CONTACTLESS,
  isDeviceContactlessCompatible,
  isAndroidDeviceContactlessEnabled,
});

export const openWithNotification = (notificationData: PushData) => ({
  type: deviceActions.OPEN_WITH_NOTIFICATION,
  notificationData,
});

export const preNotificationState = (notificationState: PreNotificationState) => ({
  type: deviceActions.PRE_NOTIFICATION_STATE,
  notificationState,
});

export const accessibilityStatusChange = (state: AccessibilityStatus) => ({
  type: deviceActions.ACCESSIBILITY_STATUS_CHANGE,
  state,
});

/** False before a system dialog that makes the app inactive without covering it, true after it. */
export const setSplashScreen = (enabled: boolean) => ({
  type: deviceActions.SET_SPLASH_SCREEN,
  enabled,
});
