/*
 * French wording for paying in physical shops with a card held on the phone: finding shops,
 * setting the card up, paying, returning goods and explaining refusals. Everything hangs under
 * card, and text is reached by walking nested keys down to a string, so a renamed key breaks its
 * lookup. Refusals sit in two branches, preApprovals with lower-case reason codes and
 * orderDeclined with upper-case ones, and each reason pairs a text with an action label. Their
 * fallback keys differ as well, defaultError in the first and default in the second, so one shared
 * fallback lookup would miss.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Some strings are fragments to be joined. guide1 ends in a non-breaking space and guide2 opens
 * with a comma, so digits 1234 between them read "•••• 1234, ou revenez"; trimming guide1 closes
 * that gap. infoSetting.part1 and returnSuccess.footer likewise keep a trailing space before their
 * link text. The authorise token needs an infinitive with a vowel first, because hiwText puts it
 * after d’: "autoriser" gives "d’autoriser un paiement". Strings with bold or link markup need a
 * renderer that interprets it. priceLevel mixes keys 1 to 4 with title, so looping over it also
 * yields the heading.
 */
export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Payer à la caisse',
        description: 'Payez en 3\u00a0fois. Sans frais si vous payez à temps.',
        activePromo: 'Les promotions actives s’appliquent automatiquement',
        activePromoView: 'Voir',
      },
      bottomSheetCvv: {
        buttonLoading: 'Traitement en cours',
        button: 'Continuer',
        header:
          'Pour poursuivre la commande, nous avons besoin d’une information afin de vérifier votre carte',
        title: 'Saisissez le cryptogramme de votre carte ',
      },
      unsupportedBankAccount: {
        text: 'Les comptes bancaires ne peuvent pas être utilisés avec la carte {{activeLMCardName}}\u00a0: nous sommes donc passés à votre carte secondaire.',
      },
      noNearbyStore: {
        title: 'Nous n’y sommes pas encore',
        availability: 'Aucun magasin n’est disponible près de vous pour le moment. ',
        shopOnlineStore: 'Voir les magasins en ligne',
      },
      merchant: {
        website: 'Site web',
        payInstore: 'Payer en magasin',
        bookOnline: 'Réserver en ligne',
        moreLocation: 'Autres adresses',
        location: 'Adresse',
        away: 'd’ici',
        ratingAndReviews: 'Note et avis',
        rating: '{{rating}} ({{ratingsTotal}}\u00a0avis)',
        priceLevel: {
          1: '(Bon marché)',
          2: '(Modéré)',
          3: '(Cher)',
          4: '(Très cher)',
          title: 'Gamme de prix',
        },
        phone: 'Téléphone',
        openingTimes: 'Horaires',
        open: 'Ouvert',
        closed: 'Fermé',
        opens: 'Ouvre à',
        closes: 'Ferme à',
        storeInformation: 'Infos sur le magasin',
        selectLocationsOnly: {
          heading: '{{appName}} est accepté dans certains magasins seulement',
          title: 'Disponibilité limitée en magasin',
          description:
            'Vous ne pouvez payer avec {{appName}} que dans les magasins {{name}} indiqués.',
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
            'Ne manquez aucune offre près de vous\u00a0: autorisez toujours l’accès à votre position',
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
      paymentMethod: 'Moyen de paiement associé',
      unsupportedApplePay: {
        text: 'Pour continuer à utiliser {{appName}} en magasin avec Apple Pay, remplacez votre moyen de remboursement par une carte de débit ou de crédit.',
        label: 'Mettre à jour',
      },
      unsupportedTindlePay: {
        text: 'Pour continuer à utiliser {{appName}} en magasin, remplacez votre moyen de remboursement par une carte de débit ou de crédit.',
        label: 'Mettre à jour',
      },
      hiwText:
        "Cette carte appartient à {{appName}}, pas à vous. Il vous suffit d’{{authorise}} un paiement\u00a0: nous réglons l’achat et vous nous remboursez à chaque {{repayment}}. <a href='{{hiwLink}}'>Voir comment ça marche.</a>",
      mapViewBtn: 'Voir le plan',
      renew: {
        title: 'Vous revoilà\u00a0!',
        description:
          'Vous pouvez de nouveau utiliser {{appName}} partout et profiter des offres exclusives de la carte {{membershipName}}.',
      },
    },
    addCardSuccess: {
      header: 'Configuration terminée',
      headerIOS: 'La carte {{appName}} est dans Apple\u00a0Wallet',
      title: 'À la caisse, payez sans contact avec la carte {{appName}}',
      body: 'Affichez la carte {{appName}} dans l’appli ou dans le portefeuille de votre téléphone, puis approchez votre téléphone du lecteur de carte.',
      storesTitle: 'Les magasins les plus populaires',
      button: 'Payer en magasin',
      buttonExperiment: 'Comment ça marche',
      footerText: 'Dans quels magasins puis-je faire mes achats\u00a0?',
      footerTextExperiment: 'Fonctionnement',
      legacy: {
        title: 'À la caisse, ouvrez d’abord l’appli {{appName}}',
        body: '<b>Ouvrez d’abord l’appli {{appName}}</b> pour {{authorise}} la carte, puis approchez votre téléphone du lecteur de carte.',
      },
    },
    addCardForMembershipError: {
      success: {
        header: 'Désolés, nous n’avons pas pu configurer la carte',
        p1: 'Une erreur est survenue lors de la configuration de la carte {{appName}} et nous ne pouvons pas continuer.',
        p2: 'Nous avons remboursé les frais du premier mois, soit {{price}}.',
        p3: 'Comptez 3 à 5\u00a0jours ouvrés pour recevoir le remboursement.',
        button: 'OK, compris',
      },
      failure: {
        header: 'Désolés, nous n’avons pas pu configurer la carte',
        p1: 'Une erreur est survenue lors de la configuration de la carte {{appName}} et nous ne pouvons pas continuer.',
        p2: 'Pour vous faire rembourser les frais éventuellement prélevés, contactez-nous ci-dessous.',
        p3: 'Le remboursement ne sera lancé qu’après votre demande au service client.',
        button: 'Demander un remboursement',
      },
    },
    locationService: {
      heading: 'Découvrez les offres et les magasins près de vous',
      info: {
        ios: 'Autorisez {{appName}} à toujours <b>accéder à votre position</b> en arrière-plan pour profiter au mieux de vos achats en magasin.',
        android:
          'Autorisez {{appName}} à utiliser votre position en arrière-plan <b>en permanence</b> et recevez des notifications pour\u00a0:',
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
          title: 'Profiter des offres et des bons plans',
          icon: '💰',
        },
      },
      turnOn: 'Autoriser la localisation',
      infoSetting: {
        part1: 'Vous pouvez changer d’avis à tout moment dans les ',
        link: 'réglages de l’appli.',
      },
    },
    search: {
      heading: 'Rechercher des magasins',
    },
    lumoraCard: {
      cardScan: {
        title: 'Vérifiez votre carte',
        title2: 'Vérifiez votre moyen de paiement',
        text: 'Pour la sécurité de votre compte, nous devons vérifier la carte associée à cet achat. Scannez la carte ci-dessous pour continuer.',
        text2:
          'Pour la sécurité de votre compte, nous devons vérifier votre moyen de paiement préféré. Scannez la carte ci-dessous pour continuer.',
        text3:
          'Pour la sécurité de votre compte, nous devons vérifier la carte que vous souhaitez ajouter. Scannez la carte ci-dessous pour continuer.',
        hint: 'Ces informations servent uniquement à la vérification. Vos données sont protégées et ne seront ni conservées ni utilisées à d’autres fins.',
        scan: 'Scanner la carte',
        match: {
          android:
            'Votre carte est vérifiée\u00a0! Appuyez sur le bouton Google Pay pour payer en magasin.',
          ios: 'Votre carte est vérifiée\u00a0! Appuyez sur le bouton Apple Pay pour payer en magasin.',
        },
        noMatch: 'La carte scannée ne correspond pas au moyen de paiement',
        problem: 'Un problème est survenu lors de la vérification de cette carte',
        other: 'Nous n’avons pas pu vérifier votre carte pour le moment.',
        guide1: 'Scannez la carte se terminant par ••••\u00a0',
        guide2: ', ou revenez à la carte {{activeLMCardName}} pour en essayer une autre',
        guide3: ', ou revenez en arrière pour en essayer une autre',
        back: 'Retour à la carte {{activeLMCardName}}',
        back2: 'Retour',
        again: 'Scanner à nouveau',
        declinedHeader:
          'Nous ne pouvons pas activer votre carte {{activeLMCardName}} pour le moment',
        declinedText1: 'Pourquoi\u00a0?',
        declinedText2:
          'Nous tenons compte de plusieurs critères avant d’activer la carte {{activeLMCardName}}, et {{appName}} ne peut pas accepter toutes les demandes.',
        declinedText3: 'Que puis-je faire\u00a0?',
        declinedText4:
          'Vous pouvez continuer vos achats en ligne et redemander la carte {{activeLMCardName}} plus tard.',
        shopOnline: 'Acheter en ligne',
      },
      launchToast: {
        title: 'Faites vos achats en magasin',
        text: 'Achetez en magasin et payez en 3\u00a0fois chez les marchands participants avec la carte {{activeLMCardName}}.',
      },
      cardSetup: {
        buttonV2: 'Payer en magasin',
        button: '{{authorise}} et payer en magasin',
      },
      cardNotSetup: {
        title: 'Envie de payer\nen magasin\u00a0?',
        button: 'Configurer la carte {{activeLMCardName}}',
      },
      returnInit: {
        header: 'Faites un retour avec votre carte {{activeLMCardName}}',
        android:
          'Appuyez sur le bouton ci-dessous pour ouvrir Google Pay, choisissez la carte {{activeLMCardName}}, puis approchez votre téléphone du terminal en caisse.',
        ios: 'Appuyez sur le bouton ci-dessous pour ouvrir Apple Pay, puis approchez votre téléphone du terminal en caisse.',
        footer:
          'Une fois le retour accepté, comptez jusqu’à 10\u00a0jours pour que le remboursement apparaisse sur votre carte.',
        button: 'Rembourser sur la carte {{activeLMCardName}}',
      },
      returnSuccess: {
        header: 'C’est fait\u00a0!',
        primaryText:
          'Votre remboursement peut mettre jusqu’à 10\u00a0jours à apparaître sur votre compte {{appName}}.',
        secondaryText: 'Conservez votre ticket de remboursement, il pourrait vous être utile.',
        footer: 'Pour en savoir plus sur le traitement des remboursements, consultez notre ',
        cta: 'Centre d’aide.',
      },
      availToSpend: {
        text: 'Disponible en magasin',
        directToWalletText: 'Disponible en magasin',
        consumerLendingText: 'Disponible en 3\u00a0fois',
        consumerLendingD2WText: 'Disponible en 3\u00a0fois',
        ctaHiw: 'Comment ça marche',
        headingLMCard: 'Carte {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: 'Gérer l’abonnement',
        ctaCalcPayments: 'Calculateur',
        orderPaymentDates: 'Dates de paiement',
      },
      checkout: {
        explanation:
          '{{appName}} facturera le prix d’achat et les éventuels suppléments du magasin, comme les pourboires. Pour connaître chaque {{repayment}}, utilisez le calculateur de paiement.',
      },
      paymentSuccess: {
        header: 'Votre achat est confirmé\u00a0!',
        desc: 'seront versés à {{merchantName}}',
        promo: 'Promo de {{promo}} appliquée à votre commande',
        paymentSchedule: 'Votre échéancier',
        tAndCs:
          "Des frais de retard peuvent s’appliquer. Consultez les <a href='{{termsAndConditionLink}}'>Conditions générales</a>.",
      },
      paymentAndTerms: {
        setUpCardOnPhoneText: 'Configurer la carte sur votre iPhone',
        tAndCs: {
          lmCard:
            "En payant avec {{appName}}, vous acceptez les <a href='{{termsAndConditionLink}}'>Conditions générales</a>. Des frais de retard peuvent s’appliquer.",
          crestCard:
            "En payant avec votre carte {{appName}}, vous acceptez les <a href='{{termsAndConditionLink}}'>Conditions générales</a>. Des frais de retard peuvent s’appliquer.",
        },
      },
      noPaymentMethod: {
        heading: 'Vous n’avez pas encore ajouté de moyen de paiement',
        content:
          'Ajoutez une carte de crédit ou de débit pour régler les paiements prévus de vos achats avec {{appName}}.',
        button: 'Associer un moyen de paiement',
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
          text: 'Votre passage à la carte {{appName}} {{membershipName}} est en cours et devrait se terminer d’ici une minute. Veuillez réessayer plus tard.',
          cta: 'OK, compris',
        },
      },
      errors: {
        defaultError: 'Désolés, nous avons rencontré un problème',
        timeOutError:
          'Le chargement n’aboutit pas. Veuillez vérifier votre connexion et réessayer.',
      },
      reducer: {
        GENERIC_FAILURE: 'Une erreur inattendue s’est produite. Veuillez réessayer plus tard.',
        CREATE_LUMORA_CARD_FAILURE:
          'Nous n’avons pas pu créer la carte {{appName}}. Veuillez réessayer plus tard.',
        VERIFY_LUMORA_CARD_SMS_CODE_FAILURE:
          'Le code est incorrect ou a expiré. Veuillez réessayer.',
        LUMORA_CARD_PIN_SETUP_FAILED:
          'Désolés, un problème est survenu. Veuillez réessayer plus tard.',
      },
      sagas: {
        doIDVerification: {
          text: 'Vous avez fait trop de tentatives. Veuillez réessayer plus tard pour terminer la configuration de votre carte.',
          label: 'OK, compris',
        },
        doHandleLumoraCardGetEncryptedPlatformDataError: {
          text: 'La carte {{activeLMCardName}} n’a pas pu être ajoutée à votre portefeuille. Veuillez utiliser un autre moyen de paiement pour votre achat',
          label: 'OK, compris',
        },
        doAddLumoraCardToWalletFailure: {
          text: 'La carte {{activeLMCardName}} n’a pas pu être ajoutée à votre portefeuille. Veuillez utiliser un autre moyen de paiement pour votre achat',
          label: 'OK, compris',
        },
        pinSetupSuccess: {
          toast: 'Votre code a bien été modifié',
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
          headline: 'Les offres {{appName}} Crest arrivent bientôt\u00a0!',
          message: 'Profitez d’offres de grandes marques en magasin. Bientôt disponible.',
        },
      },
      membership_banner: {
        prompt: {
          headline: 'Découvrez la carte {{appName}} {{membershipName}}',
          message: 'Payez sans contact et en 3\u00a0fois avec {{appName}}, presque partout.',
          cta: 'En savoir plus',
        },
      },
      pinSetup: {
        prompt: {
          message:
            'Certains magasins demandent un code PIN pour les achats importants et les remboursements.',
          button: 'Définir',
        },
      },
      smsVerification: {
        headerTitle: 'Code de vérification',
        headerNumber: 'Saisissez le code de vérification envoyé au {{maskedNumber}}',
        headerMobile: 'Saisissez le code de vérification envoyé sur votre mobile',
        subHeader: 'Le code a été renvoyé à votre numéro de mobile',
        resendLinkText: 'Pas de SMS\u00a0? Renvoyer le code',
        continueWith: 'Continuer avec',
      },
      tryAgainError: {
        error: 'Oups, une erreur s’est produite',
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
        text: 'Achetez en magasin avec la carte {{appName}}, puis payez en 3\u00a0fois, sans frais si vous payez à temps.',
        button: 'Continuer',
        buttonExperiment: 'Commencer',
        footerText: 'Rapide, gratuit et sans frais de carte',
      },
      educationCardStores: {
        title: 'Trouvez des magasins dans l’onglet {{tabName}}',
        text: 'Ouvrez l’onglet <b>{{tabName}}</b> pour voir où utiliser la carte {{appName}} près de chez vous.',
        button: 'Continuer',
      },
      educationCardActivate: {
        title: '{{authorise}} la carte dans l’appli {{appName}}, à chaque achat',
        text: 'Avant d’approcher votre téléphone du lecteur, appuyez sur <b>{{button}}</b> dans l’appli {{appName}} pour {{authorise}} votre paiement.',
        button: 'Configurer la carte',
        footerText: 'Dans quels magasins puis-je payer\u00a0?',
      },
      educationCardBenefits: {
        title: 'Achetez en magasin avec {{appName}}',
        text: 'Payez sans contact en magasin avec la carte {{appName}}',
        button: 'Continuer',
        footerText: 'Dans quels magasins puis-je payer\u00a0?',
        favStores: '{{appName}} dans vos magasins préférés',
        fastSetup: 'Rapide, gratuit et sans frais de carte',
        discoverDealsOffers: 'Découvrez les bons plans près de chez vous',
      },
      removeTerminatedCard: {
        heading: 'Terminez la suppression de votre ancienne carte',
        subHeading: 'Votre ancienne carte n’est plus utilisable\u00a0: supprimons-la maintenant.',
        button: {
          remove: 'Supprimer l’ancienne carte',
        },
      },
      inCompatible: {
        header: 'Oups, il est temps de changer de téléphone\u00a0!',
        iosInfo: 'La carte {{activeLMCardName}} n’est disponible qu’à partir de l’iPhone 6.',
        androidInfo1:
          'Pour utiliser la carte {{activeLMCardName}}, il faut Android 7 ou une version ultérieure et le NFC. Vérifiez que le NFC est activé.',
        androidInfo2:
          'Pour utiliser la carte {{activeLMCardName}}, activez le NFC dans les réglages de votre téléphone, puis relancez l’appli.',
        footer: 'Consultez notre FAQ pour en savoir plus.',
        tablet: {
          header: 'Oups, appareil incompatible\u00a0!',
          iosInfo: 'La carte {{activeLMCardName}} n’est pas disponible sur iPad.',
          footer: 'Utilisez votre téléphone pour payer en magasin.',
        },
      },
      pinNativeContainer: {
        default: {
          header: 'Gérer le code de votre carte {{activeLMCardName}}',
          subHeader: 'Certains magasins demandent un code après le paiement sans contact.',
        },
        PINCode: {
          setup: 'Choisissez un code à 4\u00a0chiffres',
          confirm: 'Confirmez le code de votre carte',
          mismatch: 'Les codes ne correspondent pas',
          invalid: 'Ce code n’est pas valide',
        },
        continue: 'Continuer',
      },
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: 'Votre compte {{appName}} est actuellement bloqué. Contactez-nous pour obtenir de l’aide.',
            label: 'Nous contacter',
          },
          card_expiry: {
            text: 'Votre moyen de paiement a expiré ou expire bientôt. Mettez-le à jour, puis réessayez.',
            label: 'Mettre à jour',
          },
          card_not_enabled: {
            text: 'Votre moyen de paiement actuel ne peut pas être utilisé avec la carte {{appName}}.',
            label: 'Mettre à jour et réessayer',
          },
          chargeback_pending: {
            text: 'Votre compte {{appName}} est suspendu le temps que nous examinions une contestation de paiement.',
            label: 'Nous contacter',
          },
          overdue_payments: {
            text: 'Vous avez un ou plusieurs paiements en retard. Effectuez un paiement dans l’onglet Commandes pour continuer.',
            label: 'Voir mes commandes',
          },
          unsupported_card_issuer: {
            text: 'Votre moyen de paiement actuel ne peut pas être utilisé avec la carte {{appName}}.',
            label: 'Mettre à jour et réessayer',
          },
          unsupported_card_type: {
            text: 'Votre moyen de paiement actuel ne peut pas être utilisé avec la carte {{appName}}.',
            label: 'Mettre à jour et réessayer',
          },
          max_active_orders_reached: {
            text: 'Vous avez trop de commandes en cours. Soldez-en une dans l’onglet Commandes pour faire un nouvel achat.',
            label: 'Voir mes commandes',
          },
          timeout_error: {
            text: 'Le délai est dépassé\u00a0: votre paiement n’a pas abouti.',
            label: 'Réessayer',
          },
          rejected_by_fraud: {
            text: 'Les achats en magasin avec la carte {{appName}} ne vous sont pas accessibles pour le moment.',
            label: 'Consulter le centre d’aide',
          },
          identity_not_verifed: {
            text: 'Votre identité doit être vérifiée.',
            label: 'J’ai compris',
          },
          invalid_amount: {
            text: 'Vous ne pouvez pas payer en magasin pour le moment, car votre solde {{appName}} est trop élevé. Réglez d’abord les paiements dus, puis réessayez.',
            label: 'J’ai compris',
          },
          profile_not_confirmed: {
            text: 'Vous n’avez pas confirmé votre profil. Déconnectez-vous, puis reconnectez-vous.',
            label: 'J’ai compris',
          },
          excessive_late_fee_amount: {
            text: 'Nous sommes ravis que vous aimiez {{appName}}, mais vous avez payé des frais de retard élevés au cours de l’année écoulée. Nous ne pouvons donc pas accepter votre commande pour le moment.',
            label: 'Consultez notre centre d’aide en cas de difficultés financières',
          },
          excessive_late_fee_number: {
            text: 'Nous sommes ravis que vous aimiez {{appName}}, mais vous avez souvent payé des frais de retard ces derniers mois. Nous ne pouvons pas accepter votre commande pour le moment.',
            label:
              'Ajoutez une carte de débit pour continuer vos achats, ou consultez notre centre d’aide en cas de difficultés financières',
          },
          defaultError: {
            text: 'Un problème est survenu. Contactez-nous pour obtenir de l’aide.',
            label: 'Nous contacter',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: 'La carte {{activeLMCardName}} n’est pas acceptée dans ce magasin.',
          label: 'Trouver un magasin participant',
        },
        INSUFFICIENT_FUNDS: {
          text: 'Les fonds de votre moyen de paiement sont insuffisants. Mettez-le à jour, puis réessayez.',
          label: 'Mettre à jour',
        },
        AMOUNT_GT_OTB: {
          text: 'Votre commande n’a pas abouti. Elle dépasse votre montant disponible, qui est de {{maxOtbAmount}}.',
          label: 'J’ai compris',
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: 'Votre commande n’a pas abouti. Dans ce magasin, les achats avec la carte {{activeLMCardName}} doivent être inférieurs à {{maxOrderAmount}}.',
          label: 'J’ai compris',
        },
        OTB_EXCEEDED_PAYMENT_REQUIRED: {
          text: 'Votre commande dépasse votre montant disponible, qui est de {{maxOtbAmount}}. Soldez une commande pour faire un nouvel achat.',
          label: 'Voir mes commandes',
        },
        OTHER: {
          text: 'Un problème est survenu. Votre commande n’a pas abouti. Réessayez ou contactez-nous.',
          label: 'Réessayer',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: 'Votre commande n’a pas abouti. Veuillez {{authorise}} la carte {{activeLMCardName}}, puis réessayer.',
          label: '{{authorise}} et réessayer',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'La transaction a expiré. Veuillez {{authorise}} de nouveau la carte {{activeLMCardName}}, puis réessayer.',
          label: '{{authorise}} maintenant',
        },
        AMOUNT_LT_MINIMUM: {
          text: 'Votre commande n’a pas abouti. Dans ce magasin, les achats avec la carte {{activeLMCardName}} doivent être supérieurs à {{minOrderAmount}}.',
          label: 'J’ai compris',
        },
        INCORRECT_PIN_ENTERED: {
          text: 'Votre commande n’a pas abouti. Le code PIN est incorrect. Réessayez ou modifiez votre code PIN.',
          label: 'Modifier le code PIN',
        },
        CONSUMER_APPLE_PAY_NOT_SUPPORTED: {
          text: 'Pour continuer à utiliser la carte {{activeLMCardName}} avec Apple Pay, remplacez votre moyen de remboursement par une carte de débit ou de crédit.',
          label: 'Mettre à jour',
        },
        CONSUMER_TINDLE_PAY_NOT_SUPPORTED: {
          text: 'Pour continuer à utiliser la carte {{activeLMCardName}}, remplacez votre moyen de remboursement par une carte de débit ou de crédit.',
          label: 'Mettre à jour',
        },
        CONSUMER_FROZEN_REJECTION: {
          text: 'Votre compte {{appName}} est actuellement bloqué. Contactez-nous pour obtenir de l’aide.',
          label: 'Nous contacter',
        },
        CONSUMER_CARD_EXPIRY: {
          text: 'Votre moyen de paiement a expiré ou expire bientôt. Mettez-le à jour, puis réessayez.',
          label: 'Mettre à jour',
        },
        CONSUMER_NO_CARD_ON_FILE: {
          text: 'Moyen de paiement non valide. Ajoutez-en un ou mettez le vôtre à jour pour utiliser la carte {{activeLMCardName}}.',
          label: 'Mettre à jour',
        },
        CREDIT_CHECK_DECLINE: {
          text: 'Nous ne pouvons pas accepter votre commande cette fois-ci. Pour en savoir plus, appuyez pour consulter notre centre d’aide.',
          label: 'Consulter le centre d’aide',
        },
        CARD_NOT_ENABLED: {
          text: 'Votre moyen de paiement actuel ne peut pas être utilisé avec la carte {{activeLMCardName}}.',
          label: 'Mettre à jour et réessayer',
        },
        CONSUMER_INVALID_STATUS: {
          text: 'Votre compte {{appName}} est suspendu le temps que nous examinions une contestation de paiement.',
          label: 'Nous contacter',
        },
        OVERDUE_PAYMENTS: {
          text: 'Vous avez un ou plusieurs paiements en retard. Effectuez un paiement dans l’onglet Commandes pour continuer.',
          label: 'Voir mes commandes',
        },
        UNSUPPORTED_CARD_ISSUER: {
          text: 'Votre moyen de paiement actuel ne peut pas être utilisé avec la carte {{activeLMCardName}}.',
          label: 'Mettre à jour et réessayer',
        },
        UNSUPPORTED_CARD_TYPE: {
          text: 'Votre moyen de paiement actuel ne peut pas être utilisé avec la carte {{activeLMCardName}}.',
          label: 'Mettre à jour et réessayer',
        },
        MAX_ACTIVE_ORDERS_REACHED: {
          text: 'Vous avez trop de commandes en cours. Soldez-en une dans l’onglet Commandes pour faire un nouvel achat.',
          label: 'Voir mes commandes',
        },
        TIMEOUT: {
          text: 'Le délai est dépassé\u00a0: votre paiement n’a pas abouti.',
          label: 'Réessayer',
        },
        FRAUD_CHECKER_DECLINE: {
          text: 'Nous ne pouvons pas accepter votre commande cette fois-ci. Pour en savoir plus, consultez notre centre d’aide.',
          label: 'Consulter le centre d’aide',
        },
        INVALID_AMOUNT: {
          text: 'Vous ne pouvez pas payer en magasin pour le moment, car votre solde {{appName}} est trop élevé. Réglez d’abord les paiements dus, puis réessayez.',
          label: 'J’ai compris',
        },
        CONSUMER_PROFILE_INCOMPLETE: {
          text: 'Vous n’avez pas confirmé votre profil. Déconnectez-vous, puis reconnectez-vous.',
          label: 'J’ai compris',
        },
        EXCESSIVE_LATE_FEE_AMOUNT: {
          text: 'Nous sommes ravis que vous aimiez {{appName}}, mais vous avez payé des frais de retard élevés au cours de l’année écoulée. Nous ne pouvons donc pas accepter votre commande pour le moment.',
          label: 'Consultez notre centre d’aide en cas de difficultés financières',
        },
        EXCESSIVE_LATE_FEE_NUMBER: {
          text: 'Nous sommes ravis que vous aimiez {{appName}}, mais vous avez souvent payé des frais de retard ces derniers mois. Nous ne pouvons pas accepter votre commande pour le moment.',
          label:
            'Ajoutez une carte de débit pour continuer vos achats, ou consultez notre centre d’aide en cas de difficultés financières',
        },
        ORDER_AMOUNT_EXCEEDS_OTB_MINUS_TIP_BUFFER: {
          text: 'Votre commande n’a pas abouti, car elle dépasse votre montant disponible, pourboire éventuel compris.',
          label: 'J’ai compris',
        },
        default: {
          text: 'Un problème est survenu. Votre commande n’a pas abouti. Réessayez ou contactez-nous.',
          label: 'Réessayer',
        },
      },
    },
    addToWallet: {
      hiwText:
        "Cette carte appartient à {{appName}}. Ce n’est pas la vôtre. À chaque utilisation, nous réglons l’achat et vous nous remboursez en 3\u00a0fois. <a href='{{hiwLink}}'>Voir comment ça marche.</a>",
      title: 'Pour payer en magasin, ajoutez la carte à {{walletName}} Wallet',
      title_membership: 'Ajoutez la carte à {{walletName}} Wallet pour commencer vos achats',
    },
  },
};
