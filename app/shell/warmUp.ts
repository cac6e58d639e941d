import AsyncStorage from '@react-native-async-storage/async-storage';

import { HAS_LAUNCHED_BEFORE } from '../constants/storageKeys';
import { preloadTexts } from '../i18n/locale';
import { preloadScreens } from '../navigation/screens';

/** Fetches what the launch is about to need while the app is still being drawn. What fails is fetched again when it is needed. */
export const warmUp = async () => {
  preloadTexts().catch(() => {});
  const hasLaunchedBefore = await AsyncStorage.getItem(HAS_LAUNCHED_BEFORE).catch(() => null);
  preloadScreens(hasLaunchedBefore ? 'launchRoot' : 'onboarding');
};
