import AsyncStorage from '@react-native-async-storage/async-storage';

import { HAS_LAUNCHED_BEFORE } from '#/core/constants/storageKeys';
import { preloadTexts } from '#/core/i18n/locale';
import { hasDeviceCredential } from '#/features/comingIn/auth/credentialStorage';
import { preloadWayToFeed } from './navigators/preloadNext';
import { preloadScreens } from './navigators/screens';

const ignore = () => null;

const preloadFirstScreen = async () => {
  const hasLaunchedBefore = await AsyncStorage.getItem(HAS_LAUNCHED_BEFORE).catch(ignore);
  preloadScreens(hasLaunchedBefore ? 'launchRoot' : 'onboarding');
};

/** Fetches what the launch is about to need while the app is still being drawn. What fails is fetched again when it is needed. */
export const warmUp = () => {
  void preloadFirstScreen();
  // Only the first read of the keychain is slow, so this also speeds up those of the launch.
  hasDeviceCredential().then(isSignedIn => isSignedIn && preloadWayToFeed(), ignore);
  preloadTexts().catch(ignore);
};
