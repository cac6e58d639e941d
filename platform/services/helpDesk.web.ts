import { recordCall } from '../measuring/calls.web';
import { recordError } from '../measuring/crashLog.web';
import type { HelpDesk } from './helpDesk.types';
import { askHelpDesk, session } from './helpDeskSession.web';

type Screens = typeof import('./helpDeskScreens/screens.web');

const show = (open: (screens: Screens) => void) => {
  import('./helpDeskScreens/screens.web').then(open).catch(recordError);
};

/** The local back-end plays the support service. The notes of the calls leave out the consumer's name and e-mail. */
export const helpDesk: HelpDesk = {
  initialize: ({ zendeskUrl }) => {
    recordCall('helpDesk', 'initialize', zendeskUrl);
    session.url = zendeskUrl;
  },
  setupAnonymousIdentity: async (_details, locale) => {
    recordCall('helpDesk', 'setupAnonymousIdentity', locale);
    // A conversation mustn't outlast its consumer's log-in.
    if (session.uuid) session.closeWindow?.();
    Object.assign(session, { locale, uuid: undefined });
  },
  initializeJWT: async ({ zendeskUrl_JWT }) => {
    recordCall('helpDesk', 'initializeJWT');
    session.url = zendeskUrl_JWT;
  },
  setupIdentity: async (identity, locale) => {
    recordCall('helpDesk', 'setupIdentity', identity, locale);
    Object.assign(session, { locale, uuid: identity.uuid });
  },
  unregisterForPush: () => recordCall('helpDesk', 'unregisterForPush'),
  showHelpCenter: (isSignedIn, sectionIds, articleId, labels) => {
    recordCall('helpDesk', 'showHelpCenter', sectionIds, articleId);
    show(screens =>
      articleId
        ? screens.openArticle(articleId)
        : screens.openHelpCentre({ isSignedIn, sectionIds, labels }),
    );
  },
  showSingleArticle: articleId => {
    recordCall('helpDesk', 'showSingleArticle', articleId);
    show(screens => screens.openArticle(articleId));
  },
  showNewTicket: (labels, formFields) => {
    recordCall('helpDesk', 'showNewTicket', formFields);
    show(screens => screens.openNewRequest(labels, formFields));
  },
  showTicket: ticketId => {
    recordCall('helpDesk', 'showTicket', ticketId);
    show(screens => screens.openRequest(ticketId));
  },
  getAllSections: () => askHelpDesk('sections'),
  getArticlesBySectionId: section => askHelpDesk('articles', { section }),
  getArticleById: id => askHelpDesk('article', { id }),
  getAllTickets: () => askHelpDesk('requests'),
  searchArticles: query => askHelpDesk('search', { query }),
};
