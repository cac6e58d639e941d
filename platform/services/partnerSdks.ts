import { nativeModule } from '../nativeModule';

/** Starts the offers that may show after a checkout. */
export const startPostCheckoutOffers = (accountId: string, appVersion: string) =>
  nativeModule<{ initialize(accountId: string, appVersion: string): void }>(
    'RoktEventManager',
  )?.initialize(accountId, appVersion);

export const startBannerAds = () =>
  nativeModule<{ initialize(): void }>('AdMobHelper')?.initialize();

/** iOS asks the consumer, once, whether the app may track them. */
export const requestAtTracking = () =>
  nativeModule<{ requestAtTracking(): void }>('ATTrackingHelper')?.requestAtTracking();
