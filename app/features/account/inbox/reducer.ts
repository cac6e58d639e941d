import { INBOX_PAGE_SIZE } from '#/core/constants/limits';
import type { AppAction } from '#/core/state/actions';
import { getConsumerError } from '#/features/account/consumer/getConsumerError';
import {
  DELETE_INBOX_MESSAGE,
  DELETE_INBOX_MESSAGE_FAILURE,
  DELETE_INBOX_MESSAGE_SUCCESS,
  FETCH_INBOX_MESSAGES,
  FETCH_INBOX_MESSAGES_FAILURE,
  FETCH_INBOX_MESSAGES_SUCCESS,
  FETCH_INBOX_UNREAD_COUNT_SUCCESS,
  RESET_INBOX_UNREAD_COUNT,
  SET_INBOX_MESSAGE_READ_STATUS,
} from './actions';
import type { InboxMessage, InboxState } from './types';

type Notifications = InboxState['notifications'];

const initialState: InboxState = {
  notifications: {
    unreadCount: 0,
    isFetching: false,
    allFetched: false,
    errorMessage: null,
    messages: [],
    offset: 0,
  },
};

/** A message that is loaded already keeps what happened to it here. */
const mergeInboxMessages = (loaded: InboxMessage[], page: InboxMessage[], isLoadMore: boolean) => {
  if (!isLoadMore) return page;
  const ids = new Set(loaded.map(({ id }) => id));
  return [...loaded, ...page.filter(({ id }) => !ids.has(id))];
};

const change = (
  messages: InboxMessage[],
  ids: InboxMessage['id'][],
  fields: Partial<InboxMessage>,
) => messages.map(message => (ids.includes(message.id) ? { ...message, ...fields } : message));

const reduce = (state: Notifications, action: AppAction): Partial<Notifications> | undefined => {
  switch (action.type) {
    case FETCH_INBOX_MESSAGES:
      return { isFetching: true, errorMessage: null, allFetched: false };
    case FETCH_INBOX_MESSAGES_SUCCESS: {
      const page = action.data.messages;
      return {
        isFetching: false,
        messages: mergeInboxMessages(state.messages, page, action.isLoadMore),
        allFetched: !page.length || page.length % INBOX_PAGE_SIZE !== 0,
        errorMessage: null,
        offset: action.data.offset,
      };
    }
    case FETCH_INBOX_MESSAGES_FAILURE:
      return { isFetching: false, allFetched: !action.isLoadMore, ...getConsumerError(action) };
    case FETCH_INBOX_UNREAD_COUNT_SUCCESS:
      return { unreadCount: action.data.count };
    case RESET_INBOX_UNREAD_COUNT:
      return { unreadCount: action.count };
    case SET_INBOX_MESSAGE_READ_STATUS:
      return { messages: change(state.messages, [action.id], { status: 'READ' }) };
    case DELETE_INBOX_MESSAGE:
      return { messages: change(state.messages, action.ids, { deleting: true }) };
    case DELETE_INBOX_MESSAGE_SUCCESS:
      return { messages: state.messages.filter(({ id }) => !action.ids.includes(id)) };
    case DELETE_INBOX_MESSAGE_FAILURE:
      return { messages: change(state.messages, action.ids, { deleting: false }) };
    default:
      return undefined;
  }
};

export const inboxNotifications = (
  state: InboxState | undefined = initialState,
  action: AppAction,
): InboxState => {
  const changes = reduce(state.notifications, action);
  return changes ? { notifications: { ...state.notifications, ...changes } } : state;
};
