import {
  ZENDESK_SHOW_HELP_CENTER,
  ZENDESK_SHOW_NEW_TICKET,
  ZENDESK_SHOW_TICKET,
} from '../helpCentre/actions';
import type { AnyAction } from '../state/types';
import { OPEN_DEEP_LINK } from './actions';

/** Anyone can write a link: it may open things, never change, pay or sign out. */
const ALLOWED_TYPES: unknown[] = [
  OPEN_DEEP_LINK,
  ZENDESK_SHOW_HELP_CENTER,
  ZENDESK_SHOW_NEW_TICKET,
  ZENDESK_SHOW_TICKET,
];

/** Gives null where there is nothing to read. */
export const parseLinkJson = (text: string | undefined): unknown => {
  try {
    return text ? JSON.parse(decodeURIComponent(text)) : null;
  } catch {
    return null;
  }
};

export const getLinkActions = (text: string | undefined): AnyAction[] => {
  const list = parseLinkJson(text);
  return Array.isArray(list) ? list.filter(action => ALLOWED_TYPES.includes(action?.type)) : [];
};
