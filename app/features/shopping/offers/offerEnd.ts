/*
 * Turns an offer's end into a text and decides whether a feed offer is still open. The second
 * check compares with the start of the current second, so an end within this second may still
 * count as open.
 */
import type { Dayjs } from 'dayjs';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';

export const formatOfferEnd = (end: Dayjs) =>
  dateFormatter.formatAs(end, 'MMM DD', dateFormatter.FORMAT_TYPE.MONTH_AND_DAY);

/** May hold bold markup. */
export const getTimeRemainingStringWithDate = (
  endDate: string | Date | null | undefined,
  offerType: string,
) => {
  // `dayjs(undefined)` would mean now, so a missing end is replaced first and reads 'N/A'.
  const end = dayjs(endDate ?? '');
  if (!end.isValid()) return 'N/A';
  return end.isBefore(dayjs())
    ? t('stores.affiliateOffers.offerExpired', { date: formatOfferEnd(end) })
    : t('stores.affiliateOffers.offerExpiresIn', { offerType, remainingDays: end.fromNow(true) });
};

/** An offer without an end counts as ended. */
export const feedOfferNotExpired = ({ offer }: Pick<FeedStoreRecord, 'offer'>) =>
  dayjs(offer?.endsAt ?? '').isAfter(dayjs().startOf('second'));
