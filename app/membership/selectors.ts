import type { RootState } from '../shell/types';

interface MembershipSlice {
  membership?: { isInWaitlist?: boolean };
}

export const getIsInMembershipWaitlist = (state: RootState & MembershipSlice): boolean =>
  Boolean(state.membership?.isInWaitlist);
