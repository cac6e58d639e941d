/*
 * Supplies the French text for resetting a forgotten password, from entering an e-mail address to
 * setting the new password. The request strings offer a code by SMS or e-mail, the check strings
 * ask for the 6 digits received, and emailRecovery covers identity questions based on a mobile
 * number and a card number. Failure messages sit under reducer in two levels: first the name of
 * the failed step, then an error code. The same code can therefore read differently depending on
 * the step at which it occurs. Nothing here selects a message; the calling code supplies both keys
 * and the slot values.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The keys under reducer are identifiers, not text, so they must stay exactly as the failure names
 * and error codes are spelled, including the hyphen in unknown-email. defaultError holds the
 * general wording of its group. Edit repeated codes group by group: too_many_requests speaks of
 * requesting a reset in one group and of performing it in others, and
 * password_reset_code_generation_not_allowed mentions wrong codes in some groups but wrong
 * information in EMAIL_RECOVERY_PASSWORD_RESET_FAILURE. The account_disabled and account_closed
 * messages need both appName and helpSite. In check, the email and sms words fit the sendBy slot,
 * giving "Renvoyer le code par SMS".
 */
export const passwordReset: LocaleTable = {
  passwordPlaceholder: 'Nouveau mot de passe',
  emailRecovery: {
    header: 'Vérifiez votre identité',
    subheader: 'Répondez aux questions ci-dessous pour nous confirmer que c’est bien vous.',
    mobilePlaceholder: 'Mobile se terminant par {{mobileHint}}',
    cardNumberPlaceholder: '6\u00a0premiers chiffres de la carte se terminant par {{ccHint}}',
    resetPasswordSms: 'Un souci\u00a0? Vérifiez votre identité par SMS',
  },
  check: {
    title: 'Réinitialiser le mot de passe',
    subheader: 'Saisissez le code à 6\u00a0chiffres que nous vous avons envoyé par {{sendBy}}.',
    email: 'e-mail',
    sms: 'SMS',
    resendVerifyCode: 'Renvoyer le code par {{sendBy}}',
  },
  emailEntry: {
    title: 'Mot de passe oublié',
    emailPlaceholder: 'E-mail',
  },
  request: {
    title: 'Nouveau mot de passe',
    instruction: 'Nous allons vous envoyer un code pour réinitialiser votre mot de passe.',
    select: 'Comment souhaitez-vous le recevoir\u00a0?',
    or: 'OU',
    smsReset: 'SMS AU {{mobile}}',
    emailReset: 'E-MAIL À {{email}}',
  },
  reducer: {
    EMAIL_INFORMATION_FAILURE: {
      'unknown-email': 'Désolés, nous n’avons trouvé aucun compte associé à cet e-mail',
    },
    REQUEST_RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Désolés, trop de codes incorrects ont été saisis ou la vérification n’a pas été terminée.',
      password_reset_code_invalid: 'Désolés\u00a0! Ce code est incorrect. Veuillez réessayer.',
      too_many_requests:
        'Vous ne pouvez pas demander de réinitialisation du mot de passe pour le moment',
      invalid_object: 'Désolés, aucun compte ne correspond à cet e-mail',
      defaultError: 'Désolés, la demande de réinitialisation du mot de passe a échoué',
    },
    REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Désolés, trop de codes incorrects ont été saisis ou la vérification n’a pas été terminée.',
      password_reset_code_invalid: 'Désolés, ce code est incorrect',
      account_disabled:
        'Par sécurité, nous avons désactivé votre compte. Pour y accéder, contactez {{appName}} sur {{helpSite}}.',
      account_closed:
        'Nous avons clôturé ce compte. Pour y accéder, contactez {{appName}} sur {{helpSite}}.',
      invalid_object: 'Désolés, aucun compte ne correspond à cet e-mail',
      defaultError: 'Désolés, nous n’avons pas pu réinitialiser votre mot de passe',
    },
    RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Désolés, trop de codes incorrects ont été saisis ou la vérification n’a pas été terminée.',
      password_reset_not_allowed: 'Mot de passe non valide. Choisissez-en un autre.',
      too_many_requests: 'Vous ne pouvez pas réinitialiser votre mot de passe pour le moment',
      account_disabled:
        'Par sécurité, nous avons désactivé votre compte. Pour y accéder, contactez {{appName}} sur {{helpSite}}.',
      account_closed:
        'Nous avons clôturé ce compte. Pour y accéder, contactez {{appName}} sur {{helpSite}}.',
      invalid_object: 'Désolés, aucun compte ne correspond à cet e-mail',
      no_password: 'Saisissez un mot de passe.',
      identical_password: 'Vous ne pouvez pas réutiliser votre dernier mot de passe.',
      defaultError: 'Désolés, nous n’avons pas pu réinitialiser votre mot de passe',
    },
    EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE: {
      password_reset_two_factor_challenges_invalid:
        'Désolés, ces informations sont incorrectes. Veuillez réessayer.',
      password_reset_two_factor_challenges_max_attempts:
        'Désolés, des informations incorrectes ont été saisies trop de fois. Veuillez réessayer plus tard',
      email_code_not_found: 'Vérification impossible. Veuillez réessayer dans quelques instants.',
      defaultError: 'Désolés, la demande de réinitialisation du mot de passe a échoué',
    },
    EMAIL_RECOVERY_PASSWORD_RESET_FAILURE: {
      weak_password: 'Choisissez un mot de passe plus sûr.',
      too_many_requests: 'Vous ne pouvez pas réinitialiser votre mot de passe pour le moment',
      password_reset_code_generation_not_allowed:
        'Désolés, des informations incorrectes ont été saisies trop de fois. Veuillez réessayer plus tard',
      identical_password: 'Vous ne pouvez pas réutiliser votre dernier mot de passe.',
      defaultError: 'Désolés, nous n’avons pas pu réinitialiser votre mot de passe',
    },
  },
};
