/*
 * Provides the tutorial's two ways out. Both read the store when called, so they act on the state
 * of that moment and not of the last render.
 */
import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { loadLumoraCardTabDone, resetFromRegistration } from '../actions';
import { openCardSetUp } from '../openCardSetUp';
import { getFromRegistration, getIsLumoraCardAddedToWallet } from '../selectors';

export const useTutorialExits = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();

  const continueToLumoraCard = () => {
    const state = store.getState();
    // A card already in the wallet needs no set-up. Otherwise the set-up is told whether a sign-up
    // waits.
    if (getIsLumoraCardAddedToWallet(state)) {
      NavigationService.dispatch(navigateToLumoraCard());
    } else {
      openCardSetUp(state, { fromRegistration: getFromRegistration(state) });
    }
  };

  const skipTutorial = useAnswerOnce(() => {
    // A waiting sign-up is moved on and its mark cleared; without one, the card tab is released
    // and opened.
    if (getFromRegistration(store.getState())) {
      dispatch(postAuthNext());
      dispatch(resetFromRegistration());
    } else {
      dispatch(loadLumoraCardTabDone());
      NavigationService.dispatch(navigateToLumoraCard());
    }
  });

  return { continueToLumoraCard, skipTutorial };
};
