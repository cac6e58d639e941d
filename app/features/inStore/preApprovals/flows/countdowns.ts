import type { Action, AppAction } from '#/core/state/actions';
import { delay, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  clearPreApproval,
  clearPreApprovalSummary,
  type COUNTDOWN_PRE_APPROVAL_EXPIRY,
  type COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY,
  countdownPreApprovalExpiry,
} from '../actions';
import { timeLeft } from '../expiry';
import { getCurrentPreApproval } from '../selectors';

/** A longer timer fires at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

function* putAtExpiry(record: { expiresAt?: string }, clear: AppAction): Saga {
  const left = timeLeft(record);
  if (!(left > 0)) return;
  yield* delay(Math.min(left, LONGEST_TIMER));
  yield* put(clear);
}

export const doPreApprovalExpiry = ({
  preApproval,
}: Action<typeof COUNTDOWN_PRE_APPROVAL_EXPIRY>) => putAtExpiry(preApproval, clearPreApproval());

export const doPreApprovalSummaryExpiry = ({
  preApprovalSummary,
}: Action<typeof COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY>) =>
  putAtExpiry(preApprovalSummary, clearPreApprovalSummary());

/** The clock of Android's timers stands still while the phone sleeps. */
export function* doCountDownAnew(): Saga {
  const preApproval = yield* select(getCurrentPreApproval);
  if (!preApproval) return;
  const isOver = timeLeft(preApproval) <= 0;
  yield* put(isOver ? clearPreApproval() : countdownPreApprovalExpiry(preApproval));
}
