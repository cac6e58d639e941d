import { showAlert } from './alert';
import { recordCall } from './calls.web';
import type { HelpDesk } from './helpDesk.types';

const showStandIn = () =>
  showAlert('Help centre', 'On a phone, the screens of the support service open here.');

/** The support service has no browser SDK here: its calls are only noted, the consumer's name and e-mail left out. */
export const helpDesk: HelpDesk = {
  initialize: ({ zendeskUrl }) => recordCall('helpDesk', 'initialize', zendeskUrl),
  setupAnonymousIdentity: async (_details, locale) =>
    recordCall('helpDesk', 'setupAnonymousIdentity', locale),
  initializeJWT: async () => recordCall('helpDesk', 'initializeJWT'),
  setupIdentity: async (identity, locale) =>
    recordCall('helpDesk', 'setupIdentity', identity, locale),
  unregisterForPush: () => recordCall('helpDesk', 'unregisterForPush'),
  showHelpCenter: (_isSignedIn, sectionIds, articleId) => {
    recordCall('helpDesk', 'showHelpCenter', sectionIds, articleId);
    showStandIn();
  },
  showSingleArticle: articleId => {
    recordCall('helpDesk', 'showSingleArticle', articleId);
    showStandIn();
  },
  showNewTicket: (_labels, formFields) => {
    recordCall('helpDesk', 'showNewTicket', formFields);
    showStandIn();
  },
  showTicket: ticketId => {
    recordCall('helpDesk', 'showTicket', ticketId);
    showStandIn();
  },
};
