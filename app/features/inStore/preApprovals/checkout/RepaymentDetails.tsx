import { LMPaymentDateListHorizontal } from '#/core/sharedComponents/instalments/LMPaymentDateListHorizontal';
import { useAppSelector } from '#/core/state/hooks';
import { listPaymentDates } from '#/features/account/creditLimit/listPaymentDates';
import { getContractOnShow } from './getContractOnShow';

/** Keep the row's height while the first summary loads. */
const BLANKS = ['', '', '', ''];

export const RepaymentDetails = ({ loading }: { loading: boolean }) => {
  const dates = listPaymentDates(useAppSelector(getContractOnShow));
  return (
    <LMPaymentDateListHorizontal
      paymentDates={loading && dates.length === 0 ? BLANKS : dates}
      loading={loading}
    />
  );
};
