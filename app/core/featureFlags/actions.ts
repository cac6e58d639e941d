import { action, type NoFields } from '#/core/state/actions';
import type { FlagOverride } from './types';

export const SET_FLAGS = 'featureFlags/SET_FLAGS';
export const SET_FLAG_OVERRIDE = 'featureFlags/SET_FLAG_OVERRIDE';
export const CLEAR_FLAG_OVERRIDES = 'featureFlags/CLEAR_FLAG_OVERRIDES';

declare module '#/core/state/actions' {
  interface ActionFields {
    [SET_FLAGS]: { data: Record<string, unknown> };
    [SET_FLAG_OVERRIDE]: { flag: string; value: FlagOverride };
    [CLEAR_FLAG_OVERRIDES]: NoFields;
  }
}

/** Takes all flags at once, as the flag service sent them. */
export const setFlags = (data: Record<string, unknown>) => action(SET_FLAGS, { data });

export const setFlagDebugOverrideEnabled = (flag: string, value: FlagOverride) =>
  action(SET_FLAG_OVERRIDE, { flag, value });

export const clearFlagDebugOverrides = () => action(CLEAR_FLAG_OVERRIDES);
