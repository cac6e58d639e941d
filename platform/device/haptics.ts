import { trigger } from 'react-native-haptic-feedback';

export const playHaptic = (
  kind: 'impactLight' | 'impactMedium' | 'notificationError' | 'selection',
) => trigger(kind, { enableVibrateFallback: false, ignoreAndroidSystemSettings: false });
