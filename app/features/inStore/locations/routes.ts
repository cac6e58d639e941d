import { fadeModal, fullCard, noGesture, sheet } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { slideUpTransition } from '#/core/navigation/transitions';

export const locationsRoutes = {
  storeLocationsModal: mainRoute(
    { ...slideUpTransition, ...noGesture, headerShown: false, cardStyle: fullCard },
    () => import('./list/StoreLocationsModal').then(file => file.StoreLocationsModal),
  ),
  locationSearchModal: mainRoute(fadeModal, () =>
    import('#/features/shopping/search/places/LocationSearchModal').then(
      file => file.LocationSearchModal,
    ),
  ),
  lumoraCardLocationScreen: closedToLinks(
    mainRoute(sheet, () =>
      import('./primer/LumoraCardLocationScreen').then(file => file.LumoraCardLocationScreen),
    ),
  ),
};
