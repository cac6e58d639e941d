import { billingAgreementsOf } from '#/backend/state/paying/agreements';
import { cardPayment } from '#/backend/state/paying/payWith';
import { walletOf } from '#/backend/state/paying/wallet';
import { GO_BACK } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import type { CardSideChoice } from '#/features/paying/orders/paymentTypes';
import { presentPaymentSheet } from '#/platform/paying/paymentSheet.web';
import { EVERY_FAULT, refuse, reply } from '#/test/fakeBackEnd';
import { CARDS, eventsNamed, newCard, TINDLE, WALLET } from '#/test/orderPayments';
import { startApp } from '#/test/startApp';
import {
  cancelBillingAgreement,
  closeAgreementErrorModal,
  getBillingAgreementById,
  getBillingAgreements,
  getOrdersForBillingAgreement,
  updatePaymentMethodForBillingAgreement,
} from './actions';
import { getIsPosting } from './selectors';

jest.mock('#/platform/paying/paymentSheet.web');

beforeEach(() => {
  jest
    .mocked(presentPaymentSheet)
    .mockResolvedValue({ network: 'Visa', type: 'debit', lastFour: '4021' });
});

const ID = 301;
const DETAILS = 'recurringPaymentsDetails';
const SCREEN = 'agreementChangePaymentMethod';
const CHANGE = 'PUT billing-agreements/*/payment-method';
const CANCEL = 'DELETE billing-agreements/*';
const ONE = 'GET billing-agreements/*';
const LIST = 'GET billing-agreements';
const SORRY = 'Sorry, we encountered a problem';
const FAILED = 'Billing Agreement Change Payment';

const openAgreement = async (isChanging = true) => {
  const app = await startApp('jordan');
  NavigationService.navigate('recurringPaymentsList');
  NavigationService.navigate(DETAILS, { billingAgreementId: ID });
  if (isChanging) NavigationService.navigate(SCREEN, { agreementId: ID });
  await app.send(getBillingAgreementById(ID));
  const slice = () => app.getState().recurringPayments;
  const entry = () => slice().billingAgreementDetails[ID];
  return {
    ...app,
    slice,
    entry,
    books: billingAgreementsOf(app.consumer)[0],
    /** Of the agreement, of its line in the list, and of another's. */
    statuses: () => [
      entry()?.details?.status,
      ...slice()
        .billingAgreements.slice(0, 2)
        .map(({ status }) => status),
    ],
    modal: () => (entry()?.showFailureModal && entry()?.errorMessage) || undefined,
    isPosting: (id = ID) => getIsPosting(id)(app.getState()) || app.getState().cards.isPosting,
    toasts: () =>
      app.actions
        .filter(({ type }) => type === QUEUE_TOAST)
        .map(sent => (sent as Action<typeof QUEUE_TOAST>).message.type),
  };
};

type App = Awaited<ReturnType<typeof openAgreement>>;

const changeTo = (choice: Pick<CardSideChoice, 'cardParams'> & Partial<CardSideChoice>) =>
  updatePaymentMethodForBillingAgreement(
    ID,
    choice.cardParams,
    choice.isNewCard,
    choice.isPayingWithApplePay,
    choice.isPayingWithTindlePay,
  );

const savedCard = (app: App, lastFour = '0008') => {
  const { id, token } = walletOf(app.consumer).cards.find(
    card => card.truncatedNumber === lastFour,
  )!;
  return { cardParams: { id, token } };
};

describe.each([
  {
    name: 'a saved card',
    choose: savedCard,
    sent: ['cardId'],
    method: { maskedPan: '************0008' },
  },
  {
    name: 'a new card',
    choose: () => newCard(CARDS.plain),
    sent: ['cardId'],
    method: { maskedPan: '************1111' },
  },
  {
    name: 'wallet pay',
    choose: () => WALLET,
    sent: ['paymentSourceId'],
    method: { type: 'APPLE_PAY' },
    event: 'APPLE_PAY',
  },
  {
    name: 'Tindle Pay',
    choose: () => TINDLE,
    sent: ['paymentSourceId', 'tindlePaymentMethodId'],
    method: { type: 'TINDLE_PAY' },
  },
])('a change to $name', ({ choose, sent, method, event = 'CREDIT_CARD' }) => {
  test('a double tap sends it once, and returns to the agreement', async () => {
    const app = await openAgreement();
    await app.send(changeTo(choose(app)), changeTo(choose(app)));
    expect(app.backEnd.callsOf(CHANGE).map(({ body }) => Object.keys(body as object))).toEqual([
      sent,
    ]);
    expect(app.entry()?.details?.paymentMethod).toMatchObject(method);
    expect([app.navigator.current(), app.isPosting(), app.toasts()]).toEqual([
      DETAILS,
      false,
      ['SUCCESS'],
    ]);
    expect(eventsNamed(`${FAILED} - V2`)).toEqual([{ paymentMethod: event, status: 'Success' }]);
  });

  test.each(EVERY_FAULT)('%s: sent once, and told as it really ended', async fault => {
    const app = await openAgreement();
    app.backEnd.fail(CHANGE, fault);
    await app.send(changeTo(choose(app)));
    await app.waitOut();
    expect(app.backEnd.callsOf(CHANGE)).toHaveLength(1);
    const isChanged = fault === 'lost after accepted';
    expect(app.entry()?.details?.paymentMethod).toMatchObject(
      isChanged ? method : { maskedPan: '************4242' },
    );
    expect([app.modal(), app.isPosting(), app.navigator.current(), app.toasts()]).toEqual(
      isChanged ? [undefined, false, DETAILS, ['SUCCESS']] : [SORRY, false, SCREEN, []],
    );
    expect(eventsNamed(FAILED)).toHaveLength(isChanged ? 0 : 1);
  });

  test('that fails while another change comes through is told as failed', async () => {
    const app = await openAgreement();
    app.backEnd.fail(CHANGE, 'no connection');
    app.books.payment = cardPayment(walletOf(app.consumer).cards[2]);
    await app.send(changeTo(choose(app)));
    expect([app.modal(), app.navigator.current(), app.toasts()]).toEqual([SORRY, SCREEN, []]);
  });
});

test.each([
  ['accepted', '0008', 'SUCCESS', '************0008'],
  ['refused', '7719', 'FAILURE', '************4242'],
])(
  'left halfway, a change that is %s is told by toast and closes nothing',
  async (_, card, toast, maskedPan) => {
    const app = await openAgreement();
    const release = app.backEnd.hold(CHANGE);
    await app.send(changeTo(savedCard(app, card)));
    NavigationService.goBack();
    release();
    await app.settle();
    expect([app.navigator.current(), app.toasts()]).toEqual([DETAILS, [toast]]);
    expect(app.entry()?.errorKey).toBeFalsy();
    expect(app.entry()?.details?.paymentMethod).toMatchObject({ maskedPan });
  },
);

type Step = (app: App) => unknown;
const closeSheet = (outcome: 'cancelled' | 'failed') => () =>
  jest.mocked(presentPaymentSheet).mockResolvedValue(outcome);

test.each<{
  name: string;
  choice: Parameters<typeof changeTo>[0];
  before?: Step;
  after?: Step;
  text?: string;
}>([
  { name: 'a mistyped card', choice: newCard(CARDS.mistyped) },
  { name: 'a card that the vault refuses', choice: newCard(CARDS.refused), text: SORRY },
  {
    name: 'a card that is refused at the start',
    choice: newCard(CARDS.plain),
    before: app => (app.backEnd.answers['POST cards/start'] = refuse(412, 'duplicate_card')),
    text: SORRY,
  },
  {
    name: 'a card that is not scanned',
    choice: newCard(CARDS.scanned),
    after: app => (NavigationService.goBack(), app.send({ type: GO_BACK })),
  },
  { name: 'a saved card without an id', choice: { cardParams: { token: 'a-token' } }, text: SORRY },
  { name: 'a wallet sheet that is closed', choice: WALLET, before: closeSheet('cancelled') },
  { name: 'a wallet sheet that fails', choice: WALLET, before: closeSheet('failed'), text: SORRY },
])('$name changes nothing', async ({ choice, before, after, text }) => {
  const app = await openAgreement();
  before?.(app);
  await app.send(changeTo(choice));
  await after?.(app);
  expect([app.backEnd.callsOf(CHANGE), app.isPosting(), app.navigator.current()]).toEqual([
    [],
    false,
    SCREEN,
  ]);
  expect(app.modal()).toBe(text);
  expect(eventsNamed(FAILED)).toHaveLength(text ? 1 : 0);
});

test('a cancellation beside another agreement’s change, with an old answer under way', async () => {
  const app = await openAgreement();
  const arrive = app.backEnd.delay(LIST);
  await app.send(getBillingAgreements());
  const release = app.backEnd.hold(CHANGE);
  await app.send(changeTo(savedCard(app)), cancelBillingAgreement(ID + 1));
  expect([app.isPosting(), app.isPosting(ID + 1)]).toEqual([true, false]);
  release();
  await app.settle();
  arrive();
  await app.settle();
  expect(app.slice().billingAgreements.map(({ status }) => status)).toEqual(
    billingAgreementsOf(app.consumer).map(({ status }) => status),
  );
  expect(billingAgreementsOf(app.consumer)[1].status).toBe('CANCELLED');
  expect([app.isPosting(), app.toasts()]).toEqual([false, ['SUCCESS', 'SUCCESS']]);
});

test('the dialog of a refused card leaves no failure behind for the orders', async () => {
  const app = await openAgreement();
  await app.send(changeTo(newCard(CARDS.refusedLater)));
  expect(app.getState().order.showFailureModal).toBe(true);
  await app.send(closeAgreementErrorModal(ID));
  expect(app.getState().order.showFailureModal).toBe(false);
});

describe('a cancellation', () => {
  test.each([true, false])('ends the agreement once (answered with a body: %s)', async hasBody => {
    const app = await openAgreement(false);
    if (!hasBody) {
      app.backEnd.answers[CANCEL] = () => {
        app.books.status = 'CANCELLED';
        return reply(204);
      };
    }
    await app.send(cancelBillingAgreement(ID), cancelBillingAgreement(ID));
    expect(app.backEnd.callsOf(CANCEL)).toHaveLength(1);
    expect(app.statuses()).toEqual(['CANCELLED', 'CANCELLED', 'ACTIVE']);
    expect([app.isPosting(), app.toasts()]).toEqual([false, ['SUCCESS']]);
  });

  test.each(EVERY_FAULT)('%s: is told as it really ended', async fault => {
    const app = await openAgreement(false);
    await app.send(getBillingAgreements());
    app.backEnd.fail(CANCEL, fault);
    await app.send(cancelBillingAgreement(ID));
    await app.waitOut();
    expect([app.backEnd.callsOf(CANCEL).length, app.isPosting()]).toEqual([1, false]);
    expect([app.statuses(), app.entry()?.errorMessage, app.toasts()]).toEqual(
      fault === 'lost after accepted'
        ? [['CANCELLED', 'CANCELLED', 'ACTIVE'], undefined, ['SUCCESS']]
        : [['ACTIVE', 'ACTIVE', 'ACTIVE'], SORRY, []],
    );
  });

  test('whose end stays unknown shows the error, and a retry puts the list right too', async () => {
    const app = await openAgreement(false);
    await app.send(getBillingAgreements());
    app.backEnd.fail(CANCEL, 'lost after accepted');
    app.backEnd.fail(ONE, 'no connection');
    await app.send(cancelBillingAgreement(ID));
    expect([app.entry()?.errorMessage, app.toasts()]).toEqual([SORRY, []]);
    app.backEnd.mend();
    await app.send(getBillingAgreementById(ID));
    expect(app.statuses()).toEqual(['CANCELLED', 'CANCELLED', 'ACTIVE']);
  });

  test('that fails is told by toast to who has left', async () => {
    const app = await openAgreement(false);
    app.backEnd.fail(CANCEL, '500');
    NavigationService.goBack();
    await app.send(cancelBillingAgreement(ID));
    expect(app.toasts()).toEqual(['FAILURE']);
  });
});

test('the previous orders stay on show while they are loaded again', async () => {
  const app = await openAgreement(false);
  await app.send(getOrdersForBillingAgreement(ID));
  app.backEnd.hold('GET billing-agreements/*/orders');
  await app.send(getOrdersForBillingAgreement(ID));
  expect(app.slice().orders[ID]?.relatedOrders?.length).toBeGreaterThan(0);
});

test('a list that loads puts an end to the error of the last one', async () => {
  const app = await openAgreement(false);
  app.backEnd.fail(LIST, '500');
  await app.send(getBillingAgreements());
  expect(app.slice().errorMessage).toBe(SORRY);
  app.backEnd.mend();
  await app.send(getBillingAgreements());
  expect([app.slice().errorKey, app.slice().billingAgreements.length]).toEqual([null, 4]);
});
