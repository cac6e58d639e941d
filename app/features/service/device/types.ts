/** Null until the first connectivity record arrives, and empty text where a record lacks the value. */
export interface ConnectionInfo {
  isConnected: true | '' | null;
  type: string | null;
  isConnectionExpensive: string | null;
  ssid: string | null;
  ipAddress: string | null;
  carrier: string | null;
  strength: string | number | null;
}

export interface AccessibilityStatus {
  screenReaderEnabled: boolean;
  fontScale: number;
}

/** The app's state when the latest push message reached it. */
export type PreNotificationState = 'closed' | 'background' | 'foreground';

export interface DeviceState {
  preNotificationState: PreNotificationState | null;
  firebaseNotificationToken: string | null;
  threatmetrixSessionId: string;
  seonDeviceInfo: string;
  logReduxToCrashReporter: boolean;
  connection: ConnectionInfo;
  accessibility: AccessibilityStatus;
  /** Whether the privacy cover may show while the app isn't active. */
  splashScreenEnabled: boolean;
  isDeviceContactlessCompatible?: boolean;
  /** Known on Android only. */
  isAndroidDeviceContactlessEnabled?: boolean;
}
