import { buildServer } from '../../server';
import { findByEmail, resetConsumers, SEED_PASSWORD } from '../../state/consumers';
import { ordersOf, totalOf } from '../../state/orders/orders';
import { spendable } from '../../state/orders/standing';
import { walletOf } from '../../state/paying/wallet';
import { assignPhone, connectPhone, type PushData } from '../../state/push';
import { claim, loyaltyOf } from '../../state/rewards/loyalty';
import { openCheckoutLogin } from '../../state/shopping/checkoutLogins';
import { issueCard, openCheckout } from '../../state/shopping/checkouts';
import { productsOfStore } from '../products';
import { findStore } from '../stores';
import { priceBag } from './bag';

const server = buildServer();
const post = (url: string, payload: object) => server.inject({ method: 'POST', url, payload });
const consumer = (name = 'ontime') => findByEmail(`${name}@mail.test`)!;

/** 100.00, and 8.00 of tax. */
const quantities = { 'gift-card': 2 };
const TOTAL = 10_800;

beforeEach(resetConsumers);

describe('a shop that is paid by single-use card', () => {
  const withCard = (amount: number) => {
    const store = findStore(20_012)!;
    const checkout = openCheckout(consumer(), { amount, store, confirmUrl: '', cancelUrl: '' });
    const { cardNumber: number, expiry, cvc: code } = issueCard(checkout);
    const card = { number, code, expiry: expiry.split('-').toReversed().join('-') };
    const pushes: PushData[] = [];
    assignPhone('phone', consumer());
    connectPhone('phone', data => pushes.push(data));
    const charge = async (changes = {}, shop = store.id) =>
      (await post(`/shop/stores/${shop}/charge`, { quantities, card: { ...card, ...changes } }))
        .statusCode;
    return { checkout, pushes, charge };
  };

  test('charges a card once, and the order takes what was charged from the limit', async () => {
    const before = spendable(consumer());
    const { charge } = withCard(11_000);
    expect([await charge(), await charge()]).toEqual([201, 402]);
    const [order] = ordersOf(consumer());
    expect([order.source, totalOf(order)]).toEqual(['SINGLE_USE_CARD', TOTAL]);
    expect(spendable(consumer())).toBe(before - TOTAL * 0.75);
  });

  test('is approved with the offer that the order then uses', async () => {
    claim(consumer(), [loyaltyOf(consumer()).offers[0]]);
    const store = findStore(20_012)!;
    const order = { amount: TOTAL, store, confirmUrl: 'http://shop', cancelUrl: 'http://shop' };
    const { token } = openCheckout(consumer(), order);
    expect((await server.inject(`/checkout-portal?token=${token}`)).body).toContain('−$10.80');
    await withCard(TOTAL).charge();
    expect(ordersOf(consumer())[0].promo).toBe(1080);
  });

  test("declines a charge above the card's amount, and tells the phone", async () => {
    const { checkout, pushes, charge } = withCard(TOTAL - 1);
    expect([await charge(), await charge(), await charge()]).toEqual([402, 402, 402]);
    expect(JSON.parse(pushes[0].payload!)).toEqual({
      auth_amount: { amount: '108.00', currency: 'USD' },
      token: checkout.token,
      reason: 'AUTH_AMOUNT_EXCEEDS_CARD_AMOUNT',
    });
    expect(pushes.at(-1)?.type).toBe('SINGLE_USE_CARD_CONSECUTIVE_AUTH_DECLINED');
    checkout.amount = TOTAL;
    expect(await charge()).toBe(201);
  });

  test("declines a wrong code, another shop's card and a cancelled one", async () => {
    const { checkout, charge } = withCard(11_000);
    expect([await charge({ code: 'x' }), await charge({}, 20_013)]).toEqual([402, 402]);
    checkout.status = 'CANCELLED';
    expect(await charge()).toBe(402);
    expect(checkout.order).toBeUndefined();
  });
});

describe('a shop that offers the service', () => {
  const openPortal = async () => {
    const opened = await post('/shop/stores/20001/service-checkout', { quantities });
    return new URL(opened.json().portalUrl).searchParams.get('token');
  };
  const approve = async (login: object, times = 1) => {
    const token = await openPortal();
    const answers = Array.from({ length: times }, () =>
      post('/checkout-portal/approve', { token, ...login }),
    );
    return (await Promise.all(answers)).map(({ statusCode }) => statusCode);
  };
  const loginOf = (name?: string) => ({
    loginToken: openCheckoutLogin(consumer(name)).checkoutLoginToken,
  });

  test('places one order for whom the portal knows', async () => {
    const before = ordersOf(consumer()).length;
    expect(await approve(loginOf(), 2)).toEqual([200, 200]);
    expect(ordersOf(consumer())).toHaveLength(before + 1);
    expect(ordersOf(consumer())[0].items).toMatchObject([{ name: 'Gift card', quantity: 2 }]);
  });

  test.each([
    ['ACH_BANK_ACCOUNT', 'Bayside Bank •••• 6789'],
    ['TINDLE_PAY', '$taylor-pays'],
    ['APPLE_PAY', 'Apple Pay'],
  ] as const)('names and charges the preferred method: %s', async (method, name) => {
    walletOf(consumer()).preferredMethod = method;
    const call = { token: await openPortal(), ...loginOf() };
    expect((await post('/checkout-portal/session', call)).json().html).toContain(name);
    await post('/checkout-portal/approve', call);
    const [{ payment, instalments }] = ordersOf(consumer());
    expect([payment.method, instalments[0].pending]).toEqual([method, 0]);
  });

  test('asks a newcomer for a card, and charges that', async () => {
    const token = await openPortal();
    const login = loginOf('first');
    const approval = async () =>
      (await post('/checkout-portal/approve', { token, ...login })).statusCode;
    expect(await approval()).toBe(402);
    const { html } = (await post('/checkout-portal/session', { token, ...login })).json();
    const [, traceId] = /data-trace="([^"]+)"/.exec(html)!;
    await post('/card-vault/tokenise', {
      traceId,
      cardNumber: '4111111111111111',
      cardExpiryMonth: '04',
      cardExpiryYear: '39',
    });
    expect(await approval()).toBe(200);
    expect(ordersOf(consumer('first'))[0].payment.truncatedNumber).toBe('1111');
  });

  test.each([
    ['a guessed token', () => ({ loginToken: 'guess' }), 401],
    ['a wrong password', () => ({ email: 'ontime@mail.test', password: 'guess' }), 401],
    ['a locked account', () => ({ email: 'locked@mail.test', password: SEED_PASSWORD }), 401],
    ['somebody overdue', () => loginOf('jordan'), 402],
    ['who is under a payment arrangement', () => loginOf('arrangement'), 402],
    ['who has yet to prove who they are', () => loginOf('check-gb'), 402],
  ])('turns away %s', async (_name, login, status) => {
    expect(await approve(login())).toEqual([status]);
  });
});

test.each([
  ['the code of its offer', ' fern20', 3, 0.2],
  ['its code, for less than it asks', 'FERN20', 0, 0],
  ["another shop's code", 'LITTLE10', 3, 0],
])('a shop takes %s off its goods, but not off a gift card', (_what, code, count, share) => {
  const store = findStore(20_001)!;
  const [product] = productsOfStore(store);
  const contents = { quantities: { [product.id]: count, 'gift-card': 2 }, code };
  const bag = priceBag(store, contents, { host: 'http://localhost', locale: 'en-GB' });
  expect(bag.code.discount).toBe(Math.round(product.price * count * share));
  expect(bag.total).toBe(bag.subtotal - bag.code.discount);
});
