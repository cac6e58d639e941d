/*
 * Supplies wording for biometric login and for the validation of identity fields such as licences,
 * passports, dates and age. The biometric text differs by platform: Android names the fingerprint
 * directly, while iOS takes the method name through a placeholder. The validation messages are
 * grouped by document and, for Australian licences, by state.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * These strings only describe the limits and enforce nothing, so a changed length or age rule has
 * to be updated here as well as where input is checked. State keys are lower case, while the name
 * shown comes from stateCode: the vic licence entry with stateCode VIC reads "VIC licences must
 * contain up to 10 digits." The two Australian groups cover different states: tas has a licence
 * number message but no card number message, and nt and nsw the reverse. The age texts describe a
 * range from 18 up to, but not including, 110.
 */
export const helper: LocaleTable = {
  biometrics: {
    authenticationCopyAndroid: 'fingerprint authentication',
    authenticationMethodUppercaseAndroid: 'Fingerprint',
    authenticationMethodLowercaseAndroid: 'fingerprint',
    authenticationCopyIos: '{{authenticationMethod}} authentication',
    authenticationDefault: 'biometric authentication',
    loginWithType: 'Log in with {{biometricType}}',
    warning: 'Please try again.',
  },
  validationHelper: {
    validAusLicence: {
      vic: '{{stateCode}} licences must contain up to 10 digits.',
      qld: '{{stateCode}} licences must contain 8 or 9 digits.',
      tas: '{{stateCode}} licences must contain between 6 and 8 alphanumeric characters.',
      sa: '{{stateCode}} licences must contain exactly 6 alphanumeric characters.',
      wa: '{{stateCode}} licences must contain exactly 7 digits.',
    },
    validAusLicenceCardNumber: {
      qld: '{{stateCode}} licences card number must contain exactly 10 alphanumeric characters.',
      nt: '{{stateCode}} licences card number must contain between 6 and 8 digits.',
      vic: '{{stateCode}} licences card number must contain exactly 8 alphanumeric characters.',
      nsw: '{{stateCode}} licences card number must contain exactly 10 digits.',
      sa: '{{stateCode}} licences card number must contain exactly 9 alphanumeric characters.',
      wa: '{{stateCode}} licences card number must contain between 8 and 10 alphanumeric characters.',
    },
    validNZLicence: 'Licence must contain exactly 8 alphanumeric characters.',
    validNZLicenceVersion: 'Licence version must contain exactly 3 alphanumeric characters.',
    validDate: 'Please enter a valid date.',
    validAgeMin: 'You must be 18 or older to use {{appName}}.',
    validAgeMax: 'You must be under 110 to use {{appName}}.',
    validExpiryDate: 'Passport expiry date should be a future date.',
    validationDescription: {
      AUPassport: 'Passport number must contain 8 or 9 alphanumeric characters.',
      NZPassport: 'Passport number must contain 8 alphanumeric characters.',
      foreignPassport: 'Passport number must contain up to 14 alphanumeric characters.',
    },
  },
};
