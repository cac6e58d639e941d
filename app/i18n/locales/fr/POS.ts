import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Payer à la caisse',
        description: 'Payez en 3\u00a0fois. Toujours sans frais.',
        activePromo: 'Les promotions actives s’appliquent automatiquement',
        activePromoView: 'Voir',
      },
      bottomSheetCvv: {
        buttonLoading: 'Traitement en cours',
        button: 'Continuer',
      },
      unsupportedBankAccount: {
        text: 'Les comptes bancaires ne peuvent pas être utilisés avec la Carte {{activeLMCardName}}\u00a0: nous sommes donc passés à votre carte secondaire.',
      },
      noNearbyStore: {
        title: 'Nous n’y sommes pas encore',
        availability: 'Aucun magasin n’est disponible près de vous pour le moment.',
        shopOnlineStore: 'Voir les boutiques en ligne',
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
      },
    },
    addCardSuccess: {
      header: 'Configuration terminée',
      headerIOS: 'La Carte {{appName}} est dans Apple\u00a0Wallet',
      title: 'À la caisse, payez sans contact avec la Carte {{appName}}',
      body: 'Affichez la Carte {{appName}} dans l’appli ou dans le portefeuille de votre téléphone, puis approchez votre téléphone du lecteur de carte.',
      storesTitle: 'Les magasins les plus populaires',
      button: 'Payer en magasin',
      buttonExperiment: 'Comment ça marche',
      footerText: 'Dans quels magasins puis-je faire mes achats\u00a0?',
      footerTextExperiment: 'Fonctionnement',
      legacy: {
        title: 'À la caisse, ouvrez d’abord l’appli {{appName}}',
        body: '<b>Ouvrez d’abord l’appli {{appName}}</b> pour {{authorise}} la Carte, puis approchez votre téléphone du lecteur de carte.',
      },
    },
    addCardForMembershipError: {
      success: {
        header: 'Désolés, nous n’avons pas pu configurer la carte',
        p1: 'Une erreur est survenue lors de la configuration de la Carte {{appName}} et nous ne pouvons pas continuer.',
        p2: 'Nous avons remboursé les frais du premier mois, soit {{price}}.',
        p3: 'Comptez 3 à 5\u00a0jours ouvrés pour recevoir le remboursement.',
        button: 'OK, compris',
      },
      failure: {
        header: 'Désolés, nous n’avons pas pu configurer la carte',
        p1: 'Une erreur est survenue lors de la configuration de la Carte {{appName}} et nous ne pouvons pas continuer.',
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
        guide2: ', ou revenez à la Carte {{activeLMCardName}} pour en essayer une autre',
        guide3: ', ou revenez en arrière pour en essayer une autre',
        back: 'Retour à la Carte {{activeLMCardName}}',
        back2: 'Retour',
        again: 'Scanner à nouveau',
      },
      launchToast: {
        title: 'Faites vos achats en magasin',
        text: 'Achetez en magasin et payez en plusieurs fois chez les enseignes participantes avec la carte {{activeLMCardName}}.',
      },
      cardSetup: {
        buttonV2: 'Payer en magasin',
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
          "Une fois le retour accepté, comptez jusqu'à 10 jours pour que le remboursement apparaisse sur votre carte.",
        button: 'Rembourser sur la carte {{activeLMCardName}}',
      },
      returnSuccess: {
        header: "C'est fait\u00a0!",
        primaryText:
          "Votre remboursement peut mettre jusqu'à 10 jours à apparaître sur votre compte {{appName}}.",
        secondaryText: 'Conservez votre ticket de remboursement, il pourrait vous être utile.',
        footer: 'Pour en savoir plus sur le traitement des remboursements, consultez notre ',
        cta: "Centre d'aide.",
      },
      availToSpend: {
        text: 'Disponible en magasin',
        directToWalletText: 'Disponible en magasin',
        consumerLendingText: 'Disponible en 4 fois',
        consumerLendingD2WText: 'Disponible en 4 fois',
        ctaHiw: 'Comment ça marche',
        headingLMCard: 'Carte {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: "Gérer l'abonnement",
      },
    },
  },
};
