/** Where a consumer may share the app, as its flag says. No screen offers it yet. */
import type { RootState } from '#/core/state/types';

interface SocialShareFlag {
  enabled: boolean;
  logAmplitudeEvent: boolean;
  [socialShareUrl: `socialShareUrl${string}`]: string | undefined;
}

/** As fetched: the developers' overrides don't reach this flag. */
const getFlag = (state: RootState) =>
  state.featureFlags.flags['social-share-url'] as unknown as SocialShareFlag;

export const getSocialShareUrlFeature = (state: RootState) => getFlag(state).enabled;

export const getSocialShareUrl = (state: RootState) =>
  getFlag(state)[`socialShareUrl${state.consumer.countryCode?.toUpperCase()}`];

export const getLogAmpEventSocialShareUrl = (state: RootState) => getFlag(state).logAmplitudeEvent;
