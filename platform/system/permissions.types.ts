export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

export type AndroidPermission =
  | 'android.permission.ACCESS_BACKGROUND_LOCATION'
  | 'android.permission.ACCESS_COARSE_LOCATION'
  | 'android.permission.ACCESS_FINE_LOCATION'
  | 'android.permission.BLUETOOTH_SCAN'
  | 'android.permission.CAMERA'
  | 'android.permission.POST_NOTIFICATIONS'
  | 'android.permission.WRITE_EXTERNAL_STORAGE';

/** Why the app needs it, when Android wants that said before its own prompt. */
export interface Rationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
}
