/*
 * Maps the profile area's route names to their presentation and to the screen each one loads.
 * Screens come in through dynamic imports, so their modules are not pulled in with this table.
 * Each loader picks a named export from its module, so a renamed screen has to be renamed here as
 * well.
 */
import { getMyLumoraTabEnabled } from '../featureFlags/selectors';
import { legalPage, profileCard, profileCardNamed } from '../navigation/presets';
import { byFlag, closedToLinks, mainRoute, unbuilt } from '../navigation/route';

/**
 * Shared by both variants of the profile route: the flag changes the card's title, not the screen.
 */
const loadSettings = () =>
  import('./screens/SettingsContainer').then(file => file.SettingsContainer);

/**
 * The keys are the names passed to NavigationService.navigate, as with 'updateProfile' and
 * 'loginSettings' in the settings rows. Entries made with unbuilt have a presentation but no
 * loader.
 */
export const profileRoutes = {
  profile: byFlag(getMyLumoraTabEnabled, {
    on: mainRoute(profileCardNamed('consumer.profileTab.settings'), loadSettings),
    off: mainRoute(profileCardNamed('tabBar.profile'), loadSettings),
  }),
  updateProfile: mainRoute(profileCardNamed('consumer.profileTab.details'), () =>
    import('./details/UpdateProfile').then(file => file.UpdateProfile),
  ),
  updateEmailV2: mainRoute(profileCard, () =>
    import('./details/UpdateEmailContainer').then(file => file.UpdateEmailContainer),
  ),
  updateMobileV2: mainRoute(profileCard, () =>
    import('./details/UpdateMobileContainer').then(file => file.UpdateMobileContainer),
  ),
  updateVerificationStepV2: closedToLinks(
    mainRoute(profileCard, () =>
      import('./details/VerificationStepContainer').then(file => file.VerificationStepContainer),
    ),
  ),
  loginSettings: mainRoute(profileCardNamed('consumer.profileTab.loginSettings'), () =>
    import('./screens/LoginSettingsContainer').then(file => file.LoginSettingsContainer),
  ),
  manageLogin: mainRoute(profileCard, () =>
    import('./screens/SessionsContainer').then(file => file.SessionsContainer),
  ),
  privacySettings: unbuilt(profileCard),
  communicationPreference: unbuilt(profileCardNamed('consumer.profileTab.communicationSettings')),
  cookiesPolicy: unbuilt(legalPage),
};
