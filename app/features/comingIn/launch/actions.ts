import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { PushData } from './types';

export const PRELOAD_REQUEST = 'PRELOAD_REQUEST';
export const PRELOAD_SUCCESS = 'PRELOAD_SUCCESS';
export const PRELOAD_FAILURE = 'PRELOAD_FAILURE';
export const PRELOAD_GUEST = 'PRELOAD_GUEST';
export const PRELOAD_NON_CRITICAL_FAILED = 'PRELOAD_NON_CRITICAL_FAILED';

export const POST_AUTH_FLOW = 'POST_AUTH_FLOW';
export const POST_AUTH_NEXT = 'POST_AUTH_NEXT';
export const POST_AUTH_FINISHED = 'POST_AUTH_FINISHED';
export const POST_AUTH_FAILED = 'POST_AUTH_FAILED';
export const POST_AUTH_NON_CRITICAL_FAILED = 'POST_AUTH_NON_CRITICAL_FAILED';

export const LAUNCH_WITH_NOTIFICATION = 'LAUNCH_WITH_NOTIFICATION';
export const CLEAR_LAUNCH_NOTIFICATION = 'CLEAR_LAUNCH_NOTIFICATION';

export const POST_PUBLIC_KEY_SUCCESS = 'POST_PUBLIC_KEY_SUCCESS';
export const POST_PUBLIC_KEY_FAILURE = 'POST_PUBLIC_KEY_FAILURE';

export const ITERABLE_INIT = 'deepLinking/ITERABLE_INIT';

declare module '#/core/state/actions' {
  interface ActionFields {
    [PRELOAD_REQUEST]: { onRegister?: boolean };
    [PRELOAD_SUCCESS]: { profileConfirmed?: boolean };
    [PRELOAD_FAILURE]: {
      errorMessage?: string;
      error?: unknown;
      failure?: Record<string, unknown>;
    };
    [PRELOAD_GUEST]: NoFields;
    [PRELOAD_NON_CRITICAL_FAILED]: { errorMessage: string };
    [POST_AUTH_FLOW]: NoFields;
    [POST_AUTH_NEXT]: NoFields;
    [POST_AUTH_FINISHED]: NoFields;
    [POST_AUTH_FAILED]: { errorMessage: string };
    [POST_AUTH_NON_CRITICAL_FAILED]: { errorMessage: string };
    [LAUNCH_WITH_NOTIFICATION]: { notificationData: PushData };
    [CLEAR_LAUNCH_NOTIFICATION]: NoFields;
    [POST_PUBLIC_KEY_SUCCESS]: Success;
    [POST_PUBLIC_KEY_FAILURE]: Failure;
    [ITERABLE_INIT]: { url: string };
  }
}

export const preloadNonCriticalFailureAction = (errorMessage: string) =>
  action(PRELOAD_NON_CRITICAL_FAILED, { errorMessage });

export const postAuthFlow = () => action(POST_AUTH_FLOW);

export const postAuthNext = () => action(POST_AUTH_NEXT);

export const launchWithNotification = (notificationData: PushData) =>
  action(LAUNCH_WITH_NOTIFICATION, { notificationData });

export const clearLaunchNotification = () => action(CLEAR_LAUNCH_NOTIFICATION);

export const iterableInit = (url: string) => action(ITERABLE_INIT, { url });
