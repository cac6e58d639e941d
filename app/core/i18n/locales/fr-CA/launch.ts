/*
 * Supplies the French Canadian text of a launch screen: account and session buttons, sign-in
 * failures, and promotional taglines split into short numbered lines.
 */
import type { LocaleTable } from '../LocaleTable';

export const launch: LocaleTable = {
  createAnAccount: 'Créer un compte',
  loginInstead: "J'ai déjà un compte",
  register: 'Créer un compte',
  login: 'Ouvrir une session',
  help: 'Assistance',
  terms: 'Conditions',
  defaultError: "Désolé, nous n'avons pas pu ouvrir votre session.",
  postAuthFailed: "Quelque chose n'a pas fonctionné. Veuillez réessayer.",
  taglines: {
    2: 'Gardez vos favoris et vos listes de souhaits',
    footnote: 'Aucuns frais si vous payez à temps',
    0: {
      0: 'Magasinez maintenant.',
      1: 'Payez en 4 fois.',
      2: 'Toujours\nsans intérêts.',
    },
    1: {
      0: 'Vos marques préférées,',
      1: 'en ligne',
      2: ' ',
    },
    3: {
      title: 'Créez un compte pour magasiner',
      0: 'Sans intérêts',
      1: 'Aucune surprise',
      2: 'Inscription facile',
      3: 'Payez en 4 fois',
    },
  },
  tagline: {
    1: 'Magasinez maintenant. Payez plus tard.',
    2: 'Toujours sans intérêts.',
  },
};
