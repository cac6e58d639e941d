import type { AppAction } from '#/core/state/actions';
import { setTabsToDisplayRoutine } from './actions';

interface NavigationSlice {
  /** Route names of the bottom tabs on show, in their order. */
  tabsToDisplay: string[];
}

const initialState: NavigationSlice = { tabsToDisplay: [] };

export const navigation = (
  state: NavigationSlice | undefined = initialState,
  action: AppAction,
): NavigationSlice =>
  action.type === setTabsToDisplayRoutine.TRIGGER
    ? { ...state, tabsToDisplay: action.payload.tabs }
    : state;
