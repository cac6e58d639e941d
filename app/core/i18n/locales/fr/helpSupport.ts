/*
 * Supplies the French labels for the help centre, covering FAQ search and categories, contact
 * options and the message list with its empty state. All the strings are plain text with no
 * placeholders.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * noResults ends in a space so that the search term can be appended to it: a search for 'carte'
 * reads 'Aucun résultat pour carte'. Trimming it would join the two words. title and cta hold the
 * same text under separate keys, so renaming the help centre means changing both.
 * searchPlaceHolder has a capital H, and lookups must spell it the same way.
 */
export const helpSupport: LocaleTable = {
  title: 'Centre d’aide',
  faqs: 'FAQ',
  messages: 'Messages',
  cta: 'Centre d’aide',
  searchPlaceHolder: 'Rechercher dans la FAQ',
  categories: 'Catégories',
  chooseOne: 'Choisissez une catégorie',
  contact: 'Nous contacter',
  noResults: 'Aucun résultat pour ',
  emptyMessage: 'Les conversations commencées dans cette appli s’afficheront ici.',
  startConversation: 'Démarrer une conversation',
  me: 'Moi',
  ticket: 'Demande',
  new: 'Nouveau',
};
