import type { ImageSourcePropType } from 'react-native';

import type { LottieDocument } from '../../../platform/lottie.types';
import type { CountryCode } from '../../constants/regions';
import { platformName } from '../../helpers/platform';
import { I18n } from '../../i18n/I18n';
import { getLocalisedImage, type LocalisedImage } from '../getLocalisedImage';
import type { NFCPaymentMethods } from '../types';
import { cardImageTable } from './cardImageTable';

type Art = ImageSourcePropType | LottieDocument;

/** Only the tutorial's can be an animation. */
type ArtOf<Identifier> = Identifier extends 'educationCardActivate' ? Art : ImageSourcePropType;

export const getLumoraCardImage = <Identifier extends keyof typeof cardImageTable>(
  identifier: Identifier,
  countryCode: CountryCode,
  tag?: NFCPaymentMethods,
  membership?: boolean,
) =>
  getLocalisedImage<Art>({
    identifier,
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    tag,
    membership,
    selection: cardImageTable,
  }) as LocalisedImage<ArtOf<Identifier>> | null;
