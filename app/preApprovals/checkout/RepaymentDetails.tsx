import { LMPaymentDateListHorizontal } from '../../sharedComponents/instalments/LMPaymentDateListHorizontal';
import { useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { getCurrentPreApproval, getCurrentPreApprovalSummary } from '../selectors';

/** Keep the row's height while the first summary loads. */
const BLANKS = ['', '', '', ''];

const getPaymentDates = (state: RootState) =>
  getCurrentPreApproval(state)?.repaymentContract?.paymentDates ??
  getCurrentPreApprovalSummary(state)?.repaymentContract?.paymentDates;

/** The dates may come as a keyed record too. */
const toList = (dates: object = []) =>
  Object.values(dates).filter(date => typeof date === 'string');

export const RepaymentDetails = ({ loading }: { loading: boolean }) => {
  const dates = toList(useAppSelector(getPaymentDates) ?? undefined);
  return (
    <LMPaymentDateListHorizontal
      paymentDates={loading && dates.length === 0 ? BLANKS : dates}
      loading={loading}
    />
  );
};
