import type { RefObject } from 'react';

import type { FormFillHandle } from '#/platform/pages/formFillView.types';
import type { useGhostCardAnalyticsLogger } from '../useGhostCardAnalyticsLogger';

export type ViewRef = RefObject<FormFillHandle | null>;

export type CardLogger = ReturnType<typeof useGhostCardAnalyticsLogger>;

/** Stands while the page is the one on which a card form was found. */
export interface PaymentFormMark {
  url: string;
}
