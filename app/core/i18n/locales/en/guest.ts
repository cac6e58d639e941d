/*
 * Text for people who have not signed in: sign-in and account creation labels, short promotions
 * for the in-store card, rewards and the app itself, and a bottom sheet that explains how paying
 * later works.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The taglines and the info entries are numbered separately, with two taglines and three info
 * entries, so an index from one group does not pair with the other. The app name is a placeholder,
 * but the $600 limit, the 4 payments and the 2 week interval are plain text and must be edited
 * here if those terms change.
 */
export const guest: LocaleTable = {
  signIn: 'Sign in',
  createAccount: 'Create an account',
  card: {
    header: 'Shop in-store',
    description: 'Shop at your favourite stores near you and pay with the {{appName}} Card.',
  },
  loyalty: {
    header: 'Join Nuvra Rewards for FREE',
    description: 'Get rewarded for your responsible spending and unlock exclusive offers.',
  },
  myLumora: {
    header: 'Discover. Shop. Pay better',
    description: 'Welcome to {{appName}}.  Sign in to begin.',
  },
  whatIsLumora: {
    header: 'Create your {{appName}} account today',
    description: 'Get up to $600 to spend on your favorite brands.',
  },
  inAppBrowserBottomSheet: {
    tagline: {
      1: 'Buy now. Pay later',
      2: 'Always interest free',
    },
    info: {
      1: {
        header: 'Easy pay option',
        description: 'Choose {{appName}} at checkout and link your preferred card.',
      },
      2: {
        header: 'Instant approval decision',
        description: "Find out if you're approved and check out.",
      },
      3: {
        header: 'Pay later, no interest',
        description:
          'No fee when you pay on time. Your purchase will ship as usual. Make 4 payments, every 2 weeks.',
      },
    },
    confirmButton: 'Got it',
  },
};
