/*
 * Supplies English labels for adverts; daysLeft given days 3 reads '3d'.
 */
import type { LocaleTable } from '../LocaleTable';

export const ads: LocaleTable = {
  advertisement: 'Advertisement',
  mute: 'Turn the sound off',
  unmute: 'Turn the sound on',
  shoppingBag: 'Shop these products',
  daysLeft: '{{days}}d',
};
