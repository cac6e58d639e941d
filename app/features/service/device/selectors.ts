import { getBrowseForGuestEnabled } from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';

export const getCurrentFirebaseToken = (state: RootState) => state.device.firebaseNotificationToken;
export const getDeviceConnection = (state: RootState) => state.device.connection;
export const getIsDeviceContactlessCompatible = (state: RootState) =>
  Boolean(state.device.isDeviceContactlessCompatible);
export const getIsAndroidDeviceContactlessEnabled = (state: RootState) =>
  Boolean(state.device.isAndroidDeviceContactlessEnabled);
export const getIsSplashScreenEnabled = (state: RootState) => state.device.splashScreenEnabled;
export const getIsScreenReaderEnabled = (state: RootState) =>
  state.device.accessibility.screenReaderEnabled;
export const getFontScale = (state: RootState) => state.device.accessibility.fontScale;
export const getPreNotificationState = (state: RootState) => state.device.preNotificationState;
export const getThreatmetrixSessionId = (state: RootState) => state.device.threatmetrixSessionId;
export const getSeonDeviceInfo = (state: RootState) => state.device.seonDeviceInfo;

/** Whether the app is being browsed without an account. */
export const getIsGuest = (state: RootState): boolean =>
  getBrowseForGuestEnabled(state) && !getIsAuthenticated(state);
