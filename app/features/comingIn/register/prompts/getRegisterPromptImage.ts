import type { CountryCode } from '#/core/constants/regions';
import { platformName } from '#/core/helpers/platform';
import { I18n } from '#/core/i18n/I18n';
import { getLocalisedImage } from '#/core/images/getLocalisedImage';
import lumoraEnglish from './images/notificationLumora.png';
import lumoraFrench from './images/notificationLumoraFrench.png';
import varnelEnglish from './images/notificationVarnel.png';

const images = {
  notificationPhone: [
    { image: lumoraEnglish, locale: ['en-AU', 'en-NZ', 'en-US', 'en-CA'] },
    { image: lumoraFrench, locale: ['fr-CA'] },
    { image: varnelEnglish, locale: ['en-GB', 'it-IT', 'es-ES'] },
  ],
};

export const getRegisterPromptImage = (identifier: keyof typeof images, countryCode: CountryCode) =>
  getLocalisedImage({
    identifier,
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    selection: images,
  });
