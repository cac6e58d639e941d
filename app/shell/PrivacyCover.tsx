import { useEffect, useState, useSyncExternalStore } from 'react';
import { AppState, LayoutAnimation, StyleSheet, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST } from '#/features/paying/applePay/actions';
import { getIsSplashScreenEnabled } from '#/features/service/device/selectors';

const isWalletOpen = (state: RootState) => IsLoading(state, GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST);

const onAppStateChange = (listener: () => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

const PrivacyCover = () => {
  const appState = useSyncExternalStore(onAppStateChange, () => AppState.currentState);
  const isEnabled = useAppSelector(getIsSplashScreenEnabled);
  const hasSheet = useAppSelector(isWalletOpen);
  // How the present state of the app began. The wallet's sheet tells its outcome before it leaves the screen, and the
  // app is inactive until then.
  const [began, setBegan] = useState({ appState, hasSheet });
  if (began.appState !== appState) setBegan({ appState, hasSheet });
  const isUnderSheet = hasSheet || (appState === 'inactive' && began.hasSheet);
  const covered = isEnabled && appState !== 'active' && !isUnderSheet;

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
