import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { amplitudeClient } from '../../analytics/facade';
import { useAppSelector } from '../../state/hooks';
import { getCurrentTierName } from '../selectors';

/** Counts the browser's prompts to join, open or not. */
export const useJoinPromptEvent = (
  triggerContext: string,
  context?: string,
  currentScreen?: string,
) => {
  const tier = useAppSelector(getCurrentTierName);
  useFocusEffect(
    useCallback(() => {
      amplitudeClient.logEventWithProps('Loyalty V2 - Nuvra opt-in prompt - Viewed', {
        triggerContext,
        ...(context && { context, currentScreen }),
        tier,
      });
    }, [triggerContext, context, currentScreen, tier]),
  );
};
