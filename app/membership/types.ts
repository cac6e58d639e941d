export interface MembershipPlan {
  requiredSignupSteps: { idv: boolean; creditCheck: boolean };
}

export interface MembershipStatusResponse {
  status: string | null;
  /** Only the first is ever offered. */
  eligiblePlans?: MembershipPlan[];
  enrolledPlan?: MembershipPlan | null;
  nextDueDate?: string | null;
  validUntil?: string | null;
  subscribedOn?: string | null;
  cancelledOn?: string | null;
  reeligibleDate?: string | null;
}

export interface MembershipState extends MembershipStatusResponse {
  isInWaitlist: boolean;
}
