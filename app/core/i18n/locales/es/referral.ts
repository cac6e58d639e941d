/*
 * Supplies the Spanish banner inviting users to refer a friend, with its terms notice.
 */
import type { LocaleTable } from '../LocaleTable';

export const referral: LocaleTable = {
  termsApply: 'Sujeto a condiciones.',
  bannerText:
    'Invita a un amigo a {{appName}} y llévate {{advocatePromo}} de descuento en tu próxima compra.',
};
