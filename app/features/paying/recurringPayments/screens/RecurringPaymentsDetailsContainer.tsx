/*
 * Loads one agreement on opening and shows its details, a loader or an error with a retry. The
 * retry dispatches the same request as the opening, which replaces the entry and so clears the
 * error.
 */
import { useLayoutEffect } from 'react';

import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getBillingAgreementById } from '../actions';
import { AgreementDetails } from '../components/AgreementDetails';
import { AgreementError } from '../components/AgreementError';
import { getBillingAgreementByIdData, getIsPosting } from '../selectors';
import type { BillingAgreementId } from '../types';

interface Props {
  billingAgreementId: BillingAgreementId;
}

export const RecurringPaymentsDetailsContainer = ({ billingAgreementId }: Props) => {
  const dispatch = useAppDispatch();
  const entry = useAppSelector(getBillingAgreementByIdData(billingAgreementId));
  const isPosting = useAppSelector(getIsPosting(billingAgreementId));

  // Before the first paint: the entry still holds what the last visit left.
  useLayoutEffect(() => {
    dispatch(getBillingAgreementById(billingAgreementId));
  }, [dispatch, billingAgreementId]);

  // Before the first request there is no entry. Counting that as fetching shows the loader rather
  // than an error about nothing.
  const { isFetching = false, details, errorKey, errorMessage } = entry ?? { isFetching: true };
  // A post hides the details behind the loader, but never an error that is already there. An error
  // wins over loaded details, as after a failed cancellation.
  return (
    <LMLoadingContainer scroll isLoading={isFetching || (isPosting && !errorKey)} style={s.pa0}>
      {details && !errorKey ? (
        <AgreementDetails agreementId={billingAgreementId} details={details} />
      ) : (
        <AgreementError
          errorKey={errorKey}
          errorMessage={errorMessage}
          onRetry={() => dispatch(getBillingAgreementById(billingAgreementId))}
        />
      )}
    </LMLoadingContainer>
  );
};
