import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      hiwText:
        "Esta tarjeta es de {{appName}}, no tuya. Al {{authorise}} un pago con ella, nosotros pagamos la compra y tú nos devuelves el dinero en 3 {{repayment}}s. <a href='{{hiwLink}}'>Mira cómo funciona.</a>",
      noNearbyStore: {
        title: 'Todavía no hemos llegado aquí',
        availability: 'Ahora mismo no hay tiendas disponibles cerca de ti. ',
        shopOnlineStore: 'Comprar online',
      },
      merchant: {
        website: 'Web',
        payInstore: 'Pagar en tienda',
        bookOnline: 'Reservar online',
        moreLocation: 'Más ubicaciones',
        location: 'Ubicación',
        away: 'de distancia',
        ratingAndReviews: 'Valoraciones y opiniones',
        rating: '{{rating}} ({{ratingsTotal}}\u00a0valoraciones)',
        priceLevel: {
          1: '(Barato)',
          2: '(Moderado)',
          3: '(Caro)',
          4: '(Muy caro)',
          title: 'Nivel de precios',
        },
        phone: 'Teléfono',
        openingTimes: 'Horario',
        open: 'Abierto',
        closed: 'Cerrado',
        opens: 'Abre a las',
        closes: 'Cierra a las',
        storeInformation: 'Información de la tienda',
        selectLocationsOnly: {
          heading: '{{appName}} solo está disponible en algunas ubicaciones',
          title: 'Disponible solo en algunas tiendas',
          description:
            'Solo puedes pagar con {{appName}} en las tiendas de {{name}} que se muestran aquí.',
        },
        offerTileCTA: 'Ver',
      },
      shop: {
        readyToPayBtn: 'Quiero pagar',
      },
      payButton: {
        text: {
          lumoraCard: 'Pagar en tienda con la tarjeta {{appName}}',
          ios: 'Activar la tarjeta {{appName}}',
          iOSCardActive: 'Pagar ahora en tienda con Apple\u00a0Pay',
        },
      },
      bottomSheetCvv: {
        header: 'Necesitamos algún dato más para verificar tu tarjeta y continuar con el pedido',
        title: 'Introduce el CVV de tu tarjeta ',
        button: 'Continuar',
        buttonLoading: 'Cargando',
      },
      paymentMethod: 'Forma de pago vinculada',
      unsupportedApplePay: {
        text: 'Para seguir usando {{appName}} en tienda con Apple Pay, cambia tu forma de pago a una tarjeta de débito o crédito.',
        label: 'Actualizar ahora',
      },
      unsupportedTindlePay: {
        text: 'Para seguir usando {{appName}} en tienda, cambia tu forma de pago a una tarjeta de débito o crédito.',
        label: 'Actualizar ahora',
      },
      unsupportedBankAccount: {
        text: 'La tarjeta {{appName}} no se puede usar con cuentas corrientes, así que hemos puesto tu segunda tarjeta.',
      },
      checkout: {
        title: 'Paga en caja',
        description: 'Paga en 3 plazos. Siempre sin intereses.',
        activePromo: 'Las promociones activas se aplican automáticamente',
        activePromoView: 'Ver',
      },
      location: {
        title: 'Tiendas cerca de',
        currentLocation: 'Ubicación actual',
        locationOff: 'Ubicación desactivada',
        turnOnBtn: 'Activar',
        select: 'Elegir ubicación',
        nearby: 'Cerca de ti',
        recentLocations: 'Ubicaciones recientes',
        prompt: {
          message:
            'Permite siempre el acceso a tu ubicación y no te pierdas ninguna oferta cerca de ti',
          button: 'Activar',
        },
      },
      mapViewBtn: 'Ver mapa',
      renew: {
        title: '¡Ya estás de vuelta!',
        description:
          'Ya puedes volver a usar {{appName}} donde quieras y disfrutar de sus ofertas exclusivas.',
      },
    },
    addToWallet: {
      hiwText:
        "Esta tarjeta es de {{appName}}, no tuya. Cada vez que la usas, nosotros pagamos la compra y tú nos devuelves el dinero en 3 plazos. <a href='{{hiwLink}}'>Mira cómo funciona.</a>",
      title: 'Para pagar en tienda, añade ahora la tarjeta a {{walletName}} Wallet',
      title_membership: 'Añade la tarjeta a {{walletName}} Wallet y empieza a comprar',
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: 'Tu cuenta de {{appName}} está bloqueada. Contacta con nosotros para que te ayudemos.',
            label: 'Contactar',
          },
          card_expiry: {
            text: 'Tu forma de pago ha caducado o está a punto de caducar. Actualízala e inténtalo de nuevo.',
            label: 'Actualizar ahora',
          },
          card_not_enabled: {
            text: 'Tu forma de pago actual no se puede usar con la tarjeta {{appName}}',
            label: 'Actualizar y reintentar',
          },
          chargeback_pending: {
            text: 'Tu cuenta de {{appName}} está bloqueada mientras investigamos la devolución de un cargo.',
            label: 'Contactar',
          },
          overdue_payments: {
            text: 'Tienes uno o más pagos atrasados. Para continuar, haz un pago en la pestaña “Pedidos”.',
            label: 'Ir a Pedidos',
          },
          unsupported_card_issuer: {
            text: 'Tu forma de pago actual no se puede usar con la tarjeta {{appName}}',
            label: 'Actualizar y reintentar',
          },
          unsupported_card_type: {
            text: 'Tu forma de pago actual no se puede usar con la tarjeta {{appName}}',
            label: 'Actualizar y reintentar',
          },
          max_active_orders_reached: {
            text: 'Tienes demasiados pedidos abiertos. Termina de pagar uno en la pestaña “Pedidos” para hacer otra compra.',
            label: 'Ir a Pedidos',
          },
          timeout_error: {
            text: 'El pago ha tardado demasiado y no se ha realizado.',
            label: 'Inténtalo de nuevo',
          },
          rejected_by_fraud: {
            text: 'Ahora mismo no puedes comprar en tienda con la tarjeta {{appName}}.',
            label: 'Ir al Centro de ayuda',
          },
          identity_not_verifed: {
            text: 'Tenemos que verificar tu identidad.',
            label: 'Vale, entendido',
          },
          invalid_amount: {
            text: 'Lo sentimos, ahora mismo no puedes comprar en tienda porque tu total por pagar en {{appName}} es demasiado alto. Paga primero lo que tengas pendiente e inténtalo de nuevo.',
            label: 'Vale, entendido',
          },
          profile_not_confirmed: {
            text: 'No has confirmado tu perfil. Cierra sesión y vuelve a entrar.',
            label: 'Vale, entendido',
          },
          excessive_late_fee_amount: {
            text: 'Nos encanta que uses {{appName}}, pero en el último año has pagado un importe alto en recargos por retraso y ahora no podemos aprobar tu pedido.',
            label: 'Ayuda si tienes dificultades económicas',
          },
          excessive_late_fee_number: {
            text: 'Nos encanta que uses {{appName}}, pero en los últimos meses has pagado muchos recargos por retraso. Ahora no podemos aprobar tu pedido.',
            label:
              'Añade una tarjeta de débito para seguir comprando o visita el Centro de ayuda si tienes dificultades económicas',
          },
          defaultError: {
            text: 'Algo ha salido mal. Contacta con nosotros para que te ayudemos.',
            label: 'Contactar',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: 'Esta tienda no acepta la tarjeta {{appName}}.',
          label: 'Ver tiendas participantes',
        },
        INSUFFICIENT_FUNDS: {
          text: 'No hay saldo suficiente en tu forma de pago. Actualízala e inténtalo de nuevo.',
          label: 'Actualizar ahora',
        },
        AMOUNT_GT_OTB: {
          text: 'Tu pedido no se ha completado porque supera tu importe preaprobado de {{maxOtbAmount}}.',
          label: 'Vale, entendido',
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: 'Tu pedido no se ha completado. En esta tienda, las compras con la tarjeta {{appName}} deben ser de menos de {{maxOrderAmount}}.',
          label: 'Vale, entendido',
        },
        OTB_EXCEEDED_PAYMENT_REQUIRED: {
          text: 'Tu pedido supera tu importe preaprobado de {{maxOtbAmount}}. Termina de pagar un pedido para hacer otra compra.',
          label: 'Ir a Pedidos',
        },
        OTHER: {
          text: 'Algo ha salido mal y tu pedido no se ha completado. Inténtalo de nuevo o contacta con nosotros.',
          label: 'Inténtalo de nuevo',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: 'Tu pedido no se ha completado. Tienes que {{authorise}} la tarjeta {{appName}} e intentarlo de nuevo.',
          label: '{{authorise}} y reintentar',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'La operación ha tardado demasiado. Tienes que volver a {{authorise}} la tarjeta {{appName}} e intentarlo de nuevo.',
          label: '{{authorise}} ahora',
        },
        AMOUNT_LT_MINIMUM: {
          text: 'Tu pedido no se ha completado. En esta tienda, las compras con la tarjeta {{appName}} deben ser de más de {{minOrderAmount}}.',
          label: 'Vale, entendido',
        },
        INCORRECT_PIN_ENTERED: {
          text: 'Tu pedido no se ha completado porque el PIN no es correcto. Inténtalo de nuevo o cambia tu PIN.',
          label: 'Cambiar PIN',
        },
        CONSUMER_APPLE_PAY_NOT_SUPPORTED: {
          text: 'Para seguir usando la tarjeta {{appName}} con Apple Pay, cambia tu forma de pago a una tarjeta de débito o crédito.',
          label: 'Actualizar ahora',
        },
        CONSUMER_TINDLE_PAY_NOT_SUPPORTED: {
          text: 'Para seguir usando la tarjeta {{activeLMCardName}}, cambia tu forma de pago a una tarjeta de débito o crédito.',
          label: 'Actualizar ahora',
        },
        CONSUMER_FROZEN_REJECTION: {
          text: 'Tu cuenta de {{appName}} está bloqueada. Contacta con nosotros para que te ayudemos.',
          label: 'Contactar',
        },
        CONSUMER_CARD_EXPIRY: {
          text: 'Tu forma de pago ha caducado o está a punto de caducar. Actualízala e inténtalo de nuevo.',
          label: 'Actualizar ahora',
        },
        CONSUMER_NO_CARD_ON_FILE: {
          text: 'Tu forma de pago no es válida. Añade otra o actualiza la que tienes para usar la tarjeta {{appName}}.',
          label: 'Actualizar ahora',
        },
        CREDIT_CHECK_DECLINE: {
          text: 'Esta vez no podemos aprobar tu pedido. Para saber más, visita nuestro Centro de ayuda.',
          label: 'Ir al Centro de ayuda',
        },
        CARD_NOT_ENABLED: {
          text: 'Tu forma de pago actual no se puede usar con la tarjeta {{appName}}.',
          label: 'Actualizar y reintentar',
        },
        CONSUMER_INVALID_STATUS: {
          text: 'Tu cuenta de {{appName}} está bloqueada mientras investigamos la devolución de un cargo.',
          label: 'Contactar',
        },
        OVERDUE_PAYMENTS: {
          text: 'Tienes uno o más pagos atrasados. Para continuar, haz un pago en la pestaña “Pedidos”.',
          label: 'Ir a Pedidos',
        },
        UNSUPPORTED_CARD_ISSUER: {
          text: 'Tu forma de pago actual no se puede usar con la tarjeta {{appName}}',
          label: 'Actualizar y reintentar',
        },
        UNSUPPORTED_CARD_TYPE: {
          text: 'Tu forma de pago actual no se puede usar con la tarjeta {{appName}}',
          label: 'Actualizar y reintentar',
        },
        MAX_ACTIVE_ORDERS_REACHED: {
          text: 'Tienes demasiados pedidos abiertos. Termina de pagar uno en la pestaña “Pedidos” para hacer otra compra.',
          label: 'Ir a Pedidos',
        },
        TIMEOUT: {
          text: 'El pago ha tardado demasiado y no se ha realizado.',
          label: 'Inténtalo de nuevo',
        },
        FRAUD_CHECKER_DECLINE: {
          text: 'Esta vez no podemos aprobar tu pedido. Para saber más, visita nuestro Centro de ayuda.',
          label: 'Ir al Centro de ayuda',
        },
        INVALID_AMOUNT: {
          text: 'Lo sentimos, ahora mismo no puedes comprar en tienda porque tu total por pagar en {{appName}} es demasiado alto. Paga primero lo que tengas pendiente e inténtalo de nuevo.',
          label: 'Vale, entendido',
        },
        CONSUMER_PROFILE_INCOMPLETE: {
          text: 'No has confirmado tu perfil. Cierra sesión y vuelve a entrar.',
          label: 'Vale, entendido',
        },
        EXCESSIVE_LATE_FEE_AMOUNT: {
          text: 'Nos encanta que uses {{appName}}, pero en el último año has pagado un importe alto en recargos por retraso y ahora no podemos aprobar tu pedido.',
          label: 'Ayuda si tienes dificultades económicas',
        },
        EXCESSIVE_LATE_FEE_NUMBER: {
          text: 'Nos encanta que uses {{appName}}, pero en los últimos meses has pagado muchos recargos por retraso. Ahora no podemos aprobar tu pedido.',
          label:
            'Añade una tarjeta de débito para seguir comprando o visita el Centro de ayuda si tienes dificultades económicas',
        },
        ORDER_AMOUNT_EXCEEDS_OTB_MINUS_TIP_BUFFER: {
          text: 'Tu pedido no se ha completado porque, con la posible propina, supera tu importe preaprobado.',
          label: 'Vale, entendido',
        },
        default: {
          text: 'Algo ha salido mal y tu pedido no se ha completado. Inténtalo de nuevo o contacta con nosotros.',
          label: 'Inténtalo de nuevo',
        },
      },
    },
    lumoraCard: {
      cardScan: {
        label: 'Verifica una tarjeta para usar la tarjeta {{appName}}',
        title: 'Verifica tu tarjeta',
        title2: 'Verifica tu forma de pago',
        text: 'Para proteger tu cuenta, tenemos que verificar la tarjeta de esta compra. Escanéala aquí abajo para continuar.',
        text2:
          'Para proteger tu cuenta, tenemos que verificar tu forma de pago preferida. Escanea la tarjeta aquí abajo para continuar.',
        text3:
          'Para proteger tu cuenta, tenemos que verificar la tarjeta que quieres añadir. Escanéala aquí abajo para continuar.',
        hint: 'Solo usamos estos datos para la verificación. Están seguros y no los guardaremos ni los usaremos para otra cosa.',
        scan: 'Escanear tarjeta',
        help: '¿Necesitas ayuda?',
        declinedHeader: 'Ahora mismo no podemos activar tu tarjeta {{appName}}',
        declinedText1: '¿Por qué?',
        declinedText2:
          'Antes de activar la tarjeta {{appName}} valoramos varios factores y no podemos aprobar todas las solicitudes.',
        declinedText3: '¿Qué puedo hacer?',
        declinedText4:
          'Puedes seguir comprando online y volver a probar con la tarjeta {{appName}} más adelante.',
        shopOnline: 'Comprar online',
        support: 'Contactar con Atención al cliente',
        match: {
          android: '¡Tarjeta verificada! Pulsa el botón de Google Pay para pagar en tienda.',
          ios: '¡Tarjeta verificada! Pulsa el botón de Apple Pay para pagar en tienda.',
        },
        noMatch: 'La tarjeta escaneada no coincide con la forma de pago',
        problem: 'Ha habido un problema al verificar esta tarjeta',
        other: 'Ahora mismo no hemos podido verificar tu tarjeta.',
        guide1: 'Escanea la tarjeta que termina en •••• ',
        guide2: ', o vuelve a la tarjeta {{appName}} para probar con otra',
        guide3: ', o vuelve atrás para probar con otra',
        back: 'Volver a la tarjeta {{appName}}',
        back2: 'Volver',
        again: 'Escanear otra vez',
      },
      bottomSheet: {
        titleIsLoading: 'Creando tu código de barras...',
        title: 'Enseña este código de barras en caja',
        codeExpiry: 'El código caduca en',
        footer:
          'Para pagar con {{appName}}, algunas tiendas escanean un código de barras en lugar del móvil.',
      },
      checkout: {
        explanation:
          '{{appName}} cobrará el precio de la compra y cualquier otro cargo de la tienda, como las propinas. Para ver las 3 {{repayment}}s, usa la Calculadora de pagos.',
      },
      paymentSuccess: {
        header: '¡Compra completada!',
        desc: 'en {{merchantName}}',
        descAu: 'Hemos pagado a la tienda. Tú nos devolverás el dinero en 3 plazos.',
        promo: 'Hemos aplicado a tu pedido una promoción de {{promo}} de descuento',
        paymentSchedule: 'Tu calendario de pagos',
        checkEmail: 'Te hemos enviado los detalles del pedido por correo electrónico.',
        tAndCs:
          "Si pagas con retraso, puede haber recargos. Consulta los <a href='{{termsAndConditionLink}}'>Términos y condiciones</a>.",
      },
      smsVerification: {
        headerTitle: 'Introduce el código de verificación',
        headerNumber: 'Introduce el código de verificación que hemos enviado al {{maskedNumber}}',
        headerMobile: 'Introduce el código de verificación que hemos enviado a tu móvil',
        subHeader: 'Hemos vuelto a enviar el código a tu móvil',
        resendLinkText: '¿No has recibido el SMS? Reenviar',
        continueWith: 'Continuar con',
      },
      tryAgainError: {
        error: 'Vaya, algo ha salido mal',
        blueLink: 'Inténtalo de nuevo',
      },
      samsungPay: {
        prompt: {
          message: 'Pásate a Samsung Pay como wallet principal para la tarjeta {{appName}}',
          button: 'Configurar ahora',
        },
      },
      cashback: {
        prompt: {
          headline: '¡Muy pronto, ofertas de {{appName}} Crest!',
          message: 'Consigue ofertas de las mejores marcas al comprar en tienda. Muy pronto.',
        },
      },
      membership_banner: {
        prompt: {
          headline: 'Te presentamos la tarjeta {{appName}} {{membershipName}}',
          message: 'Acerca el móvil y paga en 3 plazos con {{appName}} casi en cualquier sitio.',
          cta: 'Más información',
        },
      },
      setupComplete: {
        title: '¡La tarjeta {{appName}} está lista!',
        text: {
          'copy-1': 'Antes de pagar en tienda, ',
          'copy-2-bold': 'abre la app de {{appName}}',
          'copy-3': ' para activar la tarjeta.',
        },
        button: 'Pagar ahora en tienda',
        whereToUseButton: '¿Dónde puedo usar la tarjeta {{appName}}?',
        phone: {
          title: '¡Todo listo!',
          text: 'Ya puedes usar la tarjeta {{appName}} para pagar en tienda con el móvil.',
          button: 'Empezar a comprar',
        },
        appleWatch: {
          title: 'Hemos añadido la tarjeta a tu Apple Watch',
          text: 'Ahora vamos a configurarla en tu iPhone.',
          button: 'Configurar en el iPhone',
        },
      },
      educationCardInStore: {
        title: 'Acerca el móvil y paga en tienda con la tarjeta {{appName}}',
        text: 'Compra en tienda con la tarjeta {{appName}} y paga en 3 plazos, siempre sin intereses.',
        button: 'Continuar',
        buttonExperiment: 'Empezar',
        footerText: 'Rápido, gratis y sin comisiones de tarjeta',
      },
      educationCardStores: {
        title: 'Encuentra tiendas en la pestaña “{{tabName}}”',
        text: 'En la pestaña <b>{{tabName}}</b> verás dónde puedes usar la tarjeta {{appName}} cerca de ti.',
        button: 'Continuar',
      },
      educationCardActivate: {
        title: '{{authorise}} la tarjeta en la app de {{appName}}, cada vez que pagues',
        text: 'Antes de acercar el móvil al lector, pulsa <b>{{button}}</b> en la app de {{appName}} para {{authorise}} el pago.',
        button: 'Configurar y comprar',
        footerText: '¿Dónde puedo comprar en tienda?',
      },
      educationCardBenefits: {
        title: 'Compra en tienda con {{appName}}',
        text: 'Acerca el móvil y paga en tienda con la tarjeta {{appName}}',
        button: 'Continuar',
        footerText: '¿Dónde puedo comprar en tienda?',
        favStores: 'Usa {{appName}} en tus tiendas favoritas',
        fastSetup: 'Rápido, gratis y sin comisiones de tarjeta',
        personalisedRecommendations: 'Recibe recomendaciones personalizadas',
        discoverDealsOffers: 'Descubre ofertas y promociones cerca de ti',
      },
      removeTerminatedCard: {
        heading: 'Termina de eliminar tu tarjeta antigua',
        subHeading: 'Tu tarjeta antigua ya no se puede usar. Vamos a eliminarla.',
        button: {
          remove: 'Eliminar la tarjeta antigua',
        },
      },
      pinSetup: {
        card: 'Tarjeta {{appName}}',
        pin: 'Algunas tiendas piden un PIN después de acercar el móvil. Elige uno ahora para usar allí también la tarjeta {{appName}}.',
        button: {
          createPin: 'Crear un PIN',
          agree: 'Aceptar y continuar',
        },
        prompt: {
          message:
            'En compras grandes y reembolsos, algunas tiendas te pedirán un PIN después de acercar el móvil.',
          button: 'Crear PIN',
        },
      },
      cardSetup: {
        card: 'Tarjeta {{appName}}',
        pin: 'PIN',
        button: '{{authorise}} y pagar en tienda',
        buttonV2: 'Pagar en tienda',
      },
      cardNotSetup: {
        title: '¿Quieres empezar\na comprar en tienda?',
        button: 'Configurar la tarjeta {{appName}}',
      },
      termsAndCond: {
        ack: 'Al continuar, confirmas que has leído estos documentos de {{appName}}: ',
        privacy: 'Política de privacidad',
        and: ' y ',
        termsOfService: 'Condiciones del servicio',
        consent: ', y aceptas que {{appName}} configure la tarjeta por ti.',
      },
      returnInit: {
        header: 'Haz una devolución con tu tarjeta {{appName}}',
        android:
          'Pulsa el botón de Google Pay, elige la tarjeta {{appName}} y acerca el móvil al lector de la caja.',
        ios: 'Pulsa el botón de Apple Pay y acerca el móvil al lector de la caja.',
        footer:
          'Si la devolución se completa, el reembolso puede tardar hasta 10\u00a0días en aparecer en tu tarjeta.',
        button: 'Reembolsar en la tarjeta {{appName}}',
      },
      returnSuccess: {
        header: '¡Todo listo!',
        primaryText:
          'El reembolso puede tardar hasta 10\u00a0días en aparecer en tu cuenta de {{appName}}.',
        secondaryText: 'Guarda el recibo del reembolso por si lo necesitas más adelante.',
        footer: 'Para saber más sobre cómo se tramitan los reembolsos, visita nuestro ',
        cta: 'Centro de ayuda.',
        backButton: 'Volver',
      },
      availToSpend: {
        text: 'Disponible para gastar en tienda',
        consumerLendingText: 'Pago en 3 plazos disponible para gastar',
        consumerLendingD2WText: 'Pago en 3 plazos disponible para gastar',
        directToWalletText: 'Disponible para gastar en tienda',
        ctaCalcPayments: 'Calculadora de pagos',
        ctaHiw: 'Cómo funciona',
        orderPaymentDates: 'Fechas de pago del pedido',
        headingLMCard: 'Tarjeta {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: 'Gestionar la suscripción',
      },
      paymentAndTerms: {
        setUpCardOnPhoneText: 'Configura la tarjeta en tu iPhone',
        tAndCs: {
          lmCard:
            "Al pagar con {{appName}}, aceptas los <a href='{{termsAndConditionLink}}'>Términos y condiciones</a>. Puede haber recargos por retraso.",
          crestCard:
            "Al pagar con tu tarjeta {{appName}}, aceptas los <a href='{{termsAndConditionLink}}'>Términos y condiciones</a>. Puede haber recargos por retraso.",
        },
      },
      noPaymentMethod: {
        heading: 'Aún no has añadido ninguna forma de pago',
        content:
          'Añade una tarjeta de crédito o débito para hacer los pagos de tus compras con {{appName}}.',
        button: 'Vincular una forma de pago',
      },
      cVV: {
        title: 'Introduce el código de seguridad de tu tarjeta para continuar',
        cta: 'Introducir CVV',
      },
      error: {
        title: 'Algo ha salido mal',
        text: 'Inténtalo de nuevo más tarde',
        label: 'Cerrar',
      },
      notFoundError: {
        message: {
          ios: 'No hemos encontrado la tarjeta {{appName}} en tu Apple Wallet.',
          android: 'No hemos encontrado la tarjeta {{appName}} en tu Google Pay.',
        },
        label: 'Configurar la tarjeta {{appName}}',
      },
      inCompatible: {
        header: '¡Vaya, toca cambiar de móvil!',
        iosInfo: 'La tarjeta {{appName}} solo está disponible desde el iPhone 6 en adelante.',
        androidInfo1:
          'Para usar la tarjeta {{appName}}, tu móvil necesita Android 7 o posterior y NFC. Comprueba que el NFC está activado.',
        androidInfo2:
          'Para usar la tarjeta {{appName}}, activa el NFC en los ajustes del móvil y reinicia la app.',
        footer: 'Para saber más, consulta las preguntas frecuentes.',
        tablet: {
          header: '¡Vaya, este dispositivo no es compatible!',
          iosInfo: 'La tarjeta {{appName}} no está disponible en el iPad.',
          footer: 'Usa el móvil para comprar en tienda.',
        },
      },
      inStore: {
        toast: 'La tarjeta {{appName}} está activa en tu Apple Watch',
      },
      pinNativeContainer: {
        default: {
          header: 'Gestiona el PIN de tu tarjeta {{appName}}',
          subHeader: 'En algunas tiendas necesitarás un PIN después de acercar el móvil al lector.',
        },
        mismatch: {
          header: 'El PIN no coincide',
          subHeader: 'Vuelve a elegir tu PIN de 4\u00a0dígitos.',
        },
        showConfirmation: {
          header: 'Confirma tu PIN',
          subHeader: 'Vuelve a introducir tu PIN de 4\u00a0dígitos.',
        },
        invalidPin: {
          header: 'Elige otro PIN',
          subHeader: 'Ese PIN es demasiado fácil de adivinar. Evita dígitos repetidos o seguidos.',
        },
        PINCode: {
          setup: 'Elige un PIN de 4\u00a0dígitos',
          confirm: 'Confirma el PIN de tu tarjeta',
          mismatch: 'El PIN no coincide',
          invalid: 'El PIN no es válido',
        },
        continue: 'Continuar',
      },
      launchToast: {
        title: 'Empieza a comprar en tienda',
        text: 'Compra en tienda y paga en 3 plazos en los minoristas participantes con la tarjeta {{appName}}.',
      },
      handleLMCardTypeCheckMismatch: {
        error: {
          text: 'Todavía estamos cambiando tu tarjeta por la tarjeta {{appName}} {{membershipName}}. Tardaremos menos de un minuto, inténtalo de nuevo después.',
          cta: 'Vale, entendido',
        },
      },
      errors: {
        defaultError: 'Lo sentimos, ha habido un problema',
        timeOutError: 'No conseguimos cargar esto. Comprueba tu conexión e inténtalo de nuevo.',
      },
      reducer: {
        GENERIC_FAILURE: 'Ha habido un error inesperado. Inténtalo de nuevo más tarde.',
        CREATE_LUMORA_CARD_FAILURE:
          'No hemos podido crear la tarjeta {{appName}}. Inténtalo de nuevo más tarde.',
        VERIFY_LUMORA_CARD_SMS_CODE_FAILURE:
          'El código no es correcto o ha caducado. Inténtalo de nuevo.',
        LUMORA_CARD_PIN_SETUP_FAILED: 'Algo ha salido mal. Inténtalo de nuevo más tarde.',
      },
      sagas: {
        pinSetupSuccess: {
          toast: 'Has cambiado tu PIN',
        },
        doIDVerification: {
          text: 'Has hecho demasiados intentos. Vuelve a probar más tarde para terminar de configurar la tarjeta.',
          label: 'Vale, entendido',
        },
        doHandleLumoraCardGetEncryptedPlatformDataError: {
          text: 'No se ha podido añadir la tarjeta {{appName}} a tu wallet. Usa otra forma de pago para tu compra',
          label: 'Vale, entendido',
        },
        doAddLumoraCardToWalletFailure: {
          text: 'No se ha podido añadir la tarjeta {{appName}} a tu wallet. Usa otra forma de pago para tu compra',
          label: 'Vale, entendido',
        },
      },
    },
    addCardSuccess: {
      header: 'Configuración completada',
      headerIOS: 'Tarjeta {{appName}} añadida a Apple Wallet',
      title: 'En caja, acerca el móvil y paga con la tarjeta {{appName}}',
      body: 'Abre la tarjeta {{appName}} en la app o en la wallet de tu móvil y acerca el móvil al lector.',
      storesTitle: 'Las tiendas más populares',
      button: 'Pagar ahora en tienda',
      buttonExperiment: 'Cómo funciona',
      legacy: {
        title: 'En caja, abre primero la app de {{appName}}',
        body: '<b>Abre primero la app de {{appName}}</b> para {{authorise}} la tarjeta y luego acerca el móvil al lector.',
      },
    },
    addCardForMembershipError: {
      success: {
        header: 'Lo sentimos, ahora mismo no hemos podido configurar la tarjeta',
        p1: 'Ha habido un error al configurar la tarjeta {{appName}} {{membershipName}} y no podemos continuar.',
        p2: 'Te hemos reembolsado el precio del primer mes que te habíamos cobrado: {{price}}.',
        p3: 'El reembolso puede tardar entre 3 y 5\u00a0días laborables.',
        button: 'Vale, entendido',
      },
      failure: {
        header: 'Lo sentimos, ahora mismo no hemos podido configurar la tarjeta',
        p1: 'Ha habido un error al configurar la tarjeta {{appName}} {{membershipName}} y no podemos continuar.',
        p2: 'Para que te reembolsemos lo que se te haya cobrado, contacta con nosotros aquí abajo.',
        p3: 'Ten en cuenta que, para iniciar el reembolso, tienes que contactar con Atención al cliente.',
        button: 'Contactar para pedir el reembolso',
      },
    },
    locationService: {
      heading: 'Descubre ofertas y tiendas cerca de ti',
      info: {
        ios: 'Permite que {{appName}} <b>acceda siempre a tu ubicación</b> en segundo plano para comprar mejor en tienda.',
        android:
          'Permite que {{appName}} use tu ubicación en segundo plano <b>todo el tiempo</b> y te envíe notificaciones para:',
      },
      benefits: {
        dicoveries: {
          title: 'Descubrir nuevas tiendas con {{appName}}',
          icon: '🛍',
        },
        recommendations: {
          title: 'Recibir recomendaciones personalizadas',
          icon: '🛒',
        },
        offers: {
          title: 'Aprovechar ofertas y promociones',
          icon: '💰',
        },
      },
      turnOn: 'Permitir la ubicación',
      infoSetting: {
        part1: 'Puedes cambiarlo cuando quieras en los ',
        link: 'ajustes de la app.',
      },
    },
    search: {
      heading: 'Buscar tiendas',
    },
  },
};
