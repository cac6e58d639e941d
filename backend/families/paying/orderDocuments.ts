/*
 * Lists the agreement documents of an order and renders one of them as HTML. The list builds each
 * document id from the order id and the document type, and the second route takes it apart again,
 * so both have to keep to the same form.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { docTypesOf, renderDocument } from '../../records/orderDocuments';
import { findOrder } from '../../state/orders/orders';
import { seededOrderId } from '../../state/orders/seeds/kinds';
import { consumerOf } from '../../state/sessions';

interface ById {
  Params: { id: string };
}

/** The agreements of an order. Those of the paid-off purchase in store can never be listed. */
export const orderDocuments = async (server: FastifyInstance) => {
  server.get<ById>('/v1/consumers/orders/:id/ppa', async request => {
    const consumer = consumerOf(request);
    const order = findOrder(consumer, request.params.id);
    if (order.id === seededOrderId(consumer, 'inStorePaidOff')) {
      throw new ApiError(500, 'internal_error');
    }
    return {
      ppaDocs: docTypesOf(order).map(docType => ({
        documentId: `${order.id}-${docType}`,
        docType,
      })),
    };
  });

  server.get<ById>('/v1/consumers/ppa/:id', async request => {
    const consumer = consumerOf(request);
    // The id is cut at its dashes and only two parts are used, so a document type must not contain
    // a dash.
    const [orderId, asked] = request.params.id.split('-');
    const order = findOrder(consumer, orderId);
    // Searching the order's own types turns down those it lacks.
    const docType = docTypesOf(order).find(type => type === asked);
    if (!docType) throw notFound('document');
    return { renderedHtml: renderDocument(consumer, order, docType) };
  });
};
