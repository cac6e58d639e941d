/*
 * Holds Canadian French labels for ads and their sound controls.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In daysLeft the no-break space keeps number and unit together: days = 3 gives "3 j".
 */
export const ads: LocaleTable = {
  advertisement: 'Publicité',
  mute: 'Couper le son',
  unmute: 'Activer le son',
  shoppingBag: 'Magasiner ces produits',
  daysLeft: '{{days}}\u00a0j',
};
