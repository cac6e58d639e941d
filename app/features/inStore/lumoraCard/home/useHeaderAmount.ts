import { useEffect } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { GET_CREDIT_LIMIT_REQUEST, getCreditLimit } from '#/features/account/creditLimit/actions';
import {
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
} from '#/features/inStore/preApprovals/actions';
import { useAskForSummary } from '#/features/inStore/preApprovals/useAskForSummary';
import { shouldHideInStoreSoftNotification } from '../actions';

const SUMMARY_FLOWS = [
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
  INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
];

/** Loads what the header shows: the pre-approval's amount with a card, the credit limit without. */
export const useHeaderAmount = (isCardAdded: boolean) => {
  const dispatch = useAppDispatch();
  const isSummaryRunning = useIsLoading(SUMMARY_FLOWS, true);
  useAskForSummary(isCardAdded && !isSummaryRunning);

  useEffect(() => {
    dispatch(isCardAdded ? shouldHideInStoreSoftNotification() : getCreditLimit());
  }, [dispatch, isCardAdded]);

  return {
    isSummaryLoading: useIsLoading(SUMMARY_FLOWS),
    isLimitLoading: useIsLoading(GET_CREDIT_LIMIT_REQUEST),
  };
};
