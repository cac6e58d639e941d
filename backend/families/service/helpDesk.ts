/*
 * Serves the support articles of two sites and keeps the consumers' tickets. Article routes need
 * just the site and a locale; ticket routes first turn the `x-requester` header into a consumer
 * and search that consumer's own tickets. A stored ticket holds its status as a key, which is put
 * into the asker's language on the way out, and the list of requests shortens each ticket further
 * to a summary.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { Ticket } from '#/platform/services/helpDesk.types';
import type { NewRequest } from '#/platform/services/helpDeskScreens/types';
import { ApiError, notFound } from '../../errors';
import { articlesOf, searchArticles, sectionsOf, textsOf } from '../../helpDesk/articles';
import type { Site } from '../../helpDesk/catalogue';
import { createTicket, secondsNow, type StoredTicket, ticketsOf } from '../../helpDesk/tickets';
import { findById } from '../../state/consumers';

interface Asked {
  Params: { site: Site };
  Querystring: { locale?: string; id?: string; section?: string; query?: string };
  Body: Partial<NewRequest>;
}

type Request = FastifyRequest<Asked>;

/**
 * The pattern admits `world` and `uk` alone, so handlers can use `params.site` as a `Site` without
 * checking it.
 */
const ROOT = '/help-desk/:site(^world$|^uk$)';

const localeOf = ({ query }: Request) => query.locale ?? 'en-US';

/** The real service has its SDK prove who asks; this one takes the id on trust. */
const requesterOf = ({ headers }: Request) => findById(String(headers['x-requester']));

/**
 * For an unknown requester this is a fresh empty array: the list comes back empty, a look-up ends
 * in "not found", and a ticket put into it is not kept.
 */
const ownTickets = (request: Request) => {
  const consumer = requesterOf(request);
  return consumer ? ticketsOf(consumer) : [];
};

const askedTicket = (request: Request) => {
  const ticket = ownTickets(request).find(({ id }) => id === request.query.id);
  if (!ticket) throw notFound('request');
  return ticket;
};

/**
 * Trims before testing, so a text of spaces counts as empty and ` fail ` still sets off the server
 * error, while `it fails` passes.
 */
const messageOf = ({ body }: Request) => {
  const text = body.text?.trim();
  if (!text) throw new ApiError(422, 'empty_message');
  if (text === 'fail') throw new ApiError(500, 'internal_error');
  return text;
};

/**
 * Works on a shallow copy: the stored status must stay a key, because the comments route compares
 * it with `new`.
 */
const inWords = (ticket: StoredTicket, request: Request) => ({
  ...ticket,
  status: textsOf(localeOf(request)).statuses[ticket.status],
});

/**
 * Needs at least one comment. New ones are pushed to the end, so the last is the latest; one
 * without an agent is the consumer's. Comments by agent A, the consumer and A again list A once.
 */
const summaryOf = ({ id, status, comments }: ReturnType<typeof inWords>): Ticket => {
  const last = comments.at(-1)!;
  return {
    id,
    status,
    lastComment: last.text,
    commentingAgents: [...new Set(comments.flatMap(({ agent }) => agent ?? []))],
    updateAt: last.time,
    lastCommentTime: last.time,
    lastCommentByUser: !last.agent,
  };
};

/** The support service: its articles, and the consumers' requests. */
export const helpDesk = async (server: FastifyInstance) => {
  const articles = (request: Request) => articlesOf(request.params.site, localeOf(request));

  server.get<Asked>(`${ROOT}/sections`, async request =>
    sectionsOf(request.params.site, localeOf(request)),
  );

  server.get<Asked>(`${ROOT}/articles`, async request =>
    articles(request).filter(({ sectionId }) => String(sectionId) === request.query.section),
  );

  server.get<Asked>(`${ROOT}/article`, async request => {
    const article = articles(request).find(({ id }) => String(id) === request.query.id);
    if (!article) throw notFound('article');
    return article;
  });

  server.get<Asked>(`${ROOT}/search`, async request =>
    searchArticles(request.params.site, localeOf(request), request.query.query ?? ''),
  );

  server.get<Asked>(`${ROOT}/requests`, async request =>
    ownTickets(request)
      .map(ticket => summaryOf(inWords(ticket, request)))
      .toSorted((a, b) => b.updateAt - a.updateAt),
  );

  server.get<Asked>(`${ROOT}/request`, async request => inWords(askedTicket(request), request));

  server.post<Asked>(`${ROOT}/requests`, async request => {
    if (!requesterOf(request) && !request.body.email) throw new ApiError(422, 'email_required');
    // `messageOf` throws before `createTicket` runs, so a refused message creates nothing.
    const ticket = createTicket(messageOf(request));
    ownTickets(request).unshift(ticket);
    return inWords(ticket, request);
  });

  server.post<Asked>(`${ROOT}/comments`, async request => {
    const ticket = askedTicket(request);
    ticket.comments.push({ text: messageOf(request), time: secondsNow() });
    // A ticket still `new` stays so; a comment turns whatever other status it had into `open`.
    if (ticket.status !== 'new') ticket.status = 'open';
    return inWords(ticket, request);
  });
};
