import type { LocaleTable } from '../LocaleTable';

export const auth: LocaleTable = {
  twoFactorAuthCheck: {
    header: 'Saisissez le code de vérification',
    subHeader: 'Saisissez le code à 6\u00a0chiffres que nous vous avons envoyé.',
    resendCode: 'Renvoyer le code par {{sendBy}}',
  },
  twoFactorAuthPrompt: {
    header: 'Vérifiez votre compte',
    '2faEmail':
      'Nous devons vérifier que c’est bien vous. Comment souhaitez-vous recevoir votre code de vérification\u00a0?',
    '2fa':
      'Nous devons vérifier que c’est bien vous. Nous allons vous envoyer un code de vérification.',
    or: 'OU',
    smsReset: 'SMS AU {{mobile}}',
    emailReset: 'E-MAIL À {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      'La connexion par code PIN est indisponible pour le moment. Utilisez votre e-mail et votre mot de passe.',
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure: 'L’e-mail ou le mot de passe est incorrect. Veuillez réessayer.',
      authentication_failure_mobile:
        'Le numéro de mobile ou le mot de passe est incorrect. Veuillez réessayer.',
      authentication_failure_alternative: 'Le mot de passe est incorrect. Veuillez réessayer.',
      account_closed:
        'Nous avons clôturé ce compte. Pour y accéder, contactez {{appName}} sur {{helpSite}}.',
      account_suspended:
        'Désolés, ce compte est indisponible pour le moment. Pour en savoir plus, contactez {{appName}} sur {{helpSite}}.',
      account_disabled:
        'Par sécurité, nous avons désactivé votre compte. Pour y accéder, contactez {{appName}} sur {{helpSite}}.',
      account_locked:
        'Votre compte est temporairement bloqué. Réinitialisez votre mot de passe pour continuer',
      no_password: 'Saisissez un mot de passe.',
      email_exists_in_another_region:
        'Cet e-mail est associé à un compte {{appName}} dans un autre pays. Créez un compte avec un autre e-mail.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        'Désolés, trop de codes incorrects ont été saisis ou la vérification n’a pas été terminée.',
      failed_to_send_sms_verification_code:
        'Désolés, nous ne pouvons pas envoyer de code par SMS pour le moment. Veuillez réessayer plus tard.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'Désolés\u00a0! Ce code est incorrect. Veuillez réessayer.',
      max_sms_code_attempts:
        'Désolés, trop de codes incorrects ont été saisis ou la vérification n’a pas été terminée.',
      sms_code_not_found: 'Vérification impossible. Veuillez réessayer dans quelques instants.',
    },
    defaultError: 'Désolés, nous n’avons pas pu vous connecter.',
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: 'Impossible d’activer {{authenticationCopy}}',
      alertBody:
        'Dans les réglages de votre téléphone, vérifiez que {{appName}} peut utiliser {{authenticationCopy}}.',
      alertButton: 'OK',
    },
  },
};
