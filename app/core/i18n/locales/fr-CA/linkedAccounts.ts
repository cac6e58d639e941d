/*
 * Gives the French Canadian confirmations shown after a frequent-flyer account is linked or
 * removed.
 */
import type { LocaleTable } from '../LocaleTable';

export const linkedAccounts: LocaleTable = {
  toast: {
    addFlyerDetailSuccess: 'Votre compte Qantas Frequent Flyer a été lié',
    removeFlyerDetailSuccess: 'Votre compte Qantas Frequent Flyer a été retiré',
  },
};
