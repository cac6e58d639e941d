/*
 * Reads the location permission from the store. The slice is optional, and until it exists both
 * permissions count as refused.
 */
import type { RootState } from '../state/types';

/** When the app may know where the consumer is. */
export interface LocationPermissionStatus {
  foreground: boolean;
  background: boolean;
}

interface LocationsSlice {
  locations?: { permissionStatus: LocationPermissionStatus };
}

/**
 * One shared object, so that the selector returns the same reference each time and causes no
 * needless renders.
 */
const NOT_ALLOWED: LocationPermissionStatus = { foreground: false, background: false };

export const getLocationPermissionAllowed = (state: RootState & LocationsSlice) =>
  state.locations?.permissionStatus ?? NOT_ALLOWED;
