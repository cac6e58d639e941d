import { isRecord } from '#/core/helpers/foreignValues';
import type { AppAction } from '#/core/state/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { CLEAR_FLAG_OVERRIDES, SET_FLAG_OVERRIDE, SET_FLAGS } from './actions';
import { DEFAULT_FLAGS } from './defaults';
import { mergeMatchType } from './mergeMatchType';
import { type RollingTokenSettings, storeRollingToken } from './rollingTokenStorage';
import type { FeatureFlags, FeatureFlagsState } from './types';

export const initialState: FeatureFlagsState = { flags: DEFAULT_FLAGS, overrides: {} };

/** The launch needs these settings before any flag has been fetched. Nothing here waits for the writes. */
const persistFlags = (fetched: Record<string, unknown>) => {
  const rollingToken = fetched['dynamic-session-token-validity'];
  if (!isRecord(rollingToken) || Object.keys(rollingToken).length === 0) return;
  storeRollingToken(rollingToken as RollingTokenSettings).catch(recordError);
};

const prepareFlags = (flags: FeatureFlags, fetched: unknown): FeatureFlags => {
  if (!isRecord(fetched)) return flags;
  persistFlags(fetched);
  return mergeMatchType(flags, fetched) as FeatureFlags;
};

export const featureFlagsReducer = (
  state: FeatureFlagsState | undefined = initialState,
  action: AppAction,
): FeatureFlagsState => {
  switch (action.type) {
    case SET_FLAGS:
      return { ...state, flags: prepareFlags(state.flags, action.data) };
    case SET_FLAG_OVERRIDE:
      return { ...state, overrides: { ...state.overrides, [action.flag]: action.value } };
    case CLEAR_FLAG_OVERRIDES:
      return { ...state, overrides: {} };
    default:
      return state;
  }
};
