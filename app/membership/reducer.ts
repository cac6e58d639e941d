import { reducerOf } from '../state/reducerOf';
import { GET_MEMBERSHIP_STATUS_SUCCESS } from './actions';
import type { MembershipState } from './types';

export const initialState: MembershipState = { status: null, isInWaitlist: false };

export const membership = reducerOf(initialState, (_state, action) => {
  if (action.type !== GET_MEMBERSHIP_STATUS_SUCCESS) return undefined;
  const data = { ...initialState, ...action.data };
  return {
    status: data.status,
    eligiblePlans: data.eligiblePlans,
    enrolledPlan: data.status === 'active' ? data.enrolledPlan : null,
    nextDueDate: data.nextDueDate,
    validUntil: data.validUntil,
    subscribedOn: data.subscribedOn,
    cancelledOn: data.cancelledOn,
    reeligibleDate: data.reeligibleDate,
  };
});
