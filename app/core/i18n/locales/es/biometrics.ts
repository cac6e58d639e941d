import type { LocaleTable } from '../LocaleTable';

export const biometrics: LocaleTable = {
  biometrics: 'Biometría',
  biometricAuthentication: 'Autenticación biométrica',
  loginUsing: 'Iniciar sesión con {{biometricType}}',
  smallButtonLabel: 'Usar {{biometricTypeBlurb}}',
  iconText: 'O inicia sesión con {{inputTypeBlurb}}',
  heading: 'Inicia sesión con {{inputTypeBlurb}}',
  label: 'Activa el acceso con {{biometricType}} para entrar más rápido en tu cuenta',
  warning:
    'No actives esta función si otras personas acceden a tu dispositivo con {{biometricType}}. Elimina antes los datos de {{inputType}} que no sean tuyos.',
  disclaimer:
    'Cualquier persona con datos de {{inputType}} en tu dispositivo podrá iniciar sesión y acceder a tu cuenta de {{appName}}. Consideramos que autorizas todas las operaciones hechas con {{biometricType}}.',
  authenticationPrompt: 'Inicia sesión en {{appName}}',
  notAvailable:
    'El inicio de sesión biométrico no está disponible en este dispositivo.\nRevisa los ajustes del dispositivo.',
  inputType: {
    face: 'reconocimiento facial',
    iris: 'iris',
    fingerprint: 'huella dactilar',
    generic: 'biometría',
  },
  biometricType: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'reconocimiento facial',
    Iris: 'reconocimiento de iris',
    Fingerprint: 'huella dactilar',
    None: 'Ninguno',
  },
  inputTypeBlurb: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'tu cara',
    Iris: 'tu iris',
    Fingerprint: 'tu huella',
    None: 'Ninguno',
  },
  enableBiometricsPrompt: {
    heading: 'Inicio de sesión con {{biometricType}}',
    label: 'Para entrar aún más rápido, activa el acceso con {{biometricType}}',
    button: 'Activar {{biometricType}}',
    cancel: 'No, gracias, lo haré más tarde',
  },
  errorMessages: {
    setup: {
      default:
        'No se ha podido activar el acceso con {{biometricType}}. Revisa los ajustes del dispositivo y comprueba que tienes datos de {{inputType}} registrados.',
      notEnrolled:
        'La autenticación biométrica no está configurada en este dispositivo. Revisa los ajustes.',
      tooManyAttempts: 'Demasiados intentos fallidos. Vuelve a probar más tarde.',
      noToken:
        'No se ha podido comprobar tu identidad. Inicia sesión con tu correo electrónico y tu contraseña e inténtalo de nuevo.',
      couldNotAuth: 'No se ha podido comprobar tu identidad. Inténtalo de nuevo.',
      generic: 'Lo sentimos. Inténtalo de nuevo más tarde.',
      toggleError: {
        alertHeader: 'No se ha podido activar el acceso con {{biometricType}}',
        alertBody:
          'Comprueba en los ajustes del sistema que el acceso con {{biometricType}} está activado para {{appName}}.',
        alertButton: 'OK',
      },
    },
    login: {
      cancelledByUser:
        'Autenticación biométrica cancelada. Puedes iniciar sesión con tu correo electrónico y tu contraseña.',
      noToken:
        'No se ha podido comprobar tu identidad. Por seguridad, inicia sesión con tu correo electrónico y tu contraseña.',
      expiredToken:
        'Tu sesión ha caducado. Por seguridad, inicia sesión con tu correo electrónico y tu contraseña.',
      tooManyAttempts:
        'Demasiados intentos fallidos. Por seguridad, inicia sesión con tu correo electrónico y tu contraseña.',
      default: 'No se ha podido iniciar sesión. Usa tu correo electrónico y tu contraseña.',
      generic: 'Lo sentimos. Inténtalo de nuevo más tarde.',
    },
  },
  authenticationPromptCancel: 'Cancelar',
};
