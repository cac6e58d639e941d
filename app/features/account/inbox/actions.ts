import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { InboxMessage, InboxPage, UnreadCountAnswer } from './types';

export const FETCH_INBOX_MESSAGES = 'inbox/FETCH_INBOX_MESSAGES';
export const FETCH_INBOX_MESSAGES_SUCCESS = 'inbox/FETCH_INBOX_MESSAGES_SUCCESS';
export const FETCH_INBOX_MESSAGES_FAILURE = 'inbox/FETCH_INBOX_MESSAGES_FAILURE';
export const FETCH_INBOX_UNREAD_COUNT = 'inbox/FETCH_INBOX_UNREAD_COUNT';
export const FETCH_INBOX_UNREAD_COUNT_SUCCESS = 'inbox/FETCH_INBOX_UNREAD_COUNT_SUCCESS';
export const FETCH_INBOX_UNREAD_COUNT_FAILURE = 'inbox/FETCH_INBOX_UNREAD_COUNT_FAILURE';
export const READ_INBOX_MESSAGE = 'inbox/READ_INBOX_MESSAGE';
export const READ_INBOX_MESSAGE_SUCCESS = 'inbox/READ_INBOX_MESSAGE_SUCCESS';
export const READ_INBOX_MESSAGE_FAILURE = 'inbox/READ_INBOX_MESSAGE_FAILURE';
export const DELETE_INBOX_MESSAGE = 'inbox/DELETE_INBOX_MESSAGE';
export const DELETE_INBOX_MESSAGE_SUCCESS = 'inbox/DELETE_INBOX_MESSAGE_SUCCESS';
export const DELETE_INBOX_MESSAGE_FAILURE = 'inbox/DELETE_INBOX_MESSAGE_FAILURE';
export const RESET_INBOX_UNREAD_COUNT = 'inbox/RESET_INBOX_UNREAD_COUNT';
export const SET_INBOX_MESSAGE_READ_STATUS = 'SET_INBOX_MESSAGE_READ_STATUS';
export const SHOW_MARKETING_MESSAGE = 'inbox/SHOW_MARKETING_MESSAGE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [FETCH_INBOX_MESSAGES]: { offset: number; isLoadMore: boolean };
    [FETCH_INBOX_MESSAGES_SUCCESS]: Success<InboxPage> & { isLoadMore: boolean };
    [FETCH_INBOX_MESSAGES_FAILURE]: Failure & { isLoadMore: boolean };
    [FETCH_INBOX_UNREAD_COUNT]: NoFields;
    [FETCH_INBOX_UNREAD_COUNT_SUCCESS]: Success<UnreadCountAnswer>;
    [FETCH_INBOX_UNREAD_COUNT_FAILURE]: Failure;
    [READ_INBOX_MESSAGE]: NoFields;
    [READ_INBOX_MESSAGE_SUCCESS]: Success;
    [READ_INBOX_MESSAGE_FAILURE]: Failure;
    [DELETE_INBOX_MESSAGE]: { ids: InboxMessage['id'][] };
    [DELETE_INBOX_MESSAGE_SUCCESS]: Success & { ids: InboxMessage['id'][] };
    [DELETE_INBOX_MESSAGE_FAILURE]: Failure & { ids: InboxMessage['id'][] };
    [RESET_INBOX_UNREAD_COUNT]: { count: number };
    [SET_INBOX_MESSAGE_READ_STATUS]: { id: InboxMessage['id'] };
    [SHOW_MARKETING_MESSAGE]: { payload: Record<string, unknown> };
  }
}

export const fetchInboxMessages = (offset: number, isLoadMore = true) =>
  action(FETCH_INBOX_MESSAGES, { offset, isLoadMore });

/** Tells the server that the consumer has seen them all. */
export const readInboxMessages = () => action(READ_INBOX_MESSAGE);

export const deleteInboxMessages = (ids: InboxMessage['id'][]) =>
  action(DELETE_INBOX_MESSAGE, { ids });

export const clearUnreadCount = () => action(RESET_INBOX_UNREAD_COUNT, { count: 0 });

export const setInboxMessageRead = (id: InboxMessage['id']) =>
  action(SET_INBOX_MESSAGE_READ_STATUS, { id });

/** `payload` is what its writers gave the marketing service: a `MarketingMessage`, with an address for its picture. */
export const showMarketingMessage = (payload: Record<string, unknown>) =>
  action(SHOW_MARKETING_MESSAGE, { payload });
