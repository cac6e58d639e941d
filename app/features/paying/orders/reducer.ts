import type { AppAction } from '#/core/state/actions';
import { reduceExtras } from './state/extraReducer';
import { reduceHints } from './state/hintReducer';
import { reduceLoading } from './state/loadingReducer';
import { reducePayments } from './state/paymentReducer';
import type { OrderSliceState } from './types';

const NOTHING_DUE = { total: { amount: 0 } };

const initialState: OrderSliceState = {
  fetchedIds: [],
  lowestListedIds: {},
  items: {},
  paymentSchedules: {},
  owingPaymentSchedules: {},
  nextDueInstallmentDetails: null,
  paymentSummary: { 15: NOTHING_DUE, 30: NOTHING_DUE, 60: NOTHING_DUE },
  totalOwed: { amount: 0 },
  overdue: null,
  currentOrderId: null,
  loyaltyPoints: { maxPoints: '', pointsPerOnTimePayment: '' },

  isFetching: false,
  isFetchingEnabled: true,
  hasDoneFirstFetch: false,
  hasDoneFirstOwingFetch: false,

  isPosting: false,
  underWay: [],
  showFailureModal: false,
  applePayCardAccepted: true,

  disputeDetails: {},
  isFetchingLogo: false,
  selectedStoreDetails: null,
  ppaDocs: [],
  ppaDocsOrderId: null,
  renderedPpa: {},

  showPaymentRescheduleTooltip: false,
  showOrderInfotip: false,
  showSliderWiggle: false,
  paymentsPagePreference: 0,
  paymentsPagePreferenceSet: false,
};

/** An action belongs to one topic at most, which gives the fields that it changes. */
export const orders = (
  state: OrderSliceState | undefined = initialState,
  action: AppAction,
): OrderSliceState => {
  const changes =
    reduceLoading(state, action) ??
    reducePayments(state, action) ??
    reduceExtras(state, action) ??
    reduceHints(action);
  return changes ? { ...state, ...changes } : state;
};
