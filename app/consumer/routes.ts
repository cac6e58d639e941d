/*
 * Screen options for the deactivation, reactivation and flight routes, keyed by route name. Most
 * share a profile preset; the reactivation success screen has its own.
 */
import { closeButton } from '../navigation/closeButton';
import { NavigationService } from '../navigation/NavigationService';
import { type GetOptions, noGesture, profileCard, profileForm } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

/**
 * The order builds the way back: first the stack is emptied, then the profile opens, then its
 * details.
 */
const toProfileDetails = () => {
  NavigationService.popToTop();
  NavigationService.navigate('profile');
  NavigationService.navigate('updateProfile');
};

/**
 * Later keys win over the card preset.
 */
const reactivated: GetOptions = props => ({
  ...profileCard(props),
  ...noGesture,
  // With neither a back button nor the gesture, the close button is the header's one way out.
  headerLeft: () => null,
  headerRight: closeButton(toProfileDetails),
});

export const consumerRoutes = {
  deactivationFormContainer: unbuilt(profileCard),
  deactivationFormVerify: unbuilt(profileCard),
  deactivationContactUsContainer: unbuilt(profileCard),
  deactivationErrorUpcomingOrder: unbuilt(profileCard),
  deactivationErrorOutstandingBalance: unbuilt(profileCard),
  reactivationFormVerify: unbuilt(profileCard),
  reactivationSuccessContainer: unbuilt(reactivated),
  updateFrequentFlyer: unbuilt(profileForm),
  flightEligibilityCriteria: unbuilt(profileCard),
};
