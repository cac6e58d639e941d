import { recordCall } from '../measuring/calls.web';

export const playHaptic = (
  kind: 'impactLight' | 'impactMedium' | 'notificationError' | 'selection',
) => recordCall('haptics', 'play', kind);
