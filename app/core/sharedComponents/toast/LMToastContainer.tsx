import { lazy, type ReactNode, useCallback, useRef, useState } from 'react';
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
import { ToastRoom } from '../containers/LMKeyboardAvoidingView';
import { LMSuspense } from '../containers/LMSuspense';
import { LMToast } from './LMToast';
import { getIsTabShown, getToasts } from './selectors';
import type { ToastMessage } from './types';

const Confetti = lazy(() => import('./Confetti'));

const GAP = 8;
const above: ViewStyle = { left: 0, right: 0, zIndex: 10 };

type Edge = ToastMessage['postion'];

/** Shows the toasts over the app. One that stays takes its room from the screens: it may ask for a button that it would cover. */
export const LMToastContainer = ({ children }: { children?: ReactNode }) => {
  const queue = useAppSelector(getToasts);
  const isTabShown = useAppSelector(getIsTabShown);
  const isConfettiEnabled = useAppSelector(getEnableConfetti);
  const isAuthenticated = useAppSelector(getIsAuthenticated);
  const isFetchingAuth = useAppSelector(getIsFetchingAuth);
  const insets = useSafeAreaInsets();
  const confetti = useRef<LottieHandle>(null);
  const [heights, setHeights] = useState({ TOP: 0, BOTTOM: 0 });

  const playConfetti = useCallback(() => {
    confetti.current?.play();
    triggerHapticFeedback('impactLight');
  }, []);

  const isReady = isAuthenticated && !isFetchingAuth;
  const news = isTabShown ? queue.findLast(({ isNews }) => isNews) : undefined;
  const toasts = isReady ? queue.filter(toast => !toast.isNews || toast === news) : [];
  const stays = (edge: Edge) =>
    toasts.some(({ postion, duration }) => postion === edge && duration === 'INDEFINITE');
  const paddingTop = stays('TOP') ? heights.TOP : 0;
  const paddingBottom = stays('BOTTOM') ? heights.BOTTOM : 0;
  const isOverTabs = isTabShown && !stays('BOTTOM');
  const places: Record<Edge, ViewStyle> = {
    TOP: { top: getStatusBarOffset() },
    BOTTOM: {
      bottom: insets.bottom + (isOverTabs ? TAB_BAR_HEIGHT + 10 : sizes.pa2),
      flexDirection: 'column-reverse',
    },
  };
  const renderToasts = (edge: Edge) => {
    const shown = toasts.filter(({ postion }) => postion === edge);
    if (shown.length === 0) return null;
    return (
      <View
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) =>
          setHeights(known => ({ ...known, [edge]: nativeEvent.layout.height }))
        }
        style={[s.absolute, above, places[edge], { gap: GAP }]}
      >
        {shown.map(toast => (
          <LMToast key={toast.id} toast={toast} playConfetti={playConfetti} />
        ))}
      </View>
    );
  };
  return (
    <>
      <View style={[s.flx_i, s.bg_white, { paddingTop, paddingBottom }]}>
        <ToastRoom value={paddingTop}>{children}</ToastRoom>
      </View>
      {isReady && isConfettiEnabled ? (
        <LMSuspense>
          <Confetti ref={confetti} />
        </LMSuspense>
      ) : null}
      {renderToasts('TOP')}
      {renderToasts('BOTTOM')}
    </>
  );
};
