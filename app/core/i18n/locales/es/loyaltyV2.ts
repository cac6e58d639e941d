import type { LocaleTable } from '../LocaleTable';

export const loyaltyV2: LocaleTable = {
  title: 'Nuvra Rewards',
  shortTitle: 'Nuvra',
  optInButtonTitle: 'Unirme a Nuvra Rewards',
  activeOffers: {
    title: 'Ofertas activas',
    subTitle: 'Úsalas antes de que caduquen.',
  },
  optInBottomSheet: {
    title: 'Únete gratis a Nuvra Rewards',
    subTitle: 'Gana recompensas por comprar con cabeza.',
    titleGB: 'Únete hoy a Nuvra Rewards',
    buttonGB: 'Unirme a Nuvra Rewards',
    button: 'Unirme gratis',
    termsText: 'Se aplican los requisitos de acceso y los ',
    termsTextLink: 'términos y condiciones',
    termsTextEnd: ' del programa Nuvra Rewards.',
    benefitsTitle: 'Has desbloqueado las ventajas <b>{{currentTierName}}</b>:',
  },
  featuredOffers: {
    title: 'Ofertas destacadas',
    subTitle: 'Gana puntos y desbloquea ofertas exclusivas de Nuvra.',
  },
  nuvraOffers: {
    locked: 'Ofertas Nuvra por desbloquear',
    lockedSubtitle: 'Gana {{points}}\u00a0puntos Nuvra para desbloquearlas.',
    unlocked: 'Has desbloqueado ofertas Nuvra',
    unlockedSubtitle: 'Ofertas que puedes activar: {{offersCount}}.',
  },
  activeOffersSection: {
    title: 'Tus ofertas',
    titleV2: 'Ofertas activas',
    subTitleEmpty: 'Ahora mismo no tienes ofertas.',
    subTitleSingular: 'Tienes <b>1</b>\u00a0oferta. ¡Úsala ya!',
    subTitlePlural: 'Tienes <b>{{quantity}}</b>\u00a0ofertas. ¡Úsalas ya!',
    offerButton: 'Usar oferta',
    offerButtonAt: 'Usar oferta en {{store}}',
    emptyActiveOffersMessage:
      'Si tienes pedidos abiertos, haz tus pagos a tiempo para ganar puntos.',
    emptyActiveOffersMessageV2: 'Haz tus pagos a tiempo para ganar puntos.',
    emptyActiveOffersButton: 'Hacer un pago',
    discountCodeTitle: 'Código de descuento',
    expiresIn: '{{offerType}}: la oferta caduca en <b>{{remainingTime}}</b>',
    offerLimitDisclaimer: 'La oferta puede estar limitada a <b>1\u00a0compra</b>',
    minimumPurchase: 'Compra mínima de <b>{{minPurchase}}</b>',
  },
  stackableOffersSection: {
    cta: 'Comprar',
    description:
      'Puedes combinar <b> {{offerCount}}\u00a0ofertas de {{merchantName}} </b> <br> en tu próxima compra con {{appName}}.',
    bottomSheetTitle: 'Puedes combinar {{offerCount}}\u00a0ofertas de {{merchantName}}',
    bottomSheetSubtitle: 'Si las usas juntas en 1\u00a0pedido de {{appName}}',
    offerCount: '{{offerCount}}\u00a0ofertas',
    proTip: 'CONSEJO: combina tus ofertas y ahorra más',
    proTipDetails: 'Usa varias ofertas en 1\u00a0pedido de {{appName}} para ahorrar a lo grande',
  },
  activeOffersScreen: {
    activeTitle: 'Tus ofertas',
    activeTitleV2: 'Ofertas activas',
    subTitle: 'Has ahorrado <b>{{amount}}\u00a0{{currency}}</b>{{breakLine}}con Nuvra Rewards',
    emptyActiveOffersMessage: 'Gana puntos y desbloquea\nofertas exclusivas.',
    emptyActiveOffersButton: 'Hacer un pago',
    pastOffersTitle: 'Ofertas anteriores',
    expired: 'Caducada',
    redeemed: 'Usada',
    terms: {
      copy1: 'Nuvra Rewards: se aplican los ',
      link: 'términos y condiciones',
      copy2: ' del programa.',
    },
    errorText: 'No hemos podido cargar lo que has ahorrado.',
    errorButtonText: 'Actualizar',
    allOffersFilter: 'Todas las ofertas',
    nuvraOffersFilter: 'Ofertas Nuvra',
    discountCodesFilter: 'Códigos de descuento',
  },
  claimableOffersSection: {
    welcomeTitle: '¡Te damos la bienvenida a {{appName}}!',
    unlockedOfferCount: {
      one: 'Has desbloqueado 1\u00a0oferta Nuvra',
      other: 'Has desbloqueado {{count}}\u00a0ofertas Nuvra',
    },
    genericUnlockedOffer: 'Has desbloqueado ofertas Nuvra',
    subtitle: {
      one: 'Puedes activar <b>1</b>\u00a0oferta.',
      other: 'Puedes activar <b>{{count}}</b>\u00a0ofertas.',
    },
    claimNow: 'Activar ahora',
    claimOffers: 'Activar ofertas',
    welcomeChip: 'Oferta de bienvenida Nuvra',
    freeChip: 'Oferta Nuvra gratis',
  },
  inStoreSection: {
    title: 'Todas tus recompensas en tienda',
    subTitle: 'Tus recompensas en tienda',
  },
  status: {
    pointsToNextOffer: 'Desbloquear la próxima oferta',
    pointsToNextTier: 'Desbloquear {{tier}}',
    pointsToKeepCurrentTier: 'Mantener {{tier}}',
    latePaymentsThisPeriod: 'Pagos hechos con retraso',
    earnRewardsAgain: 'Vuelve a ganar recompensas el',
    lastDayToEarn: 'Último día para desbloquear recompensas',
    points: '{{points}}\u00a0puntos',
    pointsTo: 'Puntos para {{tier}}',
    until: 'Hasta el {{date}}',
    notEnrolled: {
      tierTag: 'Aún no te has unido',
      tierNote: 'Únete a Nuvra Rewards y empieza a ganar puntos.',
    },
    tierInfoTitle: 'Cómo funciona Nuvra Rewards',
    progressBar: {
      stopperButtonCopy: '¡Llegarás aquí enseguida! ¿Volvemos?',
      nextOfferLabel: 'Próxima oferta',
      offerLabel: 'Oferta',
      tierAndOfferLabel: '{{tier}} y oferta',
    },
  },
  defaultError: {
    refreshButtonText: 'Inténtalo de nuevo',
    defaultErrorMessage: 'Algo ha salido mal. Inténtalo de nuevo.',
  },
  bonusPoints: {
    title: 'Más formas de ganar puntos',
    subTitle: 'Con puntos extra desbloqueas recompensas aún más rápido.',
    totalBonusPoints: ' puntos extra ganados',
  },
  offers: {
    activate: 'Activar',
    dayLeft: 'Queda {{days}}\u00a0día',
    daysLeft: 'Quedan {{days}}\u00a0días',
    refresh: 'Actualizar',
    defaultError: 'Lo sentimos, no hemos podido cargar tus ofertas.',
    buttonText: 'Activar',
    buttonActivated: 'Activada',
    remainingTimeLeft: 'Caduca en {{remainingTime}}',
    remainingTime: 'Caduca en <b>{{remainingTime}}</b>',
    expirationText: '{{offerType}}: la oferta caduca en {{remainingTime}}',
    expired: 'Caducó el {{date}}',
    expiresToday: 'Caduca hoy',
    pointsShort: 'pts',
    toActivateEmpty: 'No tienes ofertas que activar.',
    pointsPerOffer: 'Desbloquea una oferta cada <b>{{pointsPerOffer}}</b>\u00a0puntos.',
    toActivateSingular: 'Puedes activar <b>1</b>\u00a0oferta.',
    toActivatePlural: 'Puedes activar <b>{{quantity}}</b>\u00a0ofertas.',
    drawerRedesignCopy: {
      toActivateEmpty: 'No tienes ofertas que activar.',
      pointsPerOffer: 'Desbloquea una oferta cada {{pointsPerOffer}}\u00a0puntos.',
      toActivateSingular: 'Puedes activar 1\u00a0oferta.',
      toActivatePlural: 'Puedes activar {{quantity}}\u00a0ofertas.',
      missingPointsToActivate: 'Gana {{points}}\u00a0puntos más para desbloquearla.',
    },
    affiliateOffers: {
      couponInstructions: 'Copia el código de descuento y úsalo al pagar',
      copy: 'Copiar',
      codeCopied: '¡Código copiado!',
      joinButton: 'Unirme gratis a Nuvra Rewards',
    },
    types: {
      affiliate: 'Socio',
      nuvra: 'Nuvra',
      activeNuvra: 'Nuvra activa',
      welcome: 'Bienvenida',
    },
    selectOffers: {
      title: 'Elige tus ofertas',
    },
    activateOffer: {
      title: '¿Activar esta oferta?',
      unableToActivateTitle: 'Aún no puedes activar esta oferta',
      activateButton: 'Activar oferta',
      continueToMerchantButton: 'Ir a {{merchantName}}',
      toastMessage: 'Tu oferta se aplicará cuando pagues con {{appName}}.',
      successfullyActivated: 'Has activado la oferta',
      missingPointsToActivate: 'Gana <b>{{points}}</b>\u00a0puntos más para activarla.',
      insufficientErrorActivationTitle: 'Ya has activado todas las ofertas que habías desbloqueado',
      insufficientErrorActivationTitleCTA: 'Vale, entendido',
      offerAppliedButton: 'Aplicada',
      offerClaimedButton: 'Activada',
    },
    inStoreChannel: 'En tienda',
    onlineChannel: 'Online',
    inStoreOnlyChannel: 'Solo en tienda',
    onlineOnlyChannel: 'Solo online',
    inStoreAndOnlineChannel: 'En tienda y online',
    shopContainer: {
      availableOffersTitle: 'Ofertas disponibles',
      activeOffersTitle: 'Ofertas activas',
    },
    numberOffersToActivateSnackBar: {
      message: '¡Tienes ofertas por activar: {{quantity}}!',
      ctaText: 'Ver ofertas',
    },
    heuristicsText: {
      new: 'Nueva',
      endingSoon: 'Termina pronto',
      almostGone: 'Casi agotada',
    },
    nuvraOffer: 'Oferta Nuvra',
    discountCode: 'Código de descuento',
    discount: 'Descuento',
    missingPointsToUnlock: 'Gana {{points}}\u00a0puntos Nuvra para desbloquear la oferta',
  },
  benefits: {
    title: 'Ventajas {{tierName}}',
    subTitle: 'Saca todo el partido a tus recompensas.',
    nextBenefitsSubtitle: 'Desbloquea el nivel y disfruta también de estas ventajas.',
    showAllButton: 'Ver todas las ventajas',
    showLessButton: 'Ver menos',
    npufSwitcherLabel: 'Sin pago inicial:',
    npufBenefitStatus: {
      on: 'Activado',
      off: 'Desactivado',
    },
  },
  giftCards: {
    sectionTitle: 'Tarjetas regalo exclusivas',
    sectionSubTitle: 'Compra tarjetas regalo y págalas en 3 plazos.',
    sectionSubTitleNotEligible: 'Desbloquea Platinum y paga tarjetas regalo en 3 plazos.',
    sectionSubTitleNotEnrolled: 'Únete a Nuvra Rewards y compra tarjetas regalo en 3 plazos.',
    screenTitle: 'Tarjetas regalo exclusivas',
    screenSubTitle: 'Paga tarjetas regalo en 3 plazos: al comprar solo haces el primer pago.',
    viewAll: 'Ver todo',
    earnPoints: 'Gana {{points}}\u00a0puntos más para desbloquear',
    earnPointsGeneric: 'Gana más puntos para desbloquear',
    tierGiftCards: 'las tarjetas regalo {{nextTier}}',
    unlockedMessage:
      'Con {{currentTier}} has desbloqueado {{availableGiftCardsCount}}\u00a0tarjetas regalo',
    allUnlockedMessage: '¡Con {{currentTier}} has desbloqueado todas las tarjetas regalo! 🙌',
    earnToUnlock:
      'Gana <b>{{points}}</b>\u00a0puntos más para desbloquear las tarjetas regalo {{tier}}',
    search: {
      placeholder: 'Buscar',
      noResults: 'No hemos encontrado resultados para ',
      clear: 'Borrar',
    },
  },
  hubTutorial: {
    progress: {
      title: 'Descubre Nuvra Rewards',
      text: 'Ahora tus pagos a tiempo se convierten en puntos. Sigue tu progreso con Nuvra Rewards.',
      lastDayToEarnDate: '31\u00a0dic {{year}}',
      offer: 'Oferta',
      tier: 'Diamond',
      offerAndTier: 'Oferta + Diamond',
    },
    offers: {
      title: 'Activa ofertas',
      text: 'Cuando tengas puntos suficientes, desbloquearás ofertas.\nDespués, elige las que quieras activar.',
      offerText: '{{value}}\u00a0€ de descuento en cualquier tienda de {{appName}}',
      shortTitle: '{{amount}} de descuento',
    },
    benefits: {
      title: 'Desbloquea ventajas',
      text: 'Cada nivel nuevo desbloquea más ventajas.',
      npuf: {
        title: 'Compra sin pago inicial',
        description: 'Llévate hoy tu compra y haz el primer pago 2\u00a0semanas después.',
        icon: '💸',
      },
      giftCards: {
        title: 'Accede a tarjetas regalo',
        description: 'Compra tarjetas regalo de los mejores minoristas y págalas en 3 plazos.',
        icon: '💳',
      },
      offers: {
        title: 'Consigue ofertas exclusivas',
        description:
          'Desbloquea ofertas de los mejores minoristas cada vez que ganes {{number}}\u00a0puntos. ',
        icon: '🛍',
      },
      changePayment: {
        title: 'Cambia la fecha de tus pagos',
        description: 'Aplaza 7\u00a0días tus pagos hasta 6\u00a0veces al año.',
        icon: '⏰',
      },
    },
    nextButton: 'Siguiente',
    doneButton: 'Listo',
  },
  termsAndConditions: {
    webViewTitle: 'Términos y condiciones',
  },
  tierUnlocked: {
    title: 'Has desbloqueado',
    benefitsTitle: 'Tus nuevas ventajas:',
    buttonText: 'Ver ventajas',
  },
  changePaymentDate: {
    joinCTA: '¡Únete gratis!',
  },
  orderDetail: {
    section: {
      heading: 'Nuvra Rewards',
      messageEnrolled: 'Gana {{maxPoints}}\u00a0puntos con este pedido.',
      messageNotEnrolled: 'Únete gratis a Nuvra Rewards.',
    },
    infoSheet: {
      header: 'Nuvra Rewards',
      copy: 'Ganarás {{pointsPerOnTimePayment}} por cada pago a tiempo de este pedido, hasta un máximo de ',
      points: 'puntos Nuvra Rewards',
      disclaimer:
        'Ten en cuenta que los puntos nuevos pueden tardar unas horas en aparecer en tu panel de Nuvra Rewards.',
    },
  },
  paymentSuccessToast: {
    joinCta: 'Unirme a Nuvra Rewards',
    tier: {
      message: '¡Pago hecho! Además, has desbloqueado las ventajas {{tier}} 🏆',
      cta: 'Ver nuevas ventajas',
    },
    points: {
      message:
        '¡Pago hecho! Además, has ganado {{points}}\u00a0puntos 🏅 Pueden tardar unas horas en aparecer en tu cuenta.',
      cta: 'Ir a mi panel',
    },
    pointsNonMember: {
      message: '¡Pago hecho! Desbloquea recompensas y empieza a ganar puntos con tus pagos.',
      cta: 'Unirme a Nuvra Rewards',
    },
    offer: {
      message: '¡Pago hecho! Además, has desbloqueado una oferta 🏆',
      cta: 'Ver ofertas',
    },
    ach: {
      message: '¡Pago hecho! Ganarás {{points}}\u00a0puntos cuando se haya completado.',
      cta: 'Ir a mi panel',
    },
  },
  inAppBrowser: {
    snackBarSuccessHeadline: '¡Oferta aplicada!',
    snackBarSuccessMessage: 'Al pagar se añadirá automáticamente la mejor oferta disponible.',
    bottomSheet: {
      offerActivatedTitle: '1\u00a0oferta aplicada',
      offerAvailableTitle: 'Puedes activar 1\u00a0oferta',
      joinAndClaimLabel: 'Unirme y activar la oferta',
      joinAndClaimLabelShort: 'Unirme y activar',
      joinAndEarnPointsButton: 'Unirme y ganar puntos',
      joinAndEarnPointsMessage:
        'Únete a nuestro programa Nuvra Rewards, gana puntos, desbloquea ofertas y ahorra.',
      notEnrolledTitle: 'Únete a Nuvra Rewards',
    },
    offersButton: {
      oneOffer: '1',
    },
  },
  inAppBrowserV2: {
    bottomSheet: {
      joinAndEarn:
        'Únete a Nuvra Rewards y gana <b>{{points}}\u00a0puntos</b> con el último pago de cada compra de más de {{purchaseAmount}}',
      meetsPointsThreshold:
        'Ganarás <b>{{points}}\u00a0puntos Nuvra</b> con el último pago de esta compra.',
      doesntMeetPointsThreshold:
        'Ganarás <b>{{points}}\u00a0puntos Nuvra</b> con el último pago de cada compra de más de {{purchaseAmount}}',
      extraPoints: 'Si compras aquí hoy, ganarás <b>{{points}}\u00a0puntos extra</b>.',
      currentPoints: '{{points}}\u00a0puntos',
      nuvraOffer: 'Oferta Nuvra',
      earnPointsWithFinalPayment: 'Ganarás <b>{{points}}\u00a0puntos Nuvra</b> con tu último pago.',
      joinNuvraAndClaimOffer: 'Unirme a Nuvra Rewards y activar la oferta',
      learnMore: 'Más información',
      offerEndsIn: '{{channel}}, tiempo restante',
      earnPointsAndUnlockOffer:
        'Con tu último pago ganarás <b>{{points}}\u00a0puntos Nuvra</b> y desbloquearás una <b>nueva oferta</b>.',
      earnPointsAndUnlockTier:
        'Con tu último pago ganarás <b>{{points}}\u00a0puntos Nuvra</b> y desbloquearás el <b>nivel {{tierName}}</b>.',
      earnPointsAndUnlockOfferAndTier:
        'Con tu último pago ganarás <b>{{points}}\u00a0puntos Nuvra</b> y desbloquearás una <b>nueva oferta</b> y el <b>nivel {{tierName}}</b>.',
    },
    button: {
      join: 'Unirme',
      nuvra: 'Nuvra',
      extra: 'Extra',
    },
    pointsToEarn: '+{{points}}\u00a0pts',
    learnMoreBottomSheet: {
      title: 'Nuvra Rewards',
      subTitle: 'Gana recompensas por comprar con cabeza.',
      benefits: 'Tus ventajas {{tierName}}',
      button: 'Entendido',
    },
  },
  dealSharing: {
    shareActiveOffers: '¡Mira estas ofertas exclusivas de Nuvra Rewards en {{appName}}!',
    shareIndividualOffer:
      '¡Mira qué buena oferta de Nuvra Rewards para {{merchantName}} hay en {{appName}}!',
    shareIndividualAffiliateOffer: '¡Mira qué buena oferta de {{merchantName}} hay en {{appName}}!',
    shareIndividualOfferMessage:
      'Mira qué buena oferta de Nuvra Rewards para {{merchantName}} hay en {{appName}}. {{offerTitle}}',
    shareIndividualAffiliateOfferMessage:
      'Mira qué buena oferta de {{merchantName}} hay en {{appName}}. {{offerTitle}}',
    shareEmailSubject: '¡Mira estas ofertas de {{appName}}!',
    shareCta: 'Compartir',
    shareButtonTooltip: 'Ahora puedes compartir estas ofertas con tus amigos',
    shareButtonBottomSheetTooltip: 'Ahora puedes compartir esta oferta con tus amigos',
  },
  gpc: {
    purchasesMade: '{{purchaseCount}} / {{purchaseGoal}}\u00a0compras hechas',
    remainingTime: 'Termina en {{remainingTime}}',
    timesUp: 'Se acabó el tiempo',
    myChallenges: 'Mis retos',
    join: {
      title: 'Retos Nuvra',
      subtitle: 'Completa retos y gana puntos extra',
      joinTeam: 'Unirme al reto en equipo',
      successToast: 'Te has unido al reto Nuvra de {{points}}\u00a0puntos',
      anotherTeam: 'Unirme a otro equipo',
    },
    endTime: 'Termina en <b>{{endTime}}</b>',
    spots: {
      first: '0 de {{totalSpots}}\u00a0plazas ocupadas. <b>¡Estrena tú el equipo!</b>',
      middle: '{{spotsFilled}} de {{totalSpots}}\u00a0plazas ocupadas',
      last: '{{spotsFilled}} de {{totalSpots}}\u00a0plazas ocupadas. <b>¡Corre, solo queda 1!</b>',
      full: 'Todas las plazas están ocupadas',
      fullJoined: 'Todas las plazas están ocupadas',
      remaining: 'Plazas libres: {{spots}}',
    },
    terms:
      "Únete a un equipo de {{appName}}: si cada miembro hace compras que cumplan los requisitos y completáis el reto, ganaréis {{points}}\u00a0puntos. <a href='{{termsAndConditionsLink}}'>Ver términos y condiciones</a>",
    yourTeam: 'Tu equipo',
    purchaseCount: {
      one: '1\u00a0compra',
      other: '{{count}}\u00a0compras',
    },
    purchasesProgress: '<b>{{purchaseCount}}</b> / {{purchaseGoal}}\u00a0compras',
    howItWorks: {
      title: 'Cómo funciona',
      first: 'Únete al reto e invita a tus amigos de {{appName}} a formar equipo contigo.',
      second:
        'Cada miembro del equipo tiene que hacer 1\u00a0compra que cumpla los requisitos antes del <b>{{endDate}}</b>. Puedes hacer más para ayudar a tu equipo a llegar a las {{purchaseCount}}\u00a0compras.',
      third:
        'Cuando el equipo llegue a las {{purchaseCount}}\u00a0compras, cada miembro que haya hecho al menos 1 ganará <b>{{points}}\u00a0puntos Nuvra</b> extra, más los puntos adicionales que haya conseguido.',
    },
    successfulTeamTitle: 'Tu equipo ha completado el reto de {{points}}\u00a0puntos',
    successfulTeamSubtitle: '¡Has ganado <b>{{points}}\u00a0puntos Nuvra</b>!',
    unsuccessfulTeam: 'Esta vez os habéis quedado a las puertas. ¡La próxima es vuestra!',
    successfulUser:
      '¡Bien! Tu equipo ha completado el reto de {{challengePoints}}\u00a0puntos. ¡Has ganado <b>{{totalPoints}}\u00a0puntos Nuvra</b>! 🎉 🎉 🎉',
    unsuccessfulUser:
      'Tu equipo ha completado el reto y ha ganado {{points}}\u00a0puntos. La próxima vez, ayuda a conseguirlo y gana tú también',
    tryAnother: 'Probar otro reto',
    daysLeft: 'Días restantes: {{days}}',
    completed: 'Completado',
    completedTitle: 'Has completado el reto de {{points}}\u00a0puntos',
    challengeCompleted: 'Reto completado',
    points: '+{{points}}\u00a0pts',
    shopCta: 'Descubrir tiendas',
    rewardTimeline:
      'Los puntos Nuvra solo se dan cuando se completa el reto y pueden tardar 24\u00a0horas en aparecer en tu cuenta.',
    latePayment: 'Has hecho un pago con retraso.',
    disqualified: 'No podremos darte puntos Nuvra por este reto.',
    tryAgain: 'Inténtalo de nuevo',
    invite: {
      heading: 'Invita a tus amigos y completad antes el reto.',
      bonusPointsHeading:
        'Invita a tus amigos y ganarás <b>+{{points}}\u00a0puntos adicionales</b> cuando tu equipo complete el reto',
      cta: 'Invitar a amigos',
      bonusPointsCta: 'Invitar a amigos (+{{points}}\u00a0puntos adicionales)',
      title: '¡Hola! ¡Únete conmigo al reto de {{points}}\u00a0puntos de {{appName}}!',
      message:
        'Hola, únete conmigo al reto Nuvra de {{points}}\u00a0puntos en la app de {{appName}} 🛍 🛍 🛍 {{hashtag}}',
      subject: 'Reto Nuvra de {{points}}\u00a0puntos de {{appName}}',
    },
    successChip: '+{{points}}',
    privacy: {
      title: 'Privacidad',
      details:
        'Tu nombre <b>({{userName}})</b> y el número de tus compras serán visibles para tu equipo durante el reto',
      policy: '<a href={{privacyPolicyUrl}}>Política de privacidad</a>',
    },
    termsUrl: '<a href={{termsOfServiceUrl}}>Condiciones</a>',
    awardedAtEnd: 'Los puntos se darán cuando termine el reto',
    share: {
      cta: 'Compartir',
      message:
        '¡Mira, acabo de completar el reto de {{points}}\u00a0puntos de {{appName}}! {{hashtag}}',
      permission: {
        title: '{{appName}} quiere acceder a tus fotos',
        message:
          'Permite que {{appName}} acceda a tus fotos para compartir los resultados del reto',
        buttonPositive: 'Permitir',
        buttonNegative: 'No permitir',
        settings:
          "Para compartir hace falta acceso a los archivos. Ve a los <a href='{{settingsLink}}'>ajustes de Android</a>, pulsa “Permisos” y después “Permitir”",
      },
    },
    bonusPts: '{{points}}\u00a0pts adicionales',
  },
  reducer: {
    'loyalty/LOYALTY_STATUS_FAILURE': {
      FORBIDDEN: 'Esta cuenta no puede acceder a ningún nivel.',
      NOT_FOUND: 'No hemos encontrado esta cuenta',
      defaultError: 'Lo sentimos, no hemos podido procesar tu solicitud',
    },
    'loyalty/GET_CONSUMER_TIER_FAILURE': {
      FORBIDDEN: 'Esta cuenta no puede acceder a ningún nivel.',
      NOT_FOUND: 'No hemos encontrado esta cuenta',
      defaultError: 'Lo sentimos, no hemos podido procesar tu solicitud',
    },
  },
};
