/*
 * Holds the Canadian French wording for sign-in: entering and requesting a verification code,
 * login and code failures, and switching on device authentication. It is plain data with no logic,
 * and the type import disappears at compile time. Failure texts sit two levels under reducer,
 * first by a name shaped like an action type, then by an error code.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys are lookup paths, so they stay untranslated: reducer, then 'auth/LOGIN_ERROR', then
 * no_password leads to "Entrez un mot de passe." Keys such as '2fa' and 'auth/LOGIN_ERROR' are
 * quoted because a leading digit or a slash is not valid in a bare property name. Names in double
 * braces must keep their spelling, since values are matched to them by name. defaultError sits
 * beside the failure groups, not inside them, so one text covers the whole reducer branch. The
 * "trop de codes incorrects" sentence appears under two groups; edit both to keep them the same.
 */
export const auth: LocaleTable = {
  twoFactorAuthCheck: {
    header: 'Entrez le code de vérification',
    subHeader: 'Entrez le code à 6\u00a0chiffres que nous vous avons envoyé.',
    resendCode: 'Renvoyer le code par {{sendBy}}',
  },
  twoFactorAuthPrompt: {
    header: 'Vérifiez votre compte',
    '2faEmail':
      "Nous voulons nous assurer que c'est bien vous. Comment voulez-vous recevoir votre code de vérification?",
    '2fa':
      "Nous voulons nous assurer que c'est bien vous. Nous allons vous envoyer un code de vérification.",
    or: 'OU',
    smsReset: 'TEXTO AU {{mobile}}',
    emailReset: 'COURRIEL À {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      "La connexion par NIP n'est pas disponible en ce moment. Utilisez votre courriel et votre mot de passe.",
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure: 'Le courriel ou le mot de passe est incorrect. Veuillez réessayer.',
      authentication_failure_mobile:
        'Le numéro de cellulaire ou le mot de passe est incorrect. Veuillez réessayer.',
      authentication_failure_alternative: 'Le mot de passe est incorrect. Veuillez réessayer.',
      account_closed:
        'Nous avons fermé ce compte. Pour y accéder, communiquez avec {{appName}} sur {{helpSite}}.',
      account_suspended:
        "Désolé, ce compte n'est pas accessible en ce moment. Pour en savoir plus, communiquez avec {{appName}} sur {{helpSite}}.",
      account_disabled:
        'Par mesure de sécurité, nous avons désactivé votre compte. Pour y accéder, communiquez avec {{appName}} sur {{helpSite}}.',
      account_locked:
        'Votre compte est temporairement bloqué. Réinitialisez votre mot de passe pour continuer',
      no_password: 'Entrez un mot de passe.',
      email_exists_in_another_region:
        'Ce courriel est associé à un compte {{appName}} dans un autre pays. Créez un compte avec un autre courriel.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        "Désolé, trop de codes incorrects ont été entrés ou la vérification n'a pas été terminée.",
      failed_to_send_sms_verification_code:
        'Désolé, nous ne pouvons pas envoyer de code par texto en ce moment. Veuillez réessayer plus tard.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'Désolé! Ce code est incorrect. Veuillez réessayer.',
      max_sms_code_attempts:
        "Désolé, trop de codes incorrects ont été entrés ou la vérification n'a pas été terminée.",
      sms_code_not_found: 'Vérification impossible. Veuillez réessayer dans quelques instants.',
    },
    defaultError: "Désolé, nous n'avons pas pu ouvrir votre session.",
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: "Impossible d'activer {{authenticationCopy}}",
      alertBody:
        'Dans les réglages de votre téléphone, vérifiez que {{appName}} peut utiliser {{authenticationCopy}}.',
      alertButton: 'OK',
    },
  },
};
