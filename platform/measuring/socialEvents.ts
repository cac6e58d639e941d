import { nativeModule } from '../nativeModule';

const native = nativeModule<{
  logEvent(name: string): void;
  logPurchase(value: number, currency: string, parameters: object): void;
}>('FacebookEventsHelper');

export const logSocialEvent = (name: string) => native?.logEvent(name);

export const logSocialPurchase = (value: number, currency: string, parameters: object) =>
  native?.logPurchase(value, currency, parameters);
