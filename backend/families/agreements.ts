/*
 * Serves two kinds of agreement between a consumer and a shop: billing agreements, which can be
 * cancelled or given another payment method, and purchase agreements, which are only read. Both
 * lists are built from the consumer's wallet, addresses and the store list through `perConsumer`.
 * The billing handlers change the found object in place, so they depend on `perConsumer` giving
 * the same list back for the same consumer. Lookups go through the consumer's own list, so an id
 * that belongs to somebody else is simply not found.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../errors';
import { hostOf } from '../links';
import { orderRecord } from '../records/orders';
import { addressesOf } from '../state/addresses';
import type { Consumer } from '../state/consumers';
import { dateFromNow } from '../state/dates';
import { moneyOf } from '../state/money';
import { ordersOf } from '../state/orders';
import { perConsumer } from '../state/perConsumer';
import { consumerOf } from '../state/sessions';
import { stores } from '../state/stores';
import { walletOf, type SavedCard } from '../state/wallet';

interface ById {
  Params: { id: string };
}

/**
 * Without a card the result is undefined rather than an object with empty fields, so an agreement
 * of a consumer with an empty wallet has no payment method.
 */
const payWithCard = (card: SavedCard | undefined) =>
  card && {
    id: card.id,
    type: 'CREDIT_CARD',
    cardBrand: card.brand,
    maskedPan: `************${card.truncatedNumber}`,
    expiryDate: card.expiry,
  };

/**
 * The ids come from the consumer's number, which keeps those of different consumers apart: number
 * 7 gets 701, 702 and 703. They were created 60, 120 and 180 days ago, and the third starts out
 * cancelled. A consumer without history gets an empty list.
 */
const billingAgreementsOf = perConsumer(consumer =>
  (consumer.hasHistory ? [stores[0], stores[6], stores[16]] : []).map((store, index) => ({
    id: consumer.number * 100 + index + 1,
    status: index === 2 ? 'CANCELLED' : 'ACTIVE',
    merchantName: store.name,
    createdAt: dateFromNow(-60 * (index + 1)),
    merchant: {
      id: store.merchantId,
      tradingName: store.name,
      contactEmail: `help@${store.slug}.example`,
      contactNumber: '5550100',
      contactUrl: `https://${store.slug}.example/help`,
    },
    paymentMethod: payWithCard(walletOf(consumer).cards[0]) as object | undefined,
  })),
);

const findBillingAgreement = (consumer: Consumer, id: string) => {
  // The id arrives as text from the address and is compared as a number. Text that is no number
  // becomes NaN, which equals nothing, so it ends in the same error as an unknown id.
  const agreement = billingAgreementsOf(consumer).find(held => held.id === Number(id));
  if (!agreement) throw notFound('agreement');
  return agreement;
};

interface NewMethod {
  cardId?: string;
  paymentSourceId?: string;
  tindlePaymentMethodId?: string;
}

/**
 * Turns the request into a payment method. If several ids are sent, a payment source wins over a
 * Tindle method, and that over a card. Only the card is looked up, because its brand, digits and
 * expiry have to come from the wallet; an unknown or absent card id gives a 422.
 */
const methodFor = (
  consumer: Consumer,
  { cardId, paymentSourceId, tindlePaymentMethodId }: NewMethod,
) => {
  if (paymentSourceId) return { id: paymentSourceId, type: 'APPLE_PAY' };
  if (tindlePaymentMethodId) return { id: tindlePaymentMethodId, type: 'TINDLE_PAY' };
  const card = walletOf(consumer).cards.find(({ id }) => id === cardId);
  if (!card) throw new ApiError(422, 'unsupported_payment_method');
  return payWithCard(card);
};

/** An order of something that isn't ready to be sent yet. */
const purchaseAgreementsOf = perConsumer(consumer => {
  // Undefined when the wallet has no cards; the payment method below is then undefined too.
  const [card] = walletOf(consumer).cards;
  const { line1, suburb, state, postcode } = addressesOf(consumer).home;
  const store = stores[12];
  // One agreement at most. The added 50 keeps its id clear of the billing agreements: consumer
  // number 7 gets 751 here.
  return (consumer.hasHistory ? [1] : []).map(index => ({
    id: consumer.number * 100 + 50 + index,
    status: 'ACTIVE',
    createdAt: dateFromNow(-6),
    amount: moneyOf(consumer, 48_000),
    amountRemaining: moneyOf(consumer, 43_200),
    merchant: {
      id: store.merchantId,
      companyName: store.name,
      contactEmail: `help@${store.slug}.example`,
      contactNumber: '5550100',
      detailsUrl: `https://${store.slug}.example`,
    },
    paymentMethod: card && { ...card, method: 'CREDIT_CARD' },
    details: {
      items: [
        { id: 1, name: 'Two-seat sofa', quantity: 1, deposit: false },
        { id: 2, name: 'Deposit', quantity: 1, deposit: true },
      ],
      shippingAddress: { line1, suburb, state, postcode },
    },
  }));
});

export const agreements = async (server: FastifyInstance) => {
  const billing = '/v1/consumers/billing-agreements';

  server.get<{ Querystring: { offset?: string; limit?: string } }>(billing, async request => {
    // Query values are text, so they are turned into numbers before they are added: offset "10"
    // with limit "5" gives slice(10, 15). A start past the end gives an empty list, not an error.
    const from = Number(request.query.offset ?? 0);
    return billingAgreementsOf(consumerOf(request)).slice(
      from,
      from + Number(request.query.limit ?? 10),
    );
  });
  server.get<ById>(`${billing}/:id`, async request =>
    findBillingAgreement(consumerOf(request), request.params.id),
  );
  server.delete<ById>(`${billing}/:id`, async request => {
    const agreement = findBillingAgreement(consumerOf(request), request.params.id);
    // The agreement stays in the list and only its status changes, so it can still be fetched
    // after this. Cancelling twice gives the same answer.
    agreement.status = 'CANCELLED';
    return agreement;
  });
  server.get<ById>(`${billing}/:id/orders`, async request => {
    const consumer = consumerOf(request);
    const { merchant } = findBillingAgreement(consumer, request.params.id);
    // Orders have no link to an agreement here; they are matched by merchant, so each order from
    // that shop is listed, whichever way it was paid.
    return ordersOf(consumer)
      .filter(({ store }) => store.merchantId === merchant.id)
      .map(order => orderRecord(consumer, order, hostOf(request)));
  });
  server.put<ById & { Body: NewMethod }>(`${billing}/:id/payment-method`, async request => {
    const consumer = consumerOf(request);
    const agreement = findBillingAgreement(consumer, request.params.id);
    // `methodFor` runs before the assignment, so a refused method leaves the earlier one in place.
    agreement.paymentMethod = methodFor(consumer, request.body);
    return agreement;
  });

  // The list leaves out `details`, the items and the shipping address; the route for a single
  // agreement includes them.
  server.get('/v1/consumers/purchase-agreements', async request =>
    purchaseAgreementsOf(consumerOf(request)).map(
      ({ details: _details, ...agreement }) => agreement,
    ),
  );
  server.get<ById>('/v1/consumers/purchase-agreements/:id', async request => {
    const agreement = purchaseAgreementsOf(consumerOf(request)).find(
      ({ id }) => id === Number(request.params.id),
    );
    if (!agreement) throw notFound('agreement');
    return agreement;
  });
};
