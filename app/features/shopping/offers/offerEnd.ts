import type { Dayjs } from 'dayjs';
import { Dimensions } from 'react-native';

import { environment } from '#/core/config/environment';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';

const WINDOW_WIDTH = Dimensions.get('window').width;

const LINK_APP_BY_COUNTRY: Partial<Record<string, string>> = {
  US: 'lumora-us',
  AU: 'lumora-anz',
  NZ: 'lumora-anz',
  GB: 'varnel',
  IT: 'varnel',
  FR: 'varnel',
  ES: 'varnel',
};

/** For links that the app completes itself. Takes the name and the value as they are: neither is escaped. */
export const addOrUpdateUrlParam = async (url: string, name: string, value: string | number) => {
  if (!new RegExp(`[?&]${name}=`).test(url)) {
    return `${url}${url.includes('?') ? '&' : '?'}${name}=${value}`;
  }
  return url.replace(new RegExp(`([?&])${name}=\\w+`), (_, mark) => `${mark}${name}=${value}`);
};

export const formatOfferEnd = (end: Dayjs) =>
  dateFormatter.formatAs(end, 'MMM DD', dateFormatter.FORMAT_TYPE.MONTH_AND_DAY);

/** May hold bold markup. */
export const getTimeRemainingStringWithDate = (
  endDate: string | Date | null | undefined,
  offerType: string,
) => {
  const end = dayjs(endDate ?? '');
  if (!end.isValid()) return 'N/A';
  return end.isBefore(dayjs())
    ? t('stores.affiliateOffers.offerExpired', { date: formatOfferEnd(end) })
    : t('stores.affiliateOffers.offerExpiresIn', { offerType, remainingDays: end.fromNow(true) });
};

/** The height that a picture of these proportions has when it is as wide as the window. */
export const getDynamicHeight = (height: number, width: number) => (WINDOW_WIDTH * height) / width;

/** A link with a name of its own, which the attribution service leads into the country's app. */
export const getNamedAppLink = (name: string, countryCode: string) => {
  const app = LINK_APP_BY_COUNTRY[countryCode];
  const domain = environment.isDev ? 'test-app.link.example' : 'app.link.example';
  return app && `https://${app}.${domain}/${name}`;
};

/** Leads to the offers of the loyalty program. */
export const getAffiliateOfferShareLink = (countryCode: string) =>
  getNamedAppLink('nuvraAvailableOffers', countryCode);

/** An offer without an end counts as ended. */
export const feedOfferNotExpired = ({ offer }: Pick<FeedStoreRecord, 'offer'>) =>
  dayjs(offer?.endsAt ?? '').isAfter(dayjs().startOf('second'));
