/*
 * Italian phrases for biometric sign-in and for date checks on age and passport expiry.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The authentication phrases beginning with "l’" already include the article, so a sentence around
 * them must not add one. The age texts accept 18 and exclude 110, and both limits are written into
 * the wording, so they must agree with the checks that show them.
 */
export const helper: LocaleTable = {
  biometrics: {
    authenticationCopyAndroid: 'l’autenticazione con impronta digitale',
    authenticationMethodUppercaseAndroid: 'Impronta digitale',
    authenticationMethodLowercaseAndroid: 'impronta digitale',
    authenticationCopyIos: 'l’autenticazione {{authenticationMethod}}',
    authenticationDefault: 'l’autenticazione biometrica',
    loginWithType: 'Accedi con {{biometricType}}',
    warning: 'Riprova.',
  },
  validationHelper: {
    validDate: 'Inserisci una data valida.',
    validAgeMin: 'Per usare {{appName}} devi avere almeno 18\u00a0anni.',
    validAgeMax: 'Per usare {{appName}} devi avere meno di 110\u00a0anni.',
    validExpiryDate: 'La data di scadenza del passaporto deve essere futura.',
  },
};
