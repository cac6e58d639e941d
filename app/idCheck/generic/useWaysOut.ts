/*
 * Supplies the handlers for closing a check and for continuing after it succeeded, and tells
 * whether to offer a skip link. Closing goes back or on to the shop by workflow, while success
 * leads back in either case.
 */
import { amplitudeClient } from '../../analytics/facade';
import { navigateToShop } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { finishIdCheckWorkflow } from '../actions';
import { useLeaveOnce } from '../page/useLeaveOnce';
import { getCurrentWorkflow } from '../selectors';
import type { IdCheckWorkflow } from '../types';

/** Under the others' check lies a screen that is of no use without it. */
const GOING_BACK: (IdCheckWorkflow | null)[] = ['POST_REGISTER', 'POST_LOGIN', 'PROFILE'];

export const useWaysOut = () => {
  const dispatch = useAppDispatch();
  const workflow = useAppSelector(getCurrentWorkflow);
  const once = useLeaveOnce();

  const goBackAndFinish = () => {
    NavigationService.goBack();
    dispatch(finishIdCheckWorkflow());
  };
  // PROFILE gets no skip link although closing it goes back. Without a workflow there is no link
  // either, and closing leads to the shop.
  return {
    showSkipLink: workflow !== null && workflow !== 'PROFILE',
    close: once(() => {
      // Logged inside the wrapper, so a press that it holds back is not counted.
      amplitudeClient.logEvent('ID check close - Clicked');
      if (GOING_BACK.includes(workflow)) {
        goBackAndFinish();
      } else {
        dispatch(finishIdCheckWorkflow());
        NavigationService.dispatch(navigateToShop());
      }
    }),
    continueAfterSuccess: once(() => {
      amplitudeClient.logEvent('ID check succeeded - Continue - Clicked');
      goBackAndFinish();
    }),
  };
};
