import { action, type NoFields } from '#/core/state/actions';
import type { ConnectivityRecord } from '#/platform/device/connectivity';
import type { PushData } from '#/platform/services/pushMessaging';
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

interface Contactless {
  isDeviceContactlessCompatible: boolean;
  isAndroidDeviceContactlessEnabled?: boolean;
}

declare module '#/core/state/actions' {
  interface ActionFields {
    [deviceActions.APP_DID_ENTER_FOREGROUND]: NoFields;
    [deviceActions.APP_DID_ENTER_BACKGROUND]: NoFields;
    [deviceActions.APP_STATE_CHANGE_FINISHED]: NoFields;
    [deviceActions.LOG_REDUX_TO_CRASH_REPORTER_CHANGED]: { enabled: boolean };
    [deviceActions.FIREBASE_NOTIFICATION_TOKEN_RETRIEVED]: { token: string | null };
    [deviceActions.THREATMETRIX_SESSION_ID_RECEIVED]: { threatmetrixSessionId: string };
    [deviceActions.SEON_DEVICE_INFO_RECEIVED]: { seonDeviceInfo: string };
    [deviceActions.CONNECTION_STATUS_CHANGE]: { state: ConnectivityRecord };
    [deviceActions.UPDATE_DEVICE_CONTACTLESS]: Contactless;
    [deviceActions.OPEN_WITH_NOTIFICATION]: { notificationData: PushData };
    [deviceActions.PRE_NOTIFICATION_STATE]: { notificationState: PreNotificationState };
    [deviceActions.ACCESSIBILITY_STATUS_CHANGE]: { state: AccessibilityStatus };
    [deviceActions.GET_ACCESSIBILITY_STATUS]: NoFields;
    [deviceActions.SET_SPLASH_SCREEN]: { enabled: boolean };
  }
}

/** An app-state change and what hangs on it is over: links that came in the meantime may open. */
export const appStateChangeFinished = () => action(deviceActions.APP_STATE_CHANGE_FINISHED);

export const logReduxToCrashReporterChanged = (enabled: boolean) =>
  action(deviceActions.LOG_REDUX_TO_CRASH_REPORTER_CHANGED, { enabled });

export const connectionStatusChange = (state: ConnectivityRecord) =>
  action(deviceActions.CONNECTION_STATUS_CHANGE, { state });

export const updateDeviceContactless = (contactless: Contactless) =>
  action(deviceActions.UPDATE_DEVICE_CONTACTLESS, contactless);

export const openWithNotification = (notificationData: PushData) =>
  action(deviceActions.OPEN_WITH_NOTIFICATION, { notificationData });

export const preNotificationState = (notificationState: PreNotificationState) =>
  action(deviceActions.PRE_NOTIFICATION_STATE, { notificationState });

export const accessibilityStatusChange = (state: AccessibilityStatus) =>
  action(deviceActions.ACCESSIBILITY_STATUS_CHANGE, { state });

/** False before a system dialog that makes the app inactive without covering it, true after it. */
export const setSplashScreen = (enabled: boolean) =>
  action(deviceActions.SET_SPLASH_SCREEN, { enabled });
