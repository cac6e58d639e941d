import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { presentPaymentSheet } from '#/platform/paying/paymentSheet.web';
import { EVERY_FAULT, type Fault } from '#/test/fakeBackEnd';
import {
  DEFAULT_ERROR,
  eventsNamed,
  type OpenOrder,
  openOrder,
  TINDLE,
  WALLET,
} from '#/test/orderPayments';
import {
  CONSUMER_LENDING_FULL_PAYMENT_REQUEST,
  CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST,
  enableAutoPay,
  listOwingPaymentSchedules,
} from '../../actions';
import type { CardSideChoice } from '../../paymentTypes';

jest.mock('#/platform/paying/paymentSheet.web');

const open = () => openOrder('monthlyPlan', 'orderConsumerLendingPayment');

const payNext = (app: OpenOrder, choice: CardSideChoice) =>
  app.send(
    action(CONSUMER_LENDING_SINGLE_PAYMENT_REQUEST, {
      ...choice,
      orderId: app.order.id,
      paymentSchedule: app.payable[0],
    }),
  );

const payOff = (app: OpenOrder, orderId: number) =>
  app.send(action(CONSUMER_LENDING_FULL_PAYMENT_REQUEST, { ...app.savedCard(), orderId }));

test('paying a plan off costs less than its instalments, and leaves nothing owed', async () => {
  const app = await open();
  await payOff(app, app.order.id);
  expect(app.charged()).toBeLessThan(app.owedAtFirst);
  expect(app.owedInApp()).toBe(0);
  expect(app.toasts()).toMatchObject([{ type: 'SUCCESS', showConfetti: true }]);
  expect(eventsNamed('Order Pay Instalment')).toMatchObject([{ paymentType: 'PCL', type: 'NEXT' }]);
});

test("a plan whose payout amount isn't loaded is not paid off", async () => {
  const app = await open();
  await app.send(listOwingPaymentSchedules());
  await payOff(app, seededOrderId(app.consumer, 'autopayOff'));
  expect(app.backEnd.callsOf('POST /init')).toEqual([]);
  expect(app.toasts()).toMatchObject([{ content: `Quiet Room Audio: ${DEFAULT_ERROR}` }]);
});

test('Tindle Pay goes through the vault, and the trace alone confirms it', async () => {
  const app = await open();
  await payNext(app, TINDLE);
  const [{ body }] = app.backEnd.callsOf('POST tokenise');
  expect(body).toEqual({ traceId: expect.any(String), paymentSourceId: 'tindle-source-3' });
  expect(app.backEnd.callsOf('POST /confirm')[0].body).toEqual({ traceId: Object(body).traceId });
});

test.each(['saved', 'in the wallet'])(
  'a credit card, %s, is refused with the reason',
  async where => {
    jest
      .mocked(presentPaymentSheet)
      .mockResolvedValue({ network: 'Visa', type: 'credit', lastFour: '4021' });
    const app = await open();
    await payNext(app, where === 'saved' ? app.savedCard('0008') : WALLET);
    expect(app.modal()).toMatch(/use an existing debit card/);
    expect(app.charged()).toBe(0);
  },
);

test("the wallet's sheet shows the balance that it pays", async () => {
  jest
    .mocked(presentPaymentSheet)
    .mockResolvedValue({ network: 'Visa', type: 'debit', lastFour: '4021' });
  const app = await open();
  await app.send(
    action(CONSUMER_LENDING_FULL_PAYMENT_REQUEST, { ...WALLET, orderId: app.order.id }),
  );
  expect(JSON.stringify(jest.mocked(presentPaymentSheet).mock.lastCall)).toContain(
    `"${app.charged() / 100}"`,
  );
  expect(app.owedInApp()).toBe(0);
});

describe('autopay', () => {
  const AUTOPAY = 'POST enable-autopay';
  const isOffInApp = (app: OpenOrder) => app.getState().order.items[app.order.id].autopayDisabled;

  test('is turned on, and the order and its documents are loaded again', async () => {
    const app = await openOrder('autopayOff', 'orderMain');
    await app.send(enableAutoPay(app.order.id));
    expect(app.toasts()).toMatchObject([
      { content: expect.stringMatching(/^Autopay is turned on/) },
    ]);
    expect([isOffInApp(app), app.isPosting()]).toEqual([false, false]);
    expect(app.backEnd.callsOf('GET ppa')).toHaveLength(1);
  });

  test.each(EVERY_FAULT)('%s: the modal tells, over the order as it really is', async fault => {
    const app = await openOrder('autopayOff', 'orderMain');
    app.backEnd.fail(AUTOPAY, fault);
    await app.send(enableAutoPay(app.order.id));
    await app.waitOut();
    expect(app.backEnd.callsOf(AUTOPAY)).toHaveLength(1);
    expect(isOffInApp(app)).toBe(fault !== 'lost after accepted');
    expect([app.modal(), app.isPosting()]).toEqual([
      'Something went wrong. Please try again.',
      false,
    ]);
  });

  test.each<Fault>(['500', 'expired token'])(
    '%s: who has left the order hears it at once, and not at the next payment',
    async fault => {
      const app = await openOrder('autopayOff', 'orderMain');
      app.backEnd.fail(AUTOPAY, fault);
      NavigationService.popToTop();
      await app.send(enableAutoPay(app.order.id));
      expect(app.toasts()).toMatchObject([
        { type: 'FAILURE', content: 'Quiet Room Audio: Something went wrong. Please try again.' },
      ]);
      expect(app.modal()).toBeUndefined();
    },
  );
});
