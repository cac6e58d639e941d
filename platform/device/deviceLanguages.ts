import { getLocales } from 'expo-localization';
import { Settings } from 'react-native';

import { isIOS } from '#/core/helpers/platform';

/** Language tags as "fr-CA", most preferred first. */
export const getDeviceLanguages = (): string[] =>
  (isIOS ? (Settings.get('AppleLanguages') as string[] | undefined) : undefined) ??
  // Android may add the chosen units, as in "fr-CA-u-mu-celsius".
  getLocales().map(({ languageTag }) => languageTag.split('-u-')[0]);
