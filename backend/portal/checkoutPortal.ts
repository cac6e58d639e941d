import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError, notFound } from '../errors';
import { refuseByBehaviour } from '../families/account/login';
import { hostOf } from '../links';
import { sendPage } from '../pages';
import { countryOf } from '../records/directory';
import { GIFT_CARD_ID } from '../shop/site/giftCard';
import { mayBuy } from '../state/account/identities';
import { findByEmail, type Consumer } from '../state/consumers';
import { currencyOfCountry } from '../state/money';
import { placeOrder } from '../state/orders/placeOrder';
import { spendable } from '../state/orders/standing';
import { paymentForPurchase } from '../state/paying/addCard';
import { consumerAtCheckout, openCheckoutLogin } from '../state/shopping/checkoutLogins';
import { findCheckout } from '../state/shopping/checkouts';
import { findShopCheckout, type ShopCheckout } from '../state/shopping/shopCheckouts';
import { sendCardApproval } from './cardApproval';
import { drawSchedule } from './portalPage';
import { purchaseOf, sendShopApproval } from './shopApproval';
import { portalWords } from './texts';

type Call = FastifyRequest<{
  Body: { token: string; loginToken?: string; email?: string; password?: string };
}>;

const byPassword = ({ email, password }: Call['body']) => {
  const consumer = findByEmail(email);
  if (!consumer || consumer.password !== password) return undefined;
  try {
    refuseByBehaviour(consumer);
    return consumer;
  } catch {
    return undefined;
  }
};

const readCall = (request: Call) => {
  const { body } = request;
  const checkout = findShopCheckout(body.token);
  if (!checkout) throw notFound('checkout');
  const consumer = body.email ? byPassword(body) : consumerAtCheckout(request, body.loginToken);
  if (consumer) return { checkout, consumer };
  throw new ApiError(401, 'unauthorized', portalWords(checkout.bag.audience.locale).wrongLogin);
};

const checkMaySpend = (consumer: Consumer, { bag: { total, audience } }: ShopCheckout) => {
  const words = portalWords(audience.locale);
  if (!mayBuy(consumer)) throw new ApiError(402, 'declined', words.verifyFirst);
  const isOwnCurrency =
    currencyOfCountry(consumer.countryCode) === currencyOfCountry(countryOf(audience));
  if (isOwnCurrency && total <= spendable(consumer)) return;
  throw new ApiError(402, 'declined', words.declined);
};

/** A card about which its bank asks more can only be added in the app. */
const choosePayment = (consumer: Consumer, locale: string) => {
  try {
    return paymentForPurchase(consumer);
  } catch {
    throw new ApiError(402, 'card_refused', portalWords(locale).cardRefused);
  }
};

/** Where a consumer agrees to pay in parts: for a shop's bag, or for a single-use card. */
export const checkoutPortal = async (server: FastifyInstance) => {
  const url = '/checkout-portal';

  server.get<{ Querystring: { token: string } }>(url, async (request, reply) => {
    const { token } = request.query;
    const ofCard = findCheckout(token);
    if (ofCard?.status === 'OPEN') return sendCardApproval(reply, ofCard, hostOf(request));
    const ofShop = findShopCheckout(token);
    if (ofShop && !ofShop.order)
      return sendShopApproval(reply, ofShop, Boolean(consumerAtCheckout(request)));
    return sendPage(reply.code(404), 'Closed', 'This checkout is no longer open.');
  });

  server.post(`${url}/session`, async (request: Call) => {
    const { checkout, consumer } = readCall(request);
    checkMaySpend(consumer, checkout);
    return {
      loginToken: openCheckoutLogin(consumer).checkoutLoginToken,
      html: drawSchedule(consumer, purchaseOf(checkout)),
    };
  });

  server.post(`${url}/approve`, async (request: Call) => {
    const { checkout, consumer } = readCall(request);
    if (!checkout.order) {
      checkMaySpend(consumer, checkout);
      const { store, total, lines, audience } = checkout.bag;
      checkout.order = placeOrder(consumer, store, total, {
        payment: choosePayment(consumer, audience.locale),
        items: lines.map(({ name, quantity }, index) => ({ id: index + 1, name, quantity })),
        hasGiftCard: lines.some(({ id }) => id === GIFT_CARD_ID),
      });
    }
    return { status: 'APPROVED' };
  });
};
