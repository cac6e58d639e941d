import { nativeModule } from '../nativeModule';

interface OfferStart {
  initialize(accountId: string, appVersion: string): void;
}

interface BannerNetwork {
  initialize(): void;
}

interface AdTracking {
  requestAtTracking(): void;
}

export const startPostCheckoutOffers = (accountId: string, appVersion: string) =>
  nativeModule<OfferStart>('RoktEventManager')?.initialize(accountId, appVersion);

export const startBannerAds = () => nativeModule<BannerNetwork>('AdMobHelper')?.initialize();

/** iOS asks the consumer, once, whether the app may track them. */
export const requestAtTracking = () =>
  nativeModule<AdTracking>('ATTrackingHelper')?.requestAtTracking();
