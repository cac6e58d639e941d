import { BIOMETRICS_NAMESPACE } from './namespaces';
import type { BiometryType } from './types';

type PayloadCreator = (...args: never[]) => object | undefined;
type NoPayload = () => undefined;

const creatorOf =
  <Type extends string, Create extends PayloadCreator>(type: Type, toPayload?: Create) =>
  (...args: Parameters<Create>) => ({ type, payload: toPayload?.(...args) as ReturnType<Create> });

const createFamily = <
  Name extends string,
  Request extends PayloadCreator = NoPayload,
  Succeeded extends PayloadCreator = NoPayload,
>(
  name: Name,
  payloads: { request?: Request; succeeded?: Succeeded } = {},
) => {
  const baseType = `${BIOMETRICS_NAMESPACE}/${name}` as const;
  const types = {
    baseType,
    REQUEST: `${baseType}_REQUEST`,
    SUCCESS: `${baseType}_SUCCESS`,
    FAILURE: `${baseType}_FAILURE`,
  } as const;
  return {
    types,
    creators: {
      request: creatorOf(types.REQUEST, payloads.request),
      succeeded: creatorOf(types.SUCCESS, payloads.succeeded),
      failed: creatorOf(types.FAILURE, (error?: unknown) => ({ error })),
    },
  };
};

export const { types: GET_BIOMETRICS_STATUS, creators: getBiometricsStatus } = createFamily(
  'GET_BIOMETRICS_STATUS',
  {
    succeeded: (
      isBiometricsEnabledForAccount: boolean,
      supportedBiometryType: BiometryType,
      isBiometricsLoginAvailable: boolean,
    ) => ({ isBiometricsEnabledForAccount, supportedBiometryType, isBiometricsLoginAvailable }),
  },
);

export const { types: ENABLE_BIOMETRICS, creators: enableBiometrics } =
  createFamily('ENABLE_BIOMETRICS');

export const { types: DISABLE_BIOMETRICS, creators: disableBiometrics } =
  createFamily('DISABLE_BIOMETRICS');

export const { types: LOGIN_WITH_BIOMETRICS, creators: loginWithBiometrics } = createFamily(
  'LOGIN_WITH_BIOMETRICS',
  { request: (originScreen: string) => ({ originScreen }) },
);

export const { types: UPDATE_BIOMETRICS_CREDENTIALS, creators: updateBiometricsCredentials } =
  createFamily('UPDATE_BIOMETRICS_CREDENTIALS', {
    request: (email: string, refreshToken: string) => ({ email, refreshToken }),
  });

export const { types: MIGRATE_TO_BIOMETRICS_V2, creators: migrateToBiometricsV2 } = createFamily(
  'MIGRATE_TO_BIOMETRICS_V2',
);

export const { types: CANCEL_BIOMETRICS_LOGIN, creators: cancelBiometricsLogin } =
  createFamily('CANCEL_BIOMETRICS_LOGIN');

type BiometricsAction = ReturnType<
  (
    | typeof getBiometricsStatus
    | typeof enableBiometrics
    | typeof disableBiometrics
    | typeof loginWithBiometrics
    | typeof updateBiometricsCredentials
    | typeof migrateToBiometricsV2
    | typeof cancelBiometricsLogin
  )['request' | 'succeeded' | 'failed']
>;

type BiometricsFields = { [Each in BiometricsAction as Each['type']]: Pick<Each, 'payload'> };

declare module '#/core/state/actions' {
  interface ActionFields extends BiometricsFields {}
}
