import { palette } from '#/core/styles/palette';

interface StatusBar {
  backgroundColor?: string;
  barStyle?: 'dark-content' | 'light-content';
}

/** Routes whose status bar isn't dark on transparent. */
export const customStatusBarSceneKeys: Partial<Record<string, StatusBar>> = {
  launchRoot: { backgroundColor: palette.primary },
  pinCodePrompt: { backgroundColor: palette.primary },
  registerForPushNotifications: { backgroundColor: palette.primary },
  cashbackOfferDetailScreen: { barStyle: 'light-content' },
};
