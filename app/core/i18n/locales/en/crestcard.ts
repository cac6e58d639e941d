/*
 * Two waitlist messages, one for a successful sign-up and one for a repeated entry.
 */
import type { LocaleTable } from '../LocaleTable';

export const crestcard: LocaleTable = {
  optInSuccess: "Success! You've been added to the waitlist.",
  duplicateEntry: "Looks like you're already on the waitlist.",
};
