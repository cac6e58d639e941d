import { recordCall } from './calls.web';

export const locationTracking = {
  setUserId: (id: string) => recordCall('locationTracking', 'setUserId', id),
  start: (options: Record<string, unknown>) => recordCall('locationTracking', 'start', options),
  stop: () => recordCall('locationTracking', 'stop'),
};
