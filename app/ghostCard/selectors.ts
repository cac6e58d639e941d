import {
  getFeatureFlag,
  getFeatureFlagOverrides,
  getFeatureFlags,
} from '../featureFlags/readFlags';
import type { RootState } from '../state/types';

const ROLLOUT_FLAG = /^ghost-card-rollout-([1-9]\d*)$/;

/** Stores whose own flag keeps the single-use card away from them. */
export const getGhostCardDisabledStoreIds = (state: RootState): string[] =>
  Object.keys({ ...getFeatureFlags(state), ...getFeatureFlagOverrides(state) }).flatMap(key => {
    const storeId = ROLLOUT_FLAG.exec(key)?.[1];
    return storeId && getFeatureFlag(state, key)?.enabled === false ? [storeId] : [];
  });
