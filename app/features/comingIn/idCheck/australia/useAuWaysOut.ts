import { Keyboard } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useEndCheck } from '../page/useEndCheck';
import { useLeaveOnce } from '../page/useLeaveOnce';

/** Each way out ends the workflow. */
export const useAuWaysOut = () => {
  const once = useLeaveOnce();
  const { endsInShop, finishWorkflowAndGoBack, giveUp } = useEndCheck();

  const closeSheetAndFinishWorkflowAndGoBack = () => {
    NavigationService.goBack();
    finishWorkflowAndGoBack();
  };
  // The reset to the shop takes the sheet with it.
  const onSkip = once(endsInShop ? giveUp : closeSheetAndFinishWorkflowAndGoBack);
  return {
    goOn: once(finishWorkflowAndGoBack),
    skip: once(giveUp),
    askToSkip: () => {
      Keyboard.dismiss();
      NavigationService.navigate('idCheckSkipBottomSheet', { onSkip });
    },
  };
};
