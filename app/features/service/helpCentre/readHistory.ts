import AsyncStorage from '@react-native-async-storage/async-storage';

import { readStoredJson } from '#/core/helpers/readStoredJson';
import type { Ticket } from '#/platform/services/helpDesk.types';

export const ZENDESK_STORAGE_KEY = 'zendeskReadHistory';

/** When each ticket was last opened on this phone, in seconds since the epoch. */
let history = new Map<string, number>();

const isEntry = (entry: unknown): entry is [string, number] =>
  Array.isArray(entry) && typeof entry[0] === 'string' && typeof entry[1] === 'number';

/** A ticket may have been opened while the stored history was read: the later time holds. */
export const loadReadHistory = async () => {
  const stored = await readStoredJson(ZENDESK_STORAGE_KEY);
  const merged = new Map(Array.isArray(stored) ? stored.filter(isEntry) : []);
  history.forEach((time, id) => merged.set(id, Math.max(time, merged.get(id) ?? 0)));
  history = merged;
};

export const markAsRead = async (ticketId: string) => {
  history.set(ticketId, Math.round(Date.now() / 1000));
  await loadReadHistory();
  await AsyncStorage.setItem(ZENDESK_STORAGE_KEY, JSON.stringify([...history]));
};

export const isTicketRead = ({
  id,
  lastCommentByUser,
  lastCommentTime,
}: Pick<Ticket, 'id' | 'lastCommentByUser' | 'lastCommentTime'>) => {
  const openedAt = history.get(id);
  return lastCommentByUser || (openedAt !== undefined && lastCommentTime <= openedAt);
};
