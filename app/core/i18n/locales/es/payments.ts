/*
 * Supplies the Spanish wording for managing payment methods: adding, choosing, preferring and
 * removing them, and reporting cards as lost or stolen. Entries are grouped by screen or dialog,
 * so the same short label may occur in several groups and can be changed in one without touching
 * the others. Toast texts report the outcome of preferring or removing a method, with one shared
 * failure message. Several texts promise specific behaviour, such as a payment delay, and have to
 * stay in step with what the app really does.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * In reportCard, confirmBody says active payments move to another card, while confirmBodyForAll
 * has no card left to move them to, so it announces a two-week delay and a block on buying. The
 * matching allSetBodyAll therefore needs a dueDate, and allSetBodyOne needs brand and
 * truncatedNumber. Removal can be refused for two separate reasons: removePaymentFailure covers a
 * method tied to an unfinished order, and removePaymentFailureCard covers accounts with linked
 * bank accounts that must keep at least one card. Keys ending in -alt say "cuenta bancaria" where
 * the plain key says "cuenta corriente"; keep each pair aligned.
 */
export const payments: LocaleTable = {
  container: {
    continue: 'Continuar',
    clientSideValidation: 'Comprueba el código de seguridad de la tarjeta elegida.',
    wait: 'Un momento...',
    confirm: 'Confirmar',
    submitPayment: 'Enviar pago',
    issueText:
      'Este dispositivo no es compatible con Apple Pay. Elige otra forma de pago, si la tienes, o usa un dispositivo compatible.',
    showAllCards: 'Ver todas las tarjetas',
    paymentMethodsTab: 'Formas de pago',
    newCardTab: 'Tarjeta nueva',
    newCardTabNew: 'Nueva forma de pago',
    addPaymentMethod: 'Añadir esta forma de pago',
    changePaymentMethod: 'Cambiar la forma de pago',
    upcomingPayments: 'Para los próximos pagos de este pedido.',
    or: 'o',
    addBankAccount: 'Añadir una cuenta corriente',
    'addBankAccount-alt': 'Añadir una cuenta bancaria',
    onlyDebitAccepted: 'Este tipo de pedido solo se puede pagar con tarjeta de débito.',
  },
  reportCard: {
    remove: 'Eliminar',
    oneCard: '{{brand}} •••• {{truncatedNumber}} robada',
    multipleCards: 'Eliminar tarjetas',
    allCards: 'Eliminar todas tus tarjetas',
    error: 'Lo sentimos, ha habido un problema al completar tu solicitud. Inténtalo de nuevo.',
    ok: 'OK',
    confirm: 'Confirmar',
    confirmBody:
      'Eliminaremos de tu cuenta las tarjetas elegidas. Los pagos activos que tengan pasarán a otra tarjeta de tu cuenta.',
    confirmBodyForAll:
      'Eliminaremos todas tus tarjetas y aplazaremos dos semanas tus pagos activos. No podrás comprar hasta que añadas una tarjeta nueva.',
    allSetBodyOne: 'Hemos eliminado {{brand}} •••• {{truncatedNumber}}',
    allSetBodyPartial: 'Hemos eliminado tus tarjetas.',
    allSetBodyAll:
      'Hemos eliminado todas tus formas de pago. Tu próximo pago, si no está atrasado, vence ahora el {{dueDate}}.',
    selectCards: 'Elige las tarjetas',
    failedHeader: 'No hemos podido procesar tu solicitud',
    failedBody: 'Solo puedes pedir la cancelación de tarjetas una vez al año.',
  },
  list: {
    profile: 'Perfil',
    footer: 'Añadir forma de pago',
    footer2: 'Avisar de pérdida o robo',
    noPaymentMethods: 'Todavía no tienes ninguna forma de pago.',
    addPaymentMethod: 'Añadir forma de pago',
    noPaymentMethodsV2:
      'Ahora mismo no tienes formas de pago activas. Añade una tarjeta de débito o crédito para empezar.',
    bankAccountNote:
      'Cuando hayas añadido una tarjeta, también podrás vincular cuentas corrientes como forma de pago.',
    done: 'LISTO',
    edit: 'EDITAR',
  },
  selectedMethod: {
    title: 'Tarjeta guardada',
  },
  methodSelect: {
    title: 'Elige una forma de pago',
    addBank: 'Cuenta corriente',
    'addBank-alt': 'Cuenta bancaria',
    addCard: 'Tarjeta de débito o crédito',
  },
  preferredSelect: {
    title: '¿Quieres que sea tu forma de pago preferida?',
    'description-1': 'Será la forma de pago preferida para todos tus próximos pedidos.',
    'description-2': 'Ten en cuenta que la forma de pago de los pedidos que ya tienes no cambiará.',
    cta: 'Sí, usar como preferida',
  },
  removePaymentSheet: {
    title: 'Eliminar {{paymentMethod}}',
    description:
      'Ya no podrás usar esta forma de pago en tus compras con {{appName}}. Puedes volver a añadirla cuando quieras.',
    cta: 'Eliminar',
  },
  removePaymentFailure: {
    title: 'No se puede eliminar la forma de pago',
    description:
      'Esta forma de pago está vinculada a un pedido que aún no has terminado de pagar. Podrás eliminarla cuando lo completes.',
    cta: 'Cerrar',
  },
  removePaymentFailureCard: {
    title: 'Necesitas al menos 1\u00a0tarjeta de débito o crédito',
    description:
      'Las cuentas de {{appName}} con cuentas corrientes vinculadas necesitan al menos 1\u00a0tarjeta de débito o crédito. Añade otra antes de eliminar esta.',
    cta: 'Añadir tarjeta de débito o crédito',
  },
  toast: {
    'preferred-success': 'Tu forma de pago preferida es ahora {{paymentMethod}}',
    failed:
      'Lo sentimos, ahora mismo no podemos completar esta solicitud. Inténtalo de nuevo más tarde.',
    'remove-success': 'Has eliminado {{paymentMethod}}',
  },
};
