import { inStoreOf } from '#/backend/state/inStore/preApprovals';
import { IsLoading } from '#/core/state/loading/selectors';
import { setAlignPayDay } from '#/features/paying/alignPayDay/actions';
import { days } from '#/features/paying/alignPayDay/constants';
import { RELOAD_AFTER_SHOPPING } from '#/features/paying/orders/state/loadingActions';
import { changeNPUFEnrollment } from '#/features/rewards/loyalty/actions';
import { connectionStatusChange } from '#/features/service/device/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import {
  CURRENT,
  FOREGROUND,
  startAtRest,
  startWithSummary,
  SUMMARY,
  toastsOf,
} from '#/test/inStore';
import { GET_CARD } from '#/test/serviceCard';
import type { RunningApp } from '#/test/startApp';
import {
  clearPreApprovalSummary,
  createPreApproval,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  initiateGetPreApprovalSummaryFlow,
  preFetchPreApprovalSummaryFlow,
} from '../actions';
import {
  getAmountToSpend,
  getCurrentPreApproval,
  getCurrentPreApprovalSummary,
  getHeldSummary,
  getIsPreApprovalActive,
  getPreApprovalError,
} from '../selectors';

const MINUTE = 60_000;

const failuresTold = (app: RunningApp) => toastsOf(app).filter(({ type }) => type === 'FAILURE');

const failuresCounted = () =>
  recordedCalls('appAnalytics').filter(
    ({ details: [name] }) => name === 'metric_create_pre_approval_flow',
  );

test('the prefetch waits 30 seconds for the identities, but not once a screen asks', async () => {
  const app = await startAtRest();
  await app.send(preFetchPreApprovalSummaryFlow());
  await app.pass(29_000);
  expect(app.backEnd.callsOf(CURRENT)).toHaveLength(0);
  await app.pass(1000);
  expect(app.backEnd.callsOf(CURRENT)).toHaveLength(1);

  await app.send(preFetchPreApprovalSummaryFlow(), initiateGetPreApprovalSummaryFlow());
  expect(app.backEnd.callsOf(CURRENT)).toHaveLength(2);
  expect(IsLoading(app.getState(), INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW)).toBe(false);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(1);
});

test.each([
  ['till', {}, 1],
  ['till', { 'lumora-card': false }, 0],
  ['nocard', {}, 0],
  ['check-au', {}, 0],
])('the foreground fetches for %s with %j: %i times', async (name, flags, count) => {
  const app = await startAtRest(name, flags);
  await app.send(FOREGROUND);
  expect(app.backEnd.callsOf(CURRENT)).toHaveLength(count);
});

test.each([{ 'direct-to-wallet': true }, { 'direct-to-wallet': false }])(
  'with %j a held summary can be paid with, whether or not a pre-approval could be looked for',
  async flags => {
    const app = await startAtRest('till', flags);
    await app.send(FOREGROUND);
    app.backEnd.fail(CURRENT, '500');
    await app.send(FOREGROUND);
    expect(getCurrentPreApprovalSummary(app.getState())).not.toBeNull();
    expect(getPreApprovalError(app.getState())).toBeNull();
  },
);

const choosePayDay = () => setAlignPayDay(new Date().getUTCDay() === 1 ? days.friday : days.monday);
const payNothingUpFront = () => changeNPUFEnrollment(true);

test.each([
  ['a pay day chosen', 'before', choosePayDay],
  ['a pay day chosen', 'while', choosePayDay],
  ['a first payment put off', 'before', payNothingUpFront],
  ['a first payment put off', 'while', payNothingUpFront],
] as const)('%s %s the summary loads moves its dates', async (_name, when, change) => {
  const app = await startAtRest();
  const datesOf = () => getHeldSummary(app.getState())?.repaymentContract?.paymentDates;
  await app.send(initiateGetPreApprovalSummaryFlow());
  const before = datesOf();
  await app.send(clearPreApprovalSummary());

  const answer = when === 'while' ? app.backEnd.delay(SUMMARY) : () => {};
  await app.send(initiateGetPreApprovalSummaryFlow());
  await app.send(change());
  answer();
  await app.settle();
  await app.send(initiateGetPreApprovalSummaryFlow());
  expect(datesOf()).toHaveLength(4);
  expect(datesOf()).not.toEqual(before);
});

test('a summary that fails is counted, and told to who has begun to wait for it alone', async () => {
  const app = await startAtRest();
  app.backEnd.fail(SUMMARY, 'no answer');
  await app.send(FOREGROUND);
  await app.waitOut();
  expect(failuresTold(app)).toHaveLength(0);
  expect(failuresCounted()).toHaveLength(1);
  await app.send(FOREGROUND);
  await app.send(initiateGetPreApprovalSummaryFlow());
  await app.waitOut();
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(2);
  expect(failuresTold(app)).toHaveLength(1);
  expect(failuresCounted()).toHaveLength(2);
});

test('an active pre-approval needs no summary, and both go at their expiry', async () => {
  const app = await startAtRest();
  await app.send(FOREGROUND);
  expect(Number(getAmountToSpend(app.getState()).amount)).toBeGreaterThan(0);
  await app.send(createPreApproval('CREDIT_CARD'));
  await app.send(FOREGROUND);
  expect([CURRENT, SUMMARY].map(route => app.backEnd.callsOf(route).length)).toEqual([2, 1]);

  await jest.advanceTimersByTimeAsync(10 * MINUTE - 2000);
  expect(getCurrentPreApproval(app.getState())).not.toBeNull();
  await jest.advanceTimersByTimeAsync(4000);
  expect(getAmountToSpend(app.getState())).toEqual({ amount: 0, currency: 'USD' });

  await app.send(initiateGetPreApprovalSummaryFlow());
  await jest.advanceTimersByTimeAsync(15 * MINUTE - 2000);
  expect(getCurrentPreApprovalSummary(app.getState())).not.toBeNull();
  await jest.advanceTimersByTimeAsync(4000);
  expect(getHeldSummary(app.getState())).toBeNull();
});

describe('who comes back to the app with a pre-approval', () => {
  const startActive = async () => {
    const app = await startAtRest('till', { 'enable-card-cache': false });
    await app.send(FOREGROUND);
    await app.send(createPreApproval('CREDIT_CARD'));
    return app;
  };

  test.each(EVERY_FAULT)('can still pay, unless the back-end refuses: %s', async fault => {
    const app = await startActive();
    [CURRENT, SUMMARY, GET_CARD].forEach(route => app.backEnd.fail(route, fault));
    await app.send(FOREGROUND);
    await app.waitOut();
    const isRefused = fault === 'expired token';
    expect(getIsPreApprovalActive(app.getState())).toBe(!isRefused);
    expect(Boolean(getPreApprovalError(app.getState()))).toBe(isRefused);
  });

  test.each([
    [10, 0],
    [8, 2],
  ])('finds it gone at its end, after %i minutes asleep and %i awake', async (asleep, awake) => {
    const app = await startActive();
    await app.send(connectionStatusChange({ isConnected: false }));
    jest.setSystemTime(Date.now() + asleep * MINUTE);
    expect(getCurrentPreApproval(app.getState())).not.toBeNull();
    await app.send(FOREGROUND);
    await app.pass(awake * MINUTE);
    expect(getCurrentPreApproval(app.getState())).toBeNull();
  });

  test.each([1, 12])('finds what is owed now, if it was spent: after %i minutes', async minutes => {
    const app = await startActive();
    await app.send(FOREGROUND);
    expect(app.find(RELOAD_AFTER_SHOPPING)).toBeUndefined();
    inStoreOf(app.consumer).preApproval!.status = 'USED';
    jest.setSystemTime(Date.now() + minutes * MINUTE);
    await app.send(FOREGROUND);
    expect(app.find(RELOAD_AFTER_SHOPPING)).toBeDefined();
  });
});

test('who is overdue is told so, and led to the orders', async () => {
  const app = await startWithSummary('till-late');
  const [toast] = toastsOf(app);
  expect(toast).toMatchObject({ type: 'FAILURE', duration: 'INDEFINITE', ctaText: 'Go to Orders' });
  toast.onCtaPress?.();
  expect(app.navigator.current()).toBe('ordersManagement');
});
