/*
 * Supplies the Spanish wording for paying in a shop with a barcode or QR code: choosing a card,
 * estimating payments, creating the code, showing it at the till and reading the result. Errors
 * sit under reducer.errors, keyed by failed operation and then by reason. The depth varies: most
 * reasons lead straight to a sentence, but some lead to a further object, so a reader of this
 * table can't assume a string at a fixed level. Some labels are sentence fragments meant to be
 * joined with other text.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Edge spaces are part of the text in expiresIn, orScanQR, header.default.spend and
 * withMerchantName: "Gasta " plus "hasta" gives "Gasta hasta", and trimming would fuse the words.
 * The authorise slot follows "puedes", so it needs an infinitive, and repayment gets an added s,
 * so it needs a singular such as "pago". Numeric keys in TOKENIZE_CARD_FAILURE become strings in
 * JavaScript, so 41 and '41' both find the insufficient-balance text. In
 * PRE_APPROVAL_FLOW_FAILURE, defaultError is an object holding a phone number that
 * chargeback_pending also spells out; change both together. Text bodyNPUF says nothing is due
 * today, while bodyPUF needs a date.
 */
export const preApprovals: LocaleTable = {
  qrCode: 'Código QR',
  inStoreToolTip: {
    title: 'Cuando vayas a pagar en tienda',
    body: 'Aquí puedes {{authorise}} la tarjeta {{appName}}. Después, acerca el móvil al lector.',
  },
  applePayToolTip: {
    body: 'Cambia tu forma de pago para usar Apple\u00a0Pay en tus {{repayment}}s.',
  },
  cardInfo: {
    addCard: 'Añadir una tarjeta',
    addNow: 'Añadir ahora',
    changeCard: 'Cambiar tarjeta',
    paymentMethod: 'Forma de pago',
    expiry: 'Caducidad',
    expiration: 'Caducidad',
  },
  calculatorModal: {
    back: 'Volver',
    header: 'Calculadora de pagos',
    payment: '¿Cuánto vas a gastar?',
    paymentSchedule: 'Calendario de pagos',
    noPaymentUpFront: 'Hoy no pagas nada',
    paymentUpFront: 'El primer pago vence hoy',
  },
  paymentInfo: {
    addCard: 'Añade una tarjeta para tus pagos',
    applePay: 'Apple Pay',
    noPaymentDetails: 'No hay datos de pago',
  },
  reducer: {
    errors: {
      PRE_APPROVAL_FLOW_FAILURE: {
        chargeback_pending:
          'Por seguridad, hemos suspendido tu cuenta. Para recuperar el acceso, llama a Atención al cliente de {{appName}} al 020 7946 0123.',
        defaultError: {
          phoneNumber: '020 7946 0123',
        },
      },
      CANCEL_PRE_APPROVAL_FAILURE: {
        invalid_pre_approval_status: 'Lo sentimos, no hemos podido cancelar esta preaprobación',
        not_found: 'Lo sentimos, no hemos podido cancelar esta preaprobación',
        defaultError: 'Lo sentimos, no hemos podido procesar tu preaprobación',
      },
      TOKENIZE_CARD_FAILURE: {
        2: 'Lo sentimos, ha habido un problema. Inténtalo de nuevo.',
        21: 'Parece que tus datos de pago no son correctos.',
        22: 'Esta tarjeta ya está en otra cuenta de {{appName}}. Elimínala de esa cuenta e inténtalo de nuevo.',
        23: 'Has intentado añadir esta tarjeta demasiadas veces.',
        41: 'Esta tarjeta no tiene saldo suficiente.',
        61: 'Lo sentimos, no se ha aceptado tu forma de pago. Prueba con otra forma de pago.',
        unsupported_card_issuer_bank:
          'Capital One no permite usar sus tarjetas de crédito para los pagos de {{appName}}. Usa otra forma de pago.',
        unable_to_process_order: 'No podemos añadir esta tarjeta a tu cuenta.',
        add_payment_active_card_limit_exceeded:
          'No podemos añadir esta tarjeta porque has llegado al número máximo de tarjetas.\n\nElimina una de las que tienes e inténtalo de nuevo.',
        add_payment_inactive_card_limit_exceeded:
          'No podemos añadir esta tarjeta porque has llegado al número máximo de tarjetas.',
        timeout_error:
          'Parece que ahora mismo no se puede añadir la tarjeta. Comprueba tu conexión a internet e inténtalo de nuevo.',
        defaultError: 'Lo sentimos, ha habido un problema con tu tarjeta.',
        label: 'Actualizar ahora',
      },
      'lumoracard/GET_LUMORA_CARD/FAILURE': {
        default:
          'No hemos podido cargar los datos de la tarjeta {{appName}}. Inténtalo de nuevo más tarde.',
      },
      EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
        message: {
          default: '¡Vaya! La operación ha fallado. Cambia la forma de pago e inténtalo de nuevo.',
          prepaid:
            'No se pueden pagar las cuotas con tarjetas de prepago. Cambia la forma de pago e inténtalo de nuevo.',
          lumora:
            'No se pueden pagar las cuotas con la tarjeta {{appName}}. Cambia la forma de pago e inténtalo de nuevo.',
        },
        label: 'Actualizar ahora',
      },
    },
  },
  barCode: {
    dueOn: 'Vence el {{date}}',
    dueToday: 'Vence hoy',
    expiresIn: 'Caduca en ',
  },
  button: {
    calculatePayments: 'Calcular pagos',
    chooseCard: 'Elegir tarjeta',
    createBarcode: 'Crear código de barras',
    loading: 'Cargando...',
    orScanQR: 'O escanea el código QR ',
    refreshBarcode: 'Renovar código de barras',
  },
  buttons: {
    chooseACard: 'Elige una tarjeta',
    chooseAPaymentMethod: 'Elige una forma de pago',
  },
  container: {
    confirmWith: 'Confirmar con {{appName}}',
    firstPaymentOn: 'Primer pago el {{date}}',
    firstPaymentToday: 'Primer pago hoy',
    header: 'MI CÓDIGO EN TIENDA',
  },
  cvvEntry: {
    alert: {
      cvvRequired: 'Falta el código de seguridad',
      enterSelectedBelow: 'Introduce el código de seguridad de la tarjeta elegida aquí abajo.',
    },
    continue: 'Continuar',
    pleaseEnterCvv: 'INTRODUCE EL CVV DE LA TARJETA',
  },
  header: {
    noPreApproval: 'Aún no tienes ningún código para pagar en tienda',
    default: {
      spend: 'Gasta ',
      upTo: 'hasta',
    },
    status: {
      cancelled: 'Este código se ha cancelado',
      default: 'Enseña este código en caja',
      used: 'Este código ya se ha usado',
    },
    loading: 'Cargando...',
  },
  inStoreHiw: {
    continue: 'Continuar',
    next: 'Siguiente',
    step1Title: 'Crea tu código',
    step1Text: 'Crea un código de barras en la app cuando vayas a pagar.',
    step2Title: 'Enséñalo en caja',
    step2Text: 'En caja escanean tu código y tu compra se divide en 3 pagos.',
  },
  link: {
    scan: 'Escanear el código QR',
    create: 'Crear un código de barras',
  },
  redemptionFailureModal: {
    body: 'Tu compra no se ha completado. Crea un código nuevo e inténtalo otra vez.',
    title: 'Algo ha salido mal',
    reason: {
      CARD_NOT_ENABLED: {
        title: 'Las tarjetas {{cardBrand}} no se pueden usar en tienda',
        body: 'Elige otra tarjeta e inténtalo de nuevo.',
        ctaTitle: 'Elegir otra tarjeta',
      },
    },
  },
  redemptionSuccessModal: {
    bodyNPUF:
      'Tu compra de {{orderAmount}} en {{merchantName}} se ha completado. Hoy no pagas nada.',
    bodyPUF:
      'Tu compra de {{orderAmount}} en {{merchantName}} se ha completado. Tu próximo pago vence el {{date}}.',
    ctaTitle: 'Ver pedido',
    forOrderAmount: 'por {{orderAmount}}',
    title: '¡Hecho!',
    withMerchantName: ' en {{merchantName}}',
  },
};
