import { combineReducers } from 'redux';

import { analytics } from '../analytics/reducer';
import { forceUpgradeReducer } from '../appVersionCheck/reducer';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../auth/actions';
import { auth } from '../auth/reducer';
import { biometricsDebuggingReducer } from '../biometrics/debuggingReducer';
import { BIOMETRICS_NAMESPACE, DEBUGGING_BIOMETRICS_NAMESPACE } from '../biometrics/namespaces';
import { biometricsReducer } from '../biometrics/reducer';
import { cards } from '../cards/reducer';
import { consumer } from '../consumer/reducer';
import { creditLimit } from '../creditLimit/reducer';
import { device } from '../device/reducer';
import { featureFlagsReducer } from '../featureFlags/reducer';
import { inboxNotifications } from '../inbox/reducer';
import { launch } from '../launch/reducer';
import { navigation } from '../navigation/reducer';
import { notificationReducer } from '../notices/reducer';
import { passwordReset } from '../passwordReset/reducer';
import { snackBarReducer } from '../sharedComponents/snackBar/reducer';
import { toast } from '../sharedComponents/toast/reducer';
import { paylaterProperties } from '../smsAvailability/reducer';
import { loading } from '../state/loading/reducer';
import { REQUEST_STATUS_NAMESPACE, requestStatusReducer } from '../state/requestStatus/reducer';
import type { AnyAction } from '../state/types';

/** One line a slice, in the order in which the slices see each action. */
const reducers = {
  launch,
  auth,
  analytics,
  cards,
  consumer,
  inbox: inboxNotifications,
  device,
  passwordReset,
  featureFlags: featureFlagsReducer,
  loading,
  toast,
  snackBar: snackBarReducer,
  [REQUEST_STATUS_NAMESPACE]: requestStatusReducer,
  [BIOMETRICS_NAMESPACE]: biometricsReducer,
  [DEBUGGING_BIOMETRICS_NAMESPACE]: biometricsDebuggingReducer,
  paylaterProperties,
  creditLimit,
  notification: notificationReducer,
  forceUpgrade: forceUpgradeReducer,
  navigation,
};

const combined = combineReducers(reducers);

type State = ReturnType<typeof combined>;

declare module '../state/types' {
  interface RootState extends State {}
}

const SIGN_OUT_OUTCOMES: string[] = [SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE];
const START = { type: 'START' };

/** What a sign-out leaves behind. Every other slice starts anew. */
const afterSignOut = (state: State): Partial<State> => ({
  launch: { ...launch(undefined, START), errorMessage: state.launch.errorMessage },
  auth: {
    ...auth(undefined, START),
    pinCodeEnabledFor: state.auth.pinCodeEnabledFor,
    deviceLoginFailed: state.auth.deviceLoginFailed,
  },
  device: {
    ...device(undefined, START),
    isDeviceContactlessCompatible: state.device.isDeviceContactlessCompatible,
    isAndroidDeviceContactlessEnabled: state.device.isAndroidDeviceContactlessEnabled,
  },
});

export const rootReducer = (state: State | undefined, action: AnyAction): State =>
  combined(state && SIGN_OUT_OUTCOMES.includes(action.type) ? afterSignOut(state) : state, action);
