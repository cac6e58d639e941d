import { Platform } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';

import { playsIPhone, readPhoneChoice } from './phoneChoice.web';

export const hasNotch = (): boolean => playsIPhone() && !readPhoneChoice().small;

export const getStatusBarHeight = (): number => {
  // Tests draw no status bar.
  if (Platform.OS !== 'web') return 0;
  if (!playsIPhone()) return 24;
  return hasNotch() ? 47 : 20;
};

/** Android's buttons stand below the app's window; an iPhone's home indicator lies over it. */
export const getInsets = () => ({
  top: getStatusBarHeight(),
  bottom: hasNotch() ? 34 : 0,
  left: 0,
  right: 0,
});

export const getInitialMetrics = (): Metrics | null =>
  Platform.OS === 'web'
    ? { insets: getInsets(), frame: { x: 0, y: 0, width: innerWidth, height: innerHeight } }
    : null;
