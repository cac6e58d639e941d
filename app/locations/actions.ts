/*
 * Adds the location permission action to the shared ActionFields map by declaration merging,
 * without fields of its own.
 */
import type { NoFields } from '../state/actions';

export const UPDATE_USER_LOCATION_PERMISSION_STATUS = 'UPDATE_USER_LOCATION_PERMISSION_STATUS';

declare module '../state/actions' {
  interface ActionFields {
    [UPDATE_USER_LOCATION_PERMISSION_STATUS]: NoFields;
  }
}
