import type { FlagOverride } from './types';

export const SET_FLAGS = 'featureFlags/SET_FLAGS';
export const SET_FLAG_OVERRIDE = 'featureFlags/SET_FLAG_OVERRIDE';
export const CLEAR_FLAG_OVERRIDES = 'featureFlags/CLEAR_FLAG_OVERRIDES';

/** Takes all flags at once, as the flag service sent them. */
export const setFlags = (data: Record<string, unknown>) => ({ type: SET_FLAGS, data });

export const setFlagDebugOverrideEnabled = (flag: string, value: FlagOverride) => ({
  type: SET_FLAG_OVERRIDE,
  flag,
  value,
});

export const clearFlagDebugOverrides = () => ({ type: CLEAR_FLAG_OVERRIDES });
