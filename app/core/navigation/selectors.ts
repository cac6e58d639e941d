import type { RootState } from '#/core/state/types';

export const getTabsToDisplay = (state: RootState) => state.navigation.tabsToDisplay;
