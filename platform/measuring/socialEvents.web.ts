import { recordCall } from './calls.web';

export const logSocialEvent = (name: string) => recordCall('socialEvents', 'logEvent', name);

export const logSocialPurchase = (value: number, currency: string, parameters: object) =>
  recordCall('socialEvents', 'logPurchase', value, currency, parameters);
