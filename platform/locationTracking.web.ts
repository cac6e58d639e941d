/*
 * Records tracking calls in the browser instead of sending them; only `trackOnce` does real work,
 * asking the browser for the position.
 */
import { recordCall } from './calls.web';

const FIX_TIME_LIMIT = 10_000;

export const locationTracking = {
  setUserId: (id: string) => recordCall('locationTracking', 'setUserId', id),
  start: (options: Record<string, unknown>) => recordCall('locationTracking', 'start', options),
  stop: () => recordCall('locationTracking', 'stop'),
  trackOnce: (options: { beacons: boolean }) =>
    new Promise<{ latitude: number; longitude: number }>((resolve, reject) => {
      recordCall('locationTracking', 'trackOnce', options);
      // The browser's own time limit doesn't run while it waits for the permission.
      setTimeout(() => reject(new Error('No position')), FIX_TIME_LIMIT);
      // The first outcome settles the promise: a position after ten seconds, or the timer after a
      // position, changes nothing.
      navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject);
    }),
};
