/*
 * Supplies the Spanish wording for an account home screen: spending balance, orders, carbon
 * offset, friend invitations and promotions. Names in double braces are slots that must be filled
 * before display, so their spelling has to match the values passed in. Entries split into zero,
 * one and other hold alternative sentences for a count.
 */
import type { LocaleTable } from '../LocaleTable';

export const myLumora: LocaleTable = {
  payin4AvailableToSpend: 'Pago en 3 plazos disponible para gastar',
  availableToSpend: 'Disponible para gastar',
  hello: 'Hola, {{firstName}}',
  doMore: 'Saca más partido a {{appName}}',
  header: {
    title: 'Mi {{appName}}',
  },
  orders: {
    title: 'Pedidos',
    heading: 'Total por pagar: {{totalOwed}}',
    subHeading: {
      zero: 'Tu próximo pago de <b>{{nextPayment}}</b> vence <b>hoy</b>',
      one: 'Tu próximo pago de <b>{{nextPayment}}</b> vence <b>mañana</b>',
      other: 'Tu próximo pago de <b>{{nextPayment}}</b> vence en <b>{{count}}\u00a0días</b>',
    },
    subHeadingOverdue: 'Tienes un pago atrasado',
    activeOrders: 'Activos: {{activeOrders}}',
    noActiveOrders: {
      heading: 'Total por pagar: {{totalOwed}}',
      subHeading: 'No tienes ningún pedido activo',
      cta: 'Comprar ahora',
    },
  },
  carbonOffset: {
    title: 'Compensación de carbono',
    heading: 'Compensa tus emisiones de CO₂',
    subHeading: 'Estimación actual de tus emisiones',
  },
  referFriend: {
    title: 'Invita a un amigo y llévate {{advocatePromo}} de descuento',
    description: 'Comparte tu código con tus amigos y ahorraréis todos.',
  },
  promotions: {
    title: 'Promociones',
    pill: 'Activas: {{activePromos}}',
    heading: {
      zero: 'No tienes promociones activas',
      one: 'Tienes 1\u00a0promoción activa',
      other: 'Tienes {{count}}\u00a0promociones activas',
    },
    active: {
      subHeading: 'Ver promociones activas',
    },
    none: {
      subHeading: 'Las nuevas promociones aparecerán aquí cuando estén disponibles',
      button: 'Añadir código',
    },
  },
};
