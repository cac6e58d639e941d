import { amplitudeClient } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { getIs3DSEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { begin3DS } from '#/features/paying/cards/threeDS/begin3DS';
import { closeChallenge, finalise3DS } from '#/features/paying/cards/threeDS/finalise3DS';
import { getTindlePaymentMethodId } from '#/features/paying/tindlePay/selectors';
import type { ORDER_PAY_NOW_USER_COMPLETE_3DS } from '../../actions';
import type { CardPaymentFields } from '../../paymentTypes';
import { attemptPayment, toFlowError } from './attemptPayment';
import { finishCardPayment } from './confirmPayment';
import { describePayment, nameCardSideMethod } from './describePayment';
import { finishCardPaymentFlow } from './finishPayment';
import { INVALID_PAYMENT, OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { confirmingPayment } from './paymentScreens';
import { getPaymentSource, newCardValidation, tokenizeSource } from './paymentSource';
import { amountOf, startPayment } from './startPayment';
import type { Accepted } from './types';

type Completion = Action<typeof ORDER_PAY_NOW_USER_COMPLETE_3DS>;

const describe = (requested: CardPaymentFields) =>
  describePayment(
    requested,
    nameCardSideMethod(requested.isPayingWithApplePay, requested.isPayingWithTindlePay),
  );

function* chargeCard(requested: CardPaymentFields): Saga<Accepted | undefined> {
  const { cardParams, isNewCard, isPayingWithTindlePay, order } = requested;
  const needs3DS = isNewCard && (yield* select(getIs3DSEnabled));
  if (isNewCard) yield* newCardValidation(cardParams);

  const initResult = yield* startPayment('card', requested);
  const source = yield* getPaymentSource(requested, amountOf(requested), order, 'PBI');
  if (isPayingWithTindlePay) {
    const methodId = (yield* select(getTindlePaymentMethodId)) ?? undefined;
    return yield* finishCardPayment(requested, initResult.traceId, source, methodId, 'TINDLE_PAY');
  }

  const traceId = yield* tokenizeSource(source, initResult);
  const check = needs3DS ? yield* begin3DS(traceId, 'ORDER_PAY_NOW', false, 'PAYNOW') : 'passed';
  if (check === 'passed') return yield* finishCardPayment(requested, initResult.traceId, source);
  if (check === 'challenge') {
    const originalAction = { ...requested, initResult };
    NavigationService.navigate('addCard3DSWebView', {
      traceId,
      originalAction,
      workflow: 'PAYNOW',
    });
  }
  return undefined;
}

/** Pays by card, wallet pay or Tindle Pay. */
export function* doOrderCardPaymentFlow(requested: CardPaymentFields): Saga {
  const trace = startTrace({ name: SessionNames.orderPayment.card });
  try {
    const payment = describe(requested);
    const accepted = yield* attemptPayment(payment, chargeCard(requested));
    if (accepted) yield* finishCardPaymentFlow(payment, accepted);
  } finally {
    trace.stop();
  }
}

function* chargeChallengedCard({
  traceId,
  originalAction,
  workflow,
}: Completion): Saga<Accepted | undefined> {
  if (!(yield* finalise3DS(traceId, workflow))) return undefined;
  // While the payment is confirmed, the consumer waits on its own screen, with the loader.
  closeChallenge();
  const { initResult, cardParams, order } = originalAction;
  try {
    return yield* finishCardPayment(originalAction, initResult.traceId, cardParams);
  } catch (thrown) {
    amplitudeClient.logEvent('Viewed 3DS verification Failed');
    const failure = toFlowError(thrown);
    // Who has left the card's scan is back on the confirmation, as without a challenge.
    if (failure.error !== INVALID_PAYMENT || failure.hideError) throw failure;
    yield* put(showToast({ content: failure.message, type: 'FAILURE' }));
    closeScreens(confirmingPayment(order));
    throw new OrderFailPaymentFlowError(failure.error, true);
  }
}

/** Takes up a payment whose card has been through its bank's challenge. */
export function* doOrderPayNowUserComplete3DS(completion: Completion): Saga {
  const payment = describe(completion.originalAction);
  const accepted = yield* attemptPayment(payment, chargeChallengedCard(completion));
  if (accepted) yield* finishCardPaymentFlow(payment, accepted);
}
