import { Image, View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { platformName } from '#/core/helpers/platform';
import { I18n } from '#/core/i18n/I18n';
import { getLocalisedImage } from '#/core/images/getLocalisedImage';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { HERO_HEIGHT } from '../../HeroPage';
import gpcHero from '../images/gpcHero.png';
import gpcHeroAu from '../images/gpcHeroAu.png';

const PLATFORMS = ['ios', 'android'];

const pictures = {
  gpcHero: [
    { image: gpcHero, platform: PLATFORMS, locale: ['en-US', 'en-CA', 'en-NZ', 'en-GB'] },
    { image: gpcHeroAu, platform: PLATFORMS, locale: ['en-AU'] },
  ],
};

/** None where the program speaks another language. */
const getHeroPicture = (countryCode: CountryCode) =>
  getLocalisedImage({
    identifier: 'gpcHero',
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    selection: pictures,
  })?.image;

export const ChallengeHero = () => {
  const picture = getHeroPicture(useAppSelector(getCountryCode));
  return (
    <View style={{ height: HERO_HEIGHT }}>
      {picture ? <Image source={picture} style={[s.w_100, s.h_100]} /> : null}
    </View>
  );
};
