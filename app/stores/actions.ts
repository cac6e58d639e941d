/*
 * Defines the store action types, ties each to the fields it carries, and builds the tab-selection
 * action.
 */
import { analyticsTracker } from '../analytics/facade';
import { action, type NoFields } from '../state/actions';

export const PRELOAD_STORES = 'store/PRELOAD_STORES';
export const STORE_TAB_SELECTED = 'store/STORE_TAB_SELECTED';
export const STORE_STACK_DID_MOUNT = 'STORE_STACK_DID_MOUNT';

declare module '../state/actions' {
  interface ActionFields {
    [PRELOAD_STORES]: { data?: { onRegister?: boolean } };
    [STORE_TAB_SELECTED]: { tab: string };
    [STORE_STACK_DID_MOUNT]: NoFields;
  }
}

/**
 * The analytics event goes out when the action is built, not when it is dispatched, so building
 * one without dispatching it still counts a tab change.
 */
export const storeTabSelected = (tab: string) => {
  analyticsTracker.fbTrackEvent('tab_change_stores', { tab });
  return action(STORE_TAB_SELECTED, { tab });
};
