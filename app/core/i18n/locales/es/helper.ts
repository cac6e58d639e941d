/*
 * Spanish wording for biometric sign-in and for form checks on licences, passports, dates and age.
 * The limits appear here only as prose, so nothing in this table enforces them, and a changed
 * limit needs its sentence changed too.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The two state maps cover different states: tas appears only under validAusLicence, while nsw and
 * nt appear only under validAusLicenceCardNumber. With stateCode "VIC", the vic licence text reads
 * "Los permisos de VIC deben tener 10 dígitos como máximo." The age texts differ at their edges:
 * 18 is accepted by the wording, 110 is not. Names in double braces are identifiers, so they stay
 * untranslated.
 */
export const helper: LocaleTable = {
  biometrics: {
    authenticationCopyAndroid: 'la autenticación con huella dactilar',
    authenticationMethodUppercaseAndroid: 'Huella dactilar',
    authenticationMethodLowercaseAndroid: 'huella dactilar',
    authenticationCopyIos: 'la autenticación con {{authenticationMethod}}',
    authenticationDefault: 'la autenticación biométrica',
    loginWithType: 'Iniciar sesión con {{biometricType}}',
    warning: 'Inténtalo de nuevo.',
  },
  validationHelper: {
    validAusLicence: {
      vic: 'Los permisos de {{stateCode}} deben tener 10\u00a0dígitos como máximo.',
      qld: 'Los permisos de {{stateCode}} deben tener 8 o 9\u00a0dígitos.',
      tas: 'Los permisos de {{stateCode}} deben tener entre 6 y 8\u00a0letras o números.',
      sa: 'Los permisos de {{stateCode}} deben tener exactamente 6\u00a0letras o números.',
      wa: 'Los permisos de {{stateCode}} deben tener exactamente 7\u00a0dígitos.',
    },
    validAusLicenceCardNumber: {
      qld: 'El número de tarjeta de los permisos de {{stateCode}} debe tener exactamente 10\u00a0letras o números.',
      nt: 'El número de tarjeta de los permisos de {{stateCode}} debe tener entre 6 y 8\u00a0dígitos.',
      vic: 'El número de tarjeta de los permisos de {{stateCode}} debe tener exactamente 8\u00a0letras o números.',
      nsw: 'El número de tarjeta de los permisos de {{stateCode}} debe tener exactamente 10\u00a0dígitos.',
      sa: 'El número de tarjeta de los permisos de {{stateCode}} debe tener exactamente 9\u00a0letras o números.',
      wa: 'El número de tarjeta de los permisos de {{stateCode}} debe tener entre 8 y 10\u00a0letras o números.',
    },
    validNZLicence: 'El permiso debe tener exactamente 8\u00a0letras o números.',
    validNZLicenceVersion: 'La versión del permiso debe tener exactamente 3\u00a0letras o números.',
    validDate: 'Introduce una fecha válida.',
    validAgeMin: 'Debes tener al menos 18\u00a0años para usar {{appName}}.',
    validAgeMax: 'Debes tener menos de 110\u00a0años para usar {{appName}}.',
    validExpiryDate: 'La fecha de caducidad del pasaporte debe ser futura.',
    validationDescription: {
      AUPassport: 'El número de pasaporte debe tener 8 o 9\u00a0letras o números.',
      NZPassport: 'El número de pasaporte debe tener 8\u00a0letras o números.',
      foreignPassport: 'El número de pasaporte debe tener 14\u00a0letras o números como máximo.',
    },
  },
};
