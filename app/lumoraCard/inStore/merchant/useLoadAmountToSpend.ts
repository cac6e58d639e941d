import { useEffect } from 'react';

import { GET_CREDIT_LIMIT_REQUEST, getCreditLimit } from '../../../creditLimit/actions';
import { getIsCreditLimitFetched } from '../../../creditLimit/selectors';
import { getIsIdNotRequired, getIsIdVerified } from '../../../idCheck/selectors';
import { INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW } from '../../../preApprovals/actions';
import { useAskForSummary } from '../../../preApprovals/useAskForSummary';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { useIsLoading } from '../../../state/loading/useIsLoading';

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
