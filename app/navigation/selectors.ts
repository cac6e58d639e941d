import type { RootState } from '../shell/types';

export const getTabsToDisplay = (state: RootState) => state.navigation.tabsToDisplay;
