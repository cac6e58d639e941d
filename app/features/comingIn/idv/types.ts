import type { IDV_FAILURE_CODES } from './constants';

export type IDVFailureCode = (typeof IDV_FAILURE_CODES)[keyof typeof IDV_FAILURE_CODES];

/** What the verification is for. Anything but "MEMBERSHIP" counts as in-store. */
export type IDVContext = 'MEMBERSHIP' | 'IN-STORE';

/** Translated already. */
export interface IDVErrorMessage {
  title: string;
  /** HTML. */
  description: string;
  cta: string;
}
