import type { LocaleTable } from '../LocaleTable';

export const membership: LocaleTable = {
  card: {
    title: 'Tarjeta {{appName}} {{membershipName}}',
    description: 'Usa {{appName}} en cualquier sitio que acepte {{platform}} Pay.',
    cta: 'Unirme ahora',
  },
  signUp: {
    cancelAnytime: 'Cancela cuando quieras.',
    comingSoon: 'Muy pronto',
    getStarted: 'Empezar',
    faqs: {
      title: 'Preguntas frecuentes',
      question1: '¿Qué es la tarjeta {{appName}} {{membershipName}}?',
      question2: '¿Dónde puedo usar la tarjeta {{appName}} {{membershipName}}?',
      question3: '¿Cuánto puedo gastar con la tarjeta {{appName}} {{membershipName}}?',
      answer1:
        '<p>Es una tarjeta digital con la que pagas acercando el móvil allí donde acepten {{platform}} Pay. Cada compra se divide en 3 plazos sin intereses.</p>',
      answer2:
        '<p>En casi todas las tiendas que aceptan {{platform}} Pay.</p><p>Hay algunas restricciones, como el juego, los servicios para adultos, la venta telefónica y algunas operaciones financieras (por ejemplo, las transferencias de dinero).</p>',
      answer3:
        '<p>Lo que tienes disponible para gastar es una estimación y cambia según tus compras. Puedes verlo en la pestaña “En tienda”.</p>',
    },
  },
  creditFrozen: {
    title: 'Lo sentimos, no podemos continuar con tu solicitud',
    description: 'Tu informe de crédito de Experian está bloqueado.',
    information: {
      title: '¿Qué ha podido pasar?',
      contact: {
        title: 'Contacta con Experian',
        description:
          "Llama a Experian al <a href='#'>{{phoneNumber}}</a>, pide que desbloqueen tu informe e inténtalo de nuevo.",
      },
    },
    cta: 'Volver a la tienda',
  },
  joinNow: {
    title: 'Confirma tus datos',
    description: 'Comprueba que estos datos coinciden con tu documento de identidad.',
    birthDate: 'Fecha de nacimiento',
    address: 'Domicilio',
    terms:
      'Al continuar, aceptas que {{appName}} comunique tus datos personales a una agencia de información crediticia y a otros organismos externos para ayudar a verificar tu identidad, como exige la ley.',
    cta: 'Continuar',
    edit: 'Editar',
  },
  confirmPurchase: {
    title: 'Confirma los datos de facturación',
    description:
      'Tu tarjeta {{appName}} {{membershipName}} se renueva automáticamente cada mes. Puedes cancelarla cuando quieras. ',
    cta: 'Confirmar',
  },
  confirmation: {
    title: '¡Genial! Hemos aprobado tu solicitud',
    description: {
      card: 'Al pulsar “Continuar”, sustituiremos la tarjeta {{appName}} que tienes en tu wallet de {{platform}}.',
      noCard:
        'Pulsa “Continuar” y añade tu tarjeta {{appName}} {{membershipName}} a tu wallet de {{platform}}.',
    },
    cta: 'Continuar',
  },
  management: {
    title: 'Tarjeta {{appName}} {{membershipName}}',
    subTitle:
      'Usa la tarjeta {{appName}} {{membershipName}} para pagar con el móvil casi en cualquier sitio.',
    howItWorks: 'Cómo funciona',
    invoiceHistory: 'Historial de facturas',
    changePaymentMethod: 'Cambiar la forma de pago',
    cancel: 'Cancelar la tarjeta {{appName}} {{membershipName}}',
    renew: 'Renovar la tarjeta {{appName}} {{membershipName}}',
    renewButton: 'Renovar',
    completeSetup: {
      pendingConfirmation: {
        title: '¡Hemos aprobado tu solicitud!',
        cardSetup: {
          description:
            'Continúa para sustituir la tarjeta {{appName}} que tienes en tu wallet de {{platform}}.',
        },
        cardNotSetup: {
          description:
            'Continúa y añade tu tarjeta {{appName}} {{membershipName}} a tu wallet de {{platform}}.',
        },
        button: 'Continuar',
      },
      cardNotSetup: {
        title: 'Acerca el móvil y paga donde quieras',
        description:
          'Añade tu tarjeta {{appName}} {{membershipName}} a la wallet y empieza a comprar',
        button: 'Configurar la tarjeta',
      },
    },
    statusMessage: {
      active: 'Se renueva el {{date}} por {{price}}',
      pendingCancellation: 'La tarjeta {{appName}} {{membershipName}} termina el {{date}}',
      userCancelled: 'La tarjeta {{appName}} {{membershipName}} está cancelada',
      paymentOverdue:
        'Paga ahora lo que tienes pendiente para seguir usando la tarjeta {{appName}} {{membershipName}}',
      ctaPayNow: 'Pagar ahora',
      ctaRenew: 'Renovar',
    },
  },
  upgrade: {
    title: 'Usa {{appName}} donde quieras 🎉',
    subTitle:
      'Ya tienes tu tarjeta {{appName}} {{membershipName}}. Acerca el móvil y paga con ella donde acepten {{walletName}}.',
    button: 'Empezar a comprar',
    message: {
      title: 'Hemos sustituido la tarjeta {{appName}} de tu wallet',
      subTitle: 'Ahora pagas con la tarjeta {{appName}} {{membershipName}}',
    },
  },
  welcome: {
    title: 'Usa {{appName}} donde quieras 🎉',
    subTitle:
      'Ya tienes tu tarjeta {{appName}} {{membershipName}}. Acerca el móvil y paga con ella donde acepten {{walletName}}.',
    cardName: 'Tarjeta',
    button: 'Empezar a comprar',
  },
  invoices: {
    title: 'Facturas',
    noInvoices: 'Ahora mismo no tienes facturas.',
  },
  invoice: {
    title: 'Factura n.º {{id}}',
    subTitle: 'Factura de {{appName}} {{membershipName}}',
    status: 'Estado',
    paidOn: 'Pagada el {{date}}',
    dueOn: 'Vence el {{date}}',
    invoiceDate: 'Fecha de la factura',
    billingPeriod: 'Periodo de facturación',
    total: 'Total',
    payments: 'Pagos',
    downloadPDF: 'Descargar PDF',
  },
  cancellation: {
    title: '¿Seguro que quieres cancelar la tarjeta {{appName}} {{membershipName}}?',
    subTitle: 'A partir del {{nextDueDate}} perderás:',
    primaryCTA: 'Cancelar igualmente',
    secondaryCTA: 'Mantener ventajas',
    benefit1: 'Pagar en persona con {{appName}} casi en cualquier sitio',
    success: 'Suscripción cancelada',
  },
  cancelled: {
    title: 'Sentimos que te vayas',
    subTitle:
      'Has cancelado tu tarjeta {{appName}} {{membershipName}}, que <b>terminará el {{endDate}}.</b>',
    questions: {
      1: {
        question: '¿Puedo seguir usando {{appName}} en tienda?',
        answer:
          'Cuando termine tu periodo de facturación, el {{endDate}}, tu tarjeta {{appName}} {{membershipName}} pasará a ser una tarjeta {{appName}} normal y solo funcionará en los minoristas que aceptan {{appName}}. ',
      },
      2: {
        question: '¿Cómo puedo volver?',
        answer:
          'Puedes renovar tu tarjeta {{appName}} {{membershipName}} cuando quieras en los ajustes.',
      },
    },
    cta: 'Vale, entendido',
  },
  error: {
    generic: {
      message: 'Ha habido un error inesperado. Inténtalo de nuevo más tarde.',
      toastCTA: 'Cerrar',
    },
  },
  billingError: {
    title: 'Pago rechazado, revisa los datos de la tarjeta e inténtalo de nuevo',
    description: 'No podemos procesar tu pago con los datos de tarjeta que nos has dado.',
    information: {
      title: '¿Qué ha podido pasar?',
      cardDetails: {
        title: 'Datos de la tarjeta',
        description: 'Comprueba que la tarjeta que has usado sigue siendo válida',
      },
      sufficientFunds: {
        title: 'Saldo suficiente',
        description: 'Asegúrate de que la tarjeta tiene saldo suficiente para el pago',
      },
    },
    cta: 'Actualizar y reintentar',
  },
  billingPending: {
    title: 'Procesando tu pago...',
    description:
      'Espera mientras procesamos el pago de tu tarjeta {{appName}} {{membershipName}}. Puede tardar unos segundos...',
    loading: 'No cierres esta pantalla',
  },
  billingTimeout: {
    title: 'Seguimos procesando tu pago',
    description:
      'Estamos tardando un poco más de lo previsto en procesar tu pago. Te enviaremos una notificación cuando puedas continuar.',
    information: 'No vuelvas a intentarlo hasta que te avisemos.',
    cta: 'Volver a la tienda',
  },
  billingNotification: {
    approved: {
      text: '¡Se ha aprobado el pago de tu tarjeta {{appName}} {{membershipName}}! Pulsa “Continuar” para completar el registro.',
      label: 'Continuar',
    },
    declined: {
      text: 'Se ha rechazado el pago de tu tarjeta {{appName}} {{membershipName}}. Revisa los datos de la tarjeta e inténtalo de nuevo',
      label: 'Reintentar',
    },
  },
  ineligibleForCrestCard: {
    title:
      'Lo sentimos, no cumples los requisitos para pedir la tarjeta {{appName}} {{membershipName}}',
    hasCrestCard: {
      subtitle:
        'Puedes seguir comprando en tienda y pagar en 3 plazos, siempre sin intereses, con la tarjeta {{appName}}.',
      ctaButton: 'Vale, entendido',
    },
    noCrestCard: {
      subtitle:
        'También puedes comprar en tienda y pagar en 3 plazos, siempre sin intereses, con la tarjeta {{appName}}.',
      ctaButton: 'Más sobre la tarjeta {{appName}}',
    },
  },
};
