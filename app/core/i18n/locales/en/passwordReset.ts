/*
 * Provides the text for resetting a forgotten password, from entering an email and choosing SMS or
 * email delivery to typing the code and setting a new password. A second route, emailRecovery,
 * asks the user to complete a masked mobile or card number instead. The reducer group turns
 * failures into messages in two steps: the outer key names the failed action and the inner key the
 * error code. The same code can thus read differently at each stage.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys under reducer must match the action names and error codes exactly, including the hyphen in
 * 'unknown-email', or the lookup misses. For example, password_reset_code_invalid reads 'Sorry!
 * That code is incorrect. Please try again.' after a reset request but 'Sorry, you've entered an
 * incorrect code' after a token check. Five of the six groups have a defaultError for codes not
 * listed; EMAIL_INFORMATION_FAILURE has just its one code. The account_disabled and account_closed
 * texts need both appName and helpSite. In check, email and sms are words that fit the {{sendBy}}
 * slot, so choosing sms gives 'Resend SMS code'.
 */
export const passwordReset: LocaleTable = {
  passwordPlaceholder: 'New password',
  emailRecovery: {
    header: 'Verify your identity',
    subheader: "Please answer the questions below so that we know it's you.",
    mobilePlaceholder: 'Mobile # Ending in {{mobileHint}}',
    cardNumberPlaceholder: 'First 6 digits of Card Ending in {{ccHint}}',
    resetPasswordSms: 'Having trouble? Verify through SMS',
  },
  check: {
    title: 'Reset password',
    subheader: 'Enter the 6-digit code we sent you by {{sendBy}}.',
    email: 'email',
    sms: 'SMS',
    resendVerifyCode: 'Resend {{sendBy}} code',
  },
  emailEntry: {
    title: 'Password reset',
    emailPlaceholder: 'Email',
  },
  request: {
    title: 'Set password',
    instruction: "We'll send you a code to reset your password.",
    select: 'How would you like to receive it?',
    or: 'OR',
    smsReset: 'SMS {{mobile}}',
    emailReset: 'EMAIL {{email}}',
  },
  reducer: {
    EMAIL_INFORMATION_FAILURE: {
      'unknown-email': "Sorry, we couldn't find an account associated with that email",
    },
    REQUEST_RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      password_reset_code_invalid: 'Sorry! That code is incorrect. Please try again.',
      too_many_requests: 'You cannot request a password reset at this time',
      invalid_object: 'Sorry, no account with that email was found',
      defaultError: 'Sorry, we had trouble requesting a password reset',
    },
    REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE: {
      password_reset_code_generation_not_allowed:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      password_reset_code_invalid: "Sorry, you've entered an incorrect code",
      account_disabled:
        'For security purposes, we have disabled your account. Please contact {{appName}} via {{helpSite}} for help to access your account.',
      account_closed:
        'We have closed this account. Please contact {{appName}} via {{helpSite}} for help to access your account.',
      invalid_object: 'Sorry, no account with that email was found',
      defaultError: 'Sorry, we had trouble resetting your password',
    },
    RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      password_reset_not_allowed: 'Invalid password. Please use a different password.',
      too_many_requests: 'You cannot perform a password reset at this time',
      account_disabled:
        'For security purposes, we have disabled your account. Please contact {{appName}} via {{helpSite}} for help to access your account.',
      account_closed:
        'We have closed this account. Please contact {{appName}} via {{helpSite}} for help to access your account.',
      invalid_object: 'Sorry, no account with that email was found',
      no_password: 'Please enter a password.',
      identical_password: "You can't use your most recent password.",
      defaultError: 'Sorry, we had trouble resetting your password',
    },
    EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE: {
      password_reset_two_factor_challenges_invalid:
        'Sorry, you entered the wrong information. Please try again.',
      password_reset_two_factor_challenges_max_attempts:
        'Sorry, you entered the wrong information too many times. Please try again later',
      email_code_not_found: 'Unable to verify. Please try again shortly.',
      defaultError: 'Sorry, we had trouble requesting a password reset',
    },
    EMAIL_RECOVERY_PASSWORD_RESET_FAILURE: {
      weak_password: 'Please choose a stronger password.',
      too_many_requests: 'You cannot perform a password reset at this time',
      password_reset_code_generation_not_allowed:
        'Sorry, you entered the wrong information too many times. Please try again later',
      identical_password: "You can't use your most recent password.",
      defaultError: 'Sorry, we had trouble resetting your password',
    },
  },
};
