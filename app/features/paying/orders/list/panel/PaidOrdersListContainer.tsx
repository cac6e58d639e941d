import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { OrderState } from '../../orderEnums';
import { getHasDoneFirstFetch, getHasOrders, getIsListed } from '../../selectors';
import { LoadingList } from '../rows/LoadingList';
import { getPaidOrderRows } from '../selectors';
import { NoOrders } from './NoOrders';
import { PageIndicator } from './PageIndicator';
import { NO_ROWS, type PanelContent } from './types';

const getIsFirstLoad = (state: RootState) =>
  !getHasDoneFirstFetch(state) ||
  (getHasOrders(state) &&
    getPaidOrderRows(state).length === 0 &&
    !getIsListed(state, OrderState.COMPLETED));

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
