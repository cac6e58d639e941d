import { asText, recordsOf } from '#/core/helpers/foreignValues';
import type { HelpArticle, HelpSection, Ticket } from '#/platform/services/helpDesk.types';

// What the help desk sends, with texts wherever the screens draw one.

export type Section = HelpSection & { id: string };
export type Article = HelpArticle & { id: string };

const text = (value: unknown) => asText(value) ?? '';

export const readSections = (answer: HelpSection[]): Section[] =>
  recordsOf(answer).map(({ id, name }) => ({ id: text(id), name: text(name) }));

export const readArticle = ({ id, title, body }: HelpArticle): Article => ({
  id: text(id),
  title: text(title),
  body: text(body),
});

export const readArticles = (answer: HelpArticle[]) => recordsOf(answer).map(readArticle);

export const readTickets = (answer: Ticket[]): Ticket[] =>
  recordsOf(answer).map(ticket => ({
    ...ticket,
    id: text(ticket.id),
    status: text(ticket.status),
    lastComment: text(ticket.lastComment),
    commentingAgents: Array.isArray(ticket.commentingAgents)
      ? ticket.commentingAgents.map(text).filter(Boolean)
      : [],
  }));
