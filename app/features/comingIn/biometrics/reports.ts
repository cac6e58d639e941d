import { analyticsTracker } from '#/core/analytics/facade';
import { writeDown } from '#/core/errors/writeDown';
import { getStore } from '#/core/state/storeHolder';
import { logMessage, recordError } from '#/platform/measuring/crashLog';
import { captureException, setCrashContext } from '#/platform/measuring/crashReporting';
import {
  getBiometricsHistory,
  getBiometricsLoginErrors,
  getBiometricsToggleErrors,
} from './selectors';

export const reportBiometricsError = (error: unknown) => {
  const { code, errorCode } = error as { code?: string; errorCode?: string };
  analyticsTracker.trackEvent('biometrics_error', { code, biometricsError: errorCode });
};

/** Sends the last biometric steps along with the error. */
export const reportWithHistory = (
  error: unknown,
  logLine: string,
  extra: Record<string, unknown>,
) => {
  const state = getStore().getState();
  setCrashContext('Biometrics log', {
    toggleErrors: writeDown(getBiometricsToggleErrors(state)),
    loginErrors: writeDown(getBiometricsLoginErrors(state)),
    history: writeDown(getBiometricsHistory(state)),
  });
  captureException(error, { extra });
  logMessage(logLine);
  recordError(error);
};
