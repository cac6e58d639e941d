import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { GET_CREDIT_LIMIT_REQUEST, getCreditLimit } from '#/features/account/creditLimit/actions';
import { getIsCreditLimitFetched } from '#/features/account/creditLimit/selectors';
import { getIsIdNotRequired, getIsIdVerified } from '#/features/comingIn/idCheck/selectors';
import { INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW } from '#/features/inStore/preApprovals/actions';
import { useAskForSummary } from '#/features/inStore/preApprovals/useAskForSummary';

/** Who comes from the shop or a link hasn't passed the card tab, which loads these amounts: they would read 0. */
export const useLoadAmountToSpend = (isCardAdded: boolean) => {
  const dispatch = useAppDispatch();
  const needsLimit = !useAppSelector(getIsCreditLimitFetched) && !isCardAdded;
  // Asking without it would start the identity check over the page.
  const isIdentified = useAppSelector(state => getIsIdVerified(state) || getIsIdNotRequired(state));

  useAskForSummary(isCardAdded && isIdentified);
  useEffect(() => {
    if (needsLimit) dispatch(getCreditLimit());
  }, [dispatch, needsLimit]);

  const request = isCardAdded ? INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW : GET_CREDIT_LIMIT_REQUEST;
  return { isLoading: useIsLoading(request) };
};
