/*
 * Holds the single English heading shown for partner offers.
 */
import type { LocaleTable } from '../LocaleTable';

export const postCheckoutAds: LocaleTable = {
  title: "You've unlocked partner offers",
};
