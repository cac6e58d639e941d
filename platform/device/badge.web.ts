import { recordCall } from '../measuring/calls.web';

export const setAppIconBadge = (count: number) => recordCall('badge', 'setBadgeCount', count);
