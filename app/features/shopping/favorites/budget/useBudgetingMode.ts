import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { GO_BACK } from '#/core/navigation/actions';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { updateShowFavoritesInBudgetingMode } from '../actions';
import { getIsFavoritesInBudgetingMode } from '../selectors';

/** The mode hides the tab bar, so it ends with whatever takes its screen away. A sheet over the tabs leaves it on. */
export const useBudgetingMode = () => {
  const store = useAppStore();
  const navigation = useNavigation();
  const isOn = useAppSelector(getIsFavoritesInBudgetingMode);
  const setIsOn = useCallback(
    (next: boolean) => void store.dispatch(updateShowFavoritesInBudgetingMode(next)),
    [store],
  );

  useEffect(() => {
    if (!isOn) return undefined;
    const stops = [navigation, navigation.getParent()].map(stackOrTabs => {
      const shownKey = () => {
        const state = stackOrTabs?.getState();
        return state?.routes[state.index].key;
      };
      const ownKey = shownKey();
      return stackOrTabs?.addListener('state', () => shownKey() !== ownKey && setIsOn(false));
    });
    return () => stops.forEach(stop => stop?.());
  }, [isOn, navigation, setIsOn]);
  useBackButton(() => setIsOn(false), isOn);

  useEffect(() => {
    const leave = () => {
      if (!getIsFavoritesInBudgetingMode(store.getState())) return;
      setIsOn(false);
      store.dispatch({ type: GO_BACK });
    };
    const stop = navigation.addListener('beforeRemove', leave);
    return () => {
      stop();
      leave();
    };
  }, [navigation, store, setIsOn]);

  return [isOn, setIsOn] as const;
};
