/*
 * Builds the biometrics actions in families that share a base type, each with a request, a success
 * and a failure. createFamily derives the type names and the creators from one name, so reducers
 * and sagas can use the types while callers use the creators.
 */
import { BIOMETRICS_NAMESPACE } from './namespaces';
import type { BiometryType } from './types';

/**
 * Stands in for a payload builder that a family leaves out; its creator then takes no arguments
 * and its payload is undefined.
 */
const nothing = () => undefined;

const createFamily = <Request extends unknown[] = [], Success extends unknown[] = []>(
  name: string,
  {
    request = nothing,
    succeeded = nothing,
  }: {
    request?: (...args: Request) => object | undefined;
    succeeded?: (...args: Success) => object | undefined;
  } = {},
) => {
  // For ENABLE_BIOMETRICS the request type is the namespace, a slash and
  // ENABLE_BIOMETRICS_REQUEST. As name is a plain string, TypeScript sees these types as string
  // and can't narrow an action by them.
  const baseType = `${BIOMETRICS_NAMESPACE}/${name}`;
  const types = {
    baseType,
    REQUEST: `${baseType}_REQUEST`,
    SUCCESS: `${baseType}_SUCCESS`,
    FAILURE: `${baseType}_FAILURE`,
  };
  return {
    types,
    creators: {
      request: (...args: Request) => ({ type: types.REQUEST, payload: request(...args) }),
      succeeded: (...args: Success) => ({ type: types.SUCCESS, payload: succeeded(...args) }),
      // Unlike the other two, this payload is an object in every family, even when no error is
      // given.
      failed: (error?: unknown) => ({ type: types.FAILURE, payload: { error } }),
    },
  };
};

export const { types: GET_BIOMETRICS_STATUS, creators: getBiometricsStatus } = createFamily(
  'GET_BIOMETRICS_STATUS',
  {
    // The first and third arguments are both booleans, so the compiler won't notice if they are
    // swapped.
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
    // Two strings, e-mail first: the order matters, as in the call from
    // createDeviceCredentialHandler.
    request: (email: string, refreshToken: string) => ({ email, refreshToken }),
  });

export const { types: MIGRATE_TO_BIOMETRICS_V2, creators: migrateToBiometricsV2 } = createFamily(
  'MIGRATE_TO_BIOMETRICS_V2',
);

export const { types: CANCEL_BIOMETRICS_LOGIN, creators: cancelBiometricsLogin } =
  createFamily('CANCEL_BIOMETRICS_LOGIN');
