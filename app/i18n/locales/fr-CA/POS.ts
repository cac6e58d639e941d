import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Payer à la caisse',
        description: 'Payez en 4 versements. Toujours sans intérêts.',
        activePromo: "Les promotions actives s'appliquent automatiquement",
        activePromoView: 'Voir',
      },
      bottomSheetCvv: {
        buttonLoading: 'Traitement en cours',
        button: 'Continuer',
      },
      unsupportedBankAccount: {
        text: 'Les comptes chèques ne peuvent pas être utilisés avec la carte {{activeLMCardName}}\u00a0: nous sommes donc passés à votre carte secondaire.',
      },
      noNearbyStore: {
        title: 'Nous n’y sommes pas encore',
        availability: 'Aucun magasin n’est offert près de vous pour le moment.',
        shopOnlineStore: 'Magasiner en ligne',
      },
      merchant: {
        website: 'Site Web',
        payInstore: 'Payer en magasin',
        bookOnline: 'Réserver en ligne',
        moreLocation: 'Autres succursales',
        location: 'Adresse',
        away: 'd’ici',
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
        openingTimes: 'Heures d’ouverture',
        open: 'Ouvert',
        closed: 'Fermé',
        opens: 'Ouvre à',
        closes: 'Ferme à',
        storeInformation: 'Infos sur le magasin',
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
      },
      launchToast: {
        title: 'Commencez à magasiner en boutique',
        text: 'Magasinez en boutique et payez en 4 versements chez les détaillants participants avec la carte {{activeLMCardName}}.',
      },
      cardSetup: {
        buttonV2: 'Payer en magasin',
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
          "Une fois le retour accepté, prévoyez jusqu'à 10 jours pour que le remboursement soit porté à votre carte.",
        button: 'Rembourser sur la carte {{activeLMCardName}}',
      },
      returnSuccess: {
        header: "C'est fait!",
        primaryText:
          "Votre remboursement peut prendre jusqu'à 10 jours avant d'apparaître dans votre compte {{appName}}.",
        secondaryText: 'Conservez votre reçu de remboursement, il pourrait vous être utile.',
        footer: 'Pour en savoir plus sur le traitement des remboursements, consultez notre ',
        cta: "Centre d'aide.",
      },
      availToSpend: {
        text: 'Disponible en magasin',
        directToWalletText: 'Disponible en magasin',
        consumerLendingText: 'Disponible en 4 versements',
        consumerLendingD2WText: 'Disponible en 4 versements',
        ctaHiw: 'Fonctionnement',
        headingLMCard: 'Carte {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: "Gérer l'abonnement",
      },
    },
    addCardSuccess: {
      storesTitle: 'Populaires en magasin',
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
        part1: 'Vous pouvez changer d’avis en tout temps dans les ',
        link: 'paramètres de l’appli.',
      },
    },
  },
};
