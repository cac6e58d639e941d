/*
 * Gathers English wording for interface parts that are not tied to one feature: legal document
 * titles, the fatal error screen, the in-app browser, and small inputs such as the mobile, date
 * and keypad fields. Because the entries are general, a change to one can show up in several
 * places. Only a few need values, namely membershipName, appName and biometricType; the rest can
 * be displayed as they stand.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * termsAgree and termsDisagree name two effects each, so the buttons using them should also
 * continue or close. The fatalError sentences are separate entries, and restartWithTabs makes
 * sense only where other tabs remain usable. validatedDateInput offers both yyyy and yy, so the
 * hint must match the number of year digits the field accepts. dobHint.hint explains identity
 * checking, whereas hint_us states the minimum age of 18 and needs appName. passwordStrength gives
 * just the short rating; the longer advice is in the register table.
 */
export const sharedComponents: LocaleTable = {
  back: 'Back',
  close: 'Close',
  tryAgain: 'Try again',
  crp: 'Credit Reporting Policy',
  preferredPayment: 'Preferred payment method',
  privacy: 'Privacy',
  privacyPolicy: 'Privacy Policy',
  termsOfService: 'Terms of Service',
  installmentAgreement: 'Payment Authorization Terms',
  cardAgreement: 'Card Agreement',
  cardAccountDisclosure: '{{membershipName}} Card Account Disclosure',
  bankAgreement: 'Sutton Bank Card Account Agreement',
  cardSolicitationDisclosure: '{{membershipName}} Card Solicitation Disclosure',
  cashbackTerms: '{{appName}} in-store offers',
  terms: 'Terms',
  termsAgree: 'Agree and continue',
  termsDisagree: 'Disagree and close',
  termsOfUse: 'Terms of Use',
  alertModal: {
    ctaTitle: 'Close',
  },
  fatalError: {
    encountered: "We've encountered a critical error and are unable to continue.",
    restartWithTabs:
      'Please restart the app and try again or continue using the other available tabs',
    sorry: "We're really sorry...",
    support: "Our support team has been notified and we're working to resolve the problem.",
  },
  biometricBottomSheet: {
    header: 'Confirm {{biometricType}}',
  },
  inAppBrowserBottomSheet: {
    buyNowPayLaterTitle: 'Buy now. Pay later',
    payBetterTitle: 'Pay Better',
    refreshPage: 'Refresh page',
    openInBrowser: 'Open in browser',
    share: 'Share',
    shareTitle: 'Spread the word',
    shareMessage: 'Loving the way I pay!',
  },
  mobileInput: {
    hint: "We'll send you an SMS to confirm",
    placeholder: 'Mobile',
    placeholderV2: 'Mobile number',
  },
  numericKeypad: {
    delete: 'Delete',
  },
  passwordStrength: {
    good: 'Good',
    great: 'Great',
    weak: 'Weak',
  },
  paymentDateList: {
    today: 'Today',
  },
  securedInput: {
    show: 'SHOW',
    hide: 'HIDE',
  },
  validatedDateInput: {
    dd: 'DD',
    mm: 'MM',
    yyyy: 'YYYY',
    yy: 'YY',
  },
  dobHint: {
    hint: 'We will verify your date of birth to confirm your identity.',
    hint_us: 'You must be 18 years or older to use {{appName}}.',
  },
};
