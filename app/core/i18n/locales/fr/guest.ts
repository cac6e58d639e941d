/*
 * Holds the French text shown to people who have not signed in, inviting them to log in, create an
 * account, shop in stores or join the rewards programme. Most promotional groups pair a header
 * with a description. The in-app browser sheet goes further, with two taglines, three numbered
 * explanations and a closing button that together describe paying later in instalments.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The numbered entries under tagline and info are objects with numeric keys, not arrays, so they
 * have no length or map, and inserting a step means renumbering those after it. In info, each
 * number leads to a header and description pair: info.2.header is 'Une réponse immédiate'. The
 * app's name comes in through appName, but the rewards programme's name is written out in the
 * loyalty header and has to be edited there. The claims of no fees depend on paying on time, both
 * in the second tagline and in the third step.
 */
export const guest: LocaleTable = {
  signIn: 'Se connecter',
  createAccount: 'Créer un compte',
  card: {
    header: 'Achetez en magasin',
    description:
      'Achetez dans vos magasins préférés près de chez vous et payez avec la carte {{appName}}.',
  },
  loyalty: {
    header: 'Rejoignez Nuvra Rewards GRATUITEMENT',
    description: 'Payez à temps, soyez récompensé(e) et débloquez des offres exclusives.',
  },
  myLumora: {
    header: 'Découvrez. Achetez. Payez mieux',
    description: 'Bienvenue chez {{appName}}. Connectez-vous pour commencer.',
  },
  whatIsLumora: {
    header: 'Créez votre compte {{appName}} dès aujourd’hui',
    description: 'Payez en 3\u00a0fois dans vos magasins préférés.',
  },
  inAppBrowserBottomSheet: {
    tagline: {
      1: 'Achetez maintenant. Payez plus tard',
      2: 'Sans frais si vous payez à temps',
    },
    info: {
      1: {
        header: 'Un paiement tout simple',
        description:
          'Au moment de payer, choisissez {{appName}} et associez la carte de votre choix.',
      },
      2: {
        header: 'Une réponse immédiate',
        description: 'Votre achat est accepté\u00a0? Finalisez votre commande.',
      },
      3: {
        header: 'Payez plus tard, sans frais',
        description:
          'Aucuns frais quand vous payez à temps. Votre commande est expédiée normalement et vous la réglez en 3\u00a0fois.',
      },
    },
    confirmButton: 'Compris',
  },
};
