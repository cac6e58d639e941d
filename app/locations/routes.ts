import { fadeModal, noGesture } from '../navigation/presets';
import { unbuilt } from '../navigation/route';
import { slideUpTransition } from '../navigation/transitions';

export const locationsRoutes = {
  storeLocationsModal: unbuilt({ ...slideUpTransition, ...noGesture }),
  locationSearchModal: unbuilt(fadeModal),
};
