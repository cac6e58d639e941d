/*
 * Passes haptic feedback on to the platform, as a medium impact unless another kind is given.
 */
import { playHaptic } from '../../platform/device/haptics';

export type HapticKind = 'impactLight' | 'impactMedium' | 'notificationError' | 'selection';

export const triggerHapticFeedback = (kind: HapticKind = 'impactMedium') => playHaptic(kind);
