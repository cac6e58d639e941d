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

/** Of the strip for gestures, which lies over the app. */
const getStripHeight = (): number => {
  if (!playsIPhone()) return 24;
  return hasNotch() ? 34 : 0;
};

export const getInsets = () => ({
  top: getStatusBarHeight(),
  bottom: getStripHeight(),
  left: 0,
  right: 0,
});

export const getInitialMetrics = (): Metrics | null =>
  Platform.OS === 'web'
    ? { insets: getInsets(), frame: { x: 0, y: 0, width: innerWidth, height: innerHeight } }
    : null;
