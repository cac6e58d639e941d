import type { ComponentType } from 'react';

import type { RootState } from '#/core/state/types';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';

/** An order, or with `schedule` one of its instalments. */
export interface PanelRow {
  key: string;
  order?: OrderRecord;
  schedule?: PaymentScheduleRecord;
  isNextDue?: boolean;
}

/** What a chip shows. All chips share one virtual list, so they hand over their rows as data. */
export interface PanelContent {
  /** Memoised. */
  getRows: (state: RootState) => readonly PanelRow[];
  /** Above the rows. */
  Header?: ComponentType;
  /** Under the rows, or in their place. */
  Footer: ComponentType;
}

export const NO_ROWS: readonly PanelRow[] = [];
