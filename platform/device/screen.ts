import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { hasNotch as deviceHasNotch } from 'react-native-device-info';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

interface SafeAreaModule extends TurboModule {
  getConstants: () => { initialWindowMetrics?: Metrics | null };
}

let metrics = initialWindowMetrics;

export const hasNotch = (): boolean => deviceHasNotch();

/** None as long as the phone has no window to measure. The library asks only once, which may be too early. */
export const getInitialMetrics = (): Metrics | null =>
  (metrics ??=
    TurboModuleRegistry.get<SafeAreaModule>('RNCSafeAreaContext')?.getConstants()
      .initialWindowMetrics ?? null);

/** Down to the safe area: on a phone with a notch the whole inset. */
export const getStatusBarHeight = (): number => getInitialMetrics()?.insets.top ?? 0;
