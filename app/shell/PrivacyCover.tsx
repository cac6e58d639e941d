import { useEffect, useSyncExternalStore } from 'react';
import { AppState, LayoutAnimation, StyleSheet, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST } from '#/features/paying/applePay/actions';
import { getIsSplashScreenEnabled } from '#/features/service/device/selectors';

const mayBeCovered = (state: RootState) =>
  getIsSplashScreenEnabled(state) && !IsLoading(state, GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST);

const onAppStateChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

const PrivacyCover = () => {
  const isActive = useSyncExternalStore(onAppStateChange, () => AppState.currentState === 'active');
  const covered = useAppSelector(mayBeCovered) && !isActive;

  useEffect(() => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }, [covered]);

  return (
    <View style={[styles.cover, covered ? styles.shown : styles.hidden]}>
      {covered && (
        <View testID="privacyCover" style={styles.logo}>
          <LumoraIcon style={styles.mark} />
        </View>
      )}
    </View>
  );
};

/** Hides the app's content on iOS while the app is not active, as in the list of open apps. */
export const SplashScreen = () => (isIOS ? <PrivacyCover /> : null);

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0 },
  shown: { width: '100%', height: '100%' },
  hidden: { width: 0, height: 0 },
  logo: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary,
  },
  mark: { width: 247, height: 218 },
});
