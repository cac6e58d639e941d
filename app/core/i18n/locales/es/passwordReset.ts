/*
 * Supplies the Spanish wording for resetting a password, from entering an email and choosing SMS
 * or email delivery to checking the code and setting the new password. A separate branch covers
 * identity questions about a phone and a card. Most of the table is error text under reducer,
 * grouped first by the failed operation and then by the error code. The same code can therefore
 * read differently depending on the step that failed, and a lookup needs both keys.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The words in check.email and check.sms are written to fit the sendBy slot, so they must still
 * read well after "por": with the SMS word the subheader ends "enviado por SMS". Under reducer,
 * password_reset_code_generation_not_allowed blames a mistyped or unfinished code in three groups,
 * but wrong data in EMAIL_RECOVERY_PASSWORD_RESET_FAILURE, so edit each group on its own.
 * EMAIL_INFORMATION_FAILURE is the one group with no defaultError text. The account_disabled and
 * account_closed messages need both appName and helpSite. Keys such as 'unknown-email' are quoted
 * because a hyphen isn't allowed in a bare property name.
 */
export const passwordReset: LocaleTable = {
  passwordPlaceholder: 'Nueva contraseña',
  emailRecovery: {
    header: 'Verifica tu identidad',
    subheader: 'Responde a estas preguntas para que sepamos que eres tú.',
    mobilePlaceholder: 'Móvil que termina en {{mobileHint}}',
    cardNumberPlaceholder: '6\u00a0primeros dígitos de la tarjeta que termina en {{ccHint}}',
    resetPasswordSms: '¿Tienes problemas? Verifica por SMS',
  },
  check: {
    title: 'Restablecer contraseña',
    subheader: 'Introduce el código de 6\u00a0dígitos que te hemos enviado por {{sendBy}}.',
    email: 'correo electrónico',
    sms: 'SMS',
    resendVerifyCode: 'Reenviar código por {{sendBy}}',
  },
  emailEntry: {
    title: 'Restablecer contraseña',
    emailPlaceholder: 'Correo electrónico',
  },
  request: {
    title: 'Crear contraseña',
    instruction: 'Te enviaremos un código para restablecer tu contraseña.',
    select: '¿Cómo quieres recibirlo?',
    or: 'O',
    smsReset: 'SMS {{mobile}}',
    emailReset: 'CORREO {{email}}',
  },
  reducer: {
    EMAIL_INFORMATION_FAILURE: {
      'unknown-email': 'Lo sentimos, no hemos encontrado ninguna cuenta con ese correo electrónico',
    },
    REQUEST_RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Lo sentimos, has introducido mal el código demasiadas veces o no has llegado a completarlo.',
      password_reset_code_invalid: 'El código no es correcto. Inténtalo de nuevo.',
      too_many_requests: 'Ahora mismo no puedes restablecer la contraseña',
      invalid_object: 'Lo sentimos, no hemos encontrado ninguna cuenta con ese correo electrónico',
      defaultError: 'Lo sentimos, ha habido un problema al pedir el cambio de contraseña',
    },
    REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Lo sentimos, has introducido mal el código demasiadas veces o no has llegado a completarlo.',
      password_reset_code_invalid: 'El código no es correcto',
      account_disabled:
        'Por seguridad, hemos desactivado tu cuenta. Para recuperar el acceso, contacta con {{appName}} en {{helpSite}}.',
      account_closed:
        'Hemos cerrado esta cuenta. Si necesitas acceder a ella, contacta con {{appName}} en {{helpSite}}.',
      invalid_object: 'Lo sentimos, no hemos encontrado ninguna cuenta con ese correo electrónico',
      defaultError: 'Lo sentimos, ha habido un problema al restablecer tu contraseña',
    },
    RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Lo sentimos, has introducido mal el código demasiadas veces o no has llegado a completarlo.',
      password_reset_not_allowed: 'La contraseña no es válida. Usa otra.',
      too_many_requests: 'Ahora mismo no puedes restablecer la contraseña',
      account_disabled:
        'Por seguridad, hemos desactivado tu cuenta. Para recuperar el acceso, contacta con {{appName}} en {{helpSite}}.',
      account_closed:
        'Hemos cerrado esta cuenta. Si necesitas acceder a ella, contacta con {{appName}} en {{helpSite}}.',
      invalid_object: 'Lo sentimos, no hemos encontrado ninguna cuenta con ese correo electrónico',
      no_password: 'Introduce una contraseña.',
      identical_password: 'No puedes usar tu última contraseña.',
      defaultError: 'Lo sentimos, ha habido un problema al restablecer tu contraseña',
    },
    EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE: {
      password_reset_two_factor_challenges_invalid:
        'Los datos no son correctos. Inténtalo de nuevo.',
      password_reset_two_factor_challenges_max_attempts:
        'Has introducido datos incorrectos demasiadas veces. Vuelve a probar más tarde',
      email_code_not_found:
        'No hemos podido verificar el código. Inténtalo de nuevo en unos minutos.',
      defaultError: 'Lo sentimos, ha habido un problema al pedir el cambio de contraseña',
    },
    EMAIL_RECOVERY_PASSWORD_RESET_FAILURE: {
      weak_password: 'Elige una contraseña más segura.',
      too_many_requests: 'Ahora mismo no puedes restablecer la contraseña',
      password_reset_code_generation_not_allowed:
        'Has introducido datos incorrectos demasiadas veces. Vuelve a probar más tarde',
      identical_password: 'No puedes usar tu última contraseña.',
      defaultError: 'Lo sentimos, ha habido un problema al restablecer tu contraseña',
    },
  },
};
