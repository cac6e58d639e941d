/*
 * Picks a card picture from the image table by handing the lookup the caller's choices plus the
 * app's locale and platform. The locale is read at each call, so a picture chosen earlier doesn't
 * follow a change of language.
 */
import type { CountryCode } from '../../constants/regions';
import { platformName } from '../../helpers/platform';
import { I18n } from '../../i18n/I18n';
import { getLocalisedImage } from '../getLocalisedImage';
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
