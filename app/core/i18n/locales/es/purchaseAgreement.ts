/*
 * Supplies Spanish wording explaining pre-orders, where each item is paid for once the shop has it
 * ready.
 */
import type { LocaleTable } from '../LocaleTable';

export const purchaseAgreement: LocaleTable = {
  infoHeading: 'Los pedidos anticipados',
  infoBody:
    'Es una compra con artículos que todavía no se pueden enviar. Pagarás cada artículo cuando la tienda lo tenga listo, y entonces aparecerá en tus pedidos activos.',
  depositItemLabel: 'anticipo',
};
