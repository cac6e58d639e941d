import type { days } from './constants';

export type PayDay = (typeof days)[keyof typeof days];

export interface AlignPayDayRecord {
  isEligible: boolean;
  preferredPaymentDay?: PayDay | null;
}

export interface AlignPayDayState {
  /** `data` is null after an answer without content. */
  get: { data: AlignPayDayRecord | null; error: unknown };
  set: { error: unknown };
  loading: boolean;
  /** The pass through the screens began at a marketing message. */
  isEntryPointIterable: boolean;
}
