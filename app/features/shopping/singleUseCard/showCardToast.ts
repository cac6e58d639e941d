import { showToast } from '#/core/sharedComponents/toast/actions';
import type { ToastInput } from '#/core/sharedComponents/toast/types';
import { getStore } from '#/core/state/storeHolder';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';

/** Tells how a change of the card went, unless its owner has signed out meanwhile. */
export const showCardToast = (toast: ToastInput) => {
  const store = getStore();
  if (getIsAuthenticated(store.getState())) store.dispatch(showToast(toast));
};
