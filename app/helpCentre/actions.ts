/**
 * Action types and creators for the help centre. The whole centre, a section and an article share
 * one type and differ only in whether groupIds or articleId is set, so a handler has to look at
 * both.
 */
export const ZENDESK_SHOW_HELP_CENTER = 'ZENDESK_SHOW_HELP_CENTER';
export const ZENDESK_SHOW_NEW_TICKET = 'ZENDESK_SHOW_NEW_TICKET';
export const ZENDESK_SHOW_TICKET = 'ZENDESK_SHOW_TICKET';

export const showHelpCenter = () => ({ type: ZENDESK_SHOW_HELP_CENTER });
export const showHelpCenterSection = (id: string) => ({
  type: ZENDESK_SHOW_HELP_CENTER,
  groupIds: [id],
});
export const showHelpCenterArticle = (articleId: string) => ({
  type: ZENDESK_SHOW_HELP_CENTER,
  articleId,
});
export const showNewTicket = (id?: string) => ({ type: ZENDESK_SHOW_NEW_TICKET, id });
export const showTicket = (id: string) => ({ type: ZENDESK_SHOW_TICKET, id });
