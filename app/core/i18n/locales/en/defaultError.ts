/*
 * Fallback text for a general failure and for a page that can't be found.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The not-found text is nested, so its heading, subheading and button label sit one level below
 * the plain error message.
 */
export const defaultError: LocaleTable = {
  defaultErrorMessage: 'Something went wrong. Please try again.',
  defaultNotFoundPage: {
    cta: 'Shop now',
    heading: 'Page not found.',
    subHeading: "Let's get you back on the right path.",
  },
};
