import type { CountryCode } from '../../../constants/regions';
import { platformName } from '../../../helpers/platform';
import { I18n } from '../../../i18n/I18n';
import { getLocalisedImage } from '../../../lumoraCard/getLocalisedImage';
import { getDynamicHeight } from '../../../offers/offerHelpers';
import gpcHero from '../images/gpcHero.png';
import gpcHeroAu from '../images/gpcHeroAu.png';

export const gpcHeroHeight = 280;
const gpcHeroWidth = 400;

export const HERO_HEIGHT = getDynamicHeight(gpcHeroHeight, gpcHeroWidth);

const PLATFORMS = ['ios', 'android'];

const pictures = {
  gpcHero: [
    { image: gpcHero, platform: PLATFORMS, locale: ['en-US', 'en-CA', 'en-NZ', 'en-GB'] },
    { image: gpcHeroAu, platform: PLATFORMS, locale: ['en-AU'] },
  ],
};

/** None where the program speaks another language. */
export const getHeroPicture = (countryCode: CountryCode) =>
  getLocalisedImage({
    identifier: 'gpcHero',
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    selection: pictures,
  })?.image;
