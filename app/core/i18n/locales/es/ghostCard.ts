import type { LocaleTable } from '../LocaleTable';

export const ghostCard: LocaleTable = {
  shopHeaderTitle: 'Compra con {{appName}}',
  appOnlyBadge: 'Solo en la app',
  help: {
    title: 'Compra con {{appName}} en <b>{{merchantName}}</b>',
    gotItButton: 'Entendido',
    moreInformation: 'Quiero más información',
    carouselSteps: {
      1: {
        default: 'Al pagar, pulsa “Comprar ahora. Pagar más tarde”',
        amazon:
          'Al pagar, añade una forma de pago, elige crédito o débito y pulsa “Comprar ahora. Pagar más tarde”',
        target:
          'Al pagar, elige “Editar pago” para añadir una tarjeta y pulsa “Comprar ahora. Pagar más tarde”',
      },
      2: {
        default: 'Confirma el importe (sin descuentos)',
        amazon: 'Confirma el importe (sin descuentos)',
        target: 'Confirma el importe (sin descuentos)',
      },
      3: {
        default: 'Revisa el calendario de pagos y completa el pedido',
        amazon: 'Revisa el calendario de pagos y completa el pedido',
        target: 'Revisa el calendario de pagos y completa el pedido',
      },
    },
    moreInfoSteps: {
      1: {
        title: {
          default: 'Pulsa “Comprar ahora. Pagar más tarde”',
          amazon: 'Pulsa “Comprar ahora. Pagar más tarde”',
          target: 'Pulsa “Comprar ahora. Pagar más tarde”',
        },
        description: {
          default:
            'Al pagar, elige tarjeta de crédito o débito como forma de pago y pulsa <b>“Comprar ahora. Pagar más tarde”</b>.',
          amazon:
            '<ul><li>Al pagar, pulsa <b>“Añadir una forma de pago”</b></li><li>Elige <b>“Añadir una tarjeta de crédito o débito”</b></li><li>Pulsa <b>“Comprar ahora. Pagar más tarde”</b></li></ul>',
          target:
            '<ul><li>Al pagar, pulsa <b>“Editar pago”</b></li><li>Elige <b>“Añadir tarjeta de pago”</b></li><li>Pulsa <b>“Comprar ahora. Pagar más tarde”</b></li></ul>',
        },
      },
      2: {
        title: {
          default: 'Confirma el importe de tu compra',
          amazon: 'Confirma el importe de tu compra',
          target: 'Confirma el importe de tu compra',
        },
        description: {
          default:
            'Comprueba que el importe cubre tu pedido con envío e impuestos, sin descuentos. Solo te cobraremos lo que gastes.',
          amazon:
            'Comprueba que el importe cubre tu pedido con envío e impuestos, sin descuentos. Solo te cobraremos lo que gastes.',
          target:
            'Comprueba que el importe cubre tu pedido con envío e impuestos, sin descuentos. Solo te cobraremos lo que gastes.',
        },
      },
      3: {
        title: {
          default: 'Completa tu pedido',
          amazon: 'Completa tu pedido',
          target: 'Completa tu pedido',
        },
        description: {
          default:
            'Revisa tu calendario de pagos y confirma. Rellenaremos los datos de pago por ti: solo te quedará hacer el pedido.',
          amazon:
            'Revisa tu calendario de pagos y confirma. Rellenaremos los datos de pago por ti: solo te quedará hacer el pedido.',
          target:
            'Revisa tu calendario de pagos y confirma. Rellenaremos los datos de pago por ti: solo te quedará hacer el pedido.',
        },
      },
    },
  },
  browser: {
    buyNowPayLaterButton: 'Comprar ahora. Pagar más tarde',
    alert: {
      close: {
        title: '¿Seguro que quieres salir de {{merchantName}}?',
        buttonOk: 'OK',
        buttonCancel: 'Cancelar',
      },
    },
    toast: {
      success: {
        title: 'Listo para usar en {{merchantName}} desde la app de {{appName}}',
        description:
          'Hemos rellenado los datos de pago de {{appName}} para este pedido. Pulsa el botón de pago de la tienda para continuar.',
        notFilled:
          'Esta página no es segura, así que no hemos rellenado tus datos de pago de {{appName}}. Los rellenaremos en la página de pago segura de la tienda.',
        otherSite:
          'Este es otro sitio web, así que no hemos rellenado tus datos de pago de {{appName}}. Para pagar aquí, pulsa “Editar” y aplica tu tarjeta.',
      },
      adjust: {
        success:
          'Hemos cambiado el importe de tu compra y ajustaremos también tu calendario de pagos. Ya puedes hacer tu pedido en {{merchantName}}.',
        warnTooLow:
          'Hemos cambiado el importe de tu compra y ajustaremos también tu calendario de pagos. Es menos que el total que hemos detectado: si {{merchantName}} te cobra más, el pedido no se aprobará.',
      },
      buyNowPayLater: {
        title: {
          amazon: 'Paga con {{appName}}',
          target: 'Paga con {{appName}}',
          default: 'Paga con {{appName}}',
        },
        description: {
          amazon:
            'Pulsa <b>“Añadir una forma de pago”</b> y elige tarjeta de crédito o débito para pagar con {{appName}}.',
          target:
            'Pulsa <b>“Editar pago”</b> y añade una tarjeta de pago para pagar con {{appName}}.',
          default:
            'Al pagar, elige tarjeta de crédito o débito y pulsa “Comprar ahora. Pagar más tarde”.',
        },
      },
      retryAttempts: {
        title:
          '¿Tienes problemas con el pago de un solo uso de {{appName}}? Avisa a nuestro equipo e inténtalo de nuevo más tarde.',
        dismiss: 'Avisar del problema',
      },
      cartNotDetected:
        'No hemos detectado qué llevas en tu cesta de {{merchantName}}. Vuelve a la página de la cesta y espera al mensaje de confirmación.',
      cartDetectedContinuePurchase: '¡Cesta detectada! Continúa con tu compra.',
      restrictedItems:
        'No podemos procesar “{{restrictedItems}}”, así que hemos cancelado tu pago de un solo uso de {{appName}}. Quita esos productos de la cesta e inténtalo de nuevo.',
      updateAmount: 'Si cambia el total de tu cesta, ajustaremos el importe de tu compra',
      dismiss: 'Vale, entendido',
    },
    editPaymentOptions: {
      heading: 'Importe de tu compra',
      detectCardAdjustment:
        'El total de tu cesta ha subido. Puede que el importe de tu compra no llegue para pagarlo.',
      suggestCardAdjustment: '¿Quieres aumentar el importe de tu compra?',
    },
    optionsButtonLabel: 'Editar',
    optionCancel: 'Cancelar mi pago de un solo uso',
    optionApply: 'Aplicar mi tarjeta de pago de un solo uso',
    optionDevAdjustAmount: '[DEV] Iniciar flujo de importe insuficiente',
    optionUpdateAmount: 'Actualizar importe',
    optionUpdateCustomAmount: 'Introducir otro importe',
    buyNowPayLaterLabel: 'Comprar ahora. Pagar más tarde con {{appName}}',
  },
  cancel: {
    title: '¿Quieres cancelar tu pago de un solo uso?',
    description:
      'Si cambias de idea o quieres subir o bajar el importe, cancela este pago y crea uno nuevo.',
    cancelButton: 'Cancelar pago de un solo uso',
    keptCard:
      'Tu pago de un solo uso en {{merchantName}} sigue activo. Si no has hecho tu pedido, puedes cancelarlo.',
    toast: {
      success: 'Hemos cancelado el pago de un solo uso.',
      error:
        'No hemos podido cancelar el pago de un solo uso. Puede que tu pedido ya se haya procesado.',
      dismiss: 'Vale, entendido',
    },
  },
  portalRedirectWebView: {
    errorTitle: 'Error',
    errorMessage: 'No se ha podido cargar',
    cancel: 'Cancelar',
    retry: 'Reintentar',
  },
  createCard: {
    heading: 'Empecemos',
    subHeading:
      'Solo te cobraremos lo que gastes. No restes los descuentos: te los reembolsaremos después.',
    availableBalance: 'Disponible para gastar: ',
    shippingAndTaxInstruction: {
      excluded: 'No olvides incluir el envío y los impuestos en este importe',
      included: 'Hemos incluido el envío y los impuestos en este importe',
    },
    continueButton: 'Continuar',
    adjustCardButton: 'Actualizar importe',
    errors: {
      amountTooHigh: {
        creditZero: 'Este importe supera lo que tienes disponible para gastar.',
        credit:
          'Este importe supera lo que tienes disponible para gastar. Reduce el importe del pedido para continuar.',
        merchant:
          'Las compras con {{appName}} en {{merchantName}} deben ser de menos de {{amount}}.',
      },
      amountTooLow:
        'Las compras con {{appName}} en {{merchantName}} deben ser de más de {{amount}}',
      emptyCartContents: 'No hemos detectado ningún producto en tu cesta.',
      unsupportedCurrency: 'La moneda de tu cesta no es válida para este pedido.',
      unsupportedPaymentType: 'Este tipo de pago no es válido para este pedido.',
      tooManyRequests:
        'Hoy has creado demasiados pagos de un solo uso. Inténtalo de nuevo más tarde.',
      restrictedItems:
        'Llevas en la cesta estos productos restringidos: “{{restrictedItems}}”. Quítalos para continuar.',
    },
  },
  adjustCard: {
    heading: 'Actualizar el importe del pedido',
  },
  insufficientAmount: {
    heading: '{{merchantName}} no ha podido cobrarte',
    subHeading:
      'Parece que el cargo final es mayor que el importe que pediste a {{appName}}. Actualiza el importe e inténtalo de nuevo.',
    amountText: 'Importe final de tu pedido',
    buttonText: 'Actualizar importe',
    toast: {
      success: 'Hemos actualizado tu pago de un solo uso de {{appName}} para {{merchantName}}.',
      error: 'No se ha podido actualizar tu pago de un solo uso de {{appName}}.',
    },
  },
  consecutiveDecline: {
    heading: 'Compra rechazada: {{merchantName}}',
    body: 'Se ha rechazado tu compra de {{authAmount}} ({{merchantName}}, {{createdDate}}). Para saber más, visita el Centro de ayuda.',
    linkText: 'Ir al Centro de ayuda',
    defaultMerchantName: 'pago de un solo uso',
  },
  zeroAuthConfirm: {
    heading: 'Pedido recibido: {{merchantName}}',
    body: 'Hay un pedido en curso ({{merchantName}}). El cargo puede tardar hasta 24\u00a0horas en aparecer en {{appName}}.',
    linkText: 'Entendido',
    defaultMerchantName: 'pago de un solo uso',
  },
  checkoutTip: {
    heading: 'Al pagar, pulsa “Comprar ahora. Pagar más tarde”',
    description: {
      amazon:
        '<ul><li>Al pagar, pulsa <b>“Añadir una forma de pago”</b></li><li>Elige <b>“Añadir una tarjeta de crédito o débito”</b></li><li>Pulsa el botón <b>“Comprar ahora. Pagar más tarde”</b> cuando se active</li></ul>',
      target:
        '<ul><li>Al pagar, pulsa <b>“Editar pago”</b></li><li>Elige <b>“Añadir tarjeta de pago”</b></li><li>Pulsa el botón <b>“Comprar ahora. Pagar más tarde”</b> cuando se active</li></ul>',
      default:
        'Al pagar, elige tarjeta de crédito o débito como forma de pago y pulsa <b>“Comprar ahora. Pagar más tarde”</b>.',
    },
    buttonText: 'Entendido',
  },
};
