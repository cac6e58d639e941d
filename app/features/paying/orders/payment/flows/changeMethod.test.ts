import { cardPayment } from '#/backend/state/paying/payWith';
import { walletOf } from '#/backend/state/paying/wallet';
import { GO_BACK } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { paymentAddCard } from '#/features/paying/cards/actions';
import type { CardParams } from '#/features/paying/cards/types';
import { presentPaymentSheet } from '#/platform/paying/paymentSheet.web';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import {
  CARDS,
  DEFAULT_ERROR,
  eventsNamed,
  newCard,
  type OpenOrder,
  openOrder,
  TINDLE,
  WALLET,
} from '#/test/orderPayments';
import {
  getOrderPaymentSchedules,
  orderChangePreferredBankAccount,
  orderChangePreferredCard,
} from '../../actions';
import type { CardSideChoice } from '../../paymentTypes';

jest.mock('#/platform/paying/paymentSheet.web');

beforeEach(() => {
  jest
    .mocked(presentPaymentSheet)
    .mockResolvedValue({ network: 'Visa', type: 'debit', lastFour: '4021' });
});

const SCREEN = 'orderChangePaymentMethod';
const TO_CARD = 'POST payment-method/*';
const TO_OTHER = 'POST payment-method';

const open = (has3DS = true) => openOrder('plain', SCREEN, { flags: { '3DS-enabled': has3DS } });

const changeTo = ({ order, payable }: OpenOrder, choice: CardSideChoice) =>
  orderChangePreferredCard(
    order.id,
    choice.cardParams,
    choice.isNewCard,
    choice.isPayingWithApplePay,
    choice.isPayingWithTindlePay,
    payable,
  );

const methodInApp = (app: OpenOrder) => app.getState().order.items[app.order.id].orderPayment;

const CHANGES = [
  {
    name: 'a saved card',
    route: TO_CARD,
    event: 'CREDIT_CARD',
    method: { truncatedNumber: '0008' },
    change: (app: OpenOrder) => changeTo(app, app.savedCard('0008')),
  },
  {
    name: 'a new card with 3-D Secure',
    route: TO_CARD,
    event: 'CREDIT_CARD',
    method: { truncatedNumber: '0028' },
    change: (app: OpenOrder) => changeTo(app, newCard(CARDS.challenged)),
  },
  {
    name: 'wallet pay',
    route: TO_OTHER,
    event: 'APPLE_PAY',
    method: { method: 'APPLE_PAY' },
    change: (app: OpenOrder) => changeTo(app, WALLET),
  },
  {
    name: 'Tindle Pay',
    route: TO_OTHER,
    event: 'TINPAY',
    method: { method: 'TINDLE_PAY', id: 'tindle-3' },
    change: (app: OpenOrder) => changeTo(app, TINDLE),
  },
  {
    name: 'a bank account',
    route: TO_OTHER,
    event: 'ACH_BANK_ACCOUNT',
    method: { method: 'ACH_BANK_ACCOUNT', id: 501 },
    change: (app: OpenOrder) => orderChangePreferredBankAccount(app.order.id, 501),
  },
];

describe.each(CHANGES)('to $name', ({ route, event, method, change }) => {
  const submit = async (app: OpenOrder, taps = 1) => {
    await app.send(...Array.from({ length: taps }, () => change(app)));
    if (app.navigator.current() === 'addCard3DSWebView') await app.endChallenge('passed', taps);
  };

  test('a double tap changes it once, and returns to the order', async () => {
    const app = await open();
    await submit(app, 2);
    expect(app.backEnd.callsOf(route)).toHaveLength(1);
    expect(methodInApp(app)).toMatchObject(method);
    expect([app.navigator.current(), app.isPosting()]).toEqual(['orderMain', false]);
    expect(app.toasts()).toMatchObject([{ type: 'SUCCESS' }]);
    const name =
      event === 'ACH_BANK_ACCOUNT' ? 'Order Change Payment' : 'Order Change Payment - V2';
    expect(eventsNamed(name)).toMatchObject([{ paymentMethod: event, status: 'Success' }]);
  });

  test.each(EVERY_FAULT)('%s: sent once, and told as it really ended', async fault => {
    const app = await open();
    app.backEnd.fail(route, fault);
    await submit(app);
    await app.waitOut();
    expect(app.backEnd.callsOf(route)).toHaveLength(1);
    const isChanged = fault === 'lost after accepted';
    expect(methodInApp(app)).toMatchObject(isChanged ? method : { truncatedNumber: '4242' });
    expect([app.modal(), app.isPosting(), app.navigator.current()]).toEqual(
      isChanged ? [undefined, false, 'orderMain'] : [DEFAULT_ERROR, false, SCREEN],
    );
    const failures = eventsNamed('Order Change Payment').filter(
      details => Object(details).status === 'Failure',
    );
    expect(failures).toHaveLength(isChanged ? 0 : 1);
  });

  test('fails while another change comes through: told as failed', async () => {
    const app = await open();
    app.backEnd.fail(route, 'no connection');
    app.books.payment = cardPayment(walletOf(app.consumer).cards[2]);
    await submit(app);
    expect(methodInApp(app)).toMatchObject({ truncatedNumber: '1005' });
    expect([app.modal(), app.toasts(), app.navigator.current()]).toEqual([
      DEFAULT_ERROR,
      [],
      SCREEN,
    ]);
  });

  test('beside a new card that is refused, with an old answer under way', async () => {
    const app = await open();
    const arrive = app.backEnd.delay('GET orders/*/payment-schedules');
    await app.send(getOrderPaymentSchedules(app.order.id));
    const release = app.backEnd.hold('POST tokenise');
    await app.send(paymentAddCard(newCard(CARDS.refused).cardParams as CardParams, 'PROFILE'));
    await submit(app);
    release();
    await app.settle();
    if (app.navigator.current() === 'addCard3DSWebView') await app.endChallenge();
    arrive();
    await app.settle();
    expect(methodInApp(app)).toMatchObject(method);
    expect([app.modal(), app.navigator.current()]).toEqual([undefined, 'orderMain']);
  });

  test('left halfway, it closes no other screen', async () => {
    const app = await open();
    const release = app.backEnd.hold(route);
    await submit(app);
    NavigationService.goBack();
    release();
    await app.settle();
    expect(methodInApp(app)).toMatchObject(method);
    expect(app.navigator.current()).toBe('orderMain');
  });
});

test.each([
  [false, 0],
  [true, 1],
])(
  'a new card that is not challenged is added and used (3-D Secure: %s)',
  async (has3DS, checks) => {
    const app = await open(has3DS);
    await app.send(changeTo(app, newCard(CARDS.plain)));
    expect(app.backEnd.callsOf('POST threeDS/initiate')).toHaveLength(checks);
    expect(app.backEnd.callsOf('POST cards/complete')).toHaveLength(1);
    expect(methodInApp(app)).toMatchObject({ truncatedNumber: '1111' });
  },
);

type Trouble = (app: OpenOrder) => unknown;
const none: Trouble = () => {};

test.each<[string, string, Trouble, Trouble, RegExp | undefined]>([
  ['is mistyped', CARDS.mistyped, none, none, undefined],
  ['is refused by the vault', CARDS.refused, none, none, /problem with your payment details/],
  [
    'never reaches the vault',
    CARDS.plain,
    app => app.backEnd.fail('POST tokenise', 'no connection'),
    none,
    /^Uh-oh/,
  ],
  [
    'is refused at the start',
    CARDS.plain,
    app => (app.backEnd.answers['POST cards/start'] = refuse(412, 'duplicate_card')),
    none,
    /problem with your payment details/,
  ],
  [
    "can't be checked",
    CARDS.plain,
    app => app.backEnd.fail('POST threeDS/initiate', '500'),
    none,
    /unable to complete/,
  ],
  [
    'fails its challenge',
    CARDS.challenged,
    none,
    app => app.endChallenge('failed'),
    /^Authentication failed/,
  ],
  ['is refused at the completion', CARDS.refusedLater, none, none, /./],
  [
    'is not scanned',
    CARDS.scanned,
    none,
    app => (NavigationService.goBack(), app.send({ type: GO_BACK })),
    undefined,
  ],
])('a new card that %s changes nothing', async (_name, number, before, after, text) => {
  const app = await open();
  before(app);
  await app.send(changeTo(app, newCard(number)));
  await after(app);
  expect(app.modal() ?? '').toMatch(text ?? /^$/);
  expect(eventsNamed('Order Change Payment')).toHaveLength(text ? 1 : 0);
  expect([app.backEnd.callsOf(TO_CARD), app.isPosting(), app.navigator.current()]).toEqual([
    [],
    false,
    SCREEN,
  ]);
});

test('a change that is refused once the consumer has left is still told', async () => {
  const app = await open();
  app.backEnd.answers[TO_CARD] = refuse(412, 'card_not_enabled');
  const release = app.backEnd.hold(TO_CARD);
  await app.send(changeTo(app, app.savedCard('0008')));
  NavigationService.goBack();
  release();
  await app.settle();
  expect(app.toasts()).toMatchObject([{ type: 'FAILURE' }]);
});

test("closing the wallet's sheet shows and reports nothing", async () => {
  jest.mocked(presentPaymentSheet).mockResolvedValue('cancelled');
  const app = await open();
  await app.send(changeTo(app, WALLET));
  expect([app.modal(), app.isPosting(), eventsNamed('Order Change Payment')]).toEqual([
    undefined,
    false,
    [],
  ]);
});

test('a late answer leaves the order that was opened since as the current one', async () => {
  const app = await open();
  const release = app.backEnd.hold(TO_CARD);
  await app.send(changeTo(app, app.savedCard('0008')));
  NavigationService.navigate('orderMain', { orderId: 3910 });
  await app.send(getOrderPaymentSchedules(3910));
  release();
  await app.settle();
  expect(methodInApp(app)).toMatchObject({ truncatedNumber: '0008' });
  expect(app.getState().order.currentOrderId).toBe(3910);
});
