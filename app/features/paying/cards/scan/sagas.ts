import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getCurrentPreApprovalSummary } from '#/features/inStore/preApprovals/selectors';
import { CARD_SCAN_FAILURE, type CARD_SCAN_REQUEST, CARD_SCAN_SUCCESS } from '../actions';
import type { ScanPurpose } from '../types';

const mask = (cardNumber: string) =>
  cardNumber.length < 10
    ? cardNumber
    : cardNumber.slice(0, 6) + '*'.repeat(cardNumber.length - 10) + cardNumber.slice(-4);

const getCheckpoint = (
  state: RootState,
  { isCardProvision, isCompleteCardAdd, isPayNow, traceId }: ScanPurpose,
) => {
  if (isCardProvision) return { checkpoint: 'CARD_PROVISION' };
  if (isCompleteCardAdd)
    return { checkpoint: isPayNow ? 'PAYNOW_MOBILE' : 'ADD_PAYMENT_MOBILE', traceId };
  const summary = getCurrentPreApprovalSummary(state);
  return {
    checkpoint: 'OTB_CONFIRM',
    traceId: summary?.cardSetup?.traceId,
    externalId: summary?.id,
  };
};

export function* doCardScanRequest({
  payload,
  ...purpose
}: Action<typeof CARD_SCAN_REQUEST>): Saga {
  const checkpoint = yield* select(getCheckpoint, purpose);
  const physicalCard = {
    maskedPan: mask(payload.number ?? ''),
    verified: payload.isCardValid === true,
  };
  yield* request({
    successType: CARD_SCAN_SUCCESS,
    failureType: CARD_SCAN_FAILURE,
    apiFunction: apiEndpoints.doCardScanCheckRequest,
    apiArgumentsArray: [{ ...checkpoint, physicalCard }],
  });
}
