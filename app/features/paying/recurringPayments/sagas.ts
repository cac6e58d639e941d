/*
 * Runs the requests behind the agreement actions. Reads go straight to `request`, which is told
 * the success and failure types that the reducer listens for. The two posts share one worker,
 * which picks the flow by action type and gives it up when the session ends.
 * `recurringPaymentsRoot` ties the actions to these workers and must be running before any of them
 * is dispatched.
 */
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { race, takeAnybodys, takeLatest, takeLeadingOf } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { SESSION_ENDS } from '#/features/comingIn/auth/actions';
import * as actions from './actions';
import { doCancelBillingAgreement } from './cancelAgreement';
import { doBillingAgreementChangePaymentMethod } from './changeMethod';

const MOST_AGREEMENTS = 10;

type Cancellation = Action<typeof actions.CANCEL_BILLING_AGREEMENT_REQUEST>;
type Change = Action<typeof actions.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST>;

function* doGetBillingAgreements(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetBillingAgreementsRequest,
    apiArgumentsArray: [0, MOST_AGREEMENTS],
    successType: actions.GET_BILLING_AGREEMENTS_SUCCESS,
    failureType: actions.GET_BILLING_AGREEMENTS_FAILURE,
    reads: 'agreements',
  });
}

function* doGetBillingAgreementById({
  billingAgreementId,
}: Action<typeof actions.GET_BILLING_AGREEMENT_BY_ID_REQUEST>): Saga {
  // The id goes along with both outcomes because the reducer files the entry by it: a failed load
  // of agreement 7 has no record to take an id from, yet must end the fetching of entry 7.
  yield* request({
    apiFunction: apiEndpoints.doGetBillingAgreementByIdRequest,
    apiArgumentsArray: [billingAgreementId],
    successType: actions.GET_BILLING_AGREEMENT_BY_ID_SUCCESS,
    failureType: actions.GET_BILLING_AGREEMENT_BY_ID_FAILURE,
    reads: 'agreements',
    successArgs: { billingAgreementId },
    failureArgs: { billingAgreementId },
  });
}

function* doGetOrdersForBillingAgreement({
  billingAgreementId,
}: Action<typeof actions.GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetOrdersForBillingAgreementRequest,
    apiArgumentsArray: [billingAgreementId],
    successType: actions.GET_ORDERS_FOR_BILLING_AGREEMENT_SUCCESS,
    failureType: actions.GET_ORDERS_FOR_BILLING_AGREEMENT_FAILURE,
    reads: 'orders',
    successArgs: { billingAgreementId },
    failureArgs: { billingAgreementId },
  });
}

/**
 * Calling either flow only creates its generator; it starts to run inside the race. When the
 * session ends first, the race cancels the flow, so it doesn't carry on for somebody who has
 * signed out.
 */
function* doPost(requested: Cancellation | Change): Saga {
  const flow =
    requested.type === actions.CANCEL_BILLING_AGREEMENT_REQUEST
      ? doCancelBillingAgreement(requested)
      : doBillingAgreementChangePaymentMethod(requested);
  yield* race({ flow, signedOut: takeAnybodys(SESSION_ENDS) });
}

/**
 * Reads use the latest request, since a newer one makes the older answer pointless. Both posts are
 * watched together and keyed by agreement, so a cancellation and a method change of the same
 * agreement count as rivals. `String` makes the ids 7 and "7" one key.
 */
export function* recurringPaymentsRoot(): Saga {
  yield* takeLatest(actions.GET_BILLING_AGREEMENTS_REQUEST, doGetBillingAgreements);
  yield* takeLatest(actions.GET_BILLING_AGREEMENT_BY_ID_REQUEST, doGetBillingAgreementById);
  yield* takeLatest(
    actions.GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST,
    doGetOrdersForBillingAgreement,
  );
  // The first wins: a second tap must not add a card or send a change twice.
  yield* takeLeadingOf(
    [
      actions.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST,
      actions.CANCEL_BILLING_AGREEMENT_REQUEST,
    ],
    ({ agreementId }) => String(agreementId),
    doPost,
  );
}
