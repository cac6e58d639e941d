import type { AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import * as actions from './actions';
import { MEMBERSHIP_STATUS } from './constants';
import type { MembershipState } from './types';

const initialState: MembershipState = {
  status: null,
  billingCheckoutFormUrl: null,
  isInWaitlist: false,
};

/** Takes an answer's values as they are: a field that it lacks becomes absent. An empty answer changes nothing. */
const getChanges = (action: AppAction): Partial<MembershipState> | null | undefined => {
  switch (action.type) {
    case actions.GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS:
      return action.data && { isInWaitlist: action.data.inWaitlist };
    case actions.GET_MEMBERSHIP_STATUS_SUCCESS:
      return (
        action.data && {
          status: action.data.status,
          eligiblePlans: action.data.eligiblePlans,
          enrolledPlan:
            action.data.status === MEMBERSHIP_STATUS.ACTIVE ? action.data.enrolledPlan : null,
          nextDueDate: action.data.nextDueDate,
          validUntil: action.data.validUntil,
          subscribedOn: action.data.subscribedOn,
          cancelledOn: action.data.cancelledOn,
          reeligibleDate: action.data.reeligibleDate,
        }
      );
    case actions.POST_MEMBERSHIP_STATUS_SUCCESS:
    case actions.CONFIRM_MEMBERSHIP_SUCCESS:
    case actions.NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_SUCCESS:
    case actions.RESUME_MEMBERSHIP_SUCCESS:
    case actions.BYPASS_CANCEL_MEMBERSHIP_SUCCESS:
      return action.data && { status: action.data.status };
    case actions.CANCEL_MEMBERSHIP_SUCCESS:
      return action.data && { status: action.data.status, validUntil: action.data.validUntil };
    // The answer isn't read. The plan stays, so that the screen can tell what comes back.
    case actions.REFUND_MEMBERSHIP_SUCCESS:
      return { status: MEMBERSHIP_STATUS.REFUNDED };
    case actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_SUCCESS:
      return (
        action.data && {
          status: action.data.status,
          billingCheckoutFormUrl: action.data.billingCheckoutFormUrl,
        }
      );
    // A page that was paid on takes no second fee: each application gets a page of its own.
    case actions.CREATE_MEMBERSHIP_REQUEST:
    case actions.CLEAR_MEMBERSHIP_CHECKOUT_BILLING_URL:
      return { billingCheckoutFormUrl: null };
    case actions.GET_INVOICES_SUCCESS:
      return action.data && { invoices: action.data.invoices };
    default:
      return undefined;
  }
};

export const membershipReducer = reducerOf(
  initialState,
  (_state, action) => getChanges(action) ?? undefined,
);
