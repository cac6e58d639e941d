import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { formatGoogleOpenPeriods } from '#/features/inStore/locations/formatGoogleOpenPeriods';
import type { OpenPeriod } from '#/features/inStore/locations/types';

/** "Open • Closes 5:00 PM", "Ouvert • Ferme à 17:00". A period counts for the day on which it closes. */
export const getOpeningTimesDescription = (
  /** The back-end's word: the periods only tell when it changes. */
  openNow: boolean | null | undefined,
  openPeriods?: OpenPeriod[] | null,
) => {
  const weekday = new Date().getDay();
  const isTwelveHour = dayjs.locale().startsWith('en');
  const periods = formatGoogleOpenPeriods(openPeriods ?? [], isTwelveHour);
  const today = periods.find(({ day }) => day === weekday);
  const [status, change, time] = openNow
    ? [t('POS.card.inStore.merchant.open'), t('POS.card.inStore.merchant.closes'), today?.close]
    : [t('POS.card.inStore.merchant.closed'), t('POS.card.inStore.merchant.opens'), today?.open];
  return time ? `${status} • ${change} ${time}` : status;
};
