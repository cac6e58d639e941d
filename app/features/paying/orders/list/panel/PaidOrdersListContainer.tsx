import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getHasDoneFirstFetch, getHasOrders, getOrdersState } from '../../selectors';
import { LoadingList } from '../rows/LoadingList';
import { getPaidOrderRows } from '../selectors';
import { NoOrders } from './NoOrders';
import { PageIndicator } from './PageIndicator';
import { NO_ROWS, type PanelContent } from './types';

/** The first page of all orders may hold none that is paid off: only this list's own tells that there is none. */
const getIsFirstLoad = (state: RootState) =>
  !getHasDoneFirstFetch(state) ||
  (getHasOrders(state) &&
    getPaidOrderRows(state).length === 0 &&
    getOrdersState(state).lowestListedIds.COMPLETED === undefined);

const Footer = () => {
  const isFirstLoad = useAppSelector(getIsFirstLoad);
  const isEmpty = useAppSelector(getPaidOrderRows).length === 0;
  if (isFirstLoad) return <LoadingList list="paidOrders" />;
  return (
    <>
      {isEmpty ? <NoOrders I18nId="orders.ordersManagement.noCompletedOrders" /> : null}
      <PageIndicator />
    </>
  );
};

/** The orders that are paid off, newest first. */
export const PaidOrdersListContainer: PanelContent = {
  getRows: state => (getIsFirstLoad(state) ? NO_ROWS : getPaidOrderRows(state)),
  Footer,
};
