import { isProdOrTpiInstance } from '#/core/config/buildInstance';
import { getUniqueId } from '#/core/config/deviceFacts';
import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import { getCountryCode, getCurrentLocale } from '#/core/requests/context';
import { recordError } from '#/platform/measuring/crashLog';
import { helpDesk } from '#/platform/services/helpDesk';
import { isTicketRead, loadReadHistory, markAsRead } from './readHistory';

/** Set while the consumer's device is registered for the help desk's push messages. */
let isRegisteredForPush = false;

const getLocaleCode = () => {
  const locale = getCurrentLocale() ?? DEFAULT_LANGUAGE_BY_COUNTRY_CODE[getCountryCode()];
  return locale === 'it-IT' ? 'IT' : locale;
};

const initializeForCountry = () => {
  const { zendeskUrl, zendeskUrlUK } = settings.zendesk;
  helpDesk.initialize({
    ...settings.zendesk,
    zendeskUrl: getCountryCode() === 'GB' ? zendeskUrlUK : zendeskUrl,
  });
};

/** The help desk knows nobody yet. */
const init = () => {
  initializeForCountry();
  helpDesk.setupAnonymousIdentity({}, getLocaleCode()).catch(recordError);
};

const setIdentity = async (
  consumerId: string,
  identifiedSettings: Record<string, string>,
  details: { customerEmail: string; customerName: string },
) => {
  if (!isProdOrTpiInstance()) {
    initializeForCountry();
    await helpDesk.setupAnonymousIdentity(details, getLocaleCode());
    return;
  }
  await helpDesk.initializeJWT(identifiedSettings);
  await helpDesk.setupIdentity({ uuid: consumerId, deviceId: getUniqueId() }, getLocaleCode());
  isRegisteredForPush = true;
  void loadReadHistory();
};

const unregisterForPush = () => {
  if (!isRegisteredForPush) return;
  helpDesk.unregisterForPush();
  isRegisteredForPush = false;
};

interface HelpCenterOptions {
  isSignedIn: boolean;
  sectionIds?: readonly string[];
  articleId?: string | null;
  labels?: readonly string[];
  formFields?: Record<string, string>;
}

const showHelpCenter = ({
  isSignedIn,
  sectionIds = [],
  articleId = null,
  labels = [],
  formFields = {},
}: HelpCenterOptions) =>
  helpDesk.showHelpCenter(isSignedIn, sectionIds, articleId, labels, formFields);

const showSingleArticle = (articleId: string) => helpDesk.showSingleArticle(articleId);

const showNewTicket = (
  labels: readonly string[] = [],
  formFields: Record<string, string | undefined> = {},
) => helpDesk.showNewTicket(labels, formFields);

const showTicket = (ticketId: string) => {
  markAsRead(ticketId).catch(recordError);
  helpDesk.showTicket(ticketId);
};

export const zendeskClient = {
  init,
  setIdentity,
  unregisterForPush,
  showHelpCenter,
  showSingleArticle,
  showNewTicket,
  showTicket,
  getAllSections: () => helpDesk.getAllSections(),
  getArticlesBySectionId: (sectionId: string) => helpDesk.getArticlesBySectionId(sectionId),
  getArticleById: (articleId: string) => helpDesk.getArticleById(articleId),
  getAllTickets: () => helpDesk.getAllTickets(),
  searchArticles: (query: string) => helpDesk.searchArticles(query),
  isTicketRead,
};
