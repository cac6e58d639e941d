import { createSelector } from 'reselect';

import {
  getFeatureFlagOverrides,
  getFeatureFlags,
  isFeatureFlagEnabled,
} from '#/core/featureFlags/readFlags';
import type { FlagOverrides } from '#/core/featureFlags/types';
import type { RootState } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';

export const getGhostCardStoresEnabled = (state: RootState): boolean =>
  !getIsGuest(state) && isFeatureFlagEnabled(state, 'ghost-card-stores');

const ROLLOUT_FLAG = /^ghost-card-rollout-(?:.*-)?([1-9]\d*)$/;

const switchedOff = (flags: FlagOverrides) =>
  Object.entries(flags).flatMap(([name, flag]) =>
    typeof flag === 'object' && flag?.enabled === false ? [name] : [],
  );

/** Stores whose own flag keeps the single-use card away from them. An override can add one, but free none. */
export const getGhostCardDisabledStoreIds = createSelector(
  [getFeatureFlags, getFeatureFlagOverrides],
  (flags, overrides): string[] =>
    [...new Set([...switchedOff(flags), ...switchedOff(overrides)])].flatMap(
      name => ROLLOUT_FLAG.exec(name)?.[1] ?? [],
    ),
);

const NONE: string[] = [];

/** The stores that lists leave out. A guest's lists are whole. */
export const getUnlistedStoreIds = (state: RootState) =>
  getGhostCardStoresEnabled(state) ? getGhostCardDisabledStoreIds(state) : NONE;
