import type { LocaleTable } from '../LocaleTable';

export const cards: LocaleTable = {
  achPaymentDisableLabel:
    'Hemos desactivado las formas de pago que no se pueden usar con la tarjeta {{appName}}.',
  applePayPaymentSheetAuth: 'AUTORIZACIÓN PARA 3 PAGOS.',
  applePayPaymentSheetPay: 'PAGAR A {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}\u00a0PAGOS DE',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (PRÓXIMO PAGO EL {{dueDate}})',
  learnApplePayLink: 'Más información sobre Apple\u00a0Pay',
  learnApplePayHeader: 'Apple Pay como forma de pago',
  learnApplePayDesc:
    'Con Apple Pay puedes usar cualquier tarjeta de tu Apple Wallet para pagar las {{repayment}}s de tus compras con {{appName}}.',
  addCard: {
    header: 'Añade una forma de pago',
    createCard: 'Guardar',
    toast: 'Has añadido {{brand}} •••• {{truncatedNumber}}',
  },
  tindlePayListItem: {
    tindlePay: 'Tindle',
    preferredLabel: 'Preferida',
    tindlePayTag: '{{tag}}',
  },
  applePayListItem: {
    applePay: 'Apple\u00a0Pay',
    preferredLabel: 'Preferida',
    disabledLabel:
      'Ten en cuenta que Apple Pay no puede ser la forma de pago vinculada a las compras en tienda.',
  },
  billingAddressForm: {
    state: 'Provincia',
    county: 'Provincia',
    street: 'Calle y número',
    streetLine2: 'Piso, puerta, etc.',
    addressLine2: 'Piso, puerta, etc.',
    city: 'Ciudad',
    suburb: 'Localidad',
    postcode: 'Código postal',
    zipcode: 'Código postal',
  },
  billingAddressContainer: {
    header: 'Cambia la dirección de facturación',
    buttonUpdate: 'Continuar',
  },
  cardForm: {
    handleScanCard: {
      title: 'Necesitamos la cámara',
      message: 'Para escanear tu tarjeta necesitamos acceso a la cámara.',
      button: 'OK',
    },
    readCard: {
      error: 'Falta el número de la tarjeta',
    },
    nameDidChange: {
      error: 'Hay demasiados números en el nombre',
    },
    cardNumber: 'Número de tarjeta',
    scanCard: 'Escanear tarjeta',
    cardHolderName: 'Nombre en la tarjeta',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Dirección de facturación',
    txtChange: 'Cambiar',
    preferred: 'Usar como mi forma de pago preferida',
    submit: 'Enviar',
    expiry: 'Fecha de caducidad',
  },
  cardListItem: {
    cardDelete: 'Eliminar',
    cardInteraction: {
      preferred: 'Preferida',
      preferredCard: 'Tarjeta preferida',
    },
    cardCvv: 'CÓDIGO DE SEGURIDAD:',
  },
  threeDS: {
    verifyingTitle: 'Verificando...',
    verifyingText1: 'Estamos verificando los datos de tu tarjeta.',
    verifyingText2: 'No cierres esta pantalla.',
    initFailed:
      'Lo sentimos, ahora mismo no podemos completar esta solicitud. Inténtalo de nuevo más tarde.',
    authenticationCancelled:
      'Autenticación cancelada. Inténtalo de nuevo, añade otra forma de pago o contacta con tu banco.',
    authenticationFailed:
      'La autenticación ha fallado. Añade otra forma de pago o contacta con tu banco.',
    cancel: 'Cancelar la verificación',
  },
  errors: {
    START_CARD_ADD_FAILURE: {
      timeout_error:
        'Parece que ahora mismo no se puede añadir la tarjeta. Comprueba tu conexión a internet e inténtalo de nuevo.',
      duplicate_card: 'Esta tarjeta ya está en tu cuenta.',
      defaultError: 'Lo sentimos, ha habido un problema con tu tarjeta.',
    },
    TOKENIZE_CARD_FAILURE: {
      card_expiry:
        'Esta tarjeta ha caducado o está a punto de caducar. Elige otra o añade una nueva.',
      unsupported_card_issuer: 'No aceptamos este tipo de tarjeta.',
      defaultError: 'Lo sentimos, ha habido un problema con tu tarjeta.',
    },
    COMPLETE_CARD_ADD_FAILURE: {
      card_expiry:
        'Esta tarjeta ha caducado o está a punto de caducar. Elige otra o añade una nueva.',
      unsupported_card_issuer: 'No aceptamos este tipo de tarjeta.',
      too_many_requests: 'Demasiados intentos, vuelve a probar en un minuto',
      unsupported_card_issuer_bank:
        'Capital One no permite usar sus tarjetas de crédito para los pagos de {{appName}}. Usa otra forma de pago.',
      defaultError: 'Vaya, algo ha salido mal con tu pago. Inténtalo de nuevo.',
    },
    DELETE_CARD_FAILURE: {
      precondition_failed:
        'No se puede eliminar tu tarjeta porque está vinculada a pedidos que aún estás pagando',
      defaultError: 'Lo sentimos, no hemos podido procesar tu solicitud',
    },
  },
  cardValidators: {
    validateCardNumber: {
      empty: 'Introduce el número de la tarjeta',
      invalid: 'El número de la tarjeta no es válido',
    },
    validateCardName: {
      empty: 'Introduce el nombre que aparece en la tarjeta',
      invalid: 'El nombre tiene caracteres no válidos',
    },
    validateCardExpiry: {
      empty: 'Introduce la fecha de caducidad',
      invalid: 'La fecha de caducidad debe ser futura',
    },
    validateCardCvv: {
      empty: 'Introduce el código de seguridad',
      amex: 'El código de seguridad debe tener cuatro dígitos',
      default: 'El código de seguridad debe tener tres dígitos',
    },
    validateBillingAddress: {
      street: 'Introduce la calle y el número',
      city: 'Introduce la ciudad',
      postcode: 'Introduce el código postal',
      state: 'El campo “{{state}}” es obligatorio',
      invalidStreet: 'La calle y el número tienen caracteres no válidos',
      invalidStreet2: 'La segunda línea de la dirección tiene caracteres no válidos',
      invalidCity: 'La ciudad tiene caracteres no válidos',
    },
  },
  learnApplePayModal: {
    text1:
      'Con Apple Pay puedes usar cualquier tarjeta de tu Apple Wallet para pagar cada {{repayment}} de tus compras con {{appName}}.',
    text2: 'Para configurarlo, elige Apple Pay la próxima vez que hagas un pago.',
  },
  paymentContainer: {
    continue: 'Continuar',
    clientSideValidation: 'Comprueba el código de seguridad de la tarjeta elegida.',
    wait: 'Un momento...',
    confirm: 'Confirmar',
    issueText:
      'Este dispositivo no es compatible con Apple Pay. Elige otra forma de pago, si la tienes, o usa un dispositivo compatible.',
    showAllCards: 'Ver todas las tarjetas',
    paymentMethodsTab: 'Formas de pago',
    selectPaymentMethodsTab: 'Elige una forma de pago',
    newCardTab: 'Tarjeta nueva',
    newCardTabNew: 'Nueva forma de pago',
    addPaymentMethod: 'Añadir esta forma de pago',
    changePaymentMethod: 'Cambiar la forma de pago',
    upcomingPayments: 'Para los próximos pagos de este pedido.',
    paymentTitle: 'Cargaremos automáticamente cada {{repayment}} en esta tarjeta el día que venza.',
  },
  paymentList: {
    profile: 'Perfil',
    footer: 'Añadir forma de pago',
    header: 'Formas de pago',
    done: 'LISTO',
    edit: 'EDITAR',
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Introduce el número de la tarjeta',
        invalid: 'El número de la tarjeta no es válido',
      },
      cardHolderName: {
        empty: 'Introduce el nombre que aparece en la tarjeta',
        invalid: 'El nombre tiene caracteres no válidos',
      },
      expiryDate: {
        empty: 'Introduce la fecha de caducidad',
        invalid: 'La fecha de caducidad debe ser futura',
      },
      cvv: {
        empty: 'Introduce el código de seguridad',
        lengthFour: 'El código de seguridad debe tener cuatro dígitos',
        lengthThree: 'El código de seguridad debe tener tres dígitos',
      },
    },
  },
};
