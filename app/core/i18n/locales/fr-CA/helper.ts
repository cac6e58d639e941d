/*
 * Supplies French Canadian phrases naming biometric sign-in methods, plus validation messages for
 * dates, ages and passport expiry.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The Copy phrases and authenticationDefault include the article "l'", while the Method entries
 * are bare nouns, so they do not fit the same sentences. On iOS, authenticationMethod "Face ID"
 * gives "l'authentification Face ID". The age texts state fixed bounds: 18 is accepted and 110 is
 * not, and they must agree with the check that shows them.
 */
export const helper: LocaleTable = {
  biometrics: {
    authenticationCopyAndroid: "l'authentification par empreinte digitale",
    authenticationMethodUppercaseAndroid: 'Empreinte digitale',
    authenticationMethodLowercaseAndroid: 'empreinte digitale',
    authenticationCopyIos: "l'authentification {{authenticationMethod}}",
    authenticationDefault: "l'authentification biométrique",
    loginWithType: 'Se connecter avec {{biometricType}}',
    warning: 'Veuillez réessayer.',
  },
  validationHelper: {
    validDate: 'Entrez une date valide.',
    validAgeMin: 'Vous devez avoir au moins 18\u00a0ans pour utiliser {{appName}}.',
    validAgeMax: 'Vous devez avoir moins de 110\u00a0ans pour utiliser {{appName}}.',
    validExpiryDate: "La date d'expiration du passeport doit être à venir.",
  },
};
