import type { CountryCode } from '#/core/constants/regions';
import { platformName } from '#/core/helpers/platform';
import { I18n } from '#/core/i18n/I18n';
import { getLocalisedImage } from '#/core/images/getLocalisedImage';
import type { NFCPaymentMethods } from '../types';
import { cardImageTable } from './cardImageTable';

export const getLumoraCardImage = (
  identifier: keyof typeof cardImageTable,
  countryCode: CountryCode,
  tag?: NFCPaymentMethods,
  membership?: boolean,
) =>
  getLocalisedImage({
    identifier,
    countryCode,
    locale: I18n.currentLocale(),
    platform: platformName,
    tag,
    membership,
    selection: cardImageTable,
  });
