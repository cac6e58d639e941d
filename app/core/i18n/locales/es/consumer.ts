import type { LocaleTable } from '../LocaleTable';

export const consumer: LocaleTable = {
  alignPayDay: {
    picker: {
      title: 'Elige un día de la semana para pagar',
      note: 'Solo los pagos de tus próximos pedidos pasarán a este día.',
      cta: 'Continuar',
    },
    confirm: {
      title: 'Cómo funciona',
      info: {
        recurrence: 'Frecuencia:',
        recurrenceDetail: 'Cada 2\u00a0semanas',
        preferredDay: 'Día de pago preferido:',
        installmentCount: 'N.º de cuotas:',
      },
      description1:
        'Solo los pagos de tus próximos pedidos pasarán a este día. Los pedidos activos no cambian.',
      description2:
        'Si haces un pedido hoy y tiene un pago inicial, tu calendario será como este. Puede variar un poco según el tipo de pedido.',
      today: 'Hoy',
      cta: 'Entendido',
    },
    done: {
      title: '¡Todo listo!',
      subTitle: 'Ahora tu día de pago preferido es el',
      note: 'Puedes cambiar tu día de pago preferido cuando quieras en los ajustes.',
      cta: 'OK',
    },
    drawer: {
      title: '¡Bien! Ahora puedes elegir el día de pago que mejor te venga.',
      content:
        'Por ser Platinum, puedes elegir un día de la semana (de lunes a viernes) para pagar todos tus próximos pedidos. Los pedidos activos no cambian.',
      warning: 'Puedes desactivarlo cuando quieras en los ajustes.',
      cta: 'Probar ahora',
    },
    deleteDrawer: {
      title: 'Día de pago preferido',
      content:
        'Desactivaremos tu día de pago preferido. Los pagos de tus próximos pedidos ya no se ajustarán a ese día.',
      cta: 'Desactivar',
    },
    error: {
      title: '¡Vaya!',
      descriptionGoneWrong:
        'Lo sentimos, algo ha salido mal. Cierra esta ventana e inténtalo de nuevo más tarde.',
      ctaClose: 'Cerrar',
      ctaTry: 'Inténtalo de nuevo',
      descriptionErrorUpdate:
        'Lo sentimos, no hemos podido cambiar tu día de pago preferido. Inténtalo de nuevo.',
    },
    paymentSelect: {
      preferredPaymentDay: 'Día de pago preferido',
      cta: 'Elige un día de la semana para pagar',
      tag: 'Nuevo',
    },
    success: 'Ya no tienes un día de pago preferido.',
  },
  profileTab: {
    settings: 'Ajustes',
    details: 'Datos del perfil',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notificaciones',
    loyaltyMember: 'Miembro de Nuvra',
    favs: 'Favoritos',
    payments: 'Formas de pago',
    paymentSettings: 'Ajustes de pago',
    privacyPolicy: 'Información importante',
    manageMembership: 'Gestionar la tarjeta {{appName}} {{membershipName}}',
    lmcard: 'Tarjeta {{appName}}',
    referral: 'Invita a un amigo y llévate {{advocatePromo}} de descuento',
    promoWallet: 'Promociones',
    help: 'Ayuda',
    communicationSettings: 'Ajustes de comunicaciones',
    hiw: 'Cómo funciona',
    loginSettings: 'Ajustes de inicio de sesión',
    privacySettings: 'Privacidad',
    legal: 'Información legal',
    shipmentTracking: 'Seguir mis paquetes',
    logout: 'Cerrar sesión',
    share: 'Compartir',
    terms:
      "Sujeto a <a href='{{tcsLink}}'>términos y condiciones</a> y a requisitos de acceso. {{appName}} es una forma de crédito y puede haber recargos por retraso. Se aplican los <a href='{{nuvraLink}}'>términos y condiciones de Nuvra Rewards</a>. <a href='{{privacyPolicyLink}}'>Política de privacidad.</a>",
    creditBuilder: 'Mejorar mi crédito',
    inStoreOffersSettings: 'Ajustes de devolución de dinero de {{appName}}',
    pinSet: 'Crear o cambiar el PIN de la tarjeta {{appName}}',
  },
  privacyPolicy: {
    title: 'Información importante',
    subtitle:
      'Consulta la información legal y las condiciones de los productos y servicios de {{appName}}.',
    terms: 'Condiciones',
    privacyPolicy: 'Política de privacidad',
    licenses: 'Licencias',
  },
  legal: {
    header: 'Información legal',
    termsAndConditions: 'Términos y condiciones legales',
    privacyPolicy: 'Política de privacidad',
  },
  privacy: {
    header: 'Seguimiento y cookies',
    info: 'Usamos tecnologías de seguimiento para que la app funcione, para mejorar nuestros servicios y para mostrarte publicidad relevante. Tú eliges cuáles permites.',
    necessary: {
      title: 'Estrictamente necesarias',
      label:
        '{{appName}} necesita estos datos para funcionar, por ejemplo, para iniciar tu sesión y proteger tu cuenta. No se pueden desactivar.',
    },
    analytics: {
      title: 'Análisis',
      label: 'Estos datos nos dicen cómo se usa la app para que podamos mejorarla.',
    },
    cookies:
      "Más información en nuestro <a href='{{cookiesLink}}'>Aviso sobre tecnologías de seguimiento</a>",
    savePreferences: 'Guardar preferencias',
  },
  privacyPrompt: {
    info: 'Para ofrecerte la mejor experiencia, usamos datos de tu dispositivo para:',
    headerIntro: 'Te damos la bienvenida a \n',
    headerTail: ' 👋',
    detail1: 'Hacer que la app funcione y prestar nuestros servicios',
    detail2: 'Mejorar el servicio con datos de análisis',
    detail3: 'Mostrarte publicidad relevante fuera de la app de {{appName}}',
    customise: 'Personalizar',
    cookies:
      "Al pulsar “Permitir todo”, aceptas que {{appName}} use estas tecnologías en este dispositivo. Puedes elegir tus preferencias en “Personalizar”. <a href='{{cookiesLink}}'>Aviso sobre tecnologías de seguimiento</a>",
    allowAll: 'Permitir todo',
  },
  promoWallet: {
    descEmpty:
      'Ahora mismo no tienes promociones activas. Las nuevas promociones aparecerán aquí cuando estén disponibles.',
    desc: 'Estas son las promociones activas de tu cuenta. Al comprar, añadiremos automáticamente a tu pedido las que correspondan.',
    tryAgain: 'Inténtalo de nuevo',
    headlines: {
      0: '{{discount}}\u00a0{{currency}}{{percentage}} de descuento en tu pedido de {{minimumAmount}}\u00a0{{amountCurrency}} o más',
      1: '{{discount}}\u00a0{{currency}}{{percentage}} de descuento en tu pedido en {{merchant}} de {{minimumAmount}}\u00a0{{amountCurrency}} o más',
      2: '{{discount}}\u00a0{{currency}}{{percentage}} de descuento en tu pedido{{onlineOrInstore}} de {{minimumAmount}}\u00a0{{amountCurrency}} o más',
      3: '{{discount}}\u00a0{{currency}}{{percentage}} de descuento en tu pedido{{onlineOrInstore}} en {{merchant}} de {{minimumAmount}}\u00a0{{amountCurrency}} o más',
      4: '{{discount}}\u00a0{{currency}}{{percentage}} de descuento en tu próximo pedido, en tienda u online, de {{minimumAmount}}\u00a0{{amountCurrency}} o más',
    },
    inStoreOfferHeadline:
      '{{discount}}\u00a0{{currency}}{{percentage}} de descuento en tu pedido, en tienda u online',
    online: 'online',
    instore: 'en tienda',
    useBy: 'Úsala antes del {{date}} de {{month}} de {{year}} a las {{time}} ({{timezone}})',
    dateFormat: '{{date}} de {{month}} de {{year}} a las {{time}} ({{timezone}})',
    termsAndConditions:
      'Este vale da {{discount}}\u00a0{{currency}}{{percentage}} de descuento en un pedido{{onlineOrInstore}} con {{appName}} de {{minimumAmount}}\u00a0{{amountCurrency}} o más. Es válido hasta el {{endDate}} y para una sola operación. No se puede combinar con otras ofertas, ceder ni canjear por dinero, y no se vuelve a emitir si el pedido se reembolsa.',
    link: " Consulta <a href='{{termsAndConditionsLink}}'>aquí</a> las condiciones completas.",
    nolink: ' Consulta los términos y condiciones completos en el correo de la promoción.',
    enterPromoCode: 'Añadir código',
  },
  promoAdding: {
    header: 'Añade una promoción',
    placeholder: 'Introduce el código promocional',
    addSuccess: '¡Promoción añadida!',
    addFail: 'El código promocional no es válido',
    submitPromoCode: 'Enviar',
  },
  communicationSettings: {
    desc: 'Elige cómo quieres que te informemos. Seguiremos enviándote avisos sobre tu cuenta, tus pedidos y los cambios importantes en nuestros servicios.',
    disclaimer: 'Novedades, ofertas y anuncios especiales de {{appName}} o de sus socios',
    pushNotification: {
      pushNotification: 'Notificaciones push',
      desc: 'No recibirás notificaciones push si las tienes desactivadas en los ajustes del móvil.',
    },
    email: 'Correos promocionales',
    inbox: 'Notificaciones promocionales en la app',
    personalizedAds: {
      desc: 'Si desactivas los anuncios personalizados, verás la misma cantidad de anuncios en {{appName}}, pero puede que te interesen menos.',
      personalizedAds: 'Anuncios personalizados',
    },
  },
  cta: {
    submitting: 'Verificando...',
  },
  flight: {
    title: 'Qantas Frequent Flyer',
    prompt: 'Vincula tu cuenta Qantas Frequent Flyer para ganar puntos Qantas.',
    confirmation: 'Tu cuenta Qantas Frequent Flyer está vinculada a {{appName}}.',
    profile: {
      linked: 'QFF {{memberId}} - Vinculada el {{linkedDate}}',
      ctaAdd: 'Vincular cuenta',
      ctaRemove: 'Detalles',
    },
    update: {
      memberIdLabel: 'Número de Qantas Frequent Flyer',
      surnameLabel: 'Apellidos en Qantas Frequent Flyer',
      terms: {
        text: 'Al continuar, aceptas los',
        cta: 'Términos y condiciones',
        link: '{{site}}/en-AU/qantas-points',
      },
      cta: {
        add: 'Vincular',
        remove: 'Desvincular',
      },
    },
    eligibilityCriteria: {
      header: 'Gana puntos Qantas',
      subheading:
        'Si es tu primera compra con {{appName}}, ganas 500\u00a0puntos Qantas de regalo y después 1\u00a0punto por cada 1\u00a0$ que gastes, hasta 5000\u00a0puntos. Si ya habías comprado antes, empiezas a ganar puntos cuando hayas gastado 1000\u00a0$.',
      terms: {
        text: 'Sujeto a requisitos. Consulta los',
        cta: 'Términos y condiciones',
        link: '{{site}}/en-AU/qantas-points',
      },
      ctaLeave: 'Comprar ahora',
      ctaContinue: 'Desvincular tu cuenta',
    },
  },
  deactivateAccount: {
    cta: 'Cerrar mi cuenta',
    mainPage: {
      header: 'Cerrar la cuenta de {{appName}}',
      'body-1': 'Cuando cierres tu cuenta de {{appName}}, no podrás hacer más compras.',
      'body-2':
        'Podrás seguir iniciando sesión para ver tus datos y tu historial de pedidos. Cerrar la cuenta no la elimina.',
      'body-3':
        'Si cambias de idea, puedes reactivar la cuenta cuando quieras en la app de {{appName}}.',
      note: '¿Prefieres gastar menos? Puedes ver cómo bajar tu límite de gasto en {{appName}} ',
      link: 'aquí',
      articleTitle: 'Centro de ayuda',
      'cta-1': 'Continuar',
      'cta-2': 'Sí, cerrar mi cuenta',
      'cta-cancel': 'Cancelar',
      picker: {
        label: 'Elige el motivo',
        'option-1': 'Ya no quiero usar {{appName}}',
        'option-2': 'Necesito un descanso de {{appName}}',
        'option-3': 'Voy a pedir una hipoteca',
        'option-4': 'Ahora mismo no puedo comprar',
      },
      'body-4': '¿Seguro que quieres cerrar tu cuenta de {{appName}}?',
      passwordPlaceholder: 'Contraseña',
      toast: 'Has cerrado tu cuenta. Para volver a comprar, tienes que reactivarla.',
    },
    errorPage: {
      header: 'No se puede cerrar la cuenta',
      outstandingBalance: {
        'body-1':
          'Para cerrar tu cuenta de {{appName}}, no debe quedarte nada por pagar y tus últimos pagos deben haberse completado.',
        'body-2': 'Puedes pagar lo que te queda en la pestaña “Pedidos” de la app de {{appName}}.',
        'body-3': 'Si necesitas ayuda, contacta con Atención al cliente.',
      },
      upcomingOrder: {
        'body-1':
          'Tienes un pedido pendiente y hay que pagarlo por completo antes de cerrar tu cuenta de {{appName}}.',
        'body-2': 'Si necesitas ayuda, contacta con Atención al cliente.',
      },
      cta: 'Cerrar',
    },
  },
  deactivationContactUs: {
    title: 'Cerrar la cuenta de {{appName}}',
    subtitle: '¡Sentimos que te vayas!',
    message:
      'Si no te queda nada por pagar, puedes cerrar tu cuenta enviándonos un mensaje. Atención al cliente lo comprobará, cerrará la cuenta y te lo confirmará por correo electrónico.\n\nCuando la cuenta esté cerrada, no podrás hacer pedidos con {{appName}} ni ver tu cuenta. Es posible que conservemos algunos de tus datos personales, como se explica en nuestra Política de privacidad.',
    continueButtonText: 'Continuar',
  },
  reactivateAccount: {
    mainPage: {
      header: 'Reactivar la cuenta de {{appName}}',
      'body-1':
        '¿Quieres volver a comprar? Reactiva tu cuenta para hacer nuevas compras con {{appName}}.',
      'body-2': 'Para reactivar tu cuenta de {{appName}}, introduce tu contraseña.',
      passwordPlaceholder: 'Contraseña',
      'cta-1': 'Reactivar mi cuenta',
    },
    successPage: {
      header: '¡Hecho!',
      'body-1': 'Tu cuenta de {{appName}} vuelve a estar activa.',
      'body-2': 'Comprueba que tus datos siguen siendo correctos.',
      'text-input-1': 'Nombre',
      'text-input-2': 'Dirección',
      'cta-1': 'Cambiar nombre',
      'cta-2': 'Actualizar dirección',
      'cta-3': 'Cerrar',
    },
    cta: 'Reactivar cuenta',
  },
  deliveryAddress: {
    mainPage: {
      header: 'Dirección de entrega',
      subheader: 'Guarda tus direcciones de entrega para comprar más rápido con {{appName}}.',
      cta: {
        edit: 'EDITAR',
        done: 'LISTO',
        delete: 'Eliminar',
        add: 'Añadir dirección de entrega',
      },
      preferredLabel: 'Preferida',
    },
    addDeliveryAddress: {
      header: 'Añade una dirección de entrega',
      name: 'Nombre de quien recibe',
      phoneNumber: 'Número de teléfono',
      setAsPreferred: 'Usar como dirección preferida',
      successToast: 'Has añadido una dirección de entrega',
      navigateToSearch: 'Buscar la dirección',
      cta: {
        save: 'Guardar dirección',
      },
    },
    updateAddress: {
      header: 'Dirección de facturación',
      headerV2: '¿Cuál es tu nueva dirección?',
      subHeader: 'Introduce tu nueva dirección.',
      submitButton: 'Actualizar dirección',
      finished: 'Has actualizado tu dirección',
    },
    updateEmail: {
      header: 'Correo electrónico',
      headerV2: '¿Cuál es tu nuevo correo electrónico?',
      subHeader: 'Introduce tu nuevo correo electrónico.',
      finished: 'Has actualizado tu correo electrónico.',
      finishedV2: 'Has actualizado tu correo electrónico',
    },
    updateMobile: {
      header: 'Móvil',
      headerV2: '¿Cuál es tu nuevo número de móvil?',
      subHeader: 'Introduce tu nuevo número de móvil.',
      updated: 'Has actualizado tu móvil.',
      mobile: 'Número de móvil',
    },
    updateProfile: {
      titleLinkText: 'Editar',
      name: 'Nombre',
      verified: 'Verificado',
      verify: 'Verificar',
      verifyHint: 'Verifica tu cuenta para usar {{appName}}.',
      profile: 'Perfil',
      manage: 'Gestionar',
      subsHeader: 'Suscripciones',
      subsDesc: 'Elige si quieres recibir nuestras comunicaciones promocionales.',
      subsDescV1: 'Quiero recibir comunicaciones promocionales',
    },
    updating: 'Actualizando...',
    verifying: 'Verificando...',
    update: 'Actualizar',
  },
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Introduce el nombre, el teléfono y la dirección',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: 'Lo sentimos, hay un problema con tu dirección.',
      address_state_invalid: 'Introduce una provincia válida.',
      address_state_invalid_GB: 'Introduce un condado válido.',
      address_suburb_required: 'Introduce una localidad válida.',
      address_suburb_required_GB: 'Introduce una ciudad válida.',
      address_suburb_required_US: 'Introduce una ciudad válida.',
      address_suburb_required_CA: 'Introduce una ciudad válida.',
      address_po_box_not_allowed: 'Lo sentimos, no aceptamos apartados de correos.',
      postcode_invalid: 'Introduce un código postal válido.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: 'Lo sentimos, hay un problema con tu dirección.',
      under_age: 'Debes tener 18\u00a0años cumplidos y ser mayor de edad donde vives.',
      under_age_GB: 'Debes tener 18\u00a0años cumplidos y residir en el Reino Unido.',
      over_age: 'Lo sentimos, para usar {{appName}} debes tener 110\u00a0años como máximo.',
      invalid_registration: 'No se ha podido completar el registro. Inténtalo de nuevo más tarde.',
      address_state_ineligible:
        'Por ahora, {{appName}} no está disponible para quienes residen en {{invalidState}}.',
      address_state_invalid: 'Introduce una provincia válida.',
      address_state_invalid_GB: 'Introduce un condado válido.',
      address_suburb_required: 'Introduce una localidad válida.',
      address_suburb_required_GB: 'Introduce una ciudad válida.',
      address_suburb_required_US: 'Introduce una ciudad válida.',
      address_suburb_required_CA: 'Introduce una ciudad válida.',
      postcode_invalid: 'Introduce la dirección completa con el código postal.',
      address_po_box_not_allowed: 'Lo sentimos, no aceptamos apartados de correos.',
      duplicate_identity:
        'Vaya, parece que ya tienes una cuenta de {{appName}}. Vuelve atrás e inicia sesión con el correo electrónico con el que la creaste.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing:
        'Para cambiar el correo electrónico necesitas tener un móvil verificado.',
      sms_messaging_not_enabled:
        'Lo sentimos, los SMS no están activados y ahora no se puede cambiar tu correo electrónico.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'Lo sentimos, ha pasado demasiado tiempo. Vuelve atrás y empieza de nuevo.',
      max_attempts_reached: 'Has hecho demasiados intentos. Vuelve atrás y empieza de nuevo.',
      invalid_code: 'El código no es correcto. Inténtalo de nuevo.',
      failed_to_send_code: 'Ha habido un error al enviar el código por SMS. Inténtalo de nuevo.',
      invalid_phone_number:
        'Este número de móvil no es válido. Introduce uno válido e inténtalo de nuevo.',
      existing_phone_number: 'Este número de móvil ya está en uso.',
      declined_due_to_country_origin:
        'Lo sentimos, no puedes cambiar a un móvil con el prefijo de otro país.',
      duplicate_email: 'Este correo electrónico ya está en uso.',
      email_exists_in_another_region: 'Usa otro correo electrónico, este ya está en uso.',
      invalid_email_address: 'Este correo electrónico no es válido.',
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Lo sentimos, ahora no podemos cambiar tus preferencias de comunicación. Inténtalo de nuevo más tarde.',
    },
  },
  selectors: {
    resendCode: 'Reenviar código por SMS',
    resendingCode: 'Reenviando código por SMS...',
    resendEmailCode: 'Reenviar código por correo',
    resendingEmailCode: 'Reenviando código por correo...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Verifica el código del SMS',
        subHeader:
          'Antes de cambiar tu correo electrónico, tenemos que verificar tu móvil. Introduce el código que hemos enviado a tu móvil registrado.',
      },
      changeEmailV2: {
        header: 'Tenemos que verificar tu móvil',
        subHeader: 'Introduce el código que hemos enviado a tu móvil registrado.',
      },
      changeMobile: {
        header: 'Verifica el código del correo',
        subHeader:
          'Antes de cambiar tu móvil, tenemos que verificar tu correo electrónico. Introduce el código que hemos enviado a tu correo registrado.',
      },
      changeMobileV2: {
        header: 'Tenemos que verificar tu correo electrónico',
        subHeader: 'Introduce el código que hemos enviado a tu correo registrado.',
      },
      verifyEmail: {
        subHeader: 'Ahora introduce el código que hemos enviado a tu nuevo correo electrónico.',
      },
      verifyEmailV2: {
        header: 'Verifica tu nuevo correo electrónico',
        subHeader: 'Ahora introduce el código que hemos enviado a tu nuevo correo electrónico.',
      },
      verifySms: {
        subHeader: 'Ahora introduce el código que hemos enviado a tu nuevo móvil.',
      },
      verifySmsV2: {
        header: 'Verifica tu nuevo móvil',
        subHeader: 'Ahora introduce el código que hemos enviado a tu nuevo móvil.',
      },
      resendEmailCode: {
        success: 'Te enviaremos un código nuevo por correo electrónico',
      },
    },
  },
  settings: {
    session: {
      header: 'Gestionar sesiones',
      manageBrowsers: 'Gestiona los navegadores en los que has dejado la sesión iniciada.',
      active: 'Activa ahora',
      logout: 'Cerrar sesión',
    },
    header: 'Ajustes de inicio de sesión',
    featureToggle:
      'No actives esta función si otras personas acceden a tu dispositivo con {{biometricType}}.',
    iPhoneX: {
      otherFingerprints:
        'No actives esta función si hay huellas de otras personas registradas en tu dispositivo.',
      faceId: 'Face ID',
      fingerprint: 'huella dactilar',
      registeredFingerprint: 'huella dactilar registrada',
      prefix: 'Iniciar sesión con ',
      suffix: ' en este dispositivo',
    },
    usePinCode: 'Iniciar sesión con un PIN',
  },
  preferences: {
    notLoaded: 'No hemos podido cargar tus preferencias.',
    notSaved: 'No hemos podido guardar tu elección. Inténtalo de nuevo.',
  },
};
