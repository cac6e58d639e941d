/*
 * Holds the French Canadian labels of a help centre: FAQ search, categories, contact and
 * conversations.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * noResults ends with a space so that the searched text can follow it directly; trimming it would
 * join the two words. title and cta share the same wording but are separate entries.
 */
export const helpSupport: LocaleTable = {
  title: "Centre d'assistance",
  faqs: 'FAQ',
  messages: 'Messages',
  cta: "Centre d'assistance",
  searchPlaceHolder: 'Chercher dans la FAQ',
  categories: 'Catégories',
  chooseOne: 'Choisissez une catégorie',
  contact: 'Nous joindre',
  noResults: 'Aucun résultat pour ',
  emptyMessage: "Les conversations commencées dans cette application s'afficheront ici.",
  startConversation: 'Commencer une conversation',
  me: 'Moi',
  ticket: 'Demande',
  new: 'Nouveau',
};
