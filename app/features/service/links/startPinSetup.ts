import { getStore } from '#/core/state/storeHolder';
import { PIN_CODE_TOGGLED } from '#/features/comingIn/auth/actions';

/** The set-up screen doesn't close by itself: the flow of the settings' switch leads in and out of it. */
export const startPinSetup = () => {
  getStore().dispatch({ type: PIN_CODE_TOGGLED, enabled: true, offersCancel: true });
};
