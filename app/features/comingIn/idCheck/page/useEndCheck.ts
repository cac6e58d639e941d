import { navigateToShop } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { finishIdCheckWorkflow } from '../actions';
import { getCurrentWorkflow } from '../selectors';
import type { IdCheckWorkflow } from '../types';

/** Under the others' check lies a screen that is of no use without it. */
const GOING_BACK: (IdCheckWorkflow | null)[] = ['POST_REGISTER', 'POST_LOGIN', 'PROFILE'];

/** Leaves the check's screen and ends its workflow. */
export const useEndCheck = () => {
  const dispatch = useAppDispatch();
  const endsInShop = !GOING_BACK.includes(useAppSelector(getCurrentWorkflow));

  const finishWorkflowAndGoBack = () => {
    NavigationService.goBack();
    dispatch(finishIdCheckWorkflow());
  };
  const finishWorkflowAndGoToStores = () => {
    dispatch(finishIdCheckWorkflow());
    NavigationService.dispatch(navigateToShop());
  };
  return {
    endsInShop,
    finishWorkflowAndGoBack,
    giveUp: endsInShop ? finishWorkflowAndGoToStores : finishWorkflowAndGoBack,
  };
};
