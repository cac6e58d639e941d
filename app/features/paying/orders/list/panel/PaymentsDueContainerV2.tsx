import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getOrdersState } from '../../selectors';
import { LoadingList } from '../rows/LoadingList';
import { getPaymentDueRows } from '../selectors';
import { NoOrders } from './NoOrders';
import { NO_ROWS, type PanelContent } from './types';

/** The orders themselves may come first: without their instalments, there would seem to be none. */
const getIsFirstLoad = (state: RootState) => !getOrdersState(state).hasDoneFirstOwingFetch;

const Footer = () => {
  const isFirstLoad = useAppSelector(getIsFirstLoad);
  const isEmpty = useAppSelector(getPaymentDueRows).length === 0;
  if (isFirstLoad) return <LoadingList list="paymentsDue" />;
  return isEmpty ? <NoOrders I18nId="orders.ordersManagement.noActiveOrders" /> : null;
};

/** Every instalment that is still owed, earliest first. */
export const PaymentsDueContainerV2: PanelContent = {
  getRows: state => (getIsFirstLoad(state) ? NO_ROWS : getPaymentDueRows(state)),
  Footer,
};
