/*
 * Provides the French Canadian text shown to people without an open session: sign-in and account
 * creation labels, promotional panels, and a short explanation of paying in instalments.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The 600 $ figure and the schedule of 4 payments, one every 2 weeks, are written into the
 * sentences rather than passed in, so a change of terms means editing the text. Four payments at
 * that pace span six weeks from first to last. tagline and info are objects with keys starting at
 * 1, not arrays, so they have no length and no entry 0.
 */
export const guest: LocaleTable = {
  signIn: 'Ouvrir une session',
  createAccount: 'Créer un compte',
  card: {
    header: 'Achetez en magasin',
    description:
      'Achetez dans vos magasins préférés près de chez vous et payez avec la carte {{appName}}.',
  },
  loyalty: {
    header: 'Adhérez à Nuvra Rewards GRATUITEMENT',
    description: 'Payez à temps, obtenez des récompenses et débloquez des offres exclusives.',
  },
  myLumora: {
    header: 'Découvrez. Magasinez. Payez mieux',
    description: 'Bienvenue chez {{appName}}. Ouvrez une session pour commencer.',
  },
  whatIsLumora: {
    header: "Créez votre compte {{appName}} dès aujourd'hui",
    description: "Obtenez jusqu'à 600\u00a0$ à dépenser pour vos marques préférées.",
  },
  inAppBrowserBottomSheet: {
    tagline: {
      1: 'Achetez maintenant. Payez plus tard',
      2: 'Toujours sans intérêts',
    },
    info: {
      1: {
        header: 'Un paiement facile',
        description: 'Au moment de payer, choisissez {{appName}} et liez la carte de votre choix.',
      },
      2: {
        header: 'Une réponse immédiate',
        description: 'Votre achat est approuvé? Passez votre commande.',
      },
      3: {
        header: 'Payez plus tard, sans intérêts',
        description:
          "Aucuns frais si vous payez à temps. Votre achat est expédié comme d'habitude. Faites 4\u00a0paiements, un toutes les 2\u00a0semaines.",
      },
    },
    confirmButton: 'Compris',
  },
};
