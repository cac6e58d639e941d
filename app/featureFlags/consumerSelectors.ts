import { getCountryCode } from '../consumer/selectors';
import { getIsGuest } from '../device/selectors';
import { getRegionFromCountryCode } from '../helpers/region';
import type { RootState } from '../shell/types';
import { isFeatureFlagEnabled } from './readFlags';
import { getCountryCodesByRegion } from './selectors';

// These flags depend on who uses the app. The selectors of consumer and session build on the plain ones.

export const getGhostCardStoresEnabled = (state: RootState): boolean =>
  !getIsGuest(state) && isFeatureFlagEnabled(state, 'ghost-card-stores');

export const getIsPrivacyScreenEnabled = (state: RootState): boolean =>
  isFeatureFlagEnabled(state, 'privacy-cookies-screen') &&
  getRegionFromCountryCode(getCountryCode(state), getCountryCodesByRegion(state)) === 'EUROPE';
