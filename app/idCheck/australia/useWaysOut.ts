/*
 * Gives a check its handlers for going on, skipping at once and skipping after a question. Going
 * on leads back; skipping leads to the shop or back, depending on the workflow that is current at
 * render. The leaving handlers are wrapped by the same useLeaveOnce.
 */
import { Keyboard } from 'react-native';

import { navigateToShop } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { finishIdCheckWorkflow } from '../actions';
import { useLeaveOnce } from '../page/useLeaveOnce';
import { getCurrentWorkflow } from '../selectors';
import type { IdCheckWorkflow } from '../types';

/** What these came from can't be used without the check. */
const ENDING_IN_SHOP: (IdCheckWorkflow | null)[] = [
  'FAILED_PREAPPROVAL',
  'PRE_BARCODE_CREATION',
  'PRE_ADD_CARD_TO_WALLET',
  null,
];

/** Each way out ends the workflow. */
export const useWaysOut = () => {
  const dispatch = useAppDispatch();
  const once = useLeaveOnce();
  // Null is in the list, so skipping without a current workflow leads to the shop.
  const endsInShop = ENDING_IN_SHOP.includes(useAppSelector(getCurrentWorkflow));

  const finishWorkflowAndGoToStores = () => {
    dispatch(finishIdCheckWorkflow());
    NavigationService.dispatch(navigateToShop());
  };
  const finishWorkflowAndGoBack = () => {
    NavigationService.goBack();
    dispatch(finishIdCheckWorkflow());
  };
  // The question lies on top of the check, so it takes two steps back: one for the sheet, one for
  // the page.
  const closeSheetAndFinishWorkflowAndGoBack = () => {
    NavigationService.goBack();
    finishWorkflowAndGoBack();
  };

  return {
    goOn: once(finishWorkflowAndGoBack),
    skip: once(endsInShop ? finishWorkflowAndGoToStores : finishWorkflowAndGoBack),
    // Opening the sheet is left unwrapped, as it does not leave the check.
    askToSkip: () => {
      Keyboard.dismiss();
      NavigationService.navigate('idCheckSkipBottomSheet', {
        onSkip: once(
          endsInShop ? finishWorkflowAndGoToStores : closeSheetAndFinishWorkflowAndGoBack,
        ),
      });
    },
  };
};
