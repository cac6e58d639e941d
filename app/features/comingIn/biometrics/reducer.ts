import type { AppAction } from '#/core/state/actions';
import { GET_BIOMETRICS_STATUS } from './actions';
import type { BiometricsStatus } from './types';

const initialState: BiometricsStatus = {
  isBiometricsEnabledForAccount: false,
  supportedBiometryType: 'None',
  isBiometricsLoginAvailable: false,
};

export const biometricsReducer = (
  state: BiometricsStatus | undefined = initialState,
  action: AppAction,
): BiometricsStatus => (action.type === GET_BIOMETRICS_STATUS.SUCCESS ? action.payload : state);
