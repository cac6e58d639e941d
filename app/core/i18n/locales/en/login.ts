/*
 * Covers the English wording of signing in: the password form, a forced password update, lockouts
 * after too many attempts, and the faster options of biometrics and a PIN. The groups follow the
 * screens a user may pass through, from entering credentials to being offered a quicker method for
 * next time. Many strings name the biometric method through {{authenticationMethod}}, so one entry
 * serves different sensors; with 'Face ID' the button reads 'Enable Face ID'. Where the user
 * logged in by phone, separate strings avoid quoting an email address.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Some sentences are split so that their last part can be a link. tryTo ends in 'or ' and is
 * completed by sendAgain, and both decline bodies end in 'our ' and are completed by helpCenter or
 * helpCentre, so the trailing spaces must stay or the words run together. The body and sentBody
 * strings need an email value, but their ForPhoneLogin twins need appName instead. The three
 * quickLoginOptions subheaders suit both methods, biometrics only, or PIN only. The PIN length of
 * 4 is typed into several strings, including quickLogin, subHeading and
 * showConfirmationSubHeadingV1, so a change of length must reach them all.
 */
export const login: LocaleTable = {
  header: 'Welcome back',
  subHeader: 'Sign in to continue',
  emailPlaceholder: 'Email',
  emailAndMobilePlaceholder: 'Email or mobile number',
  passwordPlaceholder: 'Password',
  passwordReset: "I don't know my password",
  register: "I don't have an account",
  login: 'Log in',
  newSubHeader: 'Log in to continue',
  passwordResetRequired: {
    back: 'Back to login',
    body: "We noticed some unusual activity on your account. To keep it safe, please update your password. We'll email a reset link to {{email}}.",
    bodyForPhoneLogin:
      "We noticed some unusual activity on your account. To keep it safe, please update your password. We'll email a reset link to the address on your {{appName}} account.",
    checkEmail: 'Please check your email',
    heading: 'Time to update your password',
    secondaryBody: "Can't find the email?",
    send: 'Email me a reset link',
    tryTo: 'Check your inbox in a few minutes, or ',
    sendAgain: 'send the email again',
    sentBody: "We've sent a link to reset your password to <b>{{email}}</b>.",
    sentBodyForPhoneLogin:
      "We've sent a link to reset your password to the email address on your {{appName}} account.",
    trash: 'Check your spam or junk folder.',
    success: 'Sent successfully!',
    defaultError: 'Something went wrong.',
  },
  decline: {
    backToStore: 'Back to store',
    declineTitle: 'Sorry, your {{appName}} account cannot be accessed right now',
    declineTitlePassword: "Sorry, we can't reset your password at this time",
    declineBody:
      'There have been too many attempts to log in. Please try again later.\n\nFor more information, please visit our ',
    declineBodyPassword:
      'There have been too many attempts to reset your password. Please try again later.\n\nFor more information, please visit our ',
    helpCenter: 'Help Center',
    helpCentre: 'Help Centre',
  },
  quickLoginOptions: {
    header: 'Set up faster login?',
    subHeader:
      'Setting up {{authenticationMethod}} or a PIN code will allow you to log in to {{appName}} faster next time.',
    subHeaderBiometricsOnly:
      'Setting up {{authenticationMethod}} will allow you to log in to {{appName}} faster next time.',
    subHeaderPinOnly: 'Setting up a PIN code will allow you log into {{appName}} faster next time.',
    skip: "Skip this step, I'll add it later",
    enableBiometrics: 'Enable {{authenticationMethod}}',
    codeSetup: 'Set up a PIN code',
  },
  androidFingerprintLoginScreen: {
    normal: 'Touch the sensor to log in',
    warn: 'Please try again.',
    success: 'Success!',
    description: 'Use your {{authenticationMethod}} for faster access to your account.',
    touchSensor: 'Touch {{authenticationMethod}} sensor now',
    onCancel: "No thanks, I'll log in a different way",
  },
  biometricsRegistrationContainer: {
    loginMethod: '{{authenticationMethod}} login',
    enableMethod: 'For an even faster login, enable {{authenticationMethod}}',
    enableButton: 'Enable {{authenticationMethod}}',
    skip: 'No thanks',
  },
  pinCodeLoginContainer: {
    subHeading: 'Enter your pincode to login',
    forgotCode: 'I forgot my code',
    useBiometrics: 'Use {{authenticationMethod}}',
    incorrectPin: 'Incorrect PIN',
  },
  pinCodePromptContainer: {
    pinSetup: 'Set up a PIN',
    quickLogin: 'Choose a 4-digit code for a quick login option.',
    codeSetup: 'Set up code',
    skip: 'No thanks',
  },
  pinCodeRegistrationContainer: {
    mismatchHeading: 'Confirmation failed',
    mismatchHeadingV1: 'PIN code match failed',
    mismatchSubHeading: 'Please enter the pincode again',
    heading: 'Setup your pincode',
    headingV1: 'Set up a PIN code',
    showConfirmationHeadingV1: 'Confirm your PIN code',
    showConfirmationSubHeading: 'Re-enter your pincode',
    showConfirmationSubHeadingV1: 'Repeat your 4 digit code',
    subHeading: 'Enter a 4-digit pincode',
    subHeadingV1: 'Enter a 4 digit code',
    cancel: 'Cancel',
    skip: "Skip this step, I'll do this later",
  },
};
