import { getIsIDVInStoreEnabled } from '../../featureFlags/selectors';
import { getUsInStoreIDStatus } from '../../idCheck/selectors';
import { CHECK_IDV_REQUEST } from '../../idv/actions';
import { postAuthNext } from '../../launch/actions';
import { useAnswerOnce } from '../../launch/useAnswerOnce';
import { navigateToLumoraCard } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppDispatch, useAppStore } from '../../state/hooks';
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
