import { lazy, useCallback, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getEnableConfetti } from '#/core/featureFlags/selectors';
import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { getStatusBarOffset } from '#/core/helpers/screen';
import { TAB_BAR_HEIGHT } from '#/core/navigation/tabBarHeight';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getIsAuthenticated, getIsFetchingAuth } from '#/features/comingIn/auth/selectors';
import type { LottieHandle } from '#/platform/views/lottie.types';
import { LMSuspense } from '../containers/LMSuspense';
import { LMToast } from './LMToast';
import { getIsTabShown, getToasts } from './selectors';

const Confetti = lazy(() => import('./Confetti'));

const GAP = 8;
const above: ViewStyle = { left: 0, right: 0, zIndex: 10 };

/** Shows the toasts over every screen. The app has one of these. */
export const LMToastContainer = () => {
  const toasts = useAppSelector(getToasts);
  const isTabShown = useAppSelector(getIsTabShown);
  const isConfettiEnabled = useAppSelector(getEnableConfetti);
  const isAuthenticated = useAppSelector(getIsAuthenticated);
  const isFetchingAuth = useAppSelector(getIsFetchingAuth);
  const insets = useSafeAreaInsets();
  const confetti = useRef<LottieHandle>(null);

  const playConfetti = useCallback(() => {
    confetti.current?.play();
    triggerHapticFeedback('impactLight');
  }, []);

  if (!isAuthenticated || isFetchingAuth) return null;

  const topToasts = toasts.filter(({ postion }) => postion === 'TOP');
  const bottomToasts = toasts.filter(({ postion }) => postion === 'BOTTOM');
  const bottom = isTabShown ? TAB_BAR_HEIGHT + 10 : insets.bottom + sizes.pa2;
  return (
    <>
      {isConfettiEnabled ? (
        <LMSuspense>
          <Confetti ref={confetti} />
        </LMSuspense>
      ) : null}
      {topToasts.length > 0 ? (
        <View pointerEvents="box-none" style={[s.absolute, above, { top: getStatusBarOffset() }]}>
          {topToasts.map(toast => (
            <View key={toast.id} pointerEvents="box-none" style={{ marginBottom: GAP }}>
              <LMToast toast={toast} playConfetti={playConfetti} />
            </View>
          ))}
        </View>
      ) : null}
      {bottomToasts.length > 0 ? (
        <View pointerEvents="box-none" style={[s.absolute, s.flx_col_reverse, above, { bottom }]}>
          {bottomToasts.map(toast => (
            <View key={toast.id} pointerEvents="box-none" style={{ marginTop: GAP }}>
              <LMToast toast={toast} playConfetti={playConfetti} />
            </View>
          ))}
        </View>
      ) : null}
    </>
  );
};
