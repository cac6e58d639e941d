import { getLocales } from 'expo-localization';
import { Settings } from 'react-native';

import { isIOS } from '#/core/helpers/platform';

/** Language tags as "fr-CA", most preferred first. */
export const getDeviceLanguages = (): string[] =>
  (isIOS ? (Settings.get('AppleLanguages') as string[] | undefined) : undefined) ??
  getLocales().map(({ languageTag }) => languageTag);
