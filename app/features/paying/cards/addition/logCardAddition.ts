import { amplitudeClient } from '#/core/analytics/facade';
import type { CardParams } from '../types';

/** `context` is the route from which the card was added. */
export const logCardAddition = (
  event: 'Added Payment Method' | 'Added Payment Method Failed',
  { usedOCR }: CardParams,
  context?: string | null,
) => amplitudeClient.logEventWithProps(event, { method: usedOCR ? 'scan' : 'manual', context });
