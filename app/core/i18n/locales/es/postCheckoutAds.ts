/*
 * Supplies the Spanish title announcing unlocked partner offers.
 */
import type { LocaleTable } from '../LocaleTable';

export const postCheckoutAds: LocaleTable = {
  title: 'Has desbloqueado ofertas de nuestros socios',
};
