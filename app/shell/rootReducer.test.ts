import { action, NO_ACTION } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { rootReducer } from './rootReducer';

const START = action(NO_ACTION);

it.each([action(SIGN_OUT_SUCCESS), action(SIGN_OUT_FAILURE, { error: 'offline' })])(
  '$type leaves only what belongs to the device',
  outcome => {
    const fresh = rootReducer(undefined, START);
    const connection = { ...fresh.device.connection, isConnected: true as const };
    const signedIn: RootState = {
      ...fresh,
      launch: { ...fresh.launch, errorMessage: 'You were signed out', loginMethod: 'PIN' },
      auth: {
        ...fresh.auth,
        userEmail: 'jane@mail.test',
        pinCodeEnabledFor: 'jane@mail.test',
        deviceLoginFailed: true,
      },
      device: { ...fresh.device, connection, isDeviceContactlessCompatible: true },
      analytics: { profileAnalyticsSuccess: true },
    };

    const state = rootReducer(signedIn, outcome);

    expect(state.launch).toEqual({ ...fresh.launch, errorMessage: 'You were signed out' });
    expect(state.auth).toMatchObject({
      userEmail: null,
      pinCodeEnabledFor: 'jane@mail.test',
      deviceLoginFailed: true,
      isFetching: false,
    });
    expect(state.device).toMatchObject({ connection, isDeviceContactlessCompatible: true });
    expect(state.device).toHaveProperty('isAndroidDeviceContactlessEnabled');
    expect(state.analytics).toEqual(fresh.analytics);
  },
);
