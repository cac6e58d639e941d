import { playHaptic } from '#/platform/device/haptics';

type HapticKind = 'impactLight' | 'impactMedium' | 'notificationError' | 'selection';

export const triggerHapticFeedback = (kind: HapticKind = 'impactMedium') => playHaptic(kind);
