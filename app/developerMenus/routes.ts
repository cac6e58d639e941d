import { profileCard } from '../navigation/presets';
import { developerOnly, unbuilt } from '../navigation/route';

export const developerMenusRoutes = {
  secretMenu: developerOnly(unbuilt({ headerShown: true, title: '' })),
  customGPSLocation: developerOnly(unbuilt({ headerShown: true, title: 'Set your GPS location' })),
  debugFeatureFlags: developerOnly(
    unbuilt(props => ({ ...profileCard(props), title: 'Set overrides' })),
  ),
  codepush: developerOnly(unbuilt(profileCard)),
};
