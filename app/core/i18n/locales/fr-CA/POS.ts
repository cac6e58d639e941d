import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Payer à la caisse',
        description: 'Payez en 4\u00a0versements. Toujours sans intérêts.',
        activePromo: "Les promotions actives s'appliquent automatiquement",
        activePromoView: 'Voir',
      },
      bottomSheetCvv: {
        buttonLoading: 'Traitement en cours',
        button: 'Continuer',
        header:
          "Pour poursuivre la commande, nous avons besoin d'un renseignement afin de vérifier votre carte",
        title: 'Entrez le CVV de votre carte ',
      },
      unsupportedBankAccount: {
        text: 'Les comptes chèques ne peuvent pas être utilisés avec la carte {{activeLMCardName}}\u00a0: nous sommes donc passés à votre carte secondaire.',
      },
      noNearbyStore: {
        title: "Nous n'y sommes pas encore",
        availability: "Aucun magasin n'est offert près de vous pour le moment. ",
        shopOnlineStore: 'Magasiner en ligne',
      },
      merchant: {
        website: 'Site Web',
        payInstore: 'Payer en magasin',
        bookOnline: 'Réserver en ligne',
        moreLocation: 'Autres succursales',
        location: 'Adresse',
        away: "d'ici",
        ratingAndReviews: 'Note et avis',
        rating: '{{rating}} ({{ratingsTotal}}\u00a0évaluations)',
        priceLevel: {
          1: '(Abordable)',
          2: '(Modéré)',
          3: '(Cher)',
          4: '(Très cher)',
          title: 'Gamme de prix',
        },
        phone: 'Téléphone',
        openingTimes: "Heures d'ouverture",
        open: 'Ouvert',
        closed: 'Fermé',
        opens: 'Ouvre à',
        closes: 'Ferme à',
        storeInformation: 'Renseignements sur le magasin',
        selectLocationsOnly: {
          heading: '{{appName}} est accepté dans certaines succursales seulement',
          title: 'Disponibilité limitée en magasin',
          description:
            'Vous ne pouvez payer avec {{appName}} que dans les succursales {{name}} indiquées.',
        },
        offerTileCTA: 'Voir',
      },
      location: {
        currentLocation: 'Position actuelle',
        locationOff: 'Localisation désactivée',
        turnOnBtn: 'Activer',
        select: 'Choisir un lieu',
        nearby: 'À proximité',
        recentLocations: 'Lieux récents',
        title: 'Magasins près de',
        prompt: {
          message:
            "Ne manquez aucune offre près de vous\u00a0: autorisez toujours l'accès à votre position",
          button: 'Activer',
        },
      },
      payButton: {
        text: {
          lumoraCard: 'Payer avec la carte {{activeLMCardName}}',
          ios: 'Activer la carte {{activeLMCardName}}',
          iOSCardActive: 'Payer en magasin avec Apple Pay',
        },
      },
      paymentMethod: 'Mode de paiement associé',
      unsupportedApplePay: {
        text: 'Pour continuer à utiliser {{appName}} en magasin avec Apple Pay, remplacez votre mode de remboursement par une carte de débit ou de crédit.',
        label: 'Mettre à jour',
      },
      unsupportedTindlePay: {
        text: 'Pour continuer à utiliser {{appName}} en magasin, remplacez votre mode de remboursement par une carte de débit ou de crédit.',
        label: 'Mettre à jour',
      },
      hiwText:
        "Cette carte appartient à {{appName}}, pas à vous. Il vous suffit d'{{authorise}} un paiement\u00a0: nous payons l'achat et vous nous remboursez en 4\u00a0{{repayment}}s. <a href='{{hiwLink}}'>Voir comment ça fonctionne.</a>",
      mapViewBtn: 'Voir le plan',
      renew: {
        title: 'Vous revoilà!',
        description:
          'Vous pouvez de nouveau utiliser {{appName}} partout et profiter des offres exclusives de la carte {{membershipName}}.',
      },
    },
    lumoraCard: {
      cardScan: {
        title: 'Vérifiez votre carte',
        title2: 'Vérifiez votre mode de paiement',
        text: 'Pour la sécurité de votre compte, nous devons vérifier la carte associée à cet achat. Numérisez la carte ci-dessous pour continuer.',
        text2:
          'Pour la sécurité de votre compte, nous devons vérifier votre mode de paiement préféré. Numérisez la carte ci-dessous pour continuer.',
        text3:
          'Pour la sécurité de votre compte, nous devons vérifier la carte que vous souhaitez ajouter. Numérisez la carte ci-dessous pour continuer.',
        hint: "Ces renseignements servent uniquement à la vérification. Vos données sont protégées et ne seront ni conservées ni utilisées à d'autres fins.",
        scan: 'Numériser la carte',
        match: {
          android: 'Votre carte est vérifiée! Touchez le bouton Google Pay pour payer en magasin.',
          ios: 'Votre carte est vérifiée! Touchez le bouton Apple Pay pour payer en magasin.',
        },
        noMatch: 'La carte numérisée ne correspond pas au mode de paiement',
        problem: 'Un problème est survenu lors de la vérification de cette carte',
        other: "Nous n'avons pas pu vérifier votre carte pour le moment.",
        guide1: 'Numérisez la carte se terminant par ••••\u00a0',
        guide2: ', ou revenez à la carte {{activeLMCardName}} pour en essayer une autre',
        guide3: ', ou revenez en arrière pour en essayer une autre',
        back: 'Retour à la carte {{activeLMCardName}}',
        back2: 'Retour',
        again: 'Numériser de nouveau',
        declinedHeader:
          'Nous ne pouvons pas activer votre carte {{activeLMCardName}} pour le moment',
        declinedText1: 'Pourquoi?',
        declinedText2:
          "Nous tenons compte de plusieurs critères avant d'activer la carte {{activeLMCardName}}, et {{appName}} ne peut pas accepter toutes les demandes.",
        declinedText3: 'Que puis-je faire?',
        declinedText4:
          'Vous pouvez continuer vos achats en ligne et redemander la carte {{activeLMCardName}} plus tard.',
        shopOnline: 'Magasiner en ligne',
      },
      launchToast: {
        title: 'Faites vos achats en magasin',
        text: 'Achetez en magasin et payez en 4\u00a0versements chez les détaillants participants avec la carte {{activeLMCardName}}.',
      },
      cardSetup: {
        buttonV2: 'Payer en magasin',
        button: '{{authorise}} et payer en magasin',
      },
      cardNotSetup: {
        title: 'Envie de payer\nen magasin?',
        button: 'Configurer la carte {{activeLMCardName}}',
      },
      returnInit: {
        header: 'Faites un retour avec votre carte {{activeLMCardName}}',
        android:
          'Touchez le bouton ci-dessous pour ouvrir Google Pay, choisissez la carte {{activeLMCardName}}, puis approchez votre téléphone du terminal à la caisse.',
        ios: 'Touchez le bouton ci-dessous pour ouvrir Apple Pay, puis approchez votre téléphone du terminal à la caisse.',
        footer:
          "Une fois le retour accepté, prévoyez jusqu'à 10\u00a0jours pour que le remboursement soit porté à votre carte.",
        button: 'Rembourser sur la carte {{activeLMCardName}}',
      },
      returnSuccess: {
        header: "C'est fait!",
        primaryText:
          "Votre remboursement peut prendre jusqu'à 10\u00a0jours avant d'apparaître dans votre compte {{appName}}.",
        secondaryText: 'Conservez votre reçu de remboursement, il pourrait vous être utile.',
        footer: 'Pour en savoir plus sur le traitement des remboursements, consultez notre ',
        cta: "Centre d'assistance.",
      },
      availToSpend: {
        text: 'Disponible en magasin',
        directToWalletText: 'Disponible en magasin',
        consumerLendingText: 'Disponible en 4\u00a0versements',
        consumerLendingD2WText: 'Disponible en 4\u00a0versements',
        ctaHiw: 'Fonctionnement',
        headingLMCard: 'Carte {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: "Gérer l'abonnement",
        ctaCalcPayments: 'Calculateur',
        orderPaymentDates: 'Dates de paiement',
      },
      checkout: {
        explanation:
          "{{appName}} facturera le prix d'achat et les éventuels suppléments du magasin, comme les pourboires. Pour connaître chaque {{repayment}}, utilisez le calculateur de paiement.",
      },
      paymentSuccess: {
        header: 'Votre achat est confirmé!',
        desc: 'seront versés à {{merchantName}}',
        promo: 'Promo de {{promo}} appliquée à votre commande',
        paymentSchedule: 'Votre calendrier de paiements',
      },
      paymentAndTerms: {
        setUpCardOnPhoneText: 'Configurer la carte sur votre iPhone',
        tAndCs: {
          lmCard:
            "En payant avec {{appName}}, vous acceptez les <a href='{{termsAndConditionLink}}'>conditions</a>. Des frais de retard peuvent s'appliquer.",
          crestCard:
            "En payant avec votre carte {{appName}}, vous acceptez les <a href='{{termsAndConditionLink}}'>conditions</a>. Des frais de retard peuvent s'appliquer.",
        },
      },
      noPaymentMethod: {
        heading: "Vous n'avez pas encore ajouté de mode de paiement",
        content:
          'Ajoutez une carte de crédit ou de débit pour régler les paiements prévus de vos achats avec {{appName}}.',
        button: 'Associer un mode de paiement',
      },
      error: {
        text: 'Veuillez réessayer plus tard',
        label: 'Fermer',
      },
      notFoundError: {
        message: {
          ios: 'La carte {{activeLMCardName}} est introuvable dans votre Apple Wallet.',
          android: 'La carte {{activeLMCardName}} est introuvable dans Google Pay.',
        },
        label: 'Configurer la carte {{activeLMCardName}}',
      },
      inStore: {
        toast: 'La carte {{activeLMCardName}} est active sur votre Apple Watch',
      },
      handleLMCardTypeCheckMismatch: {
        error: {
          text: "Votre passage à la carte {{appName}} {{membershipName}} est en cours et devrait se terminer d'ici une minute. Veuillez réessayer plus tard.",
          cta: 'OK, compris',
        },
      },
      errors: {
        defaultError: 'Désolé, nous avons rencontré un problème',
        timeOutError:
          "Le chargement n'aboutit pas. Veuillez vérifier votre connexion et réessayer.",
      },
      reducer: {
        GENERIC_FAILURE: "Une erreur inattendue s'est produite. Veuillez réessayer plus tard.",
        CREATE_LUMORA_CARD_FAILURE:
          "Nous n'avons pas pu créer la carte {{appName}}. Veuillez réessayer plus tard.",
        VERIFY_LUMORA_CARD_SMS_CODE_FAILURE:
          'Le code est incorrect ou a expiré. Veuillez réessayer.',
        LUMORA_CARD_PIN_SETUP_FAILED:
          'Désolé, un problème est survenu. Veuillez réessayer plus tard.',
      },
      sagas: {
        doIDVerification: {
          text: 'Vous avez fait trop de tentatives. Veuillez réessayer plus tard pour terminer la configuration de votre carte.',
          label: 'OK, compris',
        },
        doHandleLumoraCardGetEncryptedPlatformDataError: {
          text: "La carte {{activeLMCardName}} n'a pas pu être ajoutée à votre portefeuille. Veuillez utiliser un autre mode de paiement pour votre achat",
          label: 'OK, compris',
        },
        doAddLumoraCardToWalletFailure: {
          text: "La carte {{activeLMCardName}} n'a pas pu être ajoutée à votre portefeuille. Veuillez utiliser un autre mode de paiement pour votre achat",
          label: 'OK, compris',
        },
        pinSetupSuccess: {
          toast: 'Votre NIP a bien été modifié',
        },
      },
      samsungPay: {
        prompt: {
          message: 'Choisissez Samsung Pay comme portefeuille pour la carte {{activeLMCardName}}',
          button: 'Configurer',
        },
      },
      cashback: {
        prompt: {
          headline: 'Les offres {{appName}} Crest arrivent bientôt!',
          message: "Profitez d'offres de grandes marques en magasin. Bientôt disponible.",
        },
      },
      membership_banner: {
        prompt: {
          headline: 'Découvrez la carte {{appName}} {{membershipName}}',
          message: 'Payez sans contact et en 4\u00a0versements avec {{appName}}, presque partout.',
          cta: 'En savoir plus',
        },
      },
      pinSetup: {
        prompt: {
          message:
            'Certains magasins demandent un NIP pour les achats importants et les remboursements.',
          button: 'Définir',
        },
      },
      smsVerification: {
        headerTitle: 'Code de vérification',
        headerNumber: 'Entrez le code de vérification envoyé au {{maskedNumber}}',
        headerMobile: 'Entrez le code de vérification envoyé à votre cellulaire',
        subHeader: 'Le code a été renvoyé à votre numéro de cellulaire',
        resendLinkText: 'Pas de texto? Renvoyer le code',
        continueWith: 'Continuer avec',
      },
      tryAgainError: {
        error: "Oups, une erreur s'est produite",
        blueLink: 'Réessayer',
      },
      setupComplete: {
        appleWatch: {
          title: 'La carte a été ajoutée à votre Apple Watch',
          text: 'Configurons maintenant la carte sur votre iPhone.',
        },
      },
      educationCardInStore: {
        title: 'Payez sans contact en magasin avec la carte {{appName}}',
        text: 'Payez en magasin avec la carte {{appName}}, puis remboursez en 4\u00a0versements, toujours sans intérêts.',
        button: 'Continuer',
        buttonExperiment: 'Commencer',
        footerText: 'Rapide, gratuit et sans frais de carte',
      },
      educationCardStores: {
        title: "Trouvez des magasins dans l'onglet {{tabName}}",
        text: "Ouvrez l'onglet <b>{{tabName}}</b> pour voir où utiliser la carte {{appName}} près de chez vous.",
        button: 'Continuer',
      },
      educationCardActivate: {
        title: "{{authorise}} la carte dans l'application {{appName}}, à chaque achat",
        text: "Avant d'approcher votre téléphone du lecteur, appuyez sur <b>{{button}}</b> dans l'application {{appName}} pour {{authorise}} votre paiement.",
        button: 'Configurer la carte',
        footerText: 'Dans quels magasins puis-je payer?',
      },
      educationCardBenefits: {
        title: 'Achetez en magasin avec {{appName}}',
        text: 'Payez sans contact en magasin avec la carte {{appName}}',
        button: 'Continuer',
        footerText: 'Dans quels magasins puis-je payer?',
        favStores: '{{appName}} dans vos magasins préférés',
        fastSetup: 'Rapide, gratuit et sans frais de carte',
        discoverDealsOffers: 'Découvrez les aubaines près de chez vous',
      },
      removeTerminatedCard: {
        heading: 'Terminez la suppression de votre ancienne carte',
        subHeading: "Votre ancienne carte n'est plus utilisable\u00a0: supprimons-la maintenant.",
        button: {
          remove: "Supprimer l'ancienne carte",
        },
      },
      inCompatible: {
        header: 'Oups, il est temps de changer de téléphone!',
        iosInfo: "La carte {{activeLMCardName}} n'est disponible qu'à partir de l'iPhone 6.",
        androidInfo1:
          'Pour utiliser la carte {{activeLMCardName}}, il faut Android 7 ou une version ultérieure et le NFC. Vérifiez que le NFC est activé.',
        androidInfo2:
          "Pour utiliser la carte {{activeLMCardName}}, activez le NFC dans les réglages de votre téléphone, puis relancez l'application.",
        footer: 'Consultez notre FAQ pour en savoir plus.',
        tablet: {
          header: 'Oups, appareil incompatible!',
          iosInfo: "La carte {{activeLMCardName}} n'est pas disponible sur iPad.",
          footer: 'Utilisez votre téléphone pour payer en magasin.',
        },
      },
      pinNativeContainer: {
        default: {
          header: 'Gérer le NIP de votre carte {{activeLMCardName}}',
          subHeader: 'Certains magasins demandent un NIP après le paiement sans contact.',
        },
        PINCode: {
          setup: 'Choisissez un NIP à 4\u00a0chiffres',
          confirm: 'Confirmez le NIP de votre carte',
          mismatch: 'Les NIP ne correspondent pas',
          invalid: "Ce NIP n'est pas valide",
        },
        continue: 'Continuer',
      },
    },
    addCardSuccess: {
      storesTitle: 'Populaires en magasin',
      header: 'Configuration terminée',
      headerIOS: 'La carte {{appName}} est dans Apple Wallet',
      title: 'À la caisse, payez sans contact avec la carte {{appName}}',
      body: "Affichez la carte {{appName}} dans l'application ou dans le portefeuille de votre téléphone, puis approchez votre téléphone du lecteur de carte.",
      button: 'Payer en magasin',
      legacy: {
        title: "À la caisse, ouvrez d'abord l'application {{appName}}",
        body: "<b>Ouvrez d'abord l'application {{appName}}</b> pour {{authorise}} la carte, puis approchez votre téléphone du lecteur de carte.",
      },
    },
    search: {
      heading: 'Rechercher des magasins',
    },
    locationService: {
      heading: 'Découvrez les offres et les magasins près de chez vous',
      info: {
        ios: 'Autorisez {{appName}} à toujours <b>accéder à votre position</b> en arrière-plan pour profiter au mieux de vos achats en magasin.',
        android:
          'Autorisez {{appName}} à utiliser votre position en arrière-plan <b>en tout temps</b> et recevez des notifications pour\u00a0:',
      },
      benefits: {
        dicoveries: {
          title: 'Découvrir de nouveaux magasins {{appName}}',
          icon: '🛍',
        },
        recommendations: {
          title: 'Recevoir des recommandations personnalisées',
          icon: '🛒',
        },
        offers: {
          title: 'Profiter des offres et des aubaines',
          icon: '💰',
        },
      },
      turnOn: 'Autoriser la localisation',
      infoSetting: {
        part1: "Vous pouvez changer d'avis en tout temps dans les ",
        link: "réglages de l'application.",
      },
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: "Votre compte {{appName}} est actuellement bloqué. Communiquez avec nous pour obtenir de l'aide.",
            label: 'Nous joindre',
          },
          card_expiry: {
            text: 'Votre mode de paiement a expiré ou expire bientôt. Mettez-le à jour, puis réessayez.',
            label: 'Mettre à jour',
          },
          card_not_enabled: {
            text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la carte {{appName}}.',
            label: 'Mettre à jour et réessayer',
          },
          chargeback_pending: {
            text: 'Votre compte {{appName}} est suspendu le temps que nous examinions une contestation de paiement.',
            label: 'Nous joindre',
          },
          overdue_payments: {
            text: "Vous avez un ou plusieurs paiements en retard. Effectuez un paiement dans l'onglet Commandes pour continuer.",
            label: 'Voir mes commandes',
          },
          unsupported_card_issuer: {
            text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la carte {{appName}}.',
            label: 'Mettre à jour et réessayer',
          },
          unsupported_card_type: {
            text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la carte {{appName}}.',
            label: 'Mettre à jour et réessayer',
          },
          max_active_orders_reached: {
            text: "Vous avez trop de commandes en cours. Soldez-en une dans l'onglet Commandes pour faire un nouvel achat.",
            label: 'Voir mes commandes',
          },
          timeout_error: {
            text: "Le délai est dépassé\u00a0: votre paiement n'a pas abouti.",
            label: 'Réessayer',
          },
          rejected_by_fraud: {
            text: 'Les achats en magasin avec la carte {{appName}} ne vous sont pas accessibles pour le moment.',
            label: "Consulter le centre d'assistance",
          },
          identity_not_verifed: {
            text: 'Votre identité doit être vérifiée.',
            label: "J'ai compris",
          },
          invalid_amount: {
            text: "Vous ne pouvez pas payer en magasin pour le moment, car votre solde {{appName}} est trop élevé. Réglez d'abord les paiements dus, puis réessayez.",
            label: "J'ai compris",
          },
          profile_not_confirmed: {
            text: "Vous n'avez pas confirmé votre profil. Déconnectez-vous, puis reconnectez-vous.",
            label: "J'ai compris",
          },
          excessive_late_fee_amount: {
            text: "Nous sommes ravis que vous aimiez {{appName}}, mais vous avez payé des frais de retard élevés au cours de l'année écoulée. Nous ne pouvons donc pas accepter votre commande pour le moment.",
            label: "Consultez notre centre d'assistance en cas de difficultés financières",
          },
          excessive_late_fee_number: {
            text: 'Nous sommes ravis que vous aimiez {{appName}}, mais vous avez souvent payé des frais de retard ces derniers mois. Nous ne pouvons pas accepter votre commande pour le moment.',
            label:
              "Ajoutez une carte de débit pour continuer à magasiner, ou consultez notre centre d'assistance en cas de difficultés financières",
          },
          defaultError: {
            text: "Un problème est survenu. Communiquez avec nous pour obtenir de l'aide.",
            label: 'Nous joindre',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: "La carte {{activeLMCardName}} n'est pas acceptée dans ce magasin.",
          label: 'Trouver un magasin participant',
        },
        INSUFFICIENT_FUNDS: {
          text: 'Les fonds de votre mode de paiement sont insuffisants. Mettez-le à jour, puis réessayez.',
          label: 'Mettre à jour',
        },
        AMOUNT_GT_OTB: {
          text: "Votre commande n'a pas abouti. Elle dépasse votre montant disponible, qui est de {{maxOtbAmount}}.",
          label: "J'ai compris",
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: "Votre commande n'a pas abouti. Dans ce magasin, les achats avec la carte {{activeLMCardName}} doivent être inférieurs à {{maxOrderAmount}}.",
          label: "J'ai compris",
        },
        OTB_EXCEEDED_PAYMENT_REQUIRED: {
          text: 'Votre commande dépasse votre montant disponible, qui est de {{maxOtbAmount}}. Soldez une commande pour faire un nouvel achat.',
          label: 'Voir mes commandes',
        },
        OTHER: {
          text: "Un problème est survenu. Votre commande n'a pas abouti. Réessayez ou communiquez avec nous.",
          label: 'Réessayer',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: "Votre commande n'a pas abouti. Veuillez {{authorise}} la carte {{activeLMCardName}}, puis réessayer.",
          label: '{{authorise}} et réessayer',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'La transaction a expiré. Veuillez {{authorise}} de nouveau la carte {{activeLMCardName}}, puis réessayer.',
          label: '{{authorise}} maintenant',
        },
        AMOUNT_LT_MINIMUM: {
          text: "Votre commande n'a pas abouti. Dans ce magasin, les achats avec la carte {{activeLMCardName}} doivent être supérieurs à {{minOrderAmount}}.",
          label: "J'ai compris",
        },
        INCORRECT_PIN_ENTERED: {
          text: "Votre commande n'a pas abouti. Le NIP est incorrect. Réessayez ou modifiez votre NIP.",
          label: 'Modifier le NIP',
        },
        CONSUMER_APPLE_PAY_NOT_SUPPORTED: {
          text: 'Pour continuer à utiliser la carte {{activeLMCardName}} avec Apple Pay, remplacez votre mode de remboursement par une carte de débit ou de crédit.',
          label: 'Mettre à jour',
        },
        CONSUMER_TINDLE_PAY_NOT_SUPPORTED: {
          text: 'Pour continuer à utiliser la carte {{activeLMCardName}}, remplacez votre mode de remboursement par une carte de débit ou de crédit.',
          label: 'Mettre à jour',
        },
        CONSUMER_FROZEN_REJECTION: {
          text: "Votre compte {{appName}} est actuellement bloqué. Communiquez avec nous pour obtenir de l'aide.",
          label: 'Nous joindre',
        },
        CONSUMER_CARD_EXPIRY: {
          text: 'Votre mode de paiement a expiré ou expire bientôt. Mettez-le à jour, puis réessayez.',
          label: 'Mettre à jour',
        },
        CONSUMER_NO_CARD_ON_FILE: {
          text: 'Mode de paiement non valide. Ajoutez-en un ou mettez le vôtre à jour pour utiliser la carte {{activeLMCardName}}.',
          label: 'Mettre à jour',
        },
        CREDIT_CHECK_DECLINE: {
          text: "Nous ne pouvons pas accepter votre commande cette fois-ci. Pour en savoir plus, appuyez pour consulter notre centre d'assistance.",
          label: "Consulter le centre d'assistance",
        },
        CARD_NOT_ENABLED: {
          text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la carte {{activeLMCardName}}.',
          label: 'Mettre à jour et réessayer',
        },
        CONSUMER_INVALID_STATUS: {
          text: 'Votre compte {{appName}} est suspendu le temps que nous examinions une contestation de paiement.',
          label: 'Nous joindre',
        },
        OVERDUE_PAYMENTS: {
          text: "Vous avez un ou plusieurs paiements en retard. Effectuez un paiement dans l'onglet Commandes pour continuer.",
          label: 'Voir mes commandes',
        },
        UNSUPPORTED_CARD_ISSUER: {
          text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la carte {{activeLMCardName}}.',
          label: 'Mettre à jour et réessayer',
        },
        UNSUPPORTED_CARD_TYPE: {
          text: 'Votre mode de paiement actuel ne peut pas être utilisé avec la carte {{activeLMCardName}}.',
          label: 'Mettre à jour et réessayer',
        },
        MAX_ACTIVE_ORDERS_REACHED: {
          text: "Vous avez trop de commandes en cours. Soldez-en une dans l'onglet Commandes pour faire un nouvel achat.",
          label: 'Voir mes commandes',
        },
        TIMEOUT: {
          text: "Le délai est dépassé\u00a0: votre paiement n'a pas abouti.",
          label: 'Réessayer',
        },
        FRAUD_CHECKER_DECLINE: {
          text: "Nous ne pouvons pas accepter votre commande cette fois-ci. Pour en savoir plus, consultez notre centre d'assistance.",
          label: "Consulter le centre d'assistance",
        },
        INVALID_AMOUNT: {
          text: "Vous ne pouvez pas payer en magasin pour le moment, car votre solde {{appName}} est trop élevé. Réglez d'abord les paiements dus, puis réessayez.",
          label: "J'ai compris",
        },
        CONSUMER_PROFILE_INCOMPLETE: {
          text: "Vous n'avez pas confirmé votre profil. Déconnectez-vous, puis reconnectez-vous.",
          label: "J'ai compris",
        },
        EXCESSIVE_LATE_FEE_AMOUNT: {
          text: "Nous sommes ravis que vous aimiez {{appName}}, mais vous avez payé des frais de retard élevés au cours de l'année écoulée. Nous ne pouvons donc pas accepter votre commande pour le moment.",
          label: "Consultez notre centre d'assistance en cas de difficultés financières",
        },
        EXCESSIVE_LATE_FEE_NUMBER: {
          text: 'Nous sommes ravis que vous aimiez {{appName}}, mais vous avez souvent payé des frais de retard ces derniers mois. Nous ne pouvons pas accepter votre commande pour le moment.',
          label:
            "Ajoutez une carte de débit pour continuer à magasiner, ou consultez notre centre d'assistance en cas de difficultés financières",
        },
        ORDER_AMOUNT_EXCEEDS_OTB_MINUS_TIP_BUFFER: {
          text: "Votre commande n'a pas abouti, car elle dépasse votre montant disponible, pourboire éventuel compris.",
          label: "J'ai compris",
        },
        default: {
          text: "Un problème est survenu. Votre commande n'a pas abouti. Réessayez ou communiquez avec nous.",
          label: 'Réessayer',
        },
      },
    },
    addToWallet: {
      hiwText:
        "Cette carte appartient à {{appName}}. Ce n'est pas la vôtre. À chaque utilisation, nous payons l'achat et vous nous remboursez en 4\u00a0versements. <a href='{{hiwLink}}'>Voir comment ça fonctionne.</a>",
      title: 'Pour payer en magasin, ajoutez la carte à {{walletName}} Wallet',
      title_membership: 'Ajoutez la carte à {{walletName}} Wallet pour commencer à magasiner',
    },
  },
};
