import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  changePreferredPaymentMethodAsTindlePay,
  deleteTindlePayRequest,
  getConsumerTindlePayment,
} from './actions';
import {
  getIsTindlePayPreferredPaymentMethod,
  getTindleState,
  isTindlePayAvailable,
} from './selectors';

const METHOD = 'consumers/tindle/payment-method';
const PREFER = 'PUT consumers/tindle/preferred';
const SHEET = 'preferredPaymentMethodBottomSheet';

const open = (...routes: string[]) =>
  routes.forEach(route => NavigationService.dispatch(navigateUnchecked(route)));

const toastsOf = ({ actions }: RunningApp) =>
  actions.filter(({ type }) => type === QUEUE_TOAST).map(({ message }) => Object(message).content);

const FAILED = expect.stringMatching(/^Sorry, we're unable/);
const PREFERRED = 'Your preferred payment is now Tindle';

const method = (tindletag?: string) => ({
  paymentMethodId: `id${tindletag}`,
  paymentSourceId: 'source',
  tindletag,
});

test.each([
  [
    [method('$one'), method('$two')],
    { tindlePayAvailability: true, tindlePayTag: '$one', tindlePaymentMethodId: 'id$one' },
  ],
  [[method('')], { tindlePayAvailability: false, paymentSourceId: 'source' }],
  [[method()], { tindlePayAvailability: true }],
  [[], { tindlePayAvailability: false, tindlePaymentMethodId: -1 }],
  [undefined, { tindlePayAvailability: false, tindlePaymentMethodId: -1 }],
])('the methods %j read as %j', async (tindlePaymentMethods, expected) => {
  const app = await startApp('jordan');
  app.backEnd.answers[METHOD] = { tindlePaymentMethods };
  await app.send(getConsumerTindlePayment());
  expect(getTindleState(app.getState())).toMatchObject({ ...expected, isFetching: false });
});

describe('made preferred', () => {
  test.each([
    { context: 'profile', isAccepted: true, ends: 'paymentMethods', toasts: [PREFERRED] },
    { context: 'profile', isAccepted: false, ends: 'paymentDetails', toasts: [FAILED] },
    { context: 'in-store', isAccepted: true, ends: 'paymentDetails', toasts: [] },
    { context: 'in-store', isAccepted: false, ends: SHEET, toasts: [] },
  ] as const)(
    '$context, accepted $isAccepted: ends on $ends',
    async ({ context, isAccepted, ends, toasts }) => {
      const app = await startApp('jordan');
      open('paymentMethods', 'paymentDetails', SHEET);
      if (!isAccepted) app.backEnd.answers[PREFER] = refuse(412, 'precondition_failed');
      await app.send(changePreferredPaymentMethodAsTindlePay(context, true));

      expect(app.navigator.current()).toBe(ends);
      expect(toastsOf(app)).toEqual(toasts);
      expect(getIsTindlePayPreferredPaymentMethod(app.getState())).toBe(isAccepted);
      expect(app.backEnd.callsOf('GET consumers')).toHaveLength(
        context === 'profile' && isAccepted ? 1 : 0,
      );
    },
  );

  test('although the answer is lost and an old one arrives after it', async () => {
    const app = await startApp('jordan');
    const arrive = app.backEnd.delay('GET v1/consumers');
    await app.send(fetchConsumer());
    app.backEnd.fail(PREFER, 'lost after accepted');
    await app.send(changePreferredPaymentMethodAsTindlePay('profile'));
    arrive();
    await app.settle();
    expect(toastsOf(app)).toEqual([PREFERRED]);
    expect(getIsTindlePayPreferredPaymentMethod(app.getState())).toBe(true);
  });

  test('who has moved on meanwhile is told, and stays', async () => {
    const app = await startApp('jordan');
    open('profile', 'paymentMethods', 'paymentDetails', SHEET);
    const release = app.backEnd.hold(PREFER);
    await app.send(changePreferredPaymentMethodAsTindlePay('profile', true));
    open('profile');
    release();
    await app.settle();
    expect(app.navigator.stack()).toEqual(['tabRoot', 'profile']);
    expect(toastsOf(app)).toEqual([PREFERRED]);
  });
});

describe('removed', () => {
  test.each([false, true])('once for a double tap (answer lost: %s)', async isLost => {
    const app = await startApp('tindle');
    if (isLost) app.backEnd.fail('DELETE tindle/payment-method', 'lost after accepted');
    open('paymentMethods', 'paymentDetails');
    await app.send(deleteTindlePayRequest(), deleteTindlePayRequest());
    expect(toastsOf(app)).toEqual(['You successfully removed Tindle']);
    expect(app.navigator.current()).toBe('paymentMethods');
    expect(isTindlePayAvailable(app.getState())).toBe(false);

    await app.send(getConsumerTindlePayment());
    expect(isTindlePayAvailable(app.getState())).toBe(false);
  });

  test.each([
    { from: 'paymentDetails', ends: 'removePaymentMethodFailureBottomSheet', toasts: [] },
    { from: 'profile', ends: 'profile', toasts: [FAILED] },
  ])('not while it pays an order: who is on $from ends on $ends', async ({ from, ...told }) => {
    const app = await startApp('jordan');
    open(from);
    await app.send(deleteTindlePayRequest());
    expect({ ends: app.navigator.current(), toasts: toastsOf(app) }).toEqual(told);
    expect(isTindlePayAvailable(app.getState())).toBe(true);
  });

  test('not without a connection', async () => {
    const app = await startApp('jordan');
    open('paymentDetails');
    app.backEnd.fail(`DELETE ${METHOD}`, 'no connection');
    await app.send(deleteTindlePayRequest());
    expect(app.navigator.current()).toBe('paymentDetails');
    expect(toastsOf(app)).toEqual([FAILED]);
    expect(isTindlePayAvailable(app.getState())).toBe(true);
  });
});
