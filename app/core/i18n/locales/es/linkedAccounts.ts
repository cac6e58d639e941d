/*
 * Spanish confirmations for linking and removing a frequent flyer account, one per outcome.
 */
import type { LocaleTable } from '../LocaleTable';

export const linkedAccounts: LocaleTable = {
  toast: {
    addFlyerDetailSuccess: 'Has vinculado tu cuenta Qantas Frequent Flyer',
    removeFlyerDetailSuccess: 'Has eliminado tu cuenta Qantas Frequent Flyer',
  },
};
