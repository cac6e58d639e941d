/*
 * Supplies the French text for the opening screen, where a visitor can register, log in or read
 * promotional taglines. The taglines are split into numbered slides and lines, so the screen can
 * lay out each fragment separately. Two error messages cover a failed login and a failure after
 * authentication.
 */
import type { LocaleTable } from '../LocaleTable';

export const launch: LocaleTable = {
  createAnAccount: 'Créer un compte',
  loginInstead: 'J’ai déjà un compte',
  register: 'Créer un compte',
  login: 'Se connecter',
  help: 'Aide',
  terms: 'Conditions',
  defaultError: 'Désolés, nous n’avons pas pu vous connecter.',
  postAuthFailed: 'Un problème est survenu. Veuillez réessayer.',
  taglines: {
    0: {
      0: 'Achetez maintenant.',
      1: 'Payez en 3 fois.',
      2: 'Toujours\nsans intérêts.',
    },
    1: {
      0: 'Vos marques préférées,',
      1: 'en ligne',
      2: ' ',
    },
    2: 'Gardez vos favoris et créez vos listes d’envies',
    3: {
      0: 'Paiement en 3 fois',
      1: 'Sans frais',
      2: 'Inscription facile',
      3: 'Offres exclusives',
      title: 'Créez votre compte pour profiter de tous les avantages de {{appName}}',
    },
    footnote: 'Sans frais quand vous payez à temps',
    onboardingTaC: 'Soumis à conditions et à critères d’éligibilité. {{appName}} Finance Limited.',
  },
  tagline: {
    1: 'Achetez maintenant. Payez plus tard.',
    2: 'Toujours sans intérêts.',
  },
};
