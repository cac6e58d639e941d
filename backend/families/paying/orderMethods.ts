/*
 * Changes how an active order is paid and turns automatic payment back on for monthly plans. The
 * two routes for a method differ only in where the choice comes from, the path or the body, and
 * share one function that checks the order, resolves the choice and answers with the updated
 * record.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError } from '../../errors';
import { hostOf } from '../../links';
import { orderRecord } from '../../records/orders';
import { findOrder, isActive } from '../../state/orders/orders';
import { chosenMethod, type MethodChoice } from '../../state/paying/chosenMethod';
import { consumerOf } from '../../state/sessions';

const changeMethod = (request: FastifyRequest, orderId: string, choice: MethodChoice) => {
  const consumer = consumerOf(request);
  const order = findOrder(consumer, orderId);
  // Comes before the choice is resolved, so a finished order keeps the payment it was settled
  // with.
  if (!isActive(order)) throw new ApiError(412, 'no_outstanding_payments');
  order.payment = chosenMethod(consumer, order, choice);
  return orderRecord(consumer, order, hostOf(request));
};

/** How an order's remaining instalments are collected. */
export const orderMethods = async (server: FastifyInstance) => {
  server.post<{ Params: { id: string; token: string } }>(
    '/v1/consumers/orders/:id/payment-method/:token',
    async request => changeMethod(request, request.params.id, { token: request.params.token }),
  );

  server.post<{ Params: { id: string }; Body: MethodChoice }>(
    '/v1/consumers/orders/:id/payment-method',
    async request => changeMethod(request, request.params.id, request.body),
  );

  server.post<{ Params: { id: string } }>(
    '/v1/consumers/orders/:id/lending/enable-autopay',
    async request => {
      const order = findOrder(consumerOf(request), request.params.id);
      if (!order.loan) throw new ApiError(412, 'precondition_failed', 'It is no monthly plan');
      // The flag says that autopay is off, so clearing it turns autopay on, and repeating the call
      // changes nothing.
      order.isAutopayOff = false;
      return {};
    },
  );
};
