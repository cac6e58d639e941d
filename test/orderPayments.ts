import { findOrder, orderOwed } from '#/backend/state/orders/orders';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { findTrace } from '#/backend/state/paying/traces';
import { walletOf } from '#/backend/state/paying/wallet';
import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import type { ThreeDSCompletion } from '#/features/paying/cards/types';
import { getOrder, getOrderPaymentSchedules } from '#/features/paying/orders/actions';
import type { CardSideChoice } from '#/features/paying/orders/paymentTypes';
import { getOrderPaymentSchedulesState } from '#/features/paying/orders/selectors';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { startApp } from './startApp';

/** The local vault chooses by the last digits what the card's bank does. */
export const CARDS = {
  plain: '4111111111111111',
  refused: '4000000000000002',
  scanned: '4000000000000010',
  challenged: '4000000000000028',
  refusedLater: '4000000000000036',
  challengedAndScanned: '4000000000000044',
  mistyped: '4111111111111112',
};

export const DEFAULT_ERROR = 'Uh-oh, something went wrong with your payment. Please try again.';

const NO_WALLET = { isNewCard: false, isPayingWithApplePay: false, isPayingWithTindlePay: false };

export const newCard = (cardNumber: string): CardSideChoice => ({
  ...NO_WALLET,
  isNewCard: true,
  cardParams: {
    cardNumber,
    cardHolderName: 'Jordan Reyes',
    cardExpiryMonth: '04',
    cardExpiryYear: String((new Date().getFullYear() + 4) % 100),
    cardSecurityCode: '123',
  },
});

export const WALLET: CardSideChoice = {
  ...NO_WALLET,
  cardParams: { token: '' },
  isPayingWithApplePay: true,
};
export const TINDLE: CardSideChoice = {
  ...NO_WALLET,
  cardParams: { token: '' },
  isPayingWithTindlePay: true,
};

/** The properties of each product-analytics event of this name. */
export const eventsNamed = (name: string) =>
  recordedCalls('productAnalytics')
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1]);

/** Jordan's app with an order of this kind loaded and open, and `route` over it. */
export const openOrder = async (
  kind: OrderKind,
  route: string,
  options?: Parameters<typeof startApp>[1],
) => {
  const app = await startApp('jordan', options);
  const id = seededOrderId(app.consumer, kind);
  await app.send(getOrder(id), getOrderPaymentSchedules(id));
  const order = app.getState().order.items[id];
  const books = findOrder(app.consumer, id);
  const owedAtFirst = orderOwed(books);
  NavigationService.dispatch(navigateUnchecked('orderMain', { orderId: id }));
  NavigationService.dispatch(navigateUnchecked(route, { order }));
  await app.settle();
  app.backEnd.calls.length = 0;
  app.actions.length = 0;

  return {
    ...app,
    order,
    /** The back-end's own record. */
    books,
    payable: getOrderPaymentSchedulesState(id)(app.getState()).payablePaymentSchedules,
    savedCard: (lastDigits = '4242'): CardSideChoice => {
      const card = walletOf(app.consumer).cards.find(held => held.truncatedNumber === lastDigits)!;
      return {
        ...NO_WALLET,
        cardParams: { token: card.token, id: card.id, cardSecurityCode: null },
      };
    },
    /** Cents that have left the consumer since the start, or are on their way. */
    charged: (() => {
      const sent = () =>
        books.instalments.reduce((sum, { paid, pending }) => sum + paid + pending, 0);
      const before = sent();
      return () => sent() - before;
    })(),
    owedAtFirst,
    /** Cents that are payable by the app's own record. */
    owedInApp: () => {
      const { owed, pending } = app.getState().order.items[id].orderSummary!;
      return Math.round((owed.amount - (pending?.amount ?? 0)) * 100);
    },
    /** The failure modal's text, while it shows. */
    modal: () => {
      const { showFailureModal, errorMessage } = app.getState().order;
      return (showFailureModal && errorMessage) || undefined;
    },
    isPosting: () => app.getState().order.isPosting || app.getState().cards.isPosting,
    toasts: () =>
      app.actions
        .filter(({ type }) => type === QUEUE_TOAST)
        .map(sent => (sent as Action<typeof QUEUE_TOAST>).message),
    /** Does what the challenge screen does when the bank's page is through. */
    endChallenge: async (outcome: 'passed' | 'failed' = 'passed', times = 1) => {
      const completion = app.navigator.params() as ThreeDSCompletion;
      findTrace(completion.traceId).card!.challenge = outcome;
      const completed = {
        ...completion,
        type: `${app.getState().cards.threeDSOrigin}_USER_COMPLETE_3DS`,
      };
      await app.send(...Array.from({ length: times }, () => completed));
    },
  };
};

export type OpenOrder = Awaited<ReturnType<typeof openOrder>>;
