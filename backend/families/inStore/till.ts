/*
 * Plays the shop's side of an in-store purchase. A first call gives the till what it needs to set
 * itself up, and the other two charge the consumer behind a phone or refund their last purchase.
 * The routes check the input and find the consumer and the store; the outcome of a charge is
 * decided in the in-store state.
 */
import type { FastifyInstance } from 'fastify';

import type { TillCharge, TillSetUp } from '#/platform/paying/till.types';
import { ApiError, notFound } from '../../errors';
import { findStore, stores } from '../../shop/stores';
import { charge, lastPurchaseOf, refundLastPurchase } from '../../state/inStore/till';
import { currencyOfCountry, toCents } from '../../state/money';
import { consumerOfPhone } from '../../state/push';

/** What the till's own amounts and the pre-approval can't bring about. */
const DECLINES = {
  INSUFFICIENT_FUNDS: 'Insufficient funds',
  INCORRECT_PIN_ENTERED: 'Wrong PIN',
  MERCHANT_NOT_SUPPORTED: 'Store not supported',
  OVERDUE_PAYMENTS: 'Overdue payments',
  FRAUD_CHECKER_DECLINE: 'Suspected fraud',
  TIMEOUT: 'Time-out',
  OTHER: 'Another reason',
};

type AtPhone = { Params: { phone: string } };

/**
 * Turns the phone in the path into its consumer. An unknown one is reported as a missing card,
 * which is how a till would see it.
 */
const holderOf = ({ params }: { params: AtPhone['Params'] }) => {
  const consumer = consumerOfPhone(params.phone);
  if (!consumer) throw notFound('card');
  return consumer;
};

/** A store's card reader, with the card network behind it. It knows a tapped phone by its push token. */
export const till = async (server: FastifyInstance) => {
  server.get<AtPhone>('/till/:phone', async (request): Promise<TillSetUp> => {
    const consumer = holderOf(request);
    // Stores without shops are left out, as a till has to stand in one. The currency follows the
    // consumer's country, not the store.
    return {
      stores: stores
        .filter(({ hasLocations }) => hasLocations)
        .map(({ id, name }) => ({ id, name })),
      currency: currencyOfCountry(consumer.countryCode),
      declines: DECLINES,
      hasPurchase: Boolean(lastPurchaseOf(consumer)),
    };
  });

  server.post<AtPhone & { Body: TillCharge }>('/till/:phone/charge', async request => {
    const { storeId, amount, reason } = request.body;
    const store = findStore(storeId);
    const cents = toCents(amount);
    if (!store) throw notFound('store');
    // Written as a negated comparison so that NaN is refused along with nought and negative
    // amounts; NaN <= 0 would be false and let it through.
    if (!(cents > 0)) throw new ApiError(422, 'invalid_amount');
    // The phone is looked up last, so a wrong store or amount is reported before an unknown phone.
    return charge(holderOf(request), { store, cents, reason });
  });

  server.post<AtPhone>('/till/:phone/refund', async request => {
    const order = refundLastPurchase(holderOf(request));
    // Without a purchase to give back there is no order, and the till gets a 404.
    if (!order) throw notFound('purchase');
    return { orderId: order.id };
  });
};
