import type { RootState } from '#/core/state/types';

export const getLaunchError = (state: RootState) => state.launch.errorMessage;
export const getIsFetchingLaunch = (state: RootState) => state.launch.isFetching;
export const getIsFetching = (state: RootState) => state.launch.isFetching || state.auth.isFetching;
export const getLoginMethod = (state: RootState) => state.launch.loginMethod;
export const getlaunchNotification = (state: RootState) => state.launch.launchNotification;
export const getIterableInitUrl = (state: RootState) => state.launch.iterableInitUrl;
