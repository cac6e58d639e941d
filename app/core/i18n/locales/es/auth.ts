import type { LocaleTable } from '../LocaleTable';

export const auth: LocaleTable = {
  twoFactorAuthCheck: {
    header: 'Introduce el código de verificación',
    subHeader: 'Introduce el código de 6\u00a0dígitos que te hemos enviado.',
    resendCode: 'Reenviar código por {{sendBy}}',
  },
  twoFactorAuthPrompt: {
    header: 'Verifica tu cuenta',
    '2faEmail':
      'Tenemos que comprobar que eres tú. ¿Cómo quieres recibir el código de verificación?',
    '2fa': 'Tenemos que comprobar que eres tú. Te enviaremos un código de verificación.',
    or: 'O',
    smsReset: 'SMS {{mobile}}',
    emailReset: 'CORREO {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      'Ahora mismo no puedes iniciar sesión con PIN. Usa tu correo electrónico y tu contraseña.',
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure:
        'El correo electrónico o la contraseña no coinciden con nuestros datos, inténtalo de nuevo.',
      authentication_failure_mobile:
        'El móvil o la contraseña no coinciden con nuestros datos, inténtalo de nuevo.',
      authentication_failure_alternative:
        'La contraseña no coincide con la de tu cuenta, inténtalo de nuevo.',
      account_closed:
        'Hemos cerrado esta cuenta. Si necesitas acceder a ella, contacta con {{appName}} en {{helpSite}}.',
      account_suspended:
        'Lo sentimos, esta cuenta no está disponible ahora mismo. Para saber más, contacta con {{appName}} en {{helpSite}}.',
      account_disabled:
        'Por seguridad, hemos desactivado tu cuenta. Para recuperar el acceso, contacta con {{appName}} en {{helpSite}}.',
      account_locked:
        'Tu cuenta está desactivada temporalmente, restablece la contraseña para continuar',
      no_password: 'Introduce una contraseña.',
      email_exists_in_another_region:
        'Este correo electrónico ya tiene una cuenta de {{appName}} en otro país. Crea una cuenta nueva con otro correo.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        'Lo sentimos, has introducido mal el código demasiadas veces o no has llegado a completarlo.',
      failed_to_send_sms_verification_code:
        'Lo sentimos, ahora no hemos podido enviarte un código por SMS. Inténtalo de nuevo más tarde.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'El código no es correcto. Inténtalo de nuevo.',
      max_sms_code_attempts:
        'Lo sentimos, has introducido mal el código demasiadas veces o no has llegado a completarlo.',
      sms_code_not_found:
        'No hemos podido verificar el código. Inténtalo de nuevo en unos minutos.',
    },
    defaultError: 'Lo sentimos, ha habido un problema al iniciar sesión.',
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: 'No se ha podido activar {{authenticationCopy}}',
      alertBody:
        'Comprueba en los ajustes del sistema que {{appName}} tiene permiso para usar {{authenticationCopy}}.',
      alertButton: 'OK',
    },
  },
};
