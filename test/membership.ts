import { GET_MEMBERSHIP_STATUS_SUCCESS } from '#/features/rewards/membership/actions';
import type { MembershipPlan, MembershipStatusResponse } from '#/features/rewards/membership/types';

export const PLAN: MembershipPlan = {
  name: 'Lumora Crest',
  title: 'Pay in 4, anywhere you tap',
  price: '$9.99 a month',
  priceValue: { amount: '9.99', currency: 'USD' },
  benefits: [],
  requiredSignupSteps: { idv: true, creditCheck: true },
};

/** What a read of the status brings. */
export const membershipStatus = (data: MembershipStatusResponse) => ({
  type: GET_MEMBERSHIP_STATUS_SUCCESS,
  data,
});
