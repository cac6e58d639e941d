import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getHasDoneFirstFetch, getIsFetching } from '../../selectors';
import { LoadingList } from '../rows/LoadingList';
import { getPaidOrderRows } from '../selectors';
import { NoOrders } from './NoOrders';
import { PageIndicator } from './PageIndicator';
import { NO_ROWS, type PanelContent } from './types';

const getIsFirstLoad = (state: RootState) => getIsFetching(state) && !getHasDoneFirstFetch(state);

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
