import type { EventProperties } from '#/core/analytics/facade';
import { useFocusEvent } from '#/core/analytics/useFocusEvent';
import { useAppSelector } from '#/core/state/hooks';
import { getCurrentTierName } from '../selectors';

/** Counts the prompts to join. */
export const useJoinPromptEvent = (properties: EventProperties) =>
  useFocusEvent('Loyalty V2 - Nuvra opt-in prompt - Viewed', {
    ...properties,
    tier: useAppSelector(getCurrentTierName),
  });
