import { nativeModule } from '../nativeModule';
import type { HelpDesk } from './helpDesk.types';

const native = () => nativeModule<HelpDesk>('ZendeskNative');

const required = () => {
  const module = native();
  if (!module) throw new Error('The shell has no module for the help desk');
  return module;
};

export const helpDesk: HelpDesk = {
  initialize: settings => native()?.initialize(settings),
  setupAnonymousIdentity: async (details, locale) =>
    native()?.setupAnonymousIdentity(details, locale),
  initializeJWT: async settings => native()?.initializeJWT(settings),
  setupIdentity: async (identity, locale) => native()?.setupIdentity(identity, locale),
  unregisterForPush: () => native()?.unregisterForPush(),
  showHelpCenter: (...options) => native()?.showHelpCenter(...options),
  showSingleArticle: articleId => native()?.showSingleArticle(articleId),
  showNewTicket: (labels, formFields) => native()?.showNewTicket(labels, formFields),
  showTicket: ticketId => native()?.showTicket(ticketId),
  getAllSections: async () => required().getAllSections(),
  getArticlesBySectionId: async sectionId => required().getArticlesBySectionId(sectionId),
  getArticleById: async articleId => required().getArticleById(articleId),
  getAllTickets: async () => required().getAllTickets(),
  searchArticles: async query => required().searchArticles(query),
};
