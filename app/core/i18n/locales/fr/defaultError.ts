/*
 * Gives the French fallback error message and the text of the page shown when nothing is found.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The general message is a single string, while the not-found page is a nested group, so its
 * heading is reached through defaultNotFoundPage.heading. Its button text invites the user to
 * shop, not to retry.
 */
export const defaultError: LocaleTable = {
  defaultErrorMessage: 'Un problème est survenu. Veuillez réessayer.',
  defaultNotFoundPage: {
    cta: 'Acheter',
    heading: 'Page introuvable.',
    subHeading: 'Nous allons vous remettre sur la bonne voie.',
  },
};
