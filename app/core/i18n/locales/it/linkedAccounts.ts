/*
 * Italian confirmations that a frequent flyer account has been linked or removed.
 */
import type { LocaleTable } from '../LocaleTable';

export const linkedAccounts: LocaleTable = {
  toast: {
    addFlyerDetailSuccess: 'Il tuo account Qantas Frequent Flyer è stato collegato',
    removeFlyerDetailSuccess: 'Il tuo account Qantas Frequent Flyer è stato rimosso',
  },
};
