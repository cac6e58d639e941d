import type { LocaleTable } from '../LocaleTable';

export const consumer: LocaleTable = {
  profileTab: {
    settings: 'Réglages',
    details: 'Renseignements du profil',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notifications',
    loyaltyMember: 'Membre Nuvra',
    favs: 'Favoris',
    payments: 'Modes de paiement',
    paymentSettings: 'Réglages de paiement',
    privacyPolicy: 'Renseignements importants',
    manageMembership: 'Gérer la carte {{appName}} {{membershipName}}',
    lmcard: 'Carte {{appName}}',
    referral: 'Invitez un ami, obtenez {{advocatePromo}} de rabais',
    promoWallet: 'Promotions',
    help: 'Assistance',
    communicationSettings: 'Réglages de communication',
    hiw: 'Comment ça fonctionne',
    loginSettings: 'Réglages de connexion',
    privacySettings: 'Confidentialité',
    legal: 'Avis juridiques',
    shipmentTracking: 'Suivre mes colis',
    logout: 'Fermer la session',
    share: 'Partager',
    terms:
      "Soumis à des <a href='{{tcsLink}}'>conditions</a> et à des critères d'admissibilité. {{appName}} est une forme de crédit et des frais de retard peuvent s'appliquer. Les <a href='{{nuvraLink}}'>conditions de Nuvra Rewards</a> s'appliquent. <a href='{{privacyPolicyLink}}'>Politique de confidentialité.</a>",
    creditBuilder: 'Bâtir mon crédit',
    inStoreOffersSettings: 'Réglages des offres {{appName}} en magasin',
    pinSet: 'Créer ou changer le NIP de la carte {{activeLMCardName}}',
  },
  privacyPolicy: {
    title: 'Renseignements importants',
    subtitle:
      'Trouvez les renseignements juridiques et les conditions des produits et services {{appName}}.',
    terms: 'Conditions',
    privacyPolicy: 'Politique de confidentialité',
    licenses: 'Licences',
  },
  legal: {
    header: 'Avis juridiques',
    termsAndConditions: 'Conditions générales',
    privacyPolicy: 'Politique de confidentialité',
  },
  privacy: {
    header: 'Suivi et témoins',
    info: "Nous utilisons des technologies de suivi pour faire fonctionner l'application, améliorer nos services et vous proposer du marketing pertinent. Vous choisissez celles que vous acceptez.",
    necessary: {
      title: 'Strictement nécessaires',
      label:
        '{{appName}} a besoin de ces données pour fonctionner, par exemple pour ouvrir votre session et protéger votre compte. Elles ne peuvent pas être désactivées.',
    },
    analytics: {
      title: 'Analyse',
      label: "Ces données nous montrent comment l'application est utilisée, pour l'améliorer.",
    },
    cookies:
      "Pour en savoir plus, lisez notre <a href='{{cookiesLink}}'>avis sur les technologies de suivi</a>",
    savePreferences: 'Enregistrer mes choix',
  },
  privacyPrompt: {
    info: 'Pour vous offrir la meilleure expérience, nous utilisons des données de votre appareil afin de:',
    headerIntro: 'Bienvenue chez \n',
    headerTail: ' 👋',
    detail1: "Faire fonctionner l'application et offrir nos services",
    detail2: "Améliorer nos services grâce à l'analyse",
    detail3: "Vous proposer du marketing pertinent en dehors de l'application {{appName}}",
    customise: 'Personnaliser',
    cookies:
      "En appuyant sur «\u00a0Tout accepter\u00a0», vous autorisez {{appName}} à utiliser ces technologies sur cet appareil. «\u00a0Personnaliser\u00a0» vous permet de régler vos choix. <a href='{{cookiesLink}}'>Avis sur les technologies de suivi</a>",
    allowAll: 'Tout accepter',
  },
};
