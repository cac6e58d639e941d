/*
 * Reads the refunds slice for the screens, the toast and the sagas. The yes-or-no selectors build
 * on the two list selectors, so each list's place in the state is written once.
 */
import type { RootState } from '#/core/state/types';
import type { LookUpStatus, OrphanedRefundItem } from './types';

export const getOrphanedRefunds = (state: RootState) => state.refunds.orphaned.refunds;
/**
 * May be another refund's candidates; check `getLookUpStatus` first.
 */
export const getOrphanedOrders = (state: RootState) => state.refunds.orphaned.orders;
export const getOrphanError = (state: RootState) => state.refunds.orphaned.error;
export const getOrphanHasFinalised = (state: RootState) => state.refunds.orphaned.finalised;

export const getShouldShowOrphanRefunds = (state: RootState) =>
  getOrphanedRefunds(state).length > 0;
export const getHasSingleRefund = (state: RootState) => getOrphanedRefunds(state).length === 1;
export const getHasOrders = (state: RootState) => getOrphanedOrders(state).length > 0;
export const getHasSingleOrder = (state: RootState) => getOrphanedOrders(state).length === 1;

/**
 * Any refund but the last one looked up gets 'loading': with `lookUp` at 9 and 'loaded', asking
 * for 7 gives 'loading'.
 */
export const getLookUpStatus = (
  { refunds: { lookUp } }: RootState,
  refundId: OrphanedRefundItem['id'],
): LookUpStatus => (lookUp?.refundId === refundId ? lookUp.status : 'loading');
