import { useEffect, useState } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import type { OrderRecord } from '#/features/paying/orders/types';
import type { CourierOption } from '../constants';
import { logShipmentTrackingEvent } from '../logShipmentTrackingEvent';
import { returnToShipmentList } from '../returnToShipmentList';
import { useVisit } from '../useVisit';
import { createShipment } from './createShipment';
import { useCouriers } from './useCouriers';
import { useEligibleOrders } from './useEligibleOrders';

const isValidMerchantName = (text: string) => text.length <= 30;
const isValidTrackingNumber = (text: string) => text.length <= 40;

const describeCourier = ({ label, value }: CourierOption) => ({
  courierName: label,
  courierId: value,
});

const describeOrder = (order?: OrderRecord) =>
  order && {
    orderId: order.id,
    merchantId: order.merchantInfo?.id,
    merchantName: order.merchantInfo?.name,
  };

const showCreated = (shipmentTrackingUuid: string | null) => {
  if (!shipmentTrackingUuid) {
    returnToShipmentList();
    return;
  }
  NavigationService.navigate('shipmentTrackingDetailScreen', {
    shipmentTrackingUuid,
    referrer: 'shipmentTrackingFormScreen',
  });
  closeScreens('shipmentTrackingFormScreen');
};

export const useShipmentForm = () => {
  useEffect(() => {
    logShipmentTrackingEvent('Track New Packages Viewed');
  }, []);

  const visit = useVisit();
  const eligibleOrders = useEligibleOrders();
  const { couriers, courier, pickCourier, detectCourierSoon, getCourierToSend } = useCouriers();
  const [isLMOrder, setIsLMOrder] = useState<boolean>();
  const [order, setOrder] = useState<OrderRecord>();
  const [merchantName, setMerchantName] = useState('');
  const [trackingNumber, setTrackingNumber] = useState('');

  const [onSubmitPress, isBusy] = useActOnce(async () => {
    const sentCourier = await getCourierToSend();
    logShipmentTrackingEvent('Done Clicked', {
      trackingNumber,
      ...describeCourier(sentCourier),
      ...describeOrder(order),
      isLMOrder,
    });
    try {
      const id = await createShipment({
        orderId: order ? String(order.id) : null,
        courier: sentCourier.value,
        trackingNumber,
        merchantName: merchantName || order?.merchantInfo?.name || null,
      });
      if (visit.lasts()) showCreated(id);
    } catch {
      visit.tellFailure('shipmentTracking.form.errorCreateShipment');
    }
  });

  const asksForShipping = isLMOrder === false || Boolean(order);
  return {
    isLMOrder,
    eligibleOrders,
    order,
    merchantName,
    trackingNumber,
    couriers,
    courier,
    asksForShipping,
    isReady: asksForShipping && trackingNumber !== '',
    isBusy,
    onSubmitPress,
    onAnswer: (answer: boolean) => {
      if (answer === isLMOrder) return;
      setIsLMOrder(answer);
      setOrder(undefined);
      setMerchantName('');
      logShipmentTrackingEvent('LM Order Clicked', { isLMOrder: answer });
    },
    onSelectOrderPress: (chosen: OrderRecord) => {
      setOrder(chosen);
      logShipmentTrackingEvent('Order Clicked', {
        ...describeOrder(chosen),
        orderSelections: eligibleOrders.length,
      });
    },
    onEditOrderPress: () => setOrder(undefined),
    onMerchantNameChange: (text: string) => {
      if (isValidMerchantName(text)) setMerchantName(text);
    },
    onTrackingNumberChange: (text: string) => {
      if (!isValidTrackingNumber(text)) return;
      setTrackingNumber(text);
      detectCourierSoon(text);
    },
    onSelectedCourierChange: (picked: CourierOption) => {
      pickCourier(picked);
      logShipmentTrackingEvent('Courier Clicked', {
        ...describeCourier(picked),
        ...describeOrder(order),
      });
    },
  };
};

export type ShipmentForm = ReturnType<typeof useShipmentForm>;
