/*
 * Supplies the French Canadian text for signing in by password, biometrics or PIN. Besides the
 * main form, it covers a forced password change after unusual activity, refusals after too many
 * attempts, and the offers to turn on a faster sign-in method. Variants of a message depend on
 * what is known or available: an email address or only a phone number, biometrics, a PIN, or both.
 * Some sentences are stored in two pieces so that the second can be presented separately, for
 * example as a link.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Split sentences rely on a trailing space and a lower-case second half: tryTo ends with "ou " and
 * sendAgain continues with "renvoyez le courriel", while both declineBody texts end with "notre "
 * before the help centre phrase. Trimming or capitalising either piece spoils the joined sentence.
 * The ForPhoneLogin variants use appName in place of email, since no address is at hand to show.
 * authenticationMethod follows "votre" in places, so its value must come without an article. The
 * PIN length of 4 is written into five strings across three PIN groups, and all must change
 * together if the length does.
 */
export const login: LocaleTable = {
  header: 'Bon retour!',
  subHeader: 'Ouvrez une session pour continuer',
  emailPlaceholder: 'Courriel',
  emailAndMobilePlaceholder: 'Courriel ou numéro de cellulaire',
  passwordPlaceholder: 'Mot de passe',
  passwordReset: "J'ai oublié mon mot de passe",
  register: "Je n'ai pas de compte",
  login: 'Connexion',
  newSubHeader: 'Ouvrez une session pour continuer',
  passwordResetRequired: {
    back: 'Retour à la connexion',
    body: 'Nous avons remarqué une activité inhabituelle dans votre compte. Pour le protéger, changez votre mot de passe. Nous enverrons un lien de réinitialisation à {{email}}.',
    bodyForPhoneLogin:
      "Nous avons remarqué une activité inhabituelle dans votre compte. Pour le protéger, changez votre mot de passe. Nous enverrons un lien de réinitialisation à l'adresse courriel de votre compte {{appName}}.",
    checkEmail: 'Vérifiez vos courriels',
    heading: 'Changez votre mot de passe',
    secondaryBody: 'Vous ne trouvez pas le courriel?',
    send: "M'envoyer un lien par courriel",
    tryTo: 'Vérifiez votre boîte de réception dans quelques minutes, ou ',
    sendAgain: 'renvoyez le courriel',
    sentBody: 'Nous avons envoyé un lien de réinitialisation du mot de passe à <b>{{email}}</b>.',
    sentBodyForPhoneLogin:
      "Nous avons envoyé un lien de réinitialisation du mot de passe à l'adresse courriel de votre compte {{appName}}.",
    trash: 'Regardez dans vos courriels indésirables.',
    success: 'Courriel envoyé!',
    defaultError: "Quelque chose n'a pas fonctionné.",
  },
  decline: {
    backToStore: 'Retour au magasin',
    declineTitle: "Désolé, votre compte {{appName}} n'est pas accessible en ce moment",
    declineTitlePassword:
      'Désolé, nous ne pouvons pas réinitialiser votre mot de passe en ce moment',
    declineBody:
      'Il y a eu trop de tentatives de connexion. Veuillez réessayer plus tard.\n\nPour en savoir plus, visitez notre ',
    declineBodyPassword:
      'Il y a eu trop de tentatives de réinitialisation du mot de passe. Veuillez réessayer plus tard.\n\nPour en savoir plus, visitez notre ',
    helpCenter: "centre d'assistance",
    helpCentre: "centre d'assistance",
  },
  quickLoginOptions: {
    header: 'Une connexion plus rapide?',
    subHeader:
      'Avec {{authenticationMethod}} ou un NIP, vous vous connecterez plus vite à {{appName}} la prochaine fois.',
    subHeaderBiometricsOnly:
      'Avec {{authenticationMethod}}, vous vous connecterez plus vite à {{appName}} la prochaine fois.',
    subHeaderPinOnly:
      'Avec un NIP, vous vous connecterez plus vite à {{appName}} la prochaine fois.',
    skip: 'Passer cette étape, je le ferai plus tard',
    enableBiometrics: 'Activer {{authenticationMethod}}',
    codeSetup: 'Créer un NIP',
  },
  androidFingerprintLoginScreen: {
    normal: 'Touchez le capteur pour vous connecter',
    warn: 'Veuillez réessayer.',
    success: "C'est fait!",
    description: 'Utilisez votre {{authenticationMethod}} pour accéder plus vite à votre compte.',
    touchSensor: 'Présentez maintenant votre {{authenticationMethod}}',
    onCancel: 'Non merci, je me connecterai autrement',
  },
  biometricsRegistrationContainer: {
    loginMethod: 'Connexion avec {{authenticationMethod}}',
    enableMethod: 'Pour vous connecter encore plus vite, activez {{authenticationMethod}}',
    enableButton: 'Activer {{authenticationMethod}}',
    skip: 'Non merci',
  },
  pinCodeLoginContainer: {
    subHeading: 'Entrez votre NIP à 4\u00a0chiffres',
    forgotCode: "J'ai oublié mon NIP",
    useBiometrics: 'Utiliser {{authenticationMethod}}',
    incorrectPin: 'NIP incorrect',
  },
  pinCodePromptContainer: {
    pinSetup: 'Créez un NIP',
    quickLogin: 'Choisissez un NIP à 4\u00a0chiffres pour vous connecter rapidement.',
    codeSetup: 'Créer un NIP',
    skip: 'Non merci',
  },
  pinCodeRegistrationContainer: {
    mismatchHeading: 'Les NIP ne correspondent pas',
    mismatchHeadingV1: 'Les NIP ne correspondent pas',
    mismatchSubHeading: 'Entrez votre NIP de nouveau',
    heading: 'Créez votre NIP',
    headingV1: 'Créez un NIP',
    showConfirmationHeadingV1: 'Confirmez votre NIP',
    showConfirmationSubHeading: 'Entrez votre NIP de nouveau',
    showConfirmationSubHeadingV1: 'Entrez votre NIP à 4\u00a0chiffres de nouveau',
    subHeading: 'Entrez un NIP à 4\u00a0chiffres',
    subHeadingV1: 'Entrez un NIP à 4\u00a0chiffres',
    cancel: 'Annuler',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
};
