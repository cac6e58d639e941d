import type { LocaleTable } from '../LocaleTable';

export const sharedComponents: LocaleTable = {
  back: 'Retour',
  tryAgain: 'Réessayer',
  crp: 'Politique relative aux informations de crédit',
  preferredPayment: 'Moyen de paiement préféré',
  privacy: 'Confidentialité',
  privacyPolicy: 'Politique de confidentialité',
  termsOfService: 'Conditions de service',
  installmentAgreement: 'Conditions de l’autorisation de paiement',
  cardAgreement: 'Contrat de la carte',
  cardAccountDisclosure: 'Informations sur le compte de la carte {{membershipName}}',
  bankAgreement: 'Contrat de compte de carte Sutton Bank',
  cardSolicitationDisclosure: 'Informations précontractuelles de la carte {{membershipName}}',
  cashbackTerms: 'Offres {{appName}} en magasin',
  terms: 'Conditions',
  termsAgree: 'Accepter et continuer',
  termsDisagree: 'Refuser et fermer',
  termsOfUse: 'Conditions d’utilisation',
  alertModal: {
    ctaTitle: 'Fermer',
  },
  fatalError: {
    encountered: 'Une erreur grave nous empêche de continuer.',
    restartWithTabs:
      'Redémarrez l’appli et réessayez, ou continuez dans les autres onglets disponibles',
    sorry: 'Nous sommes vraiment désolés...',
    support: 'Notre équipe technique a été prévenue et travaille à résoudre le problème.',
  },
  biometricBottomSheet: {
    header: 'Confirmer {{biometricType}}',
  },
  inAppBrowserBottomSheet: {
    buyNowPayLaterTitle: 'Achetez maintenant. Payez plus tard',
    payBetterTitle: 'Payez mieux',
    refreshPage: 'Actualiser la page',
    openInBrowser: 'Ouvrir dans le navigateur',
    share: 'Partager',
    shareTitle: 'Faites passer le mot',
    shareMessage: 'J’adore cette façon de payer\u00a0!',
  },
  mobileInput: {
    hint: 'Nous vous enverrons un SMS de confirmation',
    placeholder: 'Mobile',
    placeholderV2: 'Numéro de mobile',
  },
  numericKeypad: {
    delete: 'Effacer',
  },
  passwordStrength: {
    good: 'Bon',
    great: 'Excellent',
    weak: 'Faible',
  },
  paymentDateList: {
    today: 'Aujourd’hui',
  },
  securedInput: {
    show: 'AFFICHER',
    hide: 'MASQUER',
  },
  validatedDateInput: {
    dd: 'JJ',
    mm: 'MM',
    yyyy: 'AAAA',
    yy: 'AA',
  },
  dobHint: {
    hint: 'Nous vérifions votre date de naissance pour confirmer votre identité.',
    hint_us: 'Vous devez avoir au moins 18\u00a0ans pour utiliser {{appName}}.',
  },
  close: 'Fermer',
};
