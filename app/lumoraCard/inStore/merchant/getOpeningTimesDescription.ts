/*
 * Puts a store's opening state and its next change today into one line.
 */
import { t } from '../../../i18n/I18n';
import { formatGoogleOpenPeriods } from '../../../locations/formatGoogleOpenPeriods';
import type { OpenPeriod } from '../../../locations/types';

/** "Open • Closes 5:00 PM". A period counts for the day on which it closes. */
export const getOpeningTimesDescription = (
  openNow: boolean | null | undefined,
  openPeriods?: OpenPeriod[] | null,
) => {
  // Local to the device, from 0 for Sunday to 6 for Saturday.
  const weekday = new Date().getDay();
  const today = formatGoogleOpenPeriods(openPeriods ?? [], true).find(({ day }) => day === weekday);
  const [status, change, time] = openNow
    ? [t('POS.card.inStore.merchant.open'), t('POS.card.inStore.merchant.closes'), today?.close]
    : [t('POS.card.inStore.merchant.closed'), t('POS.card.inStore.merchant.opens'), today?.open];
  // Without a period for today only the status is left, such as "Closed". A null openNow reads as
  // closed too.
  return time ? `${status} • ${change} ${time}` : status;
};
