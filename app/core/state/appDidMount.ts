import type { NoFields } from './actions';

/** The navigation tree stands: the background flows may start. */
export const APP_DID_MOUNT = 'APP_DID_MOUNT';

declare module './actions' {
  interface ActionFields {
    [APP_DID_MOUNT]: NoFields;
  }
}
