import { amplitudeClient } from '#/core/analytics/facade';
import { useAppSelector } from '#/core/state/hooks';
import { useEndCheck } from '../page/useEndCheck';
import { useLeaveOnce } from '../page/useLeaveOnce';
import { getCurrentWorkflow } from '../selectors';

export const useWaysOut = () => {
  const workflow = useAppSelector(getCurrentWorkflow);
  const once = useLeaveOnce();
  const { finishWorkflowAndGoBack, giveUp } = useEndCheck();
  return {
    showSkipLink: workflow !== null && workflow !== 'PROFILE',
    close: once(() => {
      amplitudeClient.logEvent('ID check close - Clicked');
      giveUp();
    }),
    continueAfterSuccess: once(() => {
      amplitudeClient.logEvent('ID check succeeded - Continue - Clicked');
      finishWorkflowAndGoBack();
    }),
  };
};
