/*
 * Defines the location screens with their presentation and a dynamic import that loads each one's
 * code on demand. The card's location screen is also wrapped in closedToLinks, because links are
 * open to anyone; removing that wrapper changes who can reach it.
 */
import { fadeModal, fullCard, noGesture, sheet } from '../navigation/presets';
import { closedToLinks, mainRoute } from '../navigation/route';
import { slideUpTransition } from '../navigation/transitions';

export const locationsRoutes = {
  storeLocationsModal: mainRoute(
    { ...slideUpTransition, ...noGesture, headerShown: false, cardStyle: fullCard },
    () => import('./list/StoreLocationsModal').then(file => file.StoreLocationsModal),
  ),
  locationSearchModal: mainRoute(fadeModal, () =>
    import('./search/LocationSearchModal').then(file => file.LocationSearchModal),
  ),
  lumoraCardLocationScreen: closedToLinks(
    mainRoute(sheet, () =>
      import('./primer/LumoraCardLocationScreen').then(file => file.LumoraCardLocationScreen),
    ),
  ),
};
