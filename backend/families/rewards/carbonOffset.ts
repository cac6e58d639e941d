/*
 * Holds two plugins. One answers the app about projects and contributions for the consumer of the
 * session; the other serves the checkout pages and pictures, where the query string names the
 * consumer. The checkout GET hands the payment page an address with a fresh checkout id, and the
 * POST to that address takes the payment and shows a receipt. Both read the query through
 * readCheckout, so it is checked again before money is taken.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { type Checkout, paymentPage, receiptPage } from '../../carbonOffset/checkoutPages';
import { countPayments, statusOf, takePayment } from '../../carbonOffset/contributions';
import { drawLandscape } from '../../carbonOffset/landscapes';
import { isProjectId, projectsFor } from '../../carbonOffset/projects';
import { notFound } from '../../errors';
import { hostOf } from '../../links';
import { sendPage } from '../../pages';
import { findById } from '../../state/consumers';
import { consumerOf } from '../../state/sessions';

export const carbonOffset = async (server: FastifyInstance) => {
  server.get('/loyalty/carbon-offset/projects', async request => ({
    projects: projectsFor(consumerOf(request), hostOf(request)),
  }));
  server.get('/loyalty/carbon-offset/status', async request => statusOf(consumerOf(request)));
  // Succeeds also when nothing was paid: the app would ask again for ever.
  server.post('/loyalty/carbon-offset/patch-orders', async request => {
    countPayments(consumerOf(request));
    return {};
  });
};

type CheckoutRequest = { Querystring: Record<string, string | undefined> };

/**
 * The minimum itself is accepted: "200" passes and "199" does not.
 */
const MINIMUM_CENTS = 200;

/**
 * Any part that does not fit gives undefined, so both routes need just one test and one refusal
 * page.
 */
const readCheckout = (request: FastifyRequest<CheckoutRequest>): Checkout | undefined => {
  const { query } = request;
  const consumer = findById(query['metadata[consumer_uuid]'] ?? '');
  // A missing price becomes NaN and a price such as "250.5" is no whole number; the next line
  // turns both away.
  const cents = Number(query.total_price);
  if (!consumer || !Number.isSafeInteger(cents) || cents < MINIMUM_CENTS) return undefined;
  // Searches the projects offered to this consumer, so another project id is refused even if it
  // exists elsewhere.
  const project = projectsFor(consumer, hostOf(request)).find(
    ({ projectId }) => projectId === query.project_id,
  );
  return project && { consumer, project, cents };
};

const sendHtml = (reply: FastifyReply, html: string) =>
  reply.type('text/html; charset=utf-8').send(html);

const refuse = (reply: FastifyReply) =>
  sendPage(reply.code(400), 'Nothing to pay', 'Close this page and choose a project in the app.');

/** The partner's site. */
export const carbonCheckout = async (server: FastifyInstance) => {
  // The form has no fields.
  server.addContentTypeParser('application/x-www-form-urlencoded', async () => ({}));

  server.get<CheckoutRequest>('/carbon-offset/checkout', async (request, reply) => {
    const checkout = readCheckout(request);
    if (!checkout) return refuse(reply);
    // Appending with & works because a request that passed readCheckout already has a query. Each
    // GET makes a new id, while sending the same page twice repeats its id.
    return sendHtml(reply, paymentPage(checkout, `${request.url}&checkout_id=${randomUUID()}`));
  });
  // The form's body is parsed as empty, so the amount, the project and the checkout id come from
  // the query.
  server.post<CheckoutRequest>('/carbon-offset/checkout', async (request, reply) => {
    const checkout = readCheckout(request);
    const id = request.query.checkout_id;
    if (!checkout || !id) return refuse(reply);
    takePayment(checkout.consumer, id, checkout.cents);
    return sendHtml(reply, receiptPage(checkout));
  });

  server.get<{ Params: { id: string } }>(
    '/carbon-offset/pictures/:id.svg',
    async ({ params: { id } }, reply) => {
      // Tested before drawing, so an unknown id gets a 404 and not a picture.
      if (!isProjectId(id)) throw notFound('project');
      return reply.type('image/svg+xml').send(drawLandscape(id));
    },
  );
};
