import type { FastifyInstance } from 'fastify';
import { randomBytes } from 'node:crypto';

import { ApiError } from '../../errors';
import { hostOf, portalSiteOf } from '../../links';
import { singleUseCardDetails } from '../../records/singleUseCardDetails';
import { isGiftCardName } from '../../shop/site/giftCard';
import { findStoreByMerchant } from '../../shop/stores';
import type { Consumer } from '../../state/consumers';
import { dateFromNow, timeFromNow } from '../../state/dates';
import { currencyOfCountry, moneyOf, splitEvenly, toCents, type Money } from '../../state/money';
import { findOrder } from '../../state/orders/orders';
import { dueToday, paymentDatesOf } from '../../state/orders/payDay';
import { spendable } from '../../state/orders/standing';
import { consumerOf } from '../../state/sessions';
import {
  approvedCheckout,
  checkoutsOf,
  issueCard,
  openCheckout,
  type Tokens,
} from '../../state/shopping/checkouts';

const LOWEST = 1500;
const HIGHEST = 100_000;
const CARDS_A_DAY = 10;
const FOR_SHIPPING_AND_TAX = 1.1;
const HOUR = 1 / 24;

/** Amounts that meet a failure: each is the number of its status. */
const FAILS = { cancel: 40_900, create: 41_200, adjust: 42_200, often: 42_900, confirm: 50_000 };

interface CheckoutBody {
  shopDirectoryMerchantId: string;
  amount: Money;
  items: { name: string }[];
  merchant: { redirectConfirmUrl: string; redirectCancelUrl: string };
}

const storeOf = (merchantId: string) => {
  const store = findStoreByMerchant(merchantId);
  if (!store) throw new ApiError(404, 'Not Found', 'Invalid shop directory merchant id.');
  return store;
};

const highestFor = (consumer: Consumer) => Math.min(HIGHEST, spendable(consumer));

const text = ({ amount, currency }: Money) => `${currency} ${amount}`;

const checkAmount = (consumer: Consumer, amount: Money) => {
  const cents = toCents(amount.amount);
  const limits = (limit: string, cause: number) =>
    `Checkout amount ${text(amount)} is ${limit} limit ${text(moneyOf(consumer, cause))}`;
  if (amount.currency !== currencyOfCountry(consumer.countryCode)) {
    throw new ApiError(422, 'unsupported_currency');
  }
  if (!(cents >= LOWEST)) {
    throw new ApiError(412, 'checkout_amount_too_low', limits('less than lower', LOWEST));
  }
  const highest = cents === FAILS.create ? 40_000 : highestFor(consumer);
  if (cents > highest) {
    throw new ApiError(412, 'checkout_amount_too_high', limits('greater than upper', highest));
  }
  const today = checkoutsOf(consumer).filter(({ created }) => created.startsWith(dateFromNow(0)));
  if (cents === FAILS.often || today.length >= CARDS_A_DAY) {
    throw new ApiError(429, 'too_many_requests', 'Too many requests');
  }
};

const restrictedOf = ({ items }: CheckoutBody) =>
  items.map(({ name }) => name).filter(isGiftCardName);

const checkItems = (body: CheckoutBody) => {
  if (body.items.length === 0) {
    throw new ApiError(412, 'empty_cart_contents', 'Items cannot be empty.');
  }
  const restricted = restrictedOf(body);
  if (restricted.length > 0) throw new ApiError(412, 'restricted_items', restricted.join(', '));
};

const wrongStatus = (step: string) =>
  new ApiError(
    412,
    'Precondition Failed',
    `Checkout does not have the correct status to be ${step}`,
  );

/** A card costs nothing until a shop charges it: see `chargeSingleUseCard`. */
export const singleUseCards = async (server: FastifyInstance) => {
  const url = '/single_use_cards';

  server.get<{ Querystring: { shopDirectoryMerchantId: string } }>(
    `${url}/merchant/config`,
    async request => {
      const consumer = consumerOf(request);
      const store = storeOf(request.query.shopDirectoryMerchantId);
      return {
        minimumAmount: moneyOf(consumer, LOWEST),
        maximumAmount: moneyOf(consumer, HIGHEST),
        showTransactionCardDetailsInApp: true,
        merchantTransactionsUrl: `${hostOf(request)}/shop/payments`,
        useConsumerNameAsCardHolderName: store.id % 2 === 0,
      };
    },
  );

  server.post<{ Body: CheckoutBody }>(`${url}/analyze_checkout`, async request => {
    const consumer = consumerOf(request);
    const { amount } = request.body;
    const suggested = moneyOf(consumer, Math.round(toCents(amount.amount) * FOR_SHIPPING_AND_TAX));
    return {
      suggestedCheckoutDetails: {
        suggestedCheckoutAmount: { ...suggested, currency: amount.currency },
      },
      restrictedItems: restrictedOf(request.body),
    };
  });

  server.post<{ Body: CheckoutBody }>(url, async (request, reply) => {
    const consumer = consumerOf(request);
    const { amount, merchant, shopDirectoryMerchantId } = request.body;
    const store = storeOf(shopDirectoryMerchantId);
    checkItems(request.body);
    checkAmount(consumer, amount);
    const { token, singleUseCardToken } = openCheckout(consumer, {
      amount: toCents(amount.amount),
      store,
      confirmUrl: merchant.redirectConfirmUrl,
      cancelUrl: merchant.redirectCancelUrl,
    });
    return reply.code(201).send({
      token,
      singleUseCardToken,
      confirmMustBeCalledBefore: timeFromNow(HOUR),
      redirectCheckoutUrl: `${portalSiteOf(hostOf(request))}/checkout-portal?token=${token}`,
    });
  });

  server.post<{ Body: Tokens }>(`${url}/confirm`, async (request, reply) => {
    const checkout = approvedCheckout(consumerOf(request), request.body);
    checkout.confirmCalls += 1;
    if (checkout.amount === FAILS.confirm && checkout.confirmCalls === 1) {
      throw new ApiError(500, 'internal_error');
    }
    if (checkout.status !== 'OPEN') throw wrongStatus('confirmed');
    return reply.code(201).send({
      paymentDetails: { virtualCard: issueCard(checkout) },
      cardValidUntil: timeFromNow(HOUR),
    });
  });

  server.post<{ Body: Tokens & { amount: Money } }>(`${url}/adjust`, async request => {
    const consumer = consumerOf(request);
    const checkout = approvedCheckout(consumer, request.body);
    if (checkout.status !== 'LIVE') throw wrongStatus('adjusted');
    const cents = toCents(request.body.amount.amount);
    if (!(cents >= LOWEST)) {
      throw new ApiError(
        422,
        'adjusted_order_amount_too_low',
        'The adjusted order amount is too low.',
      );
    }
    if (cents > highestFor(consumer) || cents === FAILS.adjust) {
      throw new ApiError(
        422,
        'adjusted_order_amount_too_high',
        'The adjusted order amount is too high.',
      );
    }
    checkout.amount = cents;
    const dates = paymentDatesOf(consumer);
    const parts = splitEvenly(cents, dates.length);
    return {
      adjustedCheckoutAmount: moneyOf(consumer, cents),
      amountDueToday: moneyOf(consumer, dueToday(dates, parts)),
      paymentSchedules: parts.map((part, index) => ({
        amount: moneyOf(consumer, part),
        installmentDueDate: dates[index],
      })),
      paymentMode: 'PUF',
      paymentScheduleChecksum: randomBytes(32).toString('hex'),
    };
  });

  server.post<{ Body: Tokens }>(`${url}/cancel`, async (request, reply) => {
    const checkout = approvedCheckout(consumerOf(request), request.body);
    if (checkout.status === 'CHARGED' || checkout.amount === FAILS.cancel) {
      throw new ApiError(409, 'conflict');
    }
    checkout.status = 'CANCELLED';
    return reply.code(204).send();
  });

  server.get<{ Params: { id: string } }>(`${url}/order_details/:id`, async request => {
    const consumer = consumerOf(request);
    return singleUseCardDetails(consumer, findOrder(consumer, request.params.id));
  });
};
