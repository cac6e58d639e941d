import {
  cardWithHeader,
  type GetOptions,
  profileCard,
  untitledCard,
} from '#/core/navigation/presets';
import { developerOnly, mainRoute } from '#/core/navigation/route';

const titled =
  (title: string): GetOptions =>
  props => ({ ...cardWithHeader(props), title, headerTitleAlign: 'center' });

export const developerMenusRoutes = {
  secretMenu: developerOnly(
    mainRoute(untitledCard, () =>
      import('./secretMenu/SecretMenuScreen').then(file => file.SecretMenuScreen),
    ),
  ),
  customGPSLocation: developerOnly(
    mainRoute(titled('Set your GPS location'), () =>
      import('./location/CustomGPSLocationScreen').then(file => file.CustomGPSLocationScreen),
    ),
  ),
  debugFeatureFlags: developerOnly(
    mainRoute(titled('Set overrides'), () =>
      import('./flags/DebugFeatureFlagsContainer').then(file => file.DebugFeatureFlagsContainer),
    ),
  ),
  codepush: developerOnly(
    mainRoute(profileCard, () => import('./builds/CodepushList').then(file => file.CodepushList)),
  ),
};
