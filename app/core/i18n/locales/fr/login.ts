/*
 * Supplies the French text for signing in and for the steps around it: forced password changes,
 * temporary lockouts, biometric login and PIN codes. Parallel strings cover the same step under
 * different conditions, such as an email or phone login, or which quick login methods are offered.
 * Many sentences take the name of the biometric method as a placeholder, so one string serves
 * several kinds of sensor. Some sentences are split in two so that their ending can be shown as a
 * separate link.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The plain reset texts name the address through email, while the ForPhoneLogin versions refer to
 * the account's address without showing it; a phone login should get the latter, as the former
 * would have an empty slot. tryTo joins sendAgain, and the two decline bodies join helpCenter or
 * helpCentre, so their trailing spaces must stay. Both spellings of that key hold the same French
 * words and need to be edited together. Several PIN prompts state 4 digits in the text itself, so
 * a change of code length means changing each of them. The V1 keys are separate wordings, not
 * overrides.
 */
export const login: LocaleTable = {
  header: 'Bon retour\u00a0!',
  subHeader: 'Connectez-vous pour continuer',
  emailPlaceholder: 'E-mail',
  emailAndMobilePlaceholder: 'E-mail ou numéro de mobile',
  passwordPlaceholder: 'Mot de passe',
  passwordReset: 'J’ai oublié mon mot de passe',
  register: 'Je n’ai pas de compte',
  login: 'Se connecter',
  newSubHeader: 'Connectez-vous pour continuer',
  passwordResetRequired: {
    back: 'Retour à la connexion',
    body: 'Nous avons remarqué une activité inhabituelle sur votre compte. Pour le protéger, changez votre mot de passe. Nous enverrons un lien de réinitialisation à {{email}}.',
    bodyForPhoneLogin:
      'Nous avons remarqué une activité inhabituelle sur votre compte. Pour le protéger, changez votre mot de passe. Nous enverrons un lien de réinitialisation à l’adresse e-mail de votre compte {{appName}}.',
    checkEmail: 'Consultez vos e-mails',
    heading: 'Changez votre mot de passe',
    secondaryBody: 'Vous ne trouvez pas l’e-mail\u00a0?',
    send: 'M’envoyer un lien par e-mail',
    tryTo: 'Consultez votre boîte de réception dans quelques minutes, ou ',
    sendAgain: 'renvoyez l’e-mail',
    sentBody: 'Nous avons envoyé un lien de réinitialisation du mot de passe à <b>{{email}}</b>.',
    sentBodyForPhoneLogin:
      'Nous avons envoyé un lien de réinitialisation du mot de passe à l’adresse e-mail de votre compte {{appName}}.',
    trash: 'Regardez dans vos courriers indésirables.',
    success: 'E-mail envoyé\u00a0!',
    defaultError: 'Un problème est survenu.',
  },
  decline: {
    backToStore: 'Retour au magasin',
    declineTitle: 'Désolés, votre compte {{appName}} est inaccessible pour le moment',
    declineTitlePassword:
      'Désolés, nous ne pouvons pas réinitialiser votre mot de passe pour le moment',
    declineBody:
      'Trop de tentatives de connexion ont été effectuées. Veuillez réessayer plus tard.\n\nPour en savoir plus, consultez notre ',
    declineBodyPassword:
      'Trop de tentatives de réinitialisation du mot de passe ont été effectuées. Veuillez réessayer plus tard.\n\nPour en savoir plus, consultez notre ',
    helpCenter: 'centre d’aide',
    helpCentre: 'centre d’aide',
  },
  quickLoginOptions: {
    header: 'Une connexion plus rapide\u00a0?',
    subHeader:
      'Avec {{authenticationMethod}} ou un code PIN, vous vous connecterez plus vite à {{appName}} la prochaine fois.',
    subHeaderBiometricsOnly:
      'Avec {{authenticationMethod}}, vous vous connecterez plus vite à {{appName}} la prochaine fois.',
    subHeaderPinOnly:
      'Avec un code PIN, vous vous connecterez plus vite à {{appName}} la prochaine fois.',
    skip: 'Passer cette étape, je le ferai plus tard',
    enableBiometrics: 'Activer {{authenticationMethod}}',
    codeSetup: 'Créer un code PIN',
  },
  androidFingerprintLoginScreen: {
    normal: 'Touchez le capteur pour vous connecter',
    warn: 'Veuillez réessayer.',
    success: 'C’est fait\u00a0!',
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
    subHeading: 'Saisissez votre code PIN à 4\u00a0chiffres',
    forgotCode: 'J’ai oublié mon code',
    useBiometrics: 'Utiliser {{authenticationMethod}}',
    incorrectPin: 'Code PIN incorrect',
  },
  pinCodePromptContainer: {
    pinSetup: 'Créez un code PIN',
    quickLogin: 'Choisissez un code à 4\u00a0chiffres pour vous connecter rapidement.',
    codeSetup: 'Créer un code',
    skip: 'Non merci',
  },
  pinCodeRegistrationContainer: {
    mismatchHeading: 'Les codes ne correspondent pas',
    mismatchHeadingV1: 'Les codes PIN ne correspondent pas',
    mismatchSubHeading: 'Saisissez de nouveau le code PIN',
    heading: 'Créez votre code PIN',
    headingV1: 'Créez un code PIN',
    showConfirmationHeadingV1: 'Confirmez votre code PIN',
    showConfirmationSubHeading: 'Saisissez de nouveau votre code PIN',
    showConfirmationSubHeadingV1: 'Saisissez de nouveau votre code à 4\u00a0chiffres',
    subHeading: 'Saisissez un code PIN à 4\u00a0chiffres',
    subHeadingV1: 'Saisissez un code à 4\u00a0chiffres',
    cancel: 'Annuler',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
};
