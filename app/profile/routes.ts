import { lazyScreen } from '../navigation/lazyScreen';

export const profileScreens = {
  // Consumers without the account tab will have a profile tab of their own here.
  profile: lazyScreen(() =>
    import('./screens/SettingsContainer').then(file => file.SettingsContainer),
  ),
  loginSettings: lazyScreen(() =>
    import('./screens/LoginSettingsContainer').then(file => file.LoginSettingsContainer),
  ),
  manageLogin: lazyScreen(() =>
    import('./screens/SessionsContainer').then(file => file.SessionsContainer),
  ),
};
