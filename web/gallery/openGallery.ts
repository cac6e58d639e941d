import { AppRegistry } from 'react-native';

import { setSettings } from '#/core/config/settings';
import { setLocale } from '#/core/i18n/locale';
import { setCurrentLocale } from '#/core/requests/context';
import { tachyonsSetup } from '#/core/styles/tachyons';
import { readPhoneChoice } from '#/platform/device/phoneChoice.web';
import { developmentSettings } from '../appSettings';
import { readGalleryChoice } from './choice';
import { Gallery } from './Gallery';
import { scaleFonts } from './scaleFonts';

/** Shows the component kit in place of the app. */
export const openGallery = async () => {
  const { locale, fontScale } = readGalleryChoice();
  scaleFonts(fontScale);
  setSettings(developmentSettings(readPhoneChoice(), `${window.location.origin}/`));
  tachyonsSetup();
  await setLocale(locale);
  setCurrentLocale(locale);
  AppRegistry.registerComponent('Gallery', () => Gallery);
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
};
