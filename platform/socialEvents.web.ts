import { recordCall } from './calls.web';

export const logSocialEvent = (name: string) => recordCall('socialEvents', 'logEvent', name);
