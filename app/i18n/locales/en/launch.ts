import type { LocaleTable } from '../LocaleTable';

export const launch: LocaleTable = {
  createAnAccount: 'Create an account',
  loginInstead: 'Log in instead',
  register: 'Create New Account',
  login: 'Log In',
  help: 'Help',
  terms: 'Terms',
  defaultError: "Sorry, we couldn't log you in.",
  postAuthFailed: 'Something went wrong. Please try again.',
};
