import { serverNow } from '#/core/requests/serverClock';
import type { PreApprovalState, PreApprovalSummaryAnswer } from './types';

const SUMMARY_LIFE = 15 * 60_000;

/** Milliseconds by the server's clock: the phone's may be hours off. NaN for a record without an expiry. */
export const timeLeft = ({ expiresAt = '' }: { expiresAt?: string }) =>
  Date.parse(expiresAt) - serverNow();

/** The same summary again doesn't get a longer life. */
export const getExpiry = (
  summary: PreApprovalSummaryAnswer,
  held: PreApprovalState['preApprovalSummary'],
) => {
  if (summary.expiresAt) return summary.expiresAt;
  if (held?.id === summary.id && timeLeft(held) > 0) return held.expiresAt;
  return new Date(serverNow() + SUMMARY_LIFE).toISOString();
};
