import { recordCall } from './calls.web';

export const setAppIconBadge = (count: number) => recordCall('badge', 'setBadgeCount', count);
