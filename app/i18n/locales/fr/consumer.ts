/*
 * Holds French text for the account area: the profile menu, the legal and privacy pages, and the
 * prompt that asks for consent to trackers. It is a plain constant with no logic, in which each
 * top-level key groups the strings of one screen or prompt. Some values are more than plain text,
 * since they carry anchor tags whose targets are double-brace slots. Code that displays those
 * values therefore has to fill in the link and also interpret the markup, or the tags would appear
 * as literal text.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Strings with links are in double quotes because their href attributes use single quotes;
 * changing the outer quotes would end the string early. In privacyPrompt, the cookies text quotes
 * the button labels "Tout accepter" and "Personnaliser", so it has to change together with
 * allowAll and customise. headerIntro ends with a space and a newline, and headerTail begins with
 * a space, which leaves room for something to be placed between them on the second line; trimming
 * either one alters that layout. In referral, an advocatePromo of "10 €" gives "recevez 10 € de
 * réduction".
 */
export const consumer: LocaleTable = {
  profileTab: {
    settings: 'Réglages',
    details: 'Informations personnelles',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notifications',
    loyaltyMember: 'Membre Nuvra',
    favs: 'Favoris',
    payments: 'Moyens de paiement',
    paymentSettings: 'Réglages de paiement',
    privacyPolicy: 'Informations importantes',
    manageMembership: 'Gérer la Carte {{appName}} {{membershipName}}',
    lmcard: 'Carte {{appName}}',
    referral: 'Invitez un proche et recevez {{advocatePromo}} de réduction',
    promoWallet: 'Promotions',
    help: 'Aide',
    communicationSettings: 'Réglages de communication',
    hiw: 'Comment ça marche',
    loginSettings: 'Réglages de connexion',
    privacySettings: 'Confidentialité',
    legal: 'Mentions légales',
    shipmentTracking: 'Suivre mes colis',
    logout: 'Se déconnecter',
    share: 'Partager',
    terms:
      "Soumis à des <a href='{{tcsLink}}'>conditions</a> et à des critères d’éligibilité. {{appName}} est une forme de crédit et des frais de retard peuvent s’appliquer. Les <a href='{{nuvraLink}}'>conditions de Nuvra Rewards</a> s’appliquent. <a href='{{privacyPolicyLink}}'>Politique de confidentialité.</a>",
    creditBuilder: 'Améliorer mon score de crédit',
    inStoreOffersSettings: 'Réglages des offres {{appName}} en magasin',
    pinSet: 'Créer ou modifier le code PIN de la Carte {{activeLMCardName}}',
  },
  privacyPolicy: {
    title: 'Informations importantes',
    subtitle: 'Retrouvez les informations légales et les conditions des services {{appName}}.',
    terms: 'Conditions',
    privacyPolicy: 'Politique de confidentialité',
    licenses: 'Licences',
  },
  legal: {
    header: 'Mentions légales',
    termsAndConditions: 'Conditions générales',
    privacyPolicy: 'Politique de confidentialité',
  },
  privacy: {
    header: 'Traceurs et cookies',
    info: 'Nous utilisons des traceurs pour faire fonctionner l’appli, améliorer nos services et vous proposer des communications pertinentes. Vous choisissez ceux que vous acceptez.',
    necessary: {
      title: 'Strictement nécessaires',
      label:
        '{{appName}} a besoin de ces données pour fonctionner, par exemple pour vous connecter et protéger votre compte. Elles ne peuvent pas être désactivées.',
    },
    analytics: {
      title: 'Mesure d’audience',
      label: 'Ces données nous montrent comment l’appli est utilisée, pour l’améliorer.',
    },
    cookies:
      "Pour en savoir plus, lisez notre <a href='{{cookiesLink}}'>politique sur les traceurs</a>",
    savePreferences: 'Enregistrer mes choix',
  },
  privacyPrompt: {
    info: 'Pour vous offrir la meilleure expérience, nous utilisons des données de votre appareil afin de\u00a0:',
    headerIntro: 'Bienvenue chez \n',
    headerTail: ' 👋',
    detail1: 'Faire fonctionner l’appli et fournir nos services',
    detail2: 'Améliorer nos services grâce à la mesure d’audience',
    detail3: 'Vous proposer des communications pertinentes en dehors de l’appli {{appName}}',
    customise: 'Personnaliser',
    cookies:
      "En appuyant sur «\u00a0Tout accepter\u00a0», vous autorisez {{appName}} à utiliser ces technologies sur cet appareil. «\u00a0Personnaliser\u00a0» vous permet de régler vos choix. <a href='{{cookiesLink}}'>Politique sur les traceurs</a>",
    allowAll: 'Tout accepter',
  },
};
