import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { logMessage, recordError } from '#/platform/measuring/crashLog';
import { errorText } from '#/platform/measuring/errorText';
import { disableBiometrics, getBiometricsStatus } from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { reportBiometricsError } from './reports';

const EVENT = 'Biometrics - Toggle - Disable Biometrics';

export function* doDisableBiometrics(): Saga {
  try {
    const api = yield* call(getBiometricsAPI);
    amplitudeClient.logEvent(`${EVENT} - Start`);
    yield* call(api.disableBiometrics);
    yield* put(disableBiometrics.succeeded());
    amplitudeClient.logEvent(`${EVENT} - Success`);
    analyticsTracker.trackEvent('biometrics', { event: 'disable' });
  } catch (error) {
    yield* put(disableBiometrics.failed(error));
    amplitudeClient.logEventWithProps(`${EVENT} - Failed`, { error: errorText(error) });
    logMessage(`${EVENT} - Failed`);
    recordError(error);
    reportBiometricsError(error);
  } finally {
    yield* put(getBiometricsStatus.request());
  }
}
