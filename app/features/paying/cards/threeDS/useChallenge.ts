import { useRef, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useOnLeave } from '#/core/navigation/useOnLeave';
import { action, type AppAction } from '#/core/state/actions';
import { useAppStore } from '#/core/state/hooks';
import { THREEDS_USER_CANCEL } from '../actions';
import { get3DSChallengeState, get3DSOriginPath } from '../selectors';
import type { ThreeDSCompletion } from '../types';
import { isReturnUrl } from './isReturnUrl';

/** Ends the challenge on show once: as completed, or as cancelled. */
export const useChallenge = (
  navigation: ScreenProps['navigation'],
  completion: ThreeDSCompletion,
) => {
  const store = useAppStore();
  const [isVerifying, setIsVerifying] = useState(false);
  // A chain of redirects is told faster than the screen is drawn.
  const isCompleted = useRef(false);
  const isOpen = () => !isCompleted.current && get3DSChallengeState(store.getState()) !== null;

  const cancel = () => {
    if (!isOpen()) return;
    store.dispatch(action(THREEDS_USER_CANCEL));
    amplitudeClient.logEvent('Viewed 3DS verification Cancelled');
  };
  useOnLeave(navigation, cancel);

  // There is nothing left to cancel: the flow closes the screen.
  useBackButton(undefined, isVerifying);

  const inspectLoad = ({ url }: { url: string }) => {
    if (isReturnUrl(url) && isOpen()) {
      isCompleted.current = true;
      setIsVerifying(true);
      const origin = get3DSOriginPath(store.getState());
      // Each origin gets back the `originalAction` that it opened the screen with.
      store.dispatch({ ...completion, type: `${origin}_USER_COMPLETE_3DS` } as AppAction);
    }
    return true;
  };

  return { isVerifying, cancel, inspectLoad };
};
