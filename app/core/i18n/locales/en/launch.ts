/*
 * Text for the first screen a signed-out user meets: sign-up and login actions, fallback errors
 * and marketing taglines.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Entries in taglines differ in shape: 2 is a single string, while 0, 1 and 3 are objects of
 * numbered pieces, so code walking them must handle both. JavaScript lists integer-like keys first
 * in ascending order, so writing 2 before 0 does not change the order seen when iterating. The
 * separate tagline group is a different key path.
 */
export const launch: LocaleTable = {
  createAnAccount: 'Create an account',
  loginInstead: 'Log in instead',
  register: 'Create New Account',
  login: 'Log In',
  help: 'Help',
  terms: 'Terms',
  defaultError: "Sorry, we couldn't log you in.",
  postAuthFailed: 'Something went wrong. Please try again.',
  taglines: {
    2: 'Add favourites and create wishlists',
    footnote: 'No fees when you pay on time',
    onboardingTaC: 'T&Cs & eligibility criteria apply. {{appName}} Finance Limited.',
    0: {
      0: 'Shop now.',
      1: 'Pay it in 4.',
      2: 'Always\ninterest-free.',
    },
    1: {
      0: 'Shop top brands—',
      1: 'online',
      2: 'and in-store',
    },
    3: {
      title: 'Create an account to shop now',
      0: 'No interest',
      1: 'Earn Rewards',
      2: 'Easy sign up',
      3: 'Pay it in 4',
    },
  },
  tagline: {
    1: 'Shop now. Pay later.',
    2: 'Always interest-free.',
  },
};
