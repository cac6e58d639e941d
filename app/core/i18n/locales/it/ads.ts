/*
 * Holds Italian labels for adverts; daysLeft yields "3g" for 3 days.
 */
import type { LocaleTable } from '../LocaleTable';

export const ads: LocaleTable = {
  advertisement: 'Pubblicità',
  mute: 'Disattiva l’audio',
  unmute: 'Attiva l’audio',
  shoppingBag: 'Scopri questi prodotti',
  daysLeft: '{{days}}g',
};
