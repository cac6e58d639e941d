import { Platform } from 'react-native';

import { getSystemName } from '#/platform/device/system';

export { isIPad } from '#/platform/device/system';

/** Also true in a browser that plays an iPhone. Ask this, never `Platform.OS`. */
export const isIOS = getSystemName() === 'ios';

/** Where the platform is neither iOS nor Android, the app behaves as on Android. */
export const isAndroid = !isIOS;

export const isWeb = Platform.OS === 'web';

/** As the back-ends and the analytics services know it. */
export const platformName = isIOS ? 'ios' : 'android';

/** Followed by " Pay", it names the platform's own wallet. */
export const getFriendlyPlatformName = () => (isIOS ? 'Apple' : 'Google');

export const isAndroidApiLevelOrHigher = (level: number) =>
  isAndroid && (isWeb || Number(Platform.Version) >= level);
