import { noGesture, profileCard, slideWithHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const membershipRoutes = {
  membershipWelcome: unbuilt(noGesture),
  membershipCardUpgrade: unbuilt(noGesture),
  membershipManagement: unbuilt(profileCard),
  membershipSignUpScreen: unbuilt(slideWithHeader),
  membershipFrozenCredit: unbuilt(slideWithHeader),
  membershipConfirmPurchase: unbuilt(slideWithHeader),
  membershipConfirmation: unbuilt(slideWithHeader),
  membershipCancellation: unbuilt(slideWithHeader),
  membershipCancelled: unbuilt(slideWithHeader),
  membershipBillingStatus: unbuilt(slideWithHeader),
  membershipBillingError: unbuilt(slideWithHeader),
  membershipBillingTimeout: unbuilt(slideWithHeader),
  membershipInvoices: unbuilt(slideWithHeader),
  membershipInvoice: unbuilt(slideWithHeader),
  membershipIneligibleScreen: unbuilt(slideWithHeader),
};
