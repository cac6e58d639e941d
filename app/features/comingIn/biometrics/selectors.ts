import type { RootState } from '#/core/state/types';
import { BIOMETRICS_NAMESPACE, DEBUGGING_BIOMETRICS_NAMESPACE } from './namespaces';

export const getBiometrics = (state: RootState) => state[BIOMETRICS_NAMESPACE];
export const getIsBiometricsEnabledForAccount = (state: RootState) =>
  state[BIOMETRICS_NAMESPACE].isBiometricsEnabledForAccount;
export const getSupportedBiometryType = (state: RootState) =>
  state[BIOMETRICS_NAMESPACE].supportedBiometryType;
export const getIsBiometricsLoginAvailable = (state: RootState) =>
  state[BIOMETRICS_NAMESPACE].isBiometricsLoginAvailable;

export const getBiometricsLoginErrors = (state: RootState) =>
  state[DEBUGGING_BIOMETRICS_NAMESPACE].loginErrors;
export const getBiometricsToggleErrors = (state: RootState) =>
  state[DEBUGGING_BIOMETRICS_NAMESPACE].toggleErrors;
export const getBiometricsHistory = (state: RootState) =>
  state[DEBUGGING_BIOMETRICS_NAMESPACE].history;
