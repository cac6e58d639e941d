import type { FastifyInstance } from 'fastify';
import { randomBytes } from 'node:crypto';

import { ApiError } from '../../errors';
import { hostOf } from '../../links';
import { singleUseCardDetails } from '../../records/singleUseCardDetails';
import { findStore, findStoreByMerchant } from '../../shop/stores';
import {
  checkoutOf,
  confirmedCheckout,
  openCheckout,
  type Checkout,
  type Tokens,
} from '../../state/checkouts';
import type { Consumer } from '../../state/consumers';
import { addDays, dateFromNow, timeFromNow } from '../../state/dates';
import { instalmentCountOf } from '../../state/instalmentCount';
import { currencyOfCountry, moneyOf, splitEvenly, toCents, type Money } from '../../state/money';
import { addOrder, findOrder } from '../../state/orders';
import { newInstalments, newOrder } from '../../state/orderSeeds/newOrder';
import { consumerOf } from '../../state/sessions';

const LOWEST = 1500;
const HIGHEST = 100_000;
const NOT_FOR_SALE = /gift card/i;
const HOUR = 1 / 24;

interface Item {
  name: string;
}

interface CheckoutBody {
  shopDirectoryId: string;
  amount: Money;
  items: Item[];
  merchant: { redirectConfirmUrl: string; redirectCancelUrl: string };
}

const text = ({ amount, currency }: Money) => `${currency} ${amount}`;

const checkAmount = (consumer: Consumer, amount: Money) => {
  const cents = toCents(amount.amount);
  const limits = (limit: string, cause: number) =>
    `Checkout amount ${text(amount)} is ${limit} limit ${text(moneyOf(consumer, cause))}`;
  if (amount.currency !== currencyOfCountry(consumer.countryCode)) {
    throw new ApiError(422, 'unsupported_currency');
  }
  if (cents < LOWEST) {
    throw new ApiError(412, 'checkout_amount_too_low', limits('less than lower', LOWEST));
  }
  if (cents > HIGHEST) {
    throw new ApiError(412, 'checkout_amount_too_high', limits('greater than upper', HIGHEST));
  }
};

const restricted = (items: Item[]) =>
  items.map(({ name }) => name).filter(name => NOT_FOR_SALE.test(name));

const checkItems = (items: Item[]) => {
  if (items.length === 0) throw new ApiError(412, 'empty_cart_contents', 'Items cannot be empty.');
  const [first] = restricted(items);
  if (first) throw new ApiError(412, 'restricted_items', first);
};

/** The virtual card is the purchase: an order with its first part paid today. */
const placeOrder = (consumer: Consumer, { amount, storeId }: Checkout) => {
  const store = findStore(storeId);
  if (!store) throw new ApiError(404, 'Not Found', 'Invalid shop directory id.');
  return addOrder(consumer, id => {
    const instalments = newInstalments(consumer, id, amount, dateFromNow(0));
    instalments[0].paid = instalments[0].amount;
    return newOrder(consumer, id, store, { instalments, source: 'SINGLE_USE_CARD' });
  });
};

export const singleUseCards = async (server: FastifyInstance) => {
  const url = '/single_use_cards';

  server.get<{ Querystring: { shopDirectoryMerchantId: string; shopDirectoryId: string } }>(
    `${url}/merchant/config`,
    async request => {
      const consumer = consumerOf(request);
      const { shopDirectoryId, shopDirectoryMerchantId } = request.query;
      if (!findStore(shopDirectoryId) && !findStoreByMerchant(shopDirectoryMerchantId)) {
        throw new ApiError(404, 'Not Found', 'Invalid shop directory merchant id.');
      }
      return {
        minimumAmount: moneyOf(consumer, LOWEST),
        maximumAmount: moneyOf(consumer, HIGHEST),
        showTransactionCardDetailsInApp: true,
        merchantTransactionsUrl: `${hostOf(request)}/shop/payments`,
        useConsumerNameAsCardHolderName: true,
      };
    },
  );

  server.post<{ Body: CheckoutBody }>(`${url}/analyze_checkout`, async request => {
    consumerOf(request);
    const { amount, items } = request.body;
    return {
      suggestedCheckoutDetails: { suggestedCheckoutAmount: amount },
      restrictedItems: restricted(items),
    };
  });

  server.post<{ Body: CheckoutBody }>(url, async (request, reply) => {
    const consumer = consumerOf(request);
    const { amount, items, merchant, shopDirectoryId } = request.body;
    checkItems(items);
    checkAmount(consumer, amount);
    const checkout = openCheckout(consumer, {
      amount: toCents(amount.amount),
      storeId: shopDirectoryId,
      confirmUrl: merchant.redirectConfirmUrl,
      cancelUrl: merchant.redirectCancelUrl,
    });
    return reply.code(201).send({
      token: checkout.token,
      singleUseCardToken: checkout.singleUseCardToken,
      confirmMustBeCalledBefore: timeFromNow(HOUR),
      redirectCheckoutUrl: `${hostOf(request)}/checkout-portal?token=${checkout.token}`,
    });
  });

  server.post<{ Body: Tokens & { amount: Money } }>(`${url}/adjust`, async request => {
    const consumer = consumerOf(request);
    const checkout = confirmedCheckout(consumer, request.body);
    const cents = toCents(request.body.amount.amount);
    if (cents < LOWEST) throw new ApiError(422, 'adjusted_order_amount_too_low');
    if (cents > HIGHEST) throw new ApiError(422, 'adjusted_order_amount_too_high');
    checkout.amount = cents;
    const parts = splitEvenly(cents, instalmentCountOf(consumer));
    return {
      adjustedCheckoutAmount: moneyOf(consumer, cents),
      amountDueToday: moneyOf(consumer, parts[0]),
      paymentSchedules: parts.map((part, index) => ({
        amount: moneyOf(consumer, part),
        installmentDueDate: addDays(dateFromNow(0), index * 14),
      })),
      paymentMode: 'PUF',
      paymentScheduleChecksum: randomBytes(32).toString('hex'),
    };
  });

  server.post<{ Body: Tokens }>(`${url}/confirm`, async (request, reply) => {
    const consumer = consumerOf(request);
    const checkout = confirmedCheckout(consumer, request.body);
    placeOrder(consumer, checkout);
    checkout.status = 'DONE';
    return reply.code(201).send({
      paymentDetails: {
        virtualCard: {
          cardType: 'VISA',
          cardNumber: '4111111111111111',
          cvc: '123',
          expiry: dateFromNow(900).slice(0, 7),
        },
      },
      cardValidUntil: timeFromNow(HOUR),
    });
  });

  server.post<{ Body: Tokens }>(`${url}/cancel`, async (request, reply) => {
    const checkout = checkoutOf(consumerOf(request), request.body.token);
    if (checkout.status === 'DONE') throw new ApiError(409, 'conflict');
    checkout.status = 'CANCELLED';
    return reply.code(204).send();
  });

  server.get<{ Params: { id: string } }>(`${url}/order_details/:id`, async request => {
    const consumer = consumerOf(request);
    return singleUseCardDetails(consumer, findOrder(consumer, request.params.id));
  });
};
