import { recordCall } from '../measuring/calls.web';
import { readPosition } from './phoneLocation.web';

export const locationTracking = {
  setUserId: (id: string) => recordCall('locationTracking', 'setUserId', id),
  start: (options: Record<string, unknown>) => recordCall('locationTracking', 'start', options),
  stop: () => recordCall('locationTracking', 'stop'),
  trackOnce: async (options: { beacons: boolean }) => {
    recordCall('locationTracking', 'trackOnce', options);
    return readPosition();
  },
};
