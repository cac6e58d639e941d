import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import type { RootState } from '#/core/state/types';

export const getCarbonOffsetEnabled = (state: RootState) =>
  isFeatureFlagEnabled(state, 'carbon-offset-enabled');

export const getShowCarbonOffsetInfoBottomSheet = (state: RootState) =>
  state.carbonOffset.showCarbonOffsetInfoBottomSheet;

export const getCarbonOffsetPatchProjects = (state: RootState) => state.carbonOffset.projects;

export const getCarbonOffsetStatus = (state: RootState) => state.carbonOffset.status;
