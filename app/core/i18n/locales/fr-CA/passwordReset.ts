/*
 * Supplies the French Canadian text for recovering an account by email or text message: entering
 * the address, choosing where the code is sent, typing the code, answering identity questions and
 * setting a new password. The largest part, under reducer, maps failures to messages at two
 * levels, first by the step that failed and then by an error code. The same code may therefore
 * read differently from one step to another, and a lookup needs both keys.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Under reducer, too_many_requests says that a reset cannot be requested in one group and that the
 * password cannot be reset in two others, so texts should not be merged by code. Groups hold
 * different codes, and EMAIL_INFORMATION_FAILURE has no defaultError, unlike the other five. The
 * error codes are lookup keys and must stay untranslated. account_disabled and account_closed need
 * both appName and helpSite. In check, sendBy takes a lower-case noun such as check.sms, giving
 * "envoyé par texto". The capitals of smsReset and emailReset cover only the fixed words; an
 * inserted number or address keeps its own case.
 */
export const passwordReset: LocaleTable = {
  passwordPlaceholder: 'Nouveau mot de passe',
  emailRecovery: {
    header: 'Vérifiez votre identité',
    subheader: "Répondez aux questions ci-dessous pour nous confirmer que c'est bien vous.",
    mobilePlaceholder: 'Cellulaire se terminant par {{mobileHint}}',
    cardNumberPlaceholder: '6\u00a0premiers chiffres de la carte se terminant par {{ccHint}}',
    resetPasswordSms: 'Un problème? Vérifiez votre identité par texto',
  },
  check: {
    title: 'Réinitialiser le mot de passe',
    subheader: 'Entrez le code à 6\u00a0chiffres que nous vous avons envoyé par {{sendBy}}.',
    email: 'courriel',
    sms: 'texto',
    resendVerifyCode: 'Renvoyer le code par {{sendBy}}',
  },
  emailEntry: {
    title: 'Mot de passe oublié',
    emailPlaceholder: 'Courriel',
  },
  request: {
    title: 'Nouveau mot de passe',
    instruction: 'Nous allons vous envoyer un code pour réinitialiser votre mot de passe.',
    select: 'Comment voulez-vous le recevoir?',
    or: 'OU',
    smsReset: 'TEXTO AU {{mobile}}',
    emailReset: 'COURRIEL À {{email}}',
  },
  reducer: {
    EMAIL_INFORMATION_FAILURE: {
      'unknown-email': "Désolé, nous n'avons trouvé aucun compte associé à ce courriel",
    },
    REQUEST_RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        "Désolé, trop de codes incorrects ont été entrés ou la vérification n'a pas été terminée.",
      password_reset_code_invalid: 'Désolé! Ce code est incorrect. Veuillez réessayer.',
      too_many_requests:
        'Vous ne pouvez pas demander de réinitialisation du mot de passe en ce moment',
      invalid_object: 'Désolé, aucun compte ne correspond à ce courriel',
      defaultError: "Désolé, la demande de réinitialisation du mot de passe n'a pas fonctionné",
    },
    REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE: {
      password_reset_code_generation_not_allowed:
        "Désolé, trop de codes incorrects ont été entrés ou la vérification n'a pas été terminée.",
      password_reset_code_invalid: 'Désolé, ce code est incorrect',
      account_disabled:
        'Par mesure de sécurité, nous avons désactivé votre compte. Pour y accéder, communiquez avec {{appName}} sur {{helpSite}}.',
      account_closed:
        'Nous avons fermé ce compte. Pour y accéder, communiquez avec {{appName}} sur {{helpSite}}.',
      invalid_object: 'Désolé, aucun compte ne correspond à ce courriel',
      defaultError: "Désolé, nous n'avons pas pu réinitialiser votre mot de passe",
    },
    RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        "Désolé, trop de codes incorrects ont été entrés ou la vérification n'a pas été terminée.",
      password_reset_not_allowed: 'Mot de passe non valide. Choisissez-en un autre.',
      too_many_requests: 'Vous ne pouvez pas réinitialiser votre mot de passe en ce moment',
      account_disabled:
        'Par mesure de sécurité, nous avons désactivé votre compte. Pour y accéder, communiquez avec {{appName}} sur {{helpSite}}.',
      account_closed:
        'Nous avons fermé ce compte. Pour y accéder, communiquez avec {{appName}} sur {{helpSite}}.',
      invalid_object: 'Désolé, aucun compte ne correspond à ce courriel',
      no_password: 'Entrez un mot de passe.',
      identical_password: 'Vous ne pouvez pas réutiliser votre dernier mot de passe.',
      defaultError: "Désolé, nous n'avons pas pu réinitialiser votre mot de passe",
    },
    EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE: {
      password_reset_two_factor_challenges_invalid:
        'Désolé, ces renseignements sont incorrects. Veuillez réessayer.',
      password_reset_two_factor_challenges_max_attempts:
        'Désolé, des renseignements incorrects ont été entrés trop de fois. Veuillez réessayer plus tard',
      email_code_not_found: 'Vérification impossible. Veuillez réessayer dans quelques instants.',
      defaultError: "Désolé, la demande de réinitialisation du mot de passe n'a pas fonctionné",
    },
    EMAIL_RECOVERY_PASSWORD_RESET_FAILURE: {
      weak_password: 'Choisissez un mot de passe plus sûr.',
      too_many_requests: 'Vous ne pouvez pas réinitialiser votre mot de passe en ce moment',
      password_reset_code_generation_not_allowed:
        'Désolé, des renseignements incorrects ont été entrés trop de fois. Veuillez réessayer plus tard',
      identical_password: 'Vous ne pouvez pas réutiliser votre dernier mot de passe.',
      defaultError: "Désolé, nous n'avons pas pu réinitialiser votre mot de passe",
    },
  },
};
