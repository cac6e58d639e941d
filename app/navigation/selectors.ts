/*
 * Reads the tabs to display from the navigation state.
 */
import type { RootState } from '../state/types';

export const getTabsToDisplay = (state: RootState) => state.navigation.tabsToDisplay;
