/*
 * Italian labels for the help centre, covering FAQ search, categories and conversations. noResults
 * ends in a space so that a search term can follow it directly.
 */
import type { LocaleTable } from '../LocaleTable';

export const helpSupport: LocaleTable = {
  title: 'Centro assistenza',
  faqs: 'FAQ',
  messages: 'Messaggi',
  cta: 'Centro assistenza',
  searchPlaceHolder: 'Cerca nelle FAQ',
  categories: 'Categorie',
  chooseOne: 'Scegli una categoria',
  contact: 'Contattaci',
  noResults: 'Nessun risultato per ',
  emptyMessage: 'Le conversazioni iniziate da questa app compariranno qui.',
  startConversation: 'Inizia una conversazione',
  me: 'Io',
  ticket: 'Richiesta',
  new: 'Nuovo',
};
