import { useAppSelector } from '#/core/state/hooks';
import { getHasDoneFirstFetch } from '../../selectors';
import { LoadingList } from '../rows/LoadingList';
import { getPaidOrderRows } from '../selectors';
import { NoOrders } from './NoOrders';
import { PageIndicator } from './PageIndicator';
import { NO_ROWS, type PanelContent } from './types';

const Footer = () => {
  const hasDoneFirstFetch = useAppSelector(getHasDoneFirstFetch);
  const isEmpty = useAppSelector(getPaidOrderRows).length === 0;
  if (!hasDoneFirstFetch) return <LoadingList list="paidOrders" />;
  return (
    <>
      {isEmpty ? <NoOrders I18nId="orders.ordersManagement.noCompletedOrders" /> : null}
      <PageIndicator />
    </>
  );
};

/** The orders that are paid off, newest first. */
export const PaidOrdersListContainer: PanelContent = {
  getRows: state => (getHasDoneFirstFetch(state) ? getPaidOrderRows(state) : NO_ROWS),
  Footer,
};
