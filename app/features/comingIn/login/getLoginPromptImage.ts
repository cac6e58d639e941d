import type { CountryCode } from '#/core/constants/regions';
import { platformName } from '#/core/helpers/platform';
import { I18n } from '#/core/i18n/I18n';
import { getLocalisedImage } from '#/core/images/getLocalisedImage';
import pinCodeEnglish from './images/en/pincode.png';
import pinCodeFrench from './images/fr/pincode.png';

const images = {
  pinCodeRegisterPhone: [
    { image: pinCodeEnglish, locale: ['en-AU', 'en-NZ', 'en-US', 'en-CA', 'en-GB'] },
    { image: pinCodeFrench, locale: ['fr-CA'] },
  ],
};

export const getLoginPromptImage = (identifier: keyof typeof images, countryCode: CountryCode) =>
  getLocalisedImage({
    identifier,
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    selection: images,
  });
