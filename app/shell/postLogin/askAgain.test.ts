import { switchTab } from '#/core/navigation/actions';
import { action } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { getPromoWalletCoupons } from '#/features/account/consumer/selectors';
import { GET_CREDIT_LIMIT_REQUEST } from '#/features/account/creditLimit/actions';
import { getIsCreditLimitFetched } from '#/features/account/creditLimit/selectors';
import { INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import {
  getAmountDueSummary,
  listOwingPaymentSchedules,
  ORDER_PAYMENT_FLOW_FAILURE,
} from '#/features/paying/orders/actions';
import { getHasOverdueOrders, getOwingPaymentSchedules } from '#/features/paying/orders/selectors';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import { getHasJoinedCashback } from '#/features/rewards/cashback/selectors';
import {
  getLoyaltyGPC,
  getNuvraAffiliateOffers,
  getOffers,
} from '#/features/rewards/loyalty/actions';
import { getFirstGPCId, getIsLoyaltyEnabled } from '#/features/rewards/loyalty/selectors';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { deviceActions } from '#/features/service/device/actions';
import { getOrderedCategoryChips } from '#/features/shopping/stores/categories/selectors';
import { refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';

/** Each call, and what tells that its answer is there. */
const reads: Record<string, (state: RootState) => unknown> = {
  'consumers/limit': getIsCreditLimitFetched,
  'payment-schedules/owing': state => Object.keys(getOwingPaymentSchedules(state)).length,
  'consumers/amount-due-summary': getHasOverdueOrders,
  'promotion/coupons': state => getPromoWalletCoupons(state)?.length,
  'tindle/payment-method': isTindlePayAvailable,
  'card-linked-offers/opt-in': getHasJoinedCashback,
  'loyalty/v2/loyalty-status-v2': getIsLoyaltyEnabled,
  'loyalty/v2/gpc': getFirstGPCId,
  'loyalty/v2/offers': state => state.loyalty.offers.offers.length,
  'directory/v1/offers': state => state.loyalty.nuvraAffiliateOffers.affiliateOffers.data?.length,
  'membership/v1/membership-status': getMembershipStatus,
  navigation_items: state => getOrderedCategoryChips(state).length,
};
const routes = Object.keys(reads);

const look = switchTab('shopDirectory');

const getLimit = action(GET_CREDIT_LIMIT_REQUEST);

/** What the tabs ask for when they are first looked at. */
const openTabs = () => [
  getLimit,
  listOwingPaymentSchedules(),
  getAmountDueSummary(),
  getLoyaltyGPC(),
  getOffers(true),
  getNuvraAffiliateOffers(true),
];

test('what failed is there after the next look, and is then asked for no more', async () => {
  const app = await startApp('jordan', { signedOut: true });
  const missing = () => routes.filter(route => !reads[route](app.getState()));
  for (const route of routes) app.backEnd.failOnce(`GET ${route}`, '500');
  await app.logIn();
  await app.send(...openTabs());
  expect(missing()).toEqual(routes);

  await app.send(look);
  expect(missing()).toEqual([]);
  app.backEnd.calls.length = 0;
  await app.send(look);
  expect(app.backEnd.calls).toEqual([]);
});

const LIMIT = 'GET consumers/limit';

test.each<[string, number, (app: RunningApp) => unknown]>([
  ['failed', 1, () => {}],
  ['has come since', 0, app => app.send(getLimit)],
  [
    'failed before a payment that is told as failed',
    0,
    app => app.send({ ...action(ORDER_PAYMENT_FLOW_FAILURE, { error: { error: 500 } }) }),
  ],
  [
    'failed in a session that has ended',
    0,
    () => jest.setSystemTime(Date.now() + INACTIVITY_LIMIT),
  ],
])('back in the foreground, what %s is asked for %d times', async (_what, times, goOn) => {
  const app = await startApp('jordan');
  app.backEnd.failOnce(LIMIT, 'no connection');
  await app.send(getLimit);
  await goOn(app);
  app.backEnd.calls.length = 0;
  await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  expect(app.backEnd.callsOf(LIMIT)).toHaveLength(times);
});

test('a refusal stands: who is held out of the rewards is not asked about again', async () => {
  const app = await startApp('jordan', { signedOut: true });
  app.backEnd.answers['loyalty-status-v2'] = refuse(404, 'NOT_FOUND');
  await app.logIn();
  app.backEnd.calls.length = 0;
  await app.send(look);
  expect(app.backEnd.calls).toEqual([]);
});
