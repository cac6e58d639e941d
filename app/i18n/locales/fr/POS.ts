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
  },
};
