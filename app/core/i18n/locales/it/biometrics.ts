/*
 * Builds the Italian wording for biometric sign-in from sentence templates and small lookup
 * tables. The tables hold phrases for each kind of sensor, and the templates have tokens of the
 * same names, so one sentence such as "Attiva {{biometricType}}" serves face, iris and
 * fingerprint. Error messages are split between turning the feature on and signing in with it,
 * because the same failure calls for different advice in each case.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Table values carry their own article, so templates must not add one: Face turns "Attiva
 * {{biometricType}}" into "Attiva il riconoscimento facciale" and "Accedi con {{inputTypeBlurb}}"
 * into "Accedi con il tuo volto". Face ID and Touch ID are names and take no article. The
 * inputType words are bare nouns because they appear in brackets, as in "(volto)". biometricType
 * and inputTypeBlurb share the same keys, so a new sensor needs an entry in both. The \n in
 * notAvailable forces a second line.
 */
export const biometrics: LocaleTable = {
  biometrics: 'Biometria',
  biometricAuthentication: 'l’autenticazione biometrica',
  loginUsing: 'Accedi con {{biometricType}}',
  smallButtonLabel: 'Usa {{biometricTypeBlurb}}',
  iconText: 'Oppure accedi con {{inputTypeBlurb}}',
  heading: 'Accedi con {{inputTypeBlurb}}',
  label: 'Attiva {{biometricType}} per accedere più in fretta al tuo account',
  warning:
    'Non attivare questa funzione se altre persone sbloccano il tuo dispositivo con {{biometricType}}. Elimina prima i dati registrati ({{inputType}}) che non sono tuoi.',
  disclaimer:
    'Chiunque abbia i propri dati ({{inputType}}) registrati sul tuo dispositivo potrà accedere al tuo account {{appName}}. Consideriamo autorizzata da te ogni operazione confermata con {{biometricType}}.',
  authenticationPrompt: 'Accedi a {{appName}}',
  notAvailable:
    'L’accesso biometrico non è disponibile su questo dispositivo.\nControlla le impostazioni del dispositivo.',
  inputType: {
    face: 'volto',
    iris: 'iride',
    fingerprint: 'impronta digitale',
    generic: 'identità biometrica',
  },
  biometricType: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'il riconoscimento facciale',
    Iris: 'il riconoscimento dell’iride',
    Fingerprint: 'l’impronta digitale',
    None: 'Nessuno',
  },
  inputTypeBlurb: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'il tuo volto',
    Iris: 'la tua iride',
    Fingerprint: 'la tua impronta',
    None: 'Nessuno',
  },
  enableBiometricsPrompt: {
    heading: 'Accesso con {{biometricType}}',
    label: 'Per accedere ancora più in fretta, attiva {{biometricType}}',
    button: 'Attiva {{biometricType}}',
    cancel: 'No grazie, lo farò più tardi',
  },
  errorMessages: {
    setup: {
      default:
        'Impossibile attivare {{biometricType}}. Controlla le impostazioni del dispositivo e i dati biometrici registrati ({{inputType}}).',
      notEnrolled:
        'L’autenticazione biometrica non è configurata su questo dispositivo. Controlla le impostazioni del dispositivo.',
      tooManyAttempts: 'Troppi tentativi non riusciti. Riprova più tardi.',
      noToken: 'Autenticazione non riuscita. Accedi con e-mail e password, poi riprova.',
      couldNotAuth: 'Autenticazione non riuscita. Riprova.',
      generic: 'Qualcosa è andato storto. Riprova più tardi.',
      toggleError: {
        alertHeader: 'Impossibile attivare {{biometricType}}',
        alertBody:
          'Nelle impostazioni del telefono, controlla che {{appName}} possa usare {{biometricType}}.',
        alertButton: 'OK',
      },
    },
    login: {
      cancelledByUser: 'Autenticazione biometrica annullata. Puoi accedere con e-mail e password.',
      noToken: 'Autenticazione non riuscita. Per sicurezza, accedi con e-mail e password.',
      expiredToken: 'La sessione è scaduta. Per sicurezza, accedi con e-mail e password.',
      tooManyAttempts:
        'Troppi tentativi non riusciti. Per sicurezza, accedi con e-mail e password.',
      default: 'Accesso non riuscito. Usa e-mail e password.',
      generic: 'Qualcosa è andato storto. Riprova più tardi.',
    },
  },
  authenticationPromptCancel: 'Annulla',
};
