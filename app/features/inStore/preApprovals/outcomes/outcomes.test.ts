import { stores } from '#/backend/shop/stores';
import { charge } from '#/backend/state/inStore/till';
import { ordersOf } from '#/backend/state/orders/orders';
import { sendPush } from '#/backend/state/push';
import { addCoupon } from '#/backend/state/rewards/promoWallet';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { getPromoWalletCoupons } from '#/features/account/consumer/selectors';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getCreditLimitToShow } from '#/features/account/creditLimit/selectors';
import { SET_LUMORA_CARD_PIN } from '#/features/inStore/lumoraCard/actions';
import { getOrderItemById } from '#/features/paying/orders/selectors';
import { ZENDESK_SHOW_HELP_CENTER } from '#/features/service/helpCentre/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { startWithSummary, toastsOf } from '#/test/inStore';
import { createPreApproval, initiateGetPreApprovalSummaryFlow } from '../actions';
import { getAmountToSpend, getCurrentPreApproval } from '../selectors';

const AGREEMENTS = 'GET consumers/orders/*/ppa';
/** No claimed offer lowers its prices. */
const store = stores.findLast(({ hasLocations }) => hasLocations)!;

const startAtTill = async (...args: Parameters<typeof startWithSummary>) => {
  const app = await startWithSummary(...args);
  await app.send(createPreApproval('CREDIT_CARD'));
  const tap = async (cents: number, reason?: string) => {
    charge(app.consumer, { store, cents, reason });
    await app.settle();
  };
  return { ...app, tap };
};

const told = (service: string) => recordedCalls(service).map(({ details }) => details);

afterEach(() => jest.restoreAllMocks());

test('an approved purchase is confirmed, stands in the orders, and leaves less to spend', async () => {
  const app = await startAtTill();
  const before = Number(getAmountToSpend(app.getState()).amount);
  await app.tap(8400, 'TIMEOUT');
  await app.send(createPreApproval('CREDIT_CARD'));
  await app.tap(8400);

  expect(toastsOf(app)).toEqual([]);
  const orderId = String(ordersOf(app.consumer)[0].id);
  expect(app.navigator.current()).toBe('lumoraCardPaymentSuccessModal');
  expect(app.navigator.params()).toMatchObject({
    order: { orderId },
    ppaDocId: expect.stringContaining(orderId),
  });
  expect(getOrderItemById(app.getState(), orderId)?.merchantInfo?.name).toBe(store.name);
  expect(getCurrentPreApproval(app.getState())).toBeNull();
  expect(told('socialEvents')).toEqual([[84, 'USD', { merchantName: store.name }]]);
  expect(told('appAnalytics').flat()).not.toContain('gtag_in_store_sale');

  await app.send(initiateGetPreApprovalSummaryFlow());
  expect(Number(getAmountToSpend(app.getState()).amount)).toBeCloseTo(before - 84 + 21);
});

test('an approved purchase reaches the account tab, with the promotion that it used', async () => {
  const app = await startAtTill();
  addCoupon(app.consumer, { discount: 10, minimumOrder: 50 });
  await app.send(getCreditLimit(), fetchConsumerPromoWallet());
  const limit = () => Number(getCreditLimitToShow(app.getState()).amount);
  const before = limit();
  await app.tap(9000);
  expect(limit()).toBeCloseTo(before - 80 + 20);
  expect(getPromoWalletCoupons(app.getState())).toEqual([]);
});

test('a second try is told its own reason', async () => {
  const app = await startAtTill();
  await app.tap(8400, 'TIMEOUT');
  await app.send(createPreApproval('CREDIT_CARD'));
  await app.tap(8400, 'INSUFFICIENT_FUNDS');
  expect(toastsOf(app)).toMatchObject([{ content: expect.stringContaining('insufficient') }]);
});

test('without its agreement a purchase is confirmed all the same', async () => {
  const app = await startAtTill();
  app.backEnd.fail(AGREEMENTS, '500');
  await app.tap(8400);
  expect(app.navigator.params()).toEqual({ order: expect.anything(), ppaDocId: undefined });
});

test('Australia counts the sale, and a tracker that hangs holds nothing up', async () => {
  const app = await startAtTill('till-au');
  let answer = () => {};
  jest
    .spyOn(apiEndpoints, 'floodlightPurchase')
    .mockReturnValue(new Promise<void>(resolve => (answer = resolve)));
  await app.tap(8400);
  expect(getCurrentPreApproval(app.getState())).toBeNull();

  answer();
  await app.settle();
  const transaction_id = String(ordersOf(app.consumer)[0].id);
  expect(told('appAnalytics')).toContainEqual([
    'gtag_in_store_sale',
    { value: '84.00', currency: 'AUD', transaction_id },
  ]);
});

test.each([
  [50, undefined, /must be over \$1\.00\.$/, 'OK, got it', 'walletTab'],
  [
    8400,
    'OPEN_TO_BUY_EXPIRED',
    /re-authori[sz]e the Lumora Card/,
    /^Authori[sz]e now$/,
    'walletTab',
  ],
  [8400, 'INSUFFICIENT_FUNDS', /insufficient funds/, 'Update now', 'lumoraCardPaymentList'],
  [8400, 'OVERDUE_PAYMENTS', /overdue/, 'Go to Orders', 'ordersManagement'],
  [8400, 'INCORRECT_PIN_ENTERED', /Incorrect PIN/, 'Update PIN', SET_LUMORA_CARD_PIN],
  [
    8400,
    'CREDIT_CHECK_DECLINE',
    /unable to approve/,
    'Visit help center',
    ZENDESK_SHOW_HELP_CENTER,
  ],
  [8400, 'UNHEARD_OF', /^Something's wrong/, 'Try again', 'walletTab'],
])('%i cents declined for %s', async (cents, reason, text, label, remedy) => {
  const app = await startAtTill();
  const { length } = ordersOf(app.consumer);
  await app.tap(cents, reason);

  const [toast] = toastsOf(app);
  expect(toast.content).toMatch(text);
  expect(toast.ctaText).toMatch(label);
  expect(getCurrentPreApproval(app.getState())).toBeNull();
  expect(ordersOf(app.consumer)).toHaveLength(length);

  app.actions.length = 0;
  toast.onCtaPress?.();
  expect([app.navigator.current(), app.actions[0]?.type]).toContain(remedy);
});

test.each([
  ['ORDER_APPROVED', true, false],
  ['ORDER_DECLINED', true, false],
  ['ORDER_APPROVED', false, true],
  ['ORDER_DECLINED', false, true],
])('%s without a payload, with the card switched %s', async (type, isOn, isKept) => {
  const app = await startAtTill('till', { 'lumora-card': isOn });
  sendPush(app.consumer, type);
  await app.settle();
  expect(Boolean(getCurrentPreApproval(app.getState()))).toBe(isKept);
  expect(app.navigator.screens).not.toContain('lumoraCardPaymentSuccessModal');
});
