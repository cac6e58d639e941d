/*
 * Keeps the list of agreements, a details entry and an orders entry per agreement, and a posting
 * flag per agreement. Fetches of one agreement or its orders replace that agreement's entry,
 * whereas posts merge into the details entry, so what was loaded survives a failed post. The flag
 * goes up with either kind of post and comes down with its success or failure. List errors sit at
 * the top level, apart from the errors of single agreements.
 */
import { makeGetActionError } from '#/core/errors/errorMessages';
import type { AppAction } from '#/core/state/actions';
import * as types from './actions';
import type {
  BillingAgreementDetailsEntry,
  BillingAgreementId,
  BillingAgreementOrdersEntry,
  BillingAgreementRecord,
  RecurringPaymentsState as State,
} from './types';

const initialState: State = {
  orders: {},
  isFetching: false,
  isPosting: {},
  billingAgreements: [],
  billingAgreementDetails: {},
  errorKey: null,
  errorMessage: null,
};

/**
 * Spread last, so that it wipes an error left by an earlier attempt.
 */
const NO_ERROR = { errorKey: null, errorMessage: null };

const getActionError = makeGetActionError('recurringPayments.reducer');

const withOrders = (state: State, id: BillingAgreementId, entry: BillingAgreementOrdersEntry) => ({
  ...state,
  orders: { ...state.orders, [id]: entry },
});

/**
 * Replaces the whole entry: a field that isn't passed is gone afterwards, including an old error
 * or `showFailureModal`.
 */
const withDetails = (
  state: State,
  id: BillingAgreementId,
  entry: BillingAgreementDetailsEntry,
) => ({
  ...state,
  billingAgreementDetails: { ...state.billingAgreementDetails, [id]: entry },
});

/**
 * Keeps the fields that aren't passed. Where there is no entry yet, spreading undefined adds
 * nothing and the entry starts with `fields` alone.
 */
const mergeDetails = (state: State, id: BillingAgreementId, fields: BillingAgreementDetailsEntry) =>
  withDetails(state, id, { ...state.billingAgreementDetails[id], ...fields });

/** The list isn't loaded when it opens: it follows what is learnt of an agreement. */
const withListed = (state: State, agreement: BillingAgreementRecord | null) => ({
  ...state,
  billingAgreements: state.billingAgreements.map(listed =>
    listed.id === agreement?.id ? { ...listed, status: agreement.status } : listed,
  ),
});

const withPosting = (state: State, id: BillingAgreementId, isPosting: boolean) => ({
  ...state,
  isPosting: { ...state.isPosting, [id]: isPosting },
});

const posted = (state: State, { agreementId }: { agreementId: BillingAgreementId }) =>
  withPosting(state, agreementId, false);

export const recurringPaymentsReducers = (
  state: State | undefined = initialState,
  action: AppAction,
): State => {
  switch (action.type) {
    case types.GET_BILLING_AGREEMENTS_REQUEST:
      return { ...state, isFetching: true, ...NO_ERROR };
    case types.GET_BILLING_AGREEMENTS_SUCCESS:
      return { ...state, isFetching: false, billingAgreements: action.data ?? [] };
    case types.GET_BILLING_AGREEMENTS_FAILURE:
      return { ...state, isFetching: false, ...getActionError(action) };

    case types.GET_BILLING_AGREEMENT_BY_ID_REQUEST:
      // Drops the details of an earlier load, so nothing outdated can be shown or taken for the
      // new answer while this one is pending.
      return withDetails(state, action.billingAgreementId, { isFetching: true });
    case types.GET_BILLING_AGREEMENT_BY_ID_SUCCESS:
      // Without data the entry is filed under the requested id with undefined details, and no row
      // of the list matches. With data for agreement 7 now "CANCELLED", the listed row 7 gets that
      // status and keeps its other fields.
      return withDetails(
        withListed(state, action.data),
        action.data?.id ?? action.billingAgreementId,
        { isFetching: false, details: action.data ?? undefined },
      );
    case types.GET_BILLING_AGREEMENT_BY_ID_FAILURE:
      return withDetails(state, action.billingAgreementId, {
        isFetching: false,
        ...getActionError(action),
      });

    case types.GET_ORDERS_FOR_BILLING_AGREEMENT_REQUEST:
      // The orders already known stay available during a refetch, but an old error is dropped.
      return withOrders(state, action.billingAgreementId, {
        isFetching: true,
        relatedOrders: state.orders[action.billingAgreementId]?.relatedOrders,
      });
    case types.GET_ORDERS_FOR_BILLING_AGREEMENT_SUCCESS:
      return withOrders(state, action.billingAgreementId, {
        isFetching: false,
        relatedOrders: action.data ?? [],
      });
    case types.GET_ORDERS_FOR_BILLING_AGREEMENT_FAILURE:
      return withOrders(state, action.billingAgreementId, {
        isFetching: false,
        ...getActionError(action),
      });

    case types.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_REQUEST:
    case types.CANCEL_BILLING_AGREEMENT_REQUEST:
      return withPosting(state, action.agreementId, true);
    case types.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_SUCCESS:
      return posted(state, action);
    case types.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE:
      // The details stay beside the error, so the screen can still show the current method behind
      // the modal. With `hideError` set, the error is recorded but the modal stays shut.
      return mergeDetails(posted(state, action), action.agreementId, {
        showFailureModal: !action.hideError,
        ...getActionError(action),
      });
    case types.CLOSE_AGREEMENT_ERROR_MODAL:
      return mergeDetails(state, action.agreementId, { showFailureModal: false, ...NO_ERROR });
    case types.CANCEL_BILLING_AGREEMENT_SUCCESS:
      // An answer without an id can't be filed as details, so it only ends the posting.
      return action.data?.id === undefined
        ? posted(state, action)
        : mergeDetails(posted(state, action), action.data.id, { details: action.data });
    case types.CANCEL_BILLING_AGREEMENT_FAILURE:
      return mergeDetails(posted(state, action), action.agreementId, getActionError(action));
    default:
      return state;
  }
};
