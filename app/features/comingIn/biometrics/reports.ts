import { analyticsTracker } from '#/core/analytics/facade';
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

export const messageOf = (error: unknown) =>
  error instanceof Error ? error.message : String(error);

/** An error's message is no field of its own, so that JSON would leave it out. */
const toText = (value: unknown) =>
  JSON.stringify(value, (_key, entry) =>
    entry instanceof Error ? Object.assign({ message: entry.message }, entry) : entry,
  );

/** Sends the last biometric steps along with the error. */
export const reportWithHistory = (
  error: unknown,
  logLine: string,
  extra: Record<string, unknown>,
) => {
  const state = getStore().getState();
  setCrashContext('Biometrics log', {
    toggleErrors: toText(getBiometricsToggleErrors(state)),
    loginErrors: toText(getBiometricsLoginErrors(state)),
    history: toText(getBiometricsHistory(state)),
  });
  captureException(error, { extra });
  logMessage(logLine);
  recordError(error);
};
