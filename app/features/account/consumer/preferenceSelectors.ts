import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import {
  getCommunicationPreferenceEnabled,
  getCountryCodesByRegion,
  getDisplayPersonalizedAdsOption,
  getInboxNotificationsEnabled,
} from '#/core/featureFlags/selectors';
import { getRegionFromCountryCode } from '#/core/helpers/region';
import type { RootState } from '#/core/state/types';
import { getCountryCode, getPersonalizedAdsOptin } from './selectors';

export const getCommunicationPreferencesAvailable = (state: RootState) =>
  getCommunicationPreferenceEnabled(state) ||
  getDisplayPersonalizedAdsOption(state) ||
  getInboxNotificationsEnabled(state);

export const getIsPrivacyScreenEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'privacy-cookies-screen') &&
  getRegionFromCountryCode(getCountryCode(state), getCountryCodesByRegion(state)) === 'EUROPE';

/** Where the option isn't offered, ads are personal, except in Britain. */
export const getPersonalizedAdsEnabledAndOptin = (state: RootState) =>
  getDisplayPersonalizedAdsOption(state)
    ? getPersonalizedAdsOptin(state)
    : state.consumer.countryCode !== 'GB';
