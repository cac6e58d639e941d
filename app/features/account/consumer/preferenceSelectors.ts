import {
  getCommunicationPreferenceEnabled,
  getDisplayPersonalizedAdsOption,
  getInboxNotificationsEnabled,
} from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getPersonalizedAdsOptin } from './selectors';

// Apart from the other selectors, on which those of the flags build.

export const getCommunicationPreferencesAvailable = (state: RootState) =>
  getCommunicationPreferenceEnabled(state) ||
  getDisplayPersonalizedAdsOption(state) ||
  getInboxNotificationsEnabled(state);

/** Where the option isn't offered, ads are personal, except in Britain. */
export const getPersonalizedAdsEnabledAndOptin = (state: RootState) =>
  getDisplayPersonalizedAdsOption(state)
    ? getPersonalizedAdsOptin(state)
    : state.consumer.countryCode !== 'GB';
