import { getBrowseForGuestEnabled } from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getEmail } from '#/features/account/consumer/selectors';

export const getAuthState = (state: RootState) => state.auth;
export const getAuthToken = (state: RootState) => state.auth.token;
export const getAccessToken = (state: RootState) => state.auth.token?.accessToken ?? null;
const getUserEmail = (state: RootState) => state.auth.userEmail;
export const getAuthErrorMessage = (state: RootState) => state.auth.errorMessage;
export const getIsFetchingAuth = (state: RootState) => state.auth.isFetching;
export const getIsAuthenticated = (state: RootState) => state.auth.isAuthenticated;
const getDeviceLoginFailed = (state: RootState) => state.auth.deviceLoginFailed;
export const getIs2FAEmailAvailable = (state: RootState) => state.auth.is2FAEmailAvailable;
export const getPinCodeEnabledFor = (state: RootState) => state.auth.pinCodeEnabledFor;
const getIsPinCodeEnabled = (state: RootState) => Boolean(state.auth.pinCodeEnabledFor);
export const getIsResetLinkSent = (state: RootState) => Boolean(state.auth.isResetLinkSent);

export const getPinCodeEnabledForUser = (state: RootState) =>
  getIsPinCodeEnabled(state) && getPinCodeEnabledFor(state) === getEmail(state);

export const getShowPinOnLaunch = (state: RootState) =>
  getIsPinCodeEnabled(state) && !getDeviceLoginFailed(state);

export const getIsGuestModeActive = (state: RootState) =>
  !getUserEmail(state) && getBrowseForGuestEnabled(state);
