import type { EventProperties } from '../../analytics/facade';
import { useFocusEvent } from '../../analytics/useFocusEvent';
import { useAppSelector } from '../../state/hooks';
import { getCurrentTierName } from '../selectors';

/** Counts the prompts to join. */
export const useJoinPromptEvent = (properties: EventProperties) =>
  useFocusEvent('Loyalty V2 - Nuvra opt-in prompt - Viewed', {
    ...properties,
    tier: useAppSelector(getCurrentTierName),
  });
