/*
 * Short general error messages, with specific ones for rate limiting, a lost connection and an
 * ineligible card type.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The four default wordings are separate keys with nearly the same meaning, so rewording one does
 * not change the others. The retry advice of one minute is fixed text and does not follow a real
 * rate limit value.
 */
export const errors: LocaleTable = {
  default: 'Sorry, we encountered a problem',
  default2: "Sorry, we couldn't process your request",
  default3: 'Sorry, something went wrong.',
  default4: 'Looks like something went wrong on our end, let’s try that again',
  whoops: 'Whoops',
  tooManyRequests: "You've made too many requests, try again in a minute",
  noConnection: 'The Internet connection has been lost.',
  amexNotEligible: 'Cannot use American Express with {{appName}}',
};
