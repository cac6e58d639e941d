import { analyticsTracker } from '../analytics/facade';

export const STORE_TAB_SELECTED = 'store/STORE_TAB_SELECTED';
export const STORE_STACK_DID_MOUNT = 'STORE_STACK_DID_MOUNT';

export const storeTabSelected = (tab: string) => {
  analyticsTracker.fbTrackEvent('tab_change_stores', { tab });
  return { type: STORE_TAB_SELECTED, tab };
};
