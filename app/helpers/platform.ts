import { Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';

/** Where the platform is neither iOS nor Android, the app behaves as on Android. */
export const isAndroid = !isIOS;

export const isWeb = Platform.OS === 'web';

/** As the back-ends and the analytics services know it. */
export const platformName = isIOS ? 'ios' : 'android';

export const isAndroidApiLevelOrHigher = (level: number) =>
  isAndroid && (isWeb || Number(Platform.Version) >= level);
