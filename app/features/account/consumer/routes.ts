import { closeButton } from '#/core/navigation/closeButton';
import { type GetOptions, noGesture, profileCard, profileForm } from '#/core/navigation/presets';
import { mainRoute } from '#/core/navigation/route';
import { toProfileDetails } from './deactivation/toProfileDetails';

const reactivated: GetOptions = props => ({
  ...profileCard(props),
  ...noGesture,
  headerLeft: () => null,
  headerRight: closeButton(toProfileDetails),
});

export const consumerRoutes = {
  deactivationFormContainer: mainRoute(profileCard, () =>
    import('./deactivation/DeactivationFormContainer').then(file => file.DeactivationFormContainer),
  ),
  deactivationFormVerify: mainRoute(profileCard, () =>
    import('./deactivation/DeactivationFormVerify').then(file => file.DeactivationFormVerify),
  ),
  deactivationContactUsContainer: mainRoute(profileCard, () =>
    import('./deactivation/DeactivationContactUsContainer').then(
      file => file.DeactivationContactUsContainer,
    ),
  ),
  deactivationErrorUpcomingOrder: mainRoute(profileCard, () =>
    import('./deactivation/refusals').then(file => file.DeactivationErrorUpcomingOrder),
  ),
  deactivationErrorOutstandingBalance: mainRoute(profileCard, () =>
    import('./deactivation/refusals').then(file => file.DeactivationErrorOutstandingBalance),
  ),
  reactivationFormVerify: mainRoute(profileCard, () =>
    import('./deactivation/ReactivationFormVerify').then(file => file.ReactivationFormVerify),
  ),
  reactivationSuccessContainer: mainRoute(reactivated, () =>
    import('./deactivation/ReactivationSuccessContainer').then(
      file => file.ReactivationSuccessContainer,
    ),
  ),
  updateFrequentFlyer: mainRoute(profileForm, () =>
    import('./flyer/UpdateFrequentFlyerContainer').then(file => file.UpdateFrequentFlyerContainer),
  ),
  flightEligibilityCriteria: mainRoute(profileCard, () =>
    import('./flyer/FlightEligibilityCriteria').then(file => file.FlightEligibilityCriteria),
  ),
};
