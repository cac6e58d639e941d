import type { AppAction } from '#/core/state/actions';
import {
  showHelpCenter,
  showHelpCenterArticle,
  showHelpCenterSection,
  showNewTicket,
  showTicket,
  ZENDESK_SHOW_HELP_CENTER,
  ZENDESK_SHOW_NEW_TICKET,
  ZENDESK_SHOW_TICKET,
} from '#/features/service/helpCentre/actions';
import { OPEN_DEEP_LINK, openDeepLink } from './actions';

/** Gives null where there is nothing to read. */
export const parseLinkJson = (text: string | undefined): unknown => {
  try {
    return text ? JSON.parse(decodeURIComponent(text)) : null;
  } catch {
    return null;
  }
};

const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

const toHelpCentreAction = ({ articleId, groupIds }: Record<string, unknown>) => {
  const article = toText(articleId);
  if (article) return showHelpCenterArticle(article);
  const section = Array.isArray(groupIds) && toText(groupIds[0]);
  return section ? showHelpCenterSection(section) : showHelpCenter();
};

/** Anyone can write a link: it may open things, never change, pay or sign out. */
const toActions = (asked: Record<string, unknown>): AppAction[] => {
  const id = toText(asked.id);
  switch (asked.type) {
    case OPEN_DEEP_LINK:
      return typeof asked.deepLink === 'string' ? [openDeepLink(asked.deepLink)] : [];
    case ZENDESK_SHOW_HELP_CENTER:
      return [toHelpCentreAction(asked)];
    case ZENDESK_SHOW_NEW_TICKET:
      return [showNewTicket(id)];
    case ZENDESK_SHOW_TICKET:
      return id ? [showTicket(id)] : [];
    default:
      return [];
  }
};

export const getLinkActions = (text: string | undefined): AppAction[] => {
  const list = parseLinkJson(text);
  return Array.isArray(list) ? list.flatMap(asked => toActions(Object(asked))) : [];
};
