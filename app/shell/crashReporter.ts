import type { Middleware } from 'redux';

import type { AppAction } from '#/core/state/actions';
import { logMessage } from '#/platform/measuring/crashLog';

/** Notes each action's type before the reducers run, so that a crash in one names the action that caused it. */
export const crashReporter: Middleware = () => next => action => {
  const { type } = action as AppAction;
  if (type) logMessage(type);
  return next(action);
};
