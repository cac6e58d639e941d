/*
 * Provides the French Canadian text of an in-app browser: navigation labels, a load failure
 * message and captions for the available amount.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The entries under labels describe actions or states in words, such as previous page or page
 * loading. The 4 in payin4Text is fixed text, tied to its noun by a no-break space.
 */
export const inAppBrowser: LocaleTable = {
  pageError: 'Impossible de charger cette page.',
  labels: {
    back: 'Page précédente',
    forward: 'Page suivante',
    menu: 'Menu du navigateur',
    close: 'Fermer le navigateur',
    loading: 'Chargement de la page',
    howItWorks: 'Comment ça fonctionne',
  },
  inStore: 'En magasin',
  availableToSpend: {
    text: 'Montant disponible',
    payin4Text: 'Disponible en 4\u00a0versements',
  },
};
