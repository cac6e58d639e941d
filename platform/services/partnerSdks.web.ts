import { recordCall } from '../measuring/calls.web';

export const startPostCheckoutOffers = (accountId: string, appVersion: string) =>
  recordCall('postCheckoutOffers', 'start', accountId, appVersion);

export const startBannerAds = () => recordCall('bannerAds', 'start');

export const requestAtTracking = () => recordCall('appTracking', 'request');
