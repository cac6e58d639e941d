import {
  getFeatureFlag,
  isAnalyticsEnabledForFeatureFlag,
  isFeatureFlagEnabled,
} from '#/core/featureFlags/readFlags';
import type { RootState } from '#/core/state/types';

const FLAG = 'app-version-check';

export const getIsAlertPresent = (state: RootState) => state.forceUpgrade.isAlertPresent;

export const getAppVersionCheckEnabled = (state: RootState) => isFeatureFlagEnabled(state, FLAG);
export const getAppVersionCheckLogging = (state: RootState) =>
  isAnalyticsEnabledForFeatureFlag(state, FLAG);

/** The highest version that must upgrade. */
export const getAppVersionCheckForceUpgradeVersion = (state: RootState) =>
  getFeatureFlag(state, FLAG)?.forceUpgrade as string | undefined;

/** The highest version that is offered an upgrade. */
export const getAppVersionCheckOptionalUpgradeVersion = (state: RootState) =>
  getFeatureFlag(state, FLAG)?.optionalUpgrade as string | undefined;

/** How many times one upgrade is offered. */
export const getAppVersionCheckShowOptionalUpgradeCount = (state: RootState) =>
  getFeatureFlag(state, FLAG)?.showOptionalUpgradeCount as number | undefined;

/** Texts by locale that take the place of the app's own. */
export const getAppVersionCheckLocale = (state: RootState) =>
  getFeatureFlag(state, FLAG)?.locales as Record<string, object> | undefined;
