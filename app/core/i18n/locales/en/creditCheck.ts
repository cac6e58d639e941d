import type { LocaleTable } from '../LocaleTable';

export const creditCheck: LocaleTable = {
  optIn: {
    heading: '{{appName}} is getting better',
    features: {
      1: 'Get a spending amount that suits you',
      2: 'No impact on your credit score',
      3: 'Faster approval decisions',
    },
    buttonText: 'Continue',
    headline: {
      main: "We're upgrading your account ",
    },
    secondSheetHeadline: {
      main: 'Accept the upgrade to keep shopping',
    },
    body: {
      main: "To give you the best spending amount, we need your consent to check your credit report. It won't affect your credit score.",
    },
    button: {
      main: 'Accept upgrade',
    },
    buttonSubtext:
      'I agree to the <a href={{termsOfServiceUrl}}><b>Terms of Use</b></a> and <a href={{privacyPolicyUrl}}><b>Privacy Policy</b></a>, including consent to SMS and electronic communications and for {{appName}} and its bank partner(s) to obtain and use my consumer reports.',
  },
};
