/*
 * Decides whether the user may stay on the sign-up screen, from the feature flag, the membership
 * status, the eligible plan and the device's contactless support. The decision is handed to
 * useWhileFocused along with the four values it reads. An unknown status leads to a fetch instead
 * of a route.
 */
import { environment } from '#/core/config/environment';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getIsDeviceContactlessCompatible } from '#/features/service/device/selectors';
import * as actions from '../actions';
import { MEMBERSHIP_STATUS } from '../constants';
import { getMembershipEligiblePlan, getMembershipEnabled, getMembershipStatus } from '../selectors';

/** Leads away who can't join, or has joined. */
export const useSignUpRouting = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getMembershipEnabled);
  const status = useAppSelector(getMembershipStatus);
  const plan = useAppSelector(getMembershipEligiblePlan);
  const isContactless = useAppSelector(getIsDeviceContactlessCompatible);

  const route = () => {
    const { navigate, navigateReplace } = NavigationService;
    // Checked first, so with the feature off the status is neither looked at nor fetched.
    if (!isEnabled) {
      navigate('stores');
      return;
    }
    switch (status) {
      case null:
        dispatch(actions.getMembershipStatus());
        break;
      case MEMBERSHIP_STATUS.ACTIVE:
        navigate('walletTab');
        break;
      case MEMBERSHIP_STATUS.INACTIVE:
        // The plan is checked before the device: without a plan the user goes to the stores,
        // contactless or not. With both, the user stays and sees the offer.
        if (!plan) navigate('stores');
        else if (!isContactless && !environment.isDev) navigate('walletTab');
        break;
      case MEMBERSHIP_STATUS.ACTIVE_PENDING_CONFIRMATION:
        navigate('membershipConfirmation');
        break;
      case MEMBERSHIP_STATUS.PAYMENT_OVERDUE:
      case MEMBERSHIP_STATUS.PENDING_CANCELLATION:
      case MEMBERSHIP_STATUS.USER_CANCELLED:
        // Who goes back from there would be led there again.
        navigateReplace({ routeName: 'membershipManagement', params: undefined });
        break;
      case MEMBERSHIP_STATUS.INELIGIBLE:
      case MEMBERSHIP_STATUS.ADMIN_CANCELLED:
        navigate('stores');
        break;
      // Any other status, such as 'refunded', leaves the user on the screen.
      default:
    }
  };
  // These are the store values that route reads; keep the two in step when adding one.
  useWhileFocused(route, isEnabled, status, plan, isContactless);
};
