import { TouchableOpacity, View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Shipment } from '#/core/requests/kestro/calls/shipmentSchemas';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { DELIVERY_STATUSES, fetchDeliveryStatusWithFallback } from '../deliveryStatus';
import { describeShipment, logShipmentTrackingEvent } from '../logShipmentTrackingEvent';
import { ShipmentTrackingStatus } from './ShipmentTrackingStatus';

interface Props {
  shipment: Shipment;
  hasChevron?: boolean;
  /** Without it the row is padded above and below only. */
  hasPadding?: boolean;
  /** In place of the status. */
  hasTrackingNumber?: boolean;
  interactionDisabled?: boolean;
}

const SHOWN_CHARACTERS = 14;

const cut = (number: string) =>
  `#${number.slice(0, SHOWN_CHARACTERS)}${number.length > SHOWN_CHARACTERS ? '...' : ''}`;

const openShipment = (shipment: Shipment) => {
  logShipmentTrackingEvent('Shipping Details Clicked', {
    ...describeShipment(shipment),
    isShipmentShown: true,
  });
  NavigationService.navigate('shipmentTrackingDetailScreen', {
    shipmentTrackingUuid: shipment.shipmentTrackingUuid,
    referrer: 'shipmentTrackingRow',
  });
};

export const ShipmentTrackingRow = ({
  shipment,
  hasChevron = false,
  hasPadding = true,
  hasTrackingNumber = false,
  interactionDisabled = false,
}: Props) => {
  const { merchantName, trackingNumber, deliveryStatus, estimatedArrival } = shipment;
  const detail = hasTrackingNumber
    ? trackingNumber && cut(trackingNumber)
    : fetchDeliveryStatusWithFallback(deliveryStatus);
  const arrival =
    deliveryStatus === DELIVERY_STATUSES.DELIVERED
      ? ''
      : dateFormatter.formatWithI18n(estimatedArrival, 'monthAndDay');

  const style = [s.flx_row, s.aic, s.bg_white, s.br3, hasPadding ? s.pa3 : s.pv3];
  const content = (
    <>
      <ShipmentTrackingStatus deliveryStatus={deliveryStatus} />
      <View style={[s.flx_i, s.ml3]}>
        <LMText numberOfLines={1} style={[s.f5, s.b]}>
          {merchantName || cut(trackingNumber)}
        </LMText>
        <LMText style={[s.f7, s.gray40]}>
          {detail}
          {arrival ? (
            <>
              <LMText style={[s.f7, s.gray40, s.b]}>{'  ·  '}</LMText>
              {`${arrival} ${t('shipmentTracking.misc.estimatedDelivery')}`}
            </>
          ) : null}
        </LMText>
      </View>
      {hasChevron ? <ChevronIconThin size={16} style={s.ml2} /> : null}
    </>
  );
  return interactionDisabled ? (
    <View style={style}>{content}</View>
  ) : (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => openShipment(shipment)}
      style={style}
    >
      {content}
    </TouchableOpacity>
  );
};
