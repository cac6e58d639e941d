import { isDeepStrictEqual } from 'node:util';

import { cashbackOfferOf } from '#/backend/records/cashbackOffers';
import { stores } from '#/backend/shop/stores';
import { towns } from '#/backend/shop/towns';
import { charge, refundLastPurchase } from '#/backend/state/inStore/till';
import { orderOwed, ordersOf } from '#/backend/state/orders/orders';
import { placeOrder } from '#/backend/state/orders/placeOrder';
import { newCard, preferCard, walletOf } from '#/backend/state/paying/wallet';
import { addCoupon } from '#/backend/state/rewards/promoWallet';
import { switchTab } from '#/core/navigation/actions';
import { action } from '#/core/state/actions';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { getPromoWalletCoupons } from '#/features/account/consumer/selectors';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getCreditLimitToShow } from '#/features/account/creditLimit/selectors';
import { updateUserLocation } from '#/features/inStore/locations/actions';
import { regionAround } from '#/features/inStore/locations/mapRegions';
import {
  clearPreApprovalSummary,
  createPreApproval,
  initiateGetPreApprovalSummaryFlow,
} from '#/features/inStore/preApprovals/actions';
import { getAmountToSpend } from '#/features/inStore/preApprovals/selectors';
import { listCards } from '#/features/paying/cards/actions';
import { getCards } from '#/features/paying/cards/selectors';
import { getCarbonOffsetStatus } from '#/features/rewards/carbonOffset/actions';
import { getCashbackOffersByLocationRoutine } from '#/features/rewards/cashback/actions';
import { getCashbackOffersLocations } from '#/features/rewards/cashback/selectors';
import {
  activateOffers,
  getLoyaltyGPC,
  getLoyaltyStatus,
  getOffers,
} from '#/features/rewards/loyalty/actions';
import { startWithSummary } from '#/test/inStore';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  getAmountDueSummary,
  listOrdersWithApiFilter,
  listOwingPaymentSchedules,
  ORDER_CARD_PAYMENT_FLOW_REQUESTED,
  reloadAfterShopping,
} from '../actions';

/** No claimed offer lowers its prices but the one that holds in any shop. Its offer in stores holds once. */
const store = stores.findLast(shop => shop.hasLocations && cashbackOfferOf(shop).visits === 1)!;
const ANY_SHOP = 9001;
const [town] = towns;

const loadAll = (app: RunningApp) =>
  app.send(
    listOrdersWithApiFilter(),
    listOwingPaymentSchedules(),
    getAmountDueSummary(),
    getCreditLimit(),
    fetchConsumerPromoWallet(),
    getLoyaltyStatus(),
    getOffers(true),
    getLoyaltyGPC(),
    getCarbonOffsetStatus(true),
    getCashbackOffersByLocationRoutine.request(town.latitude, town.longitude),
    clearPreApprovalSummary(),
    initiateGetPreApprovalSummaryFlow(),
  );

/** What the five tabs say. */
const readTabs = (app: RunningApp) => {
  const state = app.getState();
  const { order, loyalty, carbonOffset } = state;
  return {
    owed: order.totalOwed,
    due: Object.values(order.owingPaymentSchedules).map(({ dueDate }) => dueDate),
    limit: getCreditLimitToShow(state),
    toSpendInStore: getAmountToSpend(state),
    promotions: getPromoWalletCoupons(state)?.length,
    offers: loyalty.offers.offers.map(({ status }) => status),
    inStoreOffers: getCashbackOffersLocations(state)?.length,
    points: loyalty.cycleProgress.currentPoints,
    team: loyalty.groupPointChallenges.data,
    emissions: carbonOffset.status.carbonFootprint,
  };
};

type Tabs = ReturnType<typeof readTabs>;

const keysOf = (tabs: Tabs) => Object.keys(tabs) as (keyof Tabs)[];

const BY_PURCHASE: (keyof Tabs)[] = [
  'owed',
  'due',
  'limit',
  'toSpendInStore',
  'offers',
  'team',
  'emissions',
];
const BY_PURCHASE_IN_STORE: (keyof Tabs)[] = [...BY_PURCHASE, 'inStoreOffers'];

const start = async () => {
  const app = await startWithSummary();
  addCoupon(app.consumer, { discount: 5, minimumOrder: 50 });
  await app.send(updateUserLocation(regionAround(town)));
  await loadAll(app);
  await app.send(activateOffers([ANY_SHOP]));
  return app;
};

const buyOnline = async (app: RunningApp) => {
  placeOrder(app.consumer, store, 9000, {});
  await app.send(reloadAfterShopping());
};
const SUMMARY = 'GET consumers/amount-due-summary';
/** In a gap of the connection. */
const buyUnheard = async (app: RunningApp) => {
  app.backEnd.failOnce(SUMMARY, 'no connection');
  await buyOnline(app);
  await app.send(switchTab('shopDirectory'));
};
const buyAtTill = async (app: RunningApp) => {
  await app.send(createPreApproval('CREDIT_CARD'));
  charge(app.consumer, { store, cents: 9000 });
  await app.settle();
};
/** With an answer from before on its way. */
const buyMeanwhile = async (app: RunningApp) => {
  const arrive = app.backEnd.delay('GET consumers/limit');
  await app.send(getCreditLimit());
  await buyAtTill(app);
  arrive();
  await app.settle();
};
/** The first order that is owed, in full. */
const payOff = async (app: RunningApp) => {
  const order = ordersOf(app.consumer).find(orderOwed)!;
  const { token, id } = walletOf(app.consumer).cards.find(({ preferred }) => preferred)!;
  const amount = orderOwed(order) / 100;
  await app.send(
    action(ORDER_CARD_PAYMENT_FLOW_REQUESTED, {
      cardParams: { token, id, cardSecurityCode: null },
      isNewCard: false,
      isPayingWithApplePay: false,
      isPayingWithTindlePay: false,
      paymentType: 'PARTIAL',
      paymentSchedule: { amount, currency: 'USD' },
      order: order.id,
    }),
  );
  await app.pass(31_000);
};
const refundAtTill = async (app: RunningApp) => {
  await buyAtTill(app);
  refundLastPurchase(app.consumer);
  await app.settle();
};

test.each<[string, (app: RunningApp) => Promise<void>, (keyof Tabs)[]]>([
  ['a purchase online', buyOnline, BY_PURCHASE],
  ['a purchase that is noticed late', buyUnheard, BY_PURCHASE],
  ['a purchase in a store', buyAtTill, BY_PURCHASE_IN_STORE],
  ['a purchase in a store while the limit loads', buyMeanwhile, BY_PURCHASE_IN_STORE],
  ['a refund in a store', refundAtTill, []],
  ['a payment', payOff, ['owed', 'due', 'limit', 'toSpendInStore', 'points']],
])('after %s every tab tells what the back-end does', async (_name, moveMoney, changed) => {
  const app = await start();
  const before = readTabs(app);
  await moveMoney(app);
  // As the tab In-Store does when it is looked at.
  await app.send(initiateGetPreApprovalSummaryFlow());
  const told = readTabs(app);
  await loadAll(app);
  expect(told).toEqual(readTabs(app));
  const differing = keysOf(told).filter(key => !isDeepStrictEqual(told[key], before[key]));
  expect(differing).toEqual(expect.arrayContaining(changed));
});

test("the card that a newcomer gave at a shop's checkout is among the saved ones", async () => {
  const app = await startApp('first');
  await app.send(listCards(), getAmountDueSummary());
  const card = newCard({ brand: 'VISA', truncatedNumber: '1111', expiry: '2039-04-30' });
  const wallet = walletOf(app.consumer);
  wallet.cards.push(card);
  preferCard(wallet, card);
  await buyOnline(app);
  expect(getCards(app.getState())).toMatchObject([{ token: card.token }]);
});

test('a shop that is left while the last one still loads hides no purchase', async () => {
  const app = await start();
  const { offers } = readTabs(app);
  const release = app.backEnd.hold('GET consumers/orders');
  await buyOnline(app);
  await app.send(reloadAfterShopping());
  release();
  await app.settle();
  expect(readTabs(app).offers).not.toEqual(offers);
});

test.each([
  ['without a purchase', false],
  ['while the back-end is in trouble', true],
])(
  'who leaves a shop %s asks for what is owed and left to spend alone',
  async (_when, isInTrouble) => {
    const app = await start();
    app.backEnd.calls.length = 0;
    if (isInTrouble) app.backEnd.fail('*', '500');
    await app.send(reloadAfterShopping());
    expect(new Set(app.backEnd.calls.map(({ path }) => path.split('/').at(-1)))).toEqual(
      new Set(['orders', 'owing', 'amount-due-summary', 'limit']),
    );
  },
);

test('who leaves another shop before the purchase is noticed has the tabs loaded once', async () => {
  const app = await start();
  app.backEnd.fail(SUMMARY, 'no connection');
  await buyOnline(app);
  await app.send(reloadAfterShopping());
  app.backEnd.mend();
  app.backEnd.calls.length = 0;
  await app.send(switchTab('shopDirectory'));
  expect(app.backEnd.callsOf('GET loyalty/v2/offers')).toHaveLength(1);
});
