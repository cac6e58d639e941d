import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsFetching } from '#/features/paying/orders/selectors';
import { SectionTitle } from './SectionTitle';
import { ShipmentTrackingOrderRow } from './ShipmentTrackingOrderRow';
import type { ShipmentForm } from './useShipmentForm';

export const OrderSection = ({ form }: { form: ShipmentForm }) => {
  const isFetching = useAppSelector(getIsFetching);
  if (isFetching) return <ContainerLoader />;

  const shown = form.order ? [form.order] : form.eligibleOrders;
  return (
    <>
      <SectionTitle I18nId="shipmentTracking.form.selectPrompt" />
      {shown.map((order, index) => (
        <ShipmentTrackingOrderRow
          index={index}
          key={order.id}
          onPress={form.order ? form.onEditOrderPress : form.onSelectOrderPress}
          order={order}
          selectedOrder={form.order}
        />
      ))}
      {shown.length === 0 ? (
        <LMText I18nId="shipmentTracking.form.noEligibleOrders" style={[s.f6, s.gray40, s.mt2]} />
      ) : null}
    </>
  );
};
