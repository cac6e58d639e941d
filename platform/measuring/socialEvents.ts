import { nativeModule } from '../nativeModule';

interface SocialEvents {
  logEvent(name: string): void;
  logPurchase(value: number, currency: string, parameters: object): void;
}

const native = nativeModule<SocialEvents>('FacebookEventsHelper');

export const logSocialEvent = (name: string) => native?.logEvent(name);

export const logSocialPurchase = (value: number, currency: string, parameters: object) =>
  native?.logPurchase(value, currency, parameters);
