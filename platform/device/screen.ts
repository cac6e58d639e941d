import { StatusBar } from 'react-native';
import { hasNotch as deviceHasNotch } from 'react-native-device-info';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

export const hasNotch = (): boolean => deviceHasNotch();

/** Down to the safe area: on a phone with a notch the whole inset. */
export const getStatusBarHeight = (): number =>
  StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0;

export const getInitialMetrics = (): Metrics | null => initialWindowMetrics;
