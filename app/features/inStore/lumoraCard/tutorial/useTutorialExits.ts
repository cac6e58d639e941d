import { getIsIDVInStoreEnabled } from '#/core/featureFlags/selectors';
import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { getUsInStoreIDStatus } from '#/features/comingIn/idCheck/selectors';
import { CHECK_IDV_REQUEST } from '#/features/comingIn/idv/actions';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { loadLumoraCardTabDone, resetFromRegistration } from '../actions';
import { getFromRegistration, getIsLumoraCardAddedToWallet } from '../selectors';

export const useTutorialExits = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();

  const continueToLumoraCard = () => {
    const state = store.getState();
    if (getIsLumoraCardAddedToWallet(state)) {
      NavigationService.dispatch(navigateToLumoraCard());
    } else if (getIsIDVInStoreEnabled(state) && getUsInStoreIDStatus(state) === 'NOT_VERIFIED') {
      NavigationService.navigate('idvConfirmInfo', {
        isLoadingAction: CHECK_IDV_REQUEST,
        idvContext: 'IN-STORE',
      });
    } else {
      NavigationService.navigate('lumoraCardAddToWallet', {
        fromRegistration: getFromRegistration(state),
      });
    }
  };

  const skipTutorial = useAnswerOnce(() => {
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
