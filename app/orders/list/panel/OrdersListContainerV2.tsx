import { useAppSelector } from '../../../state/hooks';
import { useActiveOrders } from '../../hooks';
import { getHasDoneFirstFetch, getIsFetching } from '../../selectors';
import { LoadingList } from '../rows/LoadingList';
import { SectionHeader } from '../rows/SectionHeader';
import { getActiveOrderRows } from '../selectors';
import { NoOrders } from './NoOrders';
import { PageIndicator } from './PageIndicator';
import type { PanelContent } from './types';

const Header = () => {
  const data = useAppSelector(getActiveOrderRows);
  const isFirstLoad = useAppSelector(state => getIsFetching(state) && !getHasDoneFirstFetch(state));
  return (
    <>
      <SectionHeader section={{ title: 'orders.ordersManagement.activeOrders', data }} />
      {isFirstLoad && data.length > 0 ? <LoadingList list="activeOrders" /> : null}
    </>
  );
};

const Footer = () => {
  const isFetching = useAppSelector(getIsFetching);
  const hasDoneFirstFetch = useAppSelector(getHasDoneFirstFetch);
  const hasRows = useAppSelector(getActiveOrderRows).length > 0;
  const isEmpty = useActiveOrders().length === 0;
  if (isEmpty && !isFetching) return <NoOrders I18nId="orders.ordersManagement.noActiveOrders" />;
  return hasRows && hasDoneFirstFetch ? <PageIndicator /> : null;
};

/** The orders that something is still owed on, newest first. */
export const OrdersListContainerV2: PanelContent = { getRows: getActiveOrderRows, Header, Footer };
