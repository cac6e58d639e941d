import type { LocaleTable } from '../LocaleTable';

export const referral: LocaleTable = {
  termsApply: 'Voir conditions.',
};
