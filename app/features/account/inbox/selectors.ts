import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import { MESSAGE_TYPE_AFFILIATE_MARKETING } from './constants';

export const getInboxUnreadCount = (state: RootState) => state.inbox.notifications.unreadCount;
export const getIsInboxFetching = (state: RootState) => state.inbox.notifications.isFetching;
export const getInboxLoadOffset = (state: RootState) => state.inbox.notifications.offset;
export const getIsInboxAllFetched = (state: RootState) => state.inbox.notifications.allFetched;
export const getInboxMessages = (state: RootState) => state.inbox.notifications.messages;
export const getInboxErrorMessage = (state: RootState) => state.inbox.notifications.errorMessage;

/** Without those that are being deleted, and those meant for other places. */
export const getVisibleInboxMessages = createSelector([getInboxMessages], messages =>
  messages.filter(({ deleting, type }) => !deleting && type !== MESSAGE_TYPE_AFFILIATE_MARKETING),
);
