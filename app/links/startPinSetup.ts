import { togglePinCode } from '../auth/actions';
import { getStore } from '../state/storeHolder';

/** The set-up screen doesn't close by itself: the flow of the settings' switch leads in and out of it. */
export const startPinSetup = () => {
  getStore().dispatch(togglePinCode(true));
};
