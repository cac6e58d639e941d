/*
 * Gives the English text for logging in with a face, iris or fingerprint, covering the switch, the
 * prompts, the risk warning and the errors. Sentences and nouns are stored apart: the small maps
 * biometricType, inputTypeBlurb and inputType hold words that fit the gaps of the same names in
 * the longer strings. A full message therefore takes two lookups, first the noun for the device's
 * method and then the sentence it goes into.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The biometricType and inputTypeBlurb maps share the same six keys and must stay in step, while
 * inputType uses its own lower-case set with generic in place of None. For Face, loginUsing reads
 * 'Log in using Face recognition' but heading reads 'Log in with your face'; for FaceID both end
 * in 'Face ID'. The gap in smallButtonLabel is named biometricTypeBlurb, unlike the inputTypeBlurb
 * in iconText, so a value has to be passed under the matching name. Setup and login errors share
 * some keys with different text, because the login ones mostly send the user back to email and
 * password.
 */
export const biometrics: LocaleTable = {
  biometrics: 'Biometrics',
  biometricAuthentication: 'Biometric authentication',
  loginUsing: 'Log in using {{biometricType}}',
  smallButtonLabel: 'Use {{biometricTypeBlurb}}',
  iconText: 'Or log in with {{inputTypeBlurb}}',
  heading: 'Log in with {{inputTypeBlurb}}',
  label: 'Enable {{biometricType}} for faster access to your account',
  warning:
    "Don't switch on this feature if other people log in to your device using {{biometricType}}. First delete any registered {{inputType}} that isn't yours.",
  disclaimer:
    'Anyone whose {{inputType}} is registered on your device will be able to log in and access your {{appName}} account. We consider any transactions made with {{biometricType}} as being authorised by you.',
  authenticationPrompt: 'Log in to {{appName}}',
  authenticationPromptCancel: 'Cancel',
  notAvailable:
    "Biometric login isn't available on this device.\nPlease check your device settings.",
  inputType: {
    face: 'face',
    iris: 'iris',
    fingerprint: 'fingerprint',
    generic: 'information',
  },
  biometricType: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'Face recognition',
    Iris: 'Iris recognition',
    Fingerprint: 'Fingerprint recognition',
    None: 'None',
  },
  inputTypeBlurb: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'your face',
    Iris: 'your iris',
    Fingerprint: 'your fingerprint',
    None: 'None',
  },
  enableBiometricsPrompt: {
    heading: '{{biometricType}} login',
    label: 'For an even faster login, enable {{biometricType}}',
    button: 'Enable {{biometricType}}',
    cancel: "No thanks, I'll set this up later",
  },
  errorMessages: {
    setup: {
      default:
        "Couldn't activate {{biometricType}}. Please check your device settings and that at least one {{inputType}} is enrolled.",
      notEnrolled:
        'Device not enrolled into biometric authentication. Please check your device settings.',
      tooManyAttempts: 'Too many failed attempts. Please try again later.',
      noToken: 'Could not authenticate. Please log in with your email and password and try again.',
      couldNotAuth: 'Could not authenticate. Please try again.',
      generic: 'Sorry. Please try again later.',
      toggleError: {
        alertHeader: "Couldn't activate {{biometricType}}",
        alertBody:
          'Please check that {{biometricType}} is enabled for {{appName}} in your system settings.',
        alertButton: 'OK',
      },
    },
    login: {
      cancelledByUser:
        'Biometric authentication cancelled. You can use your email and password to log in.',
      noToken:
        'Could not authenticate. For your security, please use your email and password to log in.',
      expiredToken:
        'Your session has expired. For your security, please login using your email and password.',
      tooManyAttempts:
        'Too many failed attempts. For your security, please use your email and password to log in.',
      default: 'Could not log in. Please use your email and password instead.',
      generic: 'Sorry. Please try again later.',
    },
  },
};
