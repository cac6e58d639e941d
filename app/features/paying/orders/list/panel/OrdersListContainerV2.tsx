import { View } from 'react-native';

import { getIsRecurringPaymentsEnabled } from '#/core/featureFlags/selectors';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { PurchaseAgreementsSection } from '#/features/paying/purchaseAgreement/list/PurchaseAgreementsSection';
import { getPurchaseAgreementItemsList } from '#/features/paying/purchaseAgreement/selectors';
import { SubscriptionsCard } from '#/features/paying/recurringPayments/components/SubscriptionsCard';
import { getBillingAgreements } from '#/features/paying/recurringPayments/selectors';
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
  const hasDoneFirstFetch = useAppSelector(getHasDoneFirstFetch);
  return (
    <>
      <SectionHeader section={{ title: 'orders.ordersManagement.activeOrders', data }} />
      {hasDoneFirstFetch ? null : <LoadingList list="activeOrders" />}
    </>
  );
};

const Divider = () => (
  <View style={s.ma3}>
    <LineSeparator />
  </View>
);

const Footer = () => {
  const isFetching = useAppSelector(getIsFetching);
  const hasDoneFirstFetch = useAppSelector(getHasDoneFirstFetch);
  const hasRows = useAppSelector(getActiveOrderRows).length > 0;
  const hasPreOrders = useAppSelector(getPurchaseAgreementItemsList).length > 0;
  const hasAgreements = useAppSelector(getBillingAgreements).length > 0;
  const showsAgreements = useAppSelector(getIsRecurringPaymentsEnabled) && hasAgreements;
  const isEmpty = useActiveOrders().length === 0 && !hasPreOrders && !hasAgreements;
  if (isEmpty && hasDoneFirstFetch && !isFetching)
    return <NoOrders I18nId="orders.ordersManagement.noActiveOrders" />;
  return (
    <>
      {hasRows && hasDoneFirstFetch ? <PageIndicator /> : null}
      {hasPreOrders ? (
        <>
          <Divider />
          <PurchaseAgreementsSection />
        </>
      ) : null}
      {showsAgreements ? (
        <>
          <Divider />
          <SubscriptionsCard />
        </>
      ) : null}
    </>
  );
};

/** The orders that something is still owed on, newest first, then the pre-orders and the recurring payments. */
export const OrdersListContainerV2: PanelContent = { getRows: getActiveOrderRows, Header, Footer };
