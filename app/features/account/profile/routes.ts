import { getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import { profileCard, profileCardNamed } from '#/core/navigation/presets';
import { byFlag, closedToLinks, mainRoute } from '#/core/navigation/route';

export const profileRoutes = {
  profile: byFlag(getMyLumoraTabEnabled, {
    on: mainRoute(profileCardNamed('consumer.profileTab.settings'), () =>
      import('./screens/SettingsContainer').then(file => file.SettingsContainer),
    ),
    off: mainRoute(profileCardNamed('tabBar.profile'), () =>
      import('./withoutAccountTab/ProfileContainer').then(file => file.ProfileContainer),
    ),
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
  privacySettings: mainRoute(profileCard, () =>
    import('./preferences/PrivacySettingsScreen').then(file => file.PrivacySettingsScreen),
  ),
  communicationPreference: mainRoute(
    profileCardNamed('consumer.profileTab.communicationSettings'),
    () =>
      import('./preferences/CommunicationPreferenceContainer').then(
        file => file.CommunicationPreferenceContainer,
      ),
  ),
};
