/*
 * Reads the inbox's notifications from the store. There is no fallback, so the inbox slice must
 * exist before any of these is called.
 */
import type { RootState } from '../shell/types';

export const getInboxUnreadCount = (state: RootState) => state.inbox.notifications.unreadCount;
export const getIsInboxFetching = (state: RootState) => state.inbox.notifications.isFetching;
export const getInboxLoadOffset = (state: RootState) => state.inbox.notifications.offset;
export const getIsInboxAllFetched = (state: RootState) => state.inbox.notifications.allFetched;
/**
 * Returns the stored value itself, so callers must not change it.
 */
export const getInboxMessages = (state: RootState) => state.inbox.notifications.messages;
export const getInboxErrorMessage = (state: RootState) => state.inbox.notifications.errorMessage;
