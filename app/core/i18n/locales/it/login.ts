/*
 * Supplies the Italian wording for signing in and for the steps around it. It covers the main
 * form, a required password change, a block after too many attempts, and the offer of a faster
 * sign-in by biometrics or PIN. The biometric texts take the name of the method through
 * authenticationMethod, and the PIN texts run from creating a code and repeating it to entering it
 * at a later sign-in.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Several strings are halves of one sentence and keep a trailing space for that reason: tryTo
 * leads into sendAgain, and both declineBody texts lead into the help centre name. The
 * ForPhoneLogin texts mention the account's e-mail without showing it, so they need no email
 * value, unlike their counterparts. The PIN length of four digits is written into five strings,
 * which must change together if the length does. In quickLoginOptions, subHeader offers both
 * methods, while its BiometricsOnly and PinOnly versions each name one. Some sensor texts put
 * authenticationMethod in brackets, which avoids needing an Italian article to match it.
 */
export const login: LocaleTable = {
  header: 'Che bello rivederti',
  subHeader: 'Accedi per continuare',
  emailPlaceholder: 'E-mail',
  emailAndMobilePlaceholder: 'E-mail o numero di cellulare',
  passwordPlaceholder: 'Password',
  passwordReset: 'Non ricordo la password',
  register: 'Non ho un account',
  login: 'Accedi',
  newSubHeader: 'Accedi per continuare',
  passwordResetRequired: {
    back: 'Torna all’accesso',
    body: 'Abbiamo notato un’attività insolita sul tuo account. Per proteggerlo, cambia la password. Invieremo un link per reimpostarla a {{email}}.',
    bodyForPhoneLogin:
      'Abbiamo notato un’attività insolita sul tuo account. Per proteggerlo, cambia la password. Invieremo un link per reimpostarla all’indirizzo e-mail del tuo account {{appName}}.',
    checkEmail: 'Controlla la tua e-mail',
    heading: 'È ora di cambiare la password',
    secondaryBody: 'Non trovi l’e-mail?',
    send: 'Inviami il link via e-mail',
    tryTo: 'Controlla la posta in arrivo tra qualche minuto, oppure ',
    sendAgain: 'invia di nuovo l’e-mail',
    sentBody: 'Abbiamo inviato un link per reimpostare la password a <b>{{email}}</b>.',
    sentBodyForPhoneLogin:
      'Abbiamo inviato un link per reimpostare la password all’indirizzo e-mail del tuo account {{appName}}.',
    trash: 'Guarda nella cartella spam o posta indesiderata.',
    success: 'E-mail inviata!',
    defaultError: 'Qualcosa è andato storto.',
  },
  decline: {
    backToStore: 'Torna al negozio',
    declineTitle: 'Al momento non è possibile accedere al tuo account {{appName}}',
    declineTitlePassword: 'Al momento non possiamo reimpostare la tua password',
    declineBody:
      'Ci sono stati troppi tentativi di accesso. Riprova più tardi.\n\nPer saperne di più, visita il nostro ',
    declineBodyPassword:
      'Ci sono stati troppi tentativi di reimpostare la password. Riprova più tardi.\n\nPer saperne di più, visita il nostro ',
    helpCenter: 'Centro assistenza',
    helpCentre: 'Centro assistenza',
  },
  quickLoginOptions: {
    header: 'Vuoi accedere più in fretta?',
    subHeader:
      'Con {{authenticationMethod}} o un PIN, la prossima volta accederai a {{appName}} più in fretta.',
    subHeaderBiometricsOnly:
      'Con {{authenticationMethod}}, la prossima volta accederai a {{appName}} più in fretta.',
    subHeaderPinOnly: 'Con un PIN, la prossima volta accederai a {{appName}} più in fretta.',
    skip: 'Salta questo passaggio, lo farò più tardi',
    enableBiometrics: 'Attiva {{authenticationMethod}}',
    codeSetup: 'Crea un PIN',
  },
  androidFingerprintLoginScreen: {
    normal: 'Tocca il sensore per accedere',
    warn: 'Riprova.',
    success: 'Fatto!',
    description:
      'Usa i tuoi dati biometrici ({{authenticationMethod}}) per accedere più in fretta al tuo account.',
    touchSensor: 'Usa ora il sensore ({{authenticationMethod}})',
    onCancel: 'No grazie, accederò in un altro modo',
  },
  biometricsRegistrationContainer: {
    loginMethod: 'Accesso con {{authenticationMethod}}',
    enableMethod: 'Per accedere ancora più in fretta, attiva {{authenticationMethod}}',
    enableButton: 'Attiva {{authenticationMethod}}',
    skip: 'No grazie',
  },
  pinCodeLoginContainer: {
    subHeading: 'Inserisci il PIN di 4\u00a0cifre',
    forgotCode: 'Non ricordo il PIN',
    useBiometrics: 'Usa {{authenticationMethod}}',
    incorrectPin: 'PIN errato',
  },
  pinCodePromptContainer: {
    pinSetup: 'Crea un PIN',
    quickLogin: 'Scegli un PIN di 4\u00a0cifre per accedere velocemente.',
    codeSetup: 'Crea un PIN',
    skip: 'No grazie',
  },
  pinCodeRegistrationContainer: {
    mismatchHeading: 'I PIN non corrispondono',
    mismatchHeadingV1: 'I PIN non corrispondono',
    mismatchSubHeading: 'Inserisci di nuovo il PIN',
    heading: 'Crea il tuo PIN',
    headingV1: 'Crea un PIN',
    showConfirmationHeadingV1: 'Conferma il PIN',
    showConfirmationSubHeading: 'Inserisci di nuovo il PIN',
    showConfirmationSubHeadingV1: 'Ripeti il PIN di 4\u00a0cifre',
    subHeading: 'Inserisci un PIN di 4\u00a0cifre',
    subHeadingV1: 'Inserisci un PIN di 4\u00a0cifre',
    cancel: 'Annulla',
    skip: 'Salta questo passaggio, lo farò più tardi',
  },
};
