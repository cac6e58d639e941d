import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import type { FeatureFlagRecord, FeatureFlags, FlagOverrides } from './types';

export const getFeatureFlags = (state: RootState): FeatureFlags => state.featureFlags.flags;
export const getFeatureFlagOverrides = (state: RootState): FlagOverrides =>
  state.featureFlags.overrides;

/** A flag's record with its override laid over it; the stored record itself where there is no override. */
export const getFeatureFlag = (state: RootState, flag: string): FeatureFlagRecord | undefined => {
  const { flags, overrides } = state.featureFlags;
  if (!Object.hasOwn(overrides, flag)) return flags[flag];
  const override = overrides[flag];
  return {
    ...flags[flag],
    ...(typeof override === 'boolean' ? { enabled: override } : override),
  };
};

export const isFeatureFlagEnabled = (state: RootState, flag: string): boolean =>
  Boolean(getFeatureFlag(state, flag)?.enabled);

export const isAnalyticsEnabledForFeatureFlag = (state: RootState, flag: string): boolean =>
  Boolean(getFeatureFlag(state, flag)?.logAmplitudeEvent);

/** The flags that a developer can switch. */
export const getDebugFeatureFlags = createSelector([getFeatureFlags], (flags): FeatureFlags => {
  const canBeSwitched = ([, record]: [string, unknown]) =>
    typeof record === 'object' && record !== null && 'enabled' in record;
  return Object.fromEntries(Object.entries(flags).filter(canBeSwitched));
});

/** A list of ids kept in a flag, as texts. Sees no override. */
export const getIdsListByFlag =
  (state: RootState) =>
  (flag: string) =>
  (field: string): string[] => {
    const list = getFeatureFlags(state)[flag]?.[field];
    if (!Array.isArray(list)) return [];
    return list.filter(id => id && typeof id !== 'boolean').map(String);
  };
