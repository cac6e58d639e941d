import type { ActionType, AppAction } from '#/core/state/actions';
import {
  DISABLE_BIOMETRICS,
  ENABLE_BIOMETRICS,
  LOGIN_WITH_BIOMETRICS,
  MIGRATE_TO_BIOMETRICS_V2,
  UPDATE_BIOMETRICS_CREDENTIALS,
} from './actions';

/** What the last biometric steps were, for crash reports. */
interface BiometricsDebuggingState {
  loginErrors: unknown[];
  toggleErrors: unknown[];
  history: AppAction[];
}

const initialState: BiometricsDebuggingState = { loginErrors: [], toggleErrors: [], history: [] };

const LENGTH = 5;

// The request of an update carries the refresh token and must never be among these.
const RECORDED = new Set<ActionType>([
  LOGIN_WITH_BIOMETRICS.REQUEST,
  LOGIN_WITH_BIOMETRICS.SUCCESS,
  LOGIN_WITH_BIOMETRICS.FAILURE,
  ENABLE_BIOMETRICS.SUCCESS,
  ENABLE_BIOMETRICS.FAILURE,
  DISABLE_BIOMETRICS.SUCCESS,
  DISABLE_BIOMETRICS.FAILURE,
  MIGRATE_TO_BIOMETRICS_V2.SUCCESS,
  MIGRATE_TO_BIOMETRICS_V2.FAILURE,
  UPDATE_BIOMETRICS_CREDENTIALS.SUCCESS,
  UPDATE_BIOMETRICS_CREDENTIALS.FAILURE,
]);

const append = <Entry>(list: Entry[], entry: Entry | undefined) => {
  const kept = list.length >= LENGTH ? list.slice(1) : list;
  return entry ? [...kept, entry] : kept;
};

export const biometricsDebuggingReducer = (
  state: BiometricsDebuggingState | undefined = initialState,
  action: AppAction,
): BiometricsDebuggingState => {
  if (!RECORDED.has(action.type)) return state;
  const history = append(state.history, action);
  switch (action.type) {
    case LOGIN_WITH_BIOMETRICS.FAILURE:
      return {
        ...state,
        history,
        loginErrors: append(state.loginErrors, action.payload.error),
      };
    case ENABLE_BIOMETRICS.FAILURE:
    case DISABLE_BIOMETRICS.FAILURE:
      return {
        ...state,
        history,
        toggleErrors: append(state.toggleErrors, action.payload.error),
      };
    default:
      return { ...state, history };
  }
};
