import { inStoreOf } from '#/backend/state/inStore/preApprovals';
import { walletOf } from '#/backend/state/paying/wallet';
import { NavigationService } from '#/core/navigation/NavigationService';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { IsLoading } from '#/core/state/loading/selectors';
import { fetchConsumer } from '#/features/account/consumer/actions';
import {
  getApplePayPendingPaymentTokenFailure,
  getApplePayPendingPaymentTokenSuccess,
} from '#/features/paying/applePay/actions';
import { ApplePayBridge } from '#/features/paying/applePay/ApplePayBridge';
import {
  CARD_SCAN_REQUEST,
  cancelCardCvv,
  confirmReportCards,
  deleteCard,
  listCards,
  paymentAddCard,
  submitCardCvv,
  TOKENIZE_CARD_FAILURE,
  updatePreferredCard,
} from '#/features/paying/cards/actions';
import * as preferred from '#/features/paying/cards/getPreferredPaymentMethod';
import type { CardParams } from '#/features/paying/cards/types';
import {
  changePreferredPaymentMethodAsTindlePay,
  deleteTindlePayRequest,
  getConsumerTindlePayment,
} from '#/features/paying/tindlePay/actions';
import { activateOffers } from '#/features/rewards/loyalty/actions';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import {
  CANCEL,
  CREATE,
  CURRENT,
  startWithSummary,
  SUMMARY,
  toastsOf,
  VAULT,
} from '#/test/inStore';
import { CARDS, newCard } from '#/test/orderPayments';
import type { RunningApp } from '#/test/startApp';
import {
  cancelPreApproval,
  clearPreApproval,
  CREATE_PRE_APPROVAL_FLOW_REQUEST,
  createPreApproval,
  GET_CURRENT_PRE_APPROVAL_REQUEST,
} from '../actions';
import { getCurrentPreApproval, getIsPreApprovalActive, getPreApprovalError } from '../selectors';

const PAY = createPreApproval('CREDIT_CARD');
const REPORT = 'POST canceled/confirm';
const DEFAULT_TEXT = 'Something went wrong. Please contact us for assistance.';

const isPaying = (app: RunningApp) => IsLoading(app.getState(), CREATE_PRE_APPROVAL_FLOW_REQUEST);
const told = (app: RunningApp) =>
  toastsOf(app)
    .filter(({ type }) => type === 'FAILURE')
    .map(({ content }) => content);

const cardOf = (app: RunningApp, lastFour = '0008') =>
  walletOf(app.consumer).cards.find(held => held.truncatedNumber === lastFour)!;

const prefer = (app: RunningApp, lastFour: string) =>
  app.send(updatePreferredCard('in-store', cardOf(app, lastFour).token));

afterEach(() => jest.restoreAllMocks());

test('a card is tokenised, pre-approved and shown in the wallet', async () => {
  const app = await startWithSummary();
  await app.send(PAY);
  expect(inStoreOf(app.consumer).preApproval).toMatchObject({
    status: 'ACTIVATED',
    payment: { truncatedNumber: '4242' },
  });
  expect(app.showWallet).toHaveBeenCalledTimes(1);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(1);
});

describe.each([
  ['another card is preferred', (app: RunningApp) => prefer(app, '4242')],
  [
    'Tindle Pay is preferred',
    (app: RunningApp) => app.send(changePreferredPaymentMethodAsTindlePay('in-store')),
  ],
  ['its card is removed', (app: RunningApp) => app.send(deleteCard('profile', cardOf(app).token))],
  [
    'its card is reported as stolen',
    (app: RunningApp) => app.send(confirmReportCards([cardOf(app)], false)),
  ],
])('a pre-approval ends when %s', (_name, change) => {
  test.each([
    ['while it stands', undefined],
    ['while it is created', CREATE],
  ])('%s', async (_when, route) => {
    const app = await startWithSummary();
    await prefer(app, '0008');
    const arrive = route ? app.backEnd.delay(route) : () => {};
    await app.send(PAY);
    expect(inStoreOf(app.consumer).preApproval?.payment.truncatedNumber).toBe('0008');
    await change(app);
    arrive();
    await app.settle();
    expect(inStoreOf(app.consumer).preApproval?.status).toBe('CANCELLED');
    expect(getCurrentPreApproval(app.getState())).toBeNull();
  });
});

test.each([
  ['CREDIT_CARD', 'ACTIVATED'],
  ['TINDLE_PAY', 'CANCELLED'],
])('with %s preferred, one is %s once Tindle Pay is removed', async (method, status) => {
  const app = await startWithSummary('tindle');
  await app.send(getConsumerTindlePayment());
  if (method === 'TINDLE_PAY') await app.send(changePreferredPaymentMethodAsTindlePay('in-store'));
  await app.send(PAY);
  expect(inStoreOf(app.consumer).preApproval?.payment.method).toBe(method);
  await app.send(deleteTindlePayRequest());
  expect(walletOf(app.consumer).tindleTag).toBe('');
  expect(inStoreOf(app.consumer).preApproval?.status).toBe(status);
});

test('the removal of a card that it doesn’t charge leaves it alone', async () => {
  const app = await startWithSummary();
  await app.send(PAY, listCards());
  await app.send(deleteCard('profile', cardOf(app).token));
  expect(inStoreOf(app.consumer).preApproval?.status).toBe('ACTIVATED');
});

test('a report whose answer is lost ends it too; one that can’t be sent leaves no error here', async () => {
  const app = await startWithSummary();
  const report = confirmReportCards([cardOf(app, '4242')], false);
  [REPORT, CURRENT].forEach(route => app.backEnd.fail(route, 'no connection'));
  await app.send(report);
  expect(getPreApprovalError(app.getState())).toBeNull();

  app.backEnd.mend();
  await app.send(PAY);
  app.backEnd.fail(REPORT, 'lost after accepted');
  await app.send(report);
  expect(inStoreOf(app.consumer).preApproval?.status).toBe('CANCELLED');
});

test.each([
  ['the wallet', '4242', CREATE, true],
  ['the sheet for a card’s code', '3063', SUMMARY, false],
])('%s opens over nothing that was opened meanwhile', async (_, card, route, isActive) => {
  const app = await startWithSummary('till', { 'direct-to-wallet': true });
  await prefer(app, card);
  const release = app.backEnd.hold(route);
  await app.send(PAY);
  NavigationService.navigate('stores');
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('stores');
  expect(app.showWallet).not.toHaveBeenCalled();
  expect([getIsPreApprovalActive(app.getState()), isPaying(app)]).toEqual([isActive, false]);
});

describe.each([VAULT, CREATE])('%s', route => {
  test.each(EVERY_FAULT)(
    '%s: sent once, and the app knows what the back-end holds',
    async fault => {
      const app = await startWithSummary();
      app.backEnd.fail(route, fault);
      await app.send(PAY);
      await app.waitOut();

      const isAccepted = route === CREATE && fault === 'lost after accepted';
      expect(app.backEnd.callsOf(route)).toHaveLength(1);
      expect(Boolean(inStoreOf(app.consumer).preApproval)).toBe(isAccepted);
      expect(getIsPreApprovalActive(app.getState())).toBe(isAccepted);
      expect(app.showWallet).not.toHaveBeenCalled();
      expect(told(app)).toEqual([DEFAULT_TEXT]);
      expect(isPaying(app)).toBe(false);
    },
  );
});

test('where the line drops as a pre-approval is created, the checkout can pay again', async () => {
  const app = await startWithSummary();
  app.backEnd.fail(CREATE, 'lost after accepted');
  app.backEnd.fail(CURRENT, 'no connection');
  await app.send(PAY);
  app.backEnd.mend();
  await app.send(PAY);
  expect([told(app), getIsPreApprovalActive(app.getState())]).toEqual([[], true]);
});

test.each([
  ['no result', {}, DEFAULT_TEXT],
  ['a fault of its own', { resultCode: 2 }, expect.stringContaining('please try again')],
])('the vault answers with %s: the checkout can pay again', async (_what, answer, text) => {
  const app = await startWithSummary();
  app.backEnd.answers[VAULT] = answer;
  await app.send(PAY);
  expect(told(app)).toEqual([text]);
  expect(getPreApprovalError(app.getState())).toBeNull();

  delete app.backEnd.answers[VAULT];
  await app.send(PAY);
  expect([told(app), getIsPreApprovalActive(app.getState())]).toEqual([[], true]);
});

test.each([
  [VAULT, { resultCode: 41 }, 'This card has insufficient funds.', 'lumoraCardPaymentList'],
  [
    CREATE,
    refuse(412, 'card_not_enabled'),
    expect.stringContaining('cannot be used'),
    'lumoraCardPaymentList',
  ],
  [
    CREATE,
    refuse(412, 'max_active_orders_reached'),
    expect.stringContaining('too many open orders'),
    'ordersManagement',
  ],
])(
  'a refusal at %s is told, and its call to action clears it: %j',
  async (route, answer, text, screen) => {
    const app = await startWithSummary();
    app.backEnd.answers[route] = answer;
    await app.send(PAY);
    expect(told(app)).toEqual([text]);
    expect(getPreApprovalError(app.getState())).not.toBeNull();

    toastsOf(app)[0].onCtaPress?.();
    expect(app.navigator.current()).toBe(screen);
    expect(getPreApprovalError(app.getState())).toBeNull();
  },
);

test('a card that is refused outside the checkout leaves no error here', async () => {
  const app = await startWithSummary();
  const refusal = { type: TOKENIZE_CARD_FAILURE, resultCode: 41 };
  await app.send(refusal);
  expect(getPreApprovalError(app.getState())).toBeNull();
});

test('who is overdue gets no pre-approval', async () => {
  const app = await startWithSummary('jordan');
  await app.send(PAY);
  expect(told(app)).toEqual([expect.stringContaining('payments overdue')]);
  expect(app.showWallet).not.toHaveBeenCalled();
});

test('who has no confirmed profile is told so', async () => {
  const app = await startWithSummary();
  app.consumer.profileConfirmed = false;
  await app.send(fetchConsumer());
  await app.send(PAY);
  expect(told(app)).toEqual([expect.stringContaining("haven't confirmed your profile")]);
});

test('a device signal that throws ends the flow with the default text', async () => {
  const app = await startWithSummary();
  jest.spyOn(shieldHelper, 'getHeaders').mockRejectedValue(new Error('No module'));
  await app.send(PAY);
  expect([told(app), isPaying(app)]).toEqual([[DEFAULT_TEXT], false]);
});

test('an old answer about none doesn’t hide the one that stands', async () => {
  const app = await startWithSummary();
  const arrive = app.backEnd.delay(CURRENT);
  await app.send({ type: GET_CURRENT_PRE_APPROVAL_REQUEST });
  await app.send(PAY);
  arrive();
  await app.settle();
  expect(getIsPreApprovalActive(app.getState())).toBe(true);
  await prefer(app, '0008');
  expect(inStoreOf(app.consumer).preApproval?.status).toBe('CANCELLED');
});

test('another card also cancels one that the app doesn’t know of, as after a start', async () => {
  const app = await startWithSummary();
  await app.send(PAY, clearPreApproval());
  await app.send(clearPreApproval());
  expect(getCurrentPreApproval(app.getState())).toBeNull();
  await prefer(app, '0008');
  expect(inStoreOf(app.consumer).preApproval?.status).toBe('CANCELLED');
});

test.each([VAULT, 'POST cards/complete'])(
  'beside a new card that is slow at %s: the payment waits, and takes it',
  async route => {
    const app = await startWithSummary();
    const release = app.backEnd.hold(route);
    await app.send(paymentAddCard(newCard(CARDS.plain).cardParams as CardParams, 'PROFILE'));
    await app.send(PAY);
    expect(inStoreOf(app.consumer).preApproval).toBeNull();
    release();
    await app.settle();
    expect(inStoreOf(app.consumer).preApproval).toMatchObject({
      status: 'ACTIVATED',
      payment: { truncatedNumber: '1111' },
    });
    expect(getIsPreApprovalActive(app.getState())).toBe(true);
    expect(told(app)).toEqual([]);
  },
);

test('a new card that waits to be scanned holds up no payment, nor does a claim', async () => {
  const app = await startWithSummary();
  app.backEnd.fail('POST offers/activate', 'no answer');
  await app.send(
    activateOffers([1]),
    paymentAddCard(newCard(CARDS.scanned).cardParams as CardParams, 'PROFILE'),
  );
  expect(app.navigator.current()).toBe('cardScan');
  await app.send(PAY);
  expect(getIsPreApprovalActive(app.getState())).toBe(true);
});

test('a cancel waits for the pre-approval that is on its way', async () => {
  const app = await startWithSummary();
  const release = app.backEnd.hold(CREATE);
  await app.send(PAY);
  await app.send(cancelPreApproval());
  release();
  await app.settle();
  expect(inStoreOf(app.consumer).preApproval?.status).toBe('CANCELLED');
});

test.each([
  ...EVERY_FAULT.map(fault => [fault, [CANCEL]] as const),
  ['no connection', [CANCEL, CURRENT]] as const,
])('a cancel with %s at %j is told unless it went through', async (fault, routes) => {
  const app = await startWithSummary();
  await app.send(PAY);
  routes.forEach(route => app.backEnd.fail(route, fault));
  await prefer(app, '0008');
  await app.waitOut();
  expect(told(app)).toHaveLength(fault === 'lost after accepted' ? 0 : 1);

  app.backEnd.mend();
  toastsOf(app)
    .find(({ type }) => type === 'FAILURE')
    ?.onCtaPress?.();
  await app.settle();
  expect(inStoreOf(app.consumer).preApproval?.status).toBe('CANCELLED');
  expect(app.getState().preApprovals).toMatchObject({ preApproval: null, error: null });
});

test('a card that needs its code asks for it; closing the sheet sends and tells nothing', async () => {
  const app = await startWithSummary();
  await prefer(app, '3063');
  await app.send(PAY);
  expect(app.navigator.current()).toBe('lumoraCardCVV');
  await app.send(cancelPreApproval(), cancelCardCvv());
  expect([VAULT, CANCEL].flatMap(app.backEnd.callsOf)).toEqual([]);
  expect([told(app), isPaying(app)]).toEqual([[], false]);

  await app.send(PAY);
  await app.send(submitCardCvv('737'));
  expect(app.backEnd.callsOf(VAULT)[0].body).toMatchObject({ cardSecurityCode: '737' });
  expect(getIsPreApprovalActive(app.getState())).toBe(true);
});

test('a card that is no longer preferred by the time its code is there isn’t charged', async () => {
  const app = await startWithSummary();
  await prefer(app, '3063');
  await app.send(PAY);
  await prefer(app, '4242');
  await app.send(submitCardCvv('737'));
  expect(inStoreOf(app.consumer).preApproval?.payment.truncatedNumber).toBe('4242');
});

test('a card that has to be scanned pays once it was', async () => {
  const app = await startWithSummary();
  await prefer(app, '0010');
  await app.send(PAY);
  expect([app.navigator.current(), told(app)]).toEqual(['cardScan', []]);

  const scan = {
    type: CARD_SCAN_REQUEST,
    payload: { number: '4000000000000010', isCardValid: true },
  };
  await app.send(scan);
  await app.send(PAY);
  expect(getIsPreApprovalActive(app.getState())).toBe(true);
});

test('going directly to the wallet takes a new summary for every press', async () => {
  const app = await startWithSummary('till', { 'direct-to-wallet': true });
  await app.send(PAY);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(2);
  expect(getIsPreApprovalActive(app.getState())).toBe(true);
});

test('Tindle Pay is what the till charges where it is preferred', async () => {
  const app = await startWithSummary();
  await app.send(changePreferredPaymentMethodAsTindlePay('in-store'));
  await app.send(createPreApproval('TINDLE_PAY'));
  expect(inStoreOf(app.consumer).preApproval?.payment.method).toBe('TINDLE_PAY');
});

test.each([
  ['confirmed', getApplePayPendingPaymentTokenSuccess({ apple_pay_token: '{}' }), 'APPLE_PAY', []],
  ['cancelled', getApplePayPendingPaymentTokenFailure('userCancelled'), undefined, []],
  ['failed', getApplePayPendingPaymentTokenFailure('paymentFailure'), undefined, [DEFAULT_TEXT]],
])('wallet pay, %s', async (_name, outcome, method, texts) => {
  const app = await startWithSummary();
  jest.spyOn(preferred, 'getPreferredPaymentMethod').mockReturnValue('APPLE_PAY');
  jest.spyOn(ApplePayBridge, 'createPaymentRequest').mockResolvedValue(undefined);
  jest.spyOn(ApplePayBridge, 'show').mockResolvedValue(undefined);
  await app.send(createPreApproval('APPLE_PAY'));
  await app.send(outcome);

  expect(getCurrentPreApproval(app.getState())?.paymentDetails?.paymentMethodType).toBe(method);
  expect([told(app), isPaying(app)]).toEqual([texts, false]);
  expect(app.showWallet).not.toHaveBeenCalled();
});
