import type { LOGIN_METHODS } from '#/core/constants/login';

export interface PushData {
  type: string;
  /** JSON text. */
  payload?: string;
}

export interface LaunchState {
  isFetching: boolean;
  errorMessage: string | null;
  loginMethod: typeof LOGIN_METHODS.email | typeof LOGIN_METHODS.pin | null;
  launchNotification: PushData | null;
  iterableInitUrl: string | null;
}
