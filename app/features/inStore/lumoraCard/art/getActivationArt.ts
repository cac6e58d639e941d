import type { ImageSourcePropType } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { platformName } from '#/core/helpers/platform';
import { I18n } from '#/core/i18n/I18n';
import { cardActivateAnimation } from '#/core/icons/cardActivateAnimation';
import { cardActivateAnimationGB } from '#/core/icons/cardActivateAnimationGB';
import { getLocalisedImage } from '#/core/images/getLocalisedImage';
import type { LottieDocument } from '#/platform/views/lottie.types';
import still from '../images/varnel/en/educationCardActivate_ios.png';

const educationCardActivate = [
  { platform: ['ios'], locale: ['en-GB'], image: still },
  { locale: ['en-US', 'en-CA', 'en-NZ', 'en-AU'], image: cardActivateAnimation },
  { platform: ['android'], locale: ['en-GB'], image: cardActivateAnimationGB },
];

/** Apart from the card's pictures: the animations are heavy, and only the tutorial shows them. */
export const getActivationArt = (countryCode: CountryCode) =>
  getLocalisedImage<ImageSourcePropType | LottieDocument>({
    identifier: 'educationCardActivate',
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    selection: { educationCardActivate },
  })?.image;
