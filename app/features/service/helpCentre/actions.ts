import { action, type Failure, type Success } from '#/core/state/actions';
import type { OpenTicketsAnswer } from '#/features/paying/orders/answers';
import type { OrderId } from '#/features/paying/orders/types';

export const ZENDESK_SHOW_HELP_CENTER = 'ZENDESK_SHOW_HELP_CENTER';
export const ZENDESK_SHOW_HELP_CENTER_ERROR = 'ZENDESK_SHOW_HELP_CENTER_ERROR';
export const ZENDESK_SHOW_NEW_TICKET = 'ZENDESK_SHOW_NEW_TICKET';
export const ZENDESK_SHOW_TICKET = 'ZENDESK_SHOW_TICKET';
export const ZENDESK_SHOW_NEW_TICKET_ERROR = 'ZENDESK_SHOW_NEW_TICKET_ERROR';
export const ZENDESK_SHOW_TICKET_ERROR = 'ZENDESK_SHOW_TICKET_ERROR';

export const SHOW_OPEN_OR_NEW_TICKET = 'SHOW_OPEN_OR_NEW_TICKET';
export const GET_ORDER_OPEN_TICKETS_SUCCESS = 'GET_ORDER_OPEN_TICKETS_SUCCESS';
export const GET_ORDER_OPEN_TICKETS_FAILURE = 'GET_ORDER_OPEN_TICKETS_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [ZENDESK_SHOW_HELP_CENTER]: { articleId?: string; groupIds?: string[] };
    [ZENDESK_SHOW_HELP_CENTER_ERROR]: Failure;
    [ZENDESK_SHOW_NEW_TICKET]: { id?: string };
    [ZENDESK_SHOW_TICKET]: { id: string };
    [ZENDESK_SHOW_NEW_TICKET_ERROR]: Failure;
    [ZENDESK_SHOW_TICKET_ERROR]: Failure;
    [SHOW_OPEN_OR_NEW_TICKET]: { orderId: OrderId };
    [GET_ORDER_OPEN_TICKETS_SUCCESS]: Success<OpenTicketsAnswer>;
    [GET_ORDER_OPEN_TICKETS_FAILURE]: Failure;
  }
}

export const showHelpCenter = () => action(ZENDESK_SHOW_HELP_CENTER, {});

export const showHelpCenterSection = (id: string) =>
  action(ZENDESK_SHOW_HELP_CENTER, { groupIds: [id] });

export const showHelpCenterReturnsAndRefunds = (countryCode?: string | null) =>
  showHelpCenterSection(countryCode === 'GB' ? '360004114152' : '203372906');

export const showHelpCenterManagingOrders = (countryCode?: string | null) =>
  showHelpCenterSection(countryCode === 'GB' ? '360004130111' : '115000485786');

export const showHelpCenterIdCheck = (countryCode?: string | null) =>
  showHelpCenterSection(countryCode === 'GB' ? '360004125132' : '203376083');

export const showHelpCenterArticle = (articleId: string) =>
  action(ZENDESK_SHOW_HELP_CENTER, { articleId });

export const showLimitHelp = (countryCode?: string | null) =>
  showHelpCenterArticle(countryCode === 'GB' ? '360026392832' : '218320803');

export const showGhostCardHelp = () => showHelpCenterArticle('4407266467993');

export const showNewTicket = (id?: string) => action(ZENDESK_SHOW_NEW_TICKET, { id });

export const showTicket = (id: string) => action(ZENDESK_SHOW_TICKET, { id });

export const showOpenOrNewTicket = (orderId: OrderId) =>
  action(SHOW_OPEN_OR_NEW_TICKET, { orderId });
