/*
 * Provides the English text for signing in: the two-factor screens, login failures and the alert
 * shown when device authentication cannot be switched on. It is constant data with no logic, so a
 * message is reached by walking the nested keys, and the double-brace names are gaps that the
 * reader of the string has to fill. Failure text is grouped first by the action that failed and
 * then by an error code, which lets the same kind of failure read differently at each step.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys such as '2fa' and 'auth/LOGIN_ERROR' must stay quoted, since an identifier cannot start
 * with a digit or contain a slash. Under reducer, defaultError sits beside the three action groups
 * and not inside them, so a lookup by action and code never reaches it and it has to be read by
 * its own path. The closed, suspended and disabled messages need both appName and helpSite, while
 * account_locked takes no values. The 'too many times' sentence appears under two different codes,
 * so a change of wording has to be made in both. With sendBy set to 'SMS', resendCode reads
 * 'Resend SMS code'.
 */
export const auth: LocaleTable = {
  twoFactorAuthCheck: {
    header: 'Enter verification code',
    subHeader: 'Please enter the 6-digit code we sent you.',
    resendCode: 'Resend {{sendBy}} code',
  },
  twoFactorAuthPrompt: {
    header: 'Verify your account',
    '2faEmail':
      "We need to check that it's really you. How would you like to receive your verification code?",
    '2fa': "We need to check that it's really you. We'll send you a verification code.",
    or: 'OR',
    smsReset: 'SMS {{mobile}}',
    emailReset: 'EMAIL {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      'Pin login is currently unavailable. Please try again with your email and password.',
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure:
        "Either the email or password you entered didn't match our records, please try again.",
      authentication_failure_mobile:
        "Either the mobile or password you entered didn't match our records, please try again.",
      authentication_failure_alternative:
        'The password entered for your account does not match our records, please try again.',
      account_closed:
        'We have closed this account. Please contact {{appName}} via {{helpSite}} for help to access your account.',
      account_suspended:
        'Sorry, this account is currently unavailable. Please contact {{appName}} via {{helpSite}} for more information.',
      account_disabled:
        'For security purposes, we have disabled your account. Please contact {{appName}} via {{helpSite}} for help to access your account.',
      account_locked:
        'Your account has been temporarily disabled, please reset your password to continue',
      no_password: 'Please enter a password.',
      email_exists_in_another_region:
        'This email is associated with an {{appName}} account in another country. Please create a new account with a different email.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      failed_to_send_sms_verification_code:
        'Sorry, we were unable to send an SMS code at this time. Please try again later.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'Sorry! That code is incorrect. Please try again.',
      max_sms_code_attempts:
        "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      sms_code_not_found: 'Unable to verify. Please try again shortly.',
    },
    defaultError: 'Sorry, we had trouble signing in.',
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: "Couldn't activate {{authenticationCopy}}",
      alertBody:
        'Please check that {{authenticationCopy}} is enabled for {{appName}} in your system settings.',
      alertButton: 'OK',
    },
  },
};
