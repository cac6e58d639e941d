/*
 * Toast messages confirming that a Qantas Frequent Flyer link was added or removed.
 */
import type { LocaleTable } from '../LocaleTable';

export const linkedAccounts: LocaleTable = {
  toast: {
    addFlyerDetailSuccess: 'Your Qantas Frequent Flyer has been linked',
    removeFlyerDetailSuccess: 'Your Qantas Frequent Flyer has been removed',
  },
};
