/*
 * Labels for the help centre, covering FAQ search, categories and support conversations.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The noResults text ends in a space so that the search term can be added straight after it;
 * trimming it would run the two together.
 */
export const helpSupport: LocaleTable = {
  title: 'Help centre',
  faqs: "FAQ's",
  messages: 'Messages',
  cta: 'Help centre',
  searchPlaceHolder: "Search FAQ's",
  categories: 'Categories',
  chooseOne: 'Choose a category',
  contact: 'Contact us',
  noResults: 'No results for ',
  emptyMessage: 'Conversations started from this app will be visible here.',
  startConversation: 'Start a conversation',
  me: 'Me',
  ticket: 'Ticket',
  new: 'New',
};
