import { useEffect } from 'react';

import { setTabsToDisplayRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getActiveRoute } from '#/core/navigation/routeState';
import { getTabsToDisplay } from '#/core/navigation/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';

/** Badges and tooltips measure by the stored list. It tells of the main tree's tabs only. */
export const useStoredTabs = (tabs: string[]) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getTabsToDisplay);

  useEffect(() => {
    if (stored.length === tabs.length && stored.every((name, index) => name === tabs[index]))
      return;
    if (getActiveRoute(NavigationService.state(), 'Guest')?.name === 'Guest') return;
    dispatch(setTabsToDisplayRoutine.trigger({ tabs }));
  }, [dispatch, stored, tabs]);
};
