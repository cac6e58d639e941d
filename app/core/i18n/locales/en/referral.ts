/*
 * Holds the English referral banner and its terms note; {{advocatePromo}} must bring its own
 * currency sign, as in "$10".
 */
import type { LocaleTable } from '../LocaleTable';

export const referral: LocaleTable = {
  termsApply: 'Terms apply.',
  bannerText: 'Invite a friend to {{appName}} and get {{advocatePromo}} off your next purchase.',
};
