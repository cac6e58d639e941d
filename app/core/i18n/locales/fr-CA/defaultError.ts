/*
 * Gives the French Canadian wording for a general failure and, in a nested group, the heading,
 * subheading and shopping button of a page-not-found screen.
 */
import type { LocaleTable } from '../LocaleTable';

export const defaultError: LocaleTable = {
  defaultErrorMessage: "Quelque chose n'a pas fonctionné. Veuillez réessayer.",
  defaultNotFoundPage: {
    cta: 'Magasiner',
    heading: 'Page introuvable.',
    subHeading: 'Nous allons vous remettre sur le bon chemin.',
  },
};
