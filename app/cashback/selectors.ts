import {
  getCardLinkedOffersEnabled,
  getCashbackGeneralAvailabilityEnabled,
} from '../featureFlags/selectors';
import { getShouldShowMemberActive } from '../membership/activeMemberSelectors';
import type { RootState } from '../state/types';

/** The hold-out group is not left out yet: nothing fetches the cashback status. */
export const getIsCashbackEnabled = (state: RootState) =>
  getCardLinkedOffersEnabled(state) &&
  (getCashbackGeneralAvailabilityEnabled(state) || getShouldShowMemberActive(state));
