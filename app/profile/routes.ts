import { getMyLumoraTabEnabled } from '../featureFlags/selectors';
import { legalPage, profileCard, profileCardNamed } from '../navigation/presets';
import { byFlag, mainRoute, unbuilt } from '../navigation/route';

const loadSettings = () =>
  import('./screens/SettingsContainer').then(file => file.SettingsContainer);

export const profileRoutes = {
  profile: byFlag(getMyLumoraTabEnabled, {
    on: mainRoute(profileCardNamed('consumer.profileTab.settings'), loadSettings),
    off: mainRoute(profileCardNamed('tabBar.profile'), loadSettings),
  }),
  updateProfile: unbuilt(profileCardNamed('consumer.profileTab.details')),
  updateEmailV2: unbuilt(profileCard),
  updateMobileV2: unbuilt(profileCard),
  updateVerificationStepV2: unbuilt(profileCard),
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
