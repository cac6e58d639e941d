import { Pressable, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { unbroken } from '#/core/i18n/unbroken';
import type { ShipmentEvent } from '#/core/requests/kestro/calls/shipmentSchemas';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { mapDeliveryStatusToI18n } from '../deliveryStatus';
import { MARKER_RENDERING } from '../renderings';

interface Props {
  checkpoint: ShipmentEvent;
  isSelected: boolean;
  onPress: () => void;
}

const markColumn = { width: 48, minHeight: 42 };

export const CheckpointRow = ({ checkpoint, isSelected, onPress }: Props) => {
  const { deliveryStatus, address, shipmentTrackingEventTime } = checkpoint;
  const localTime = dayjs.utc(shipmentTrackingEventTime).local();
  const time = dateFormatter.formatWithI18n(localTime, 'monthDayAndTime');
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onPress}
      style={[s.flx_row, s.pv2, s.mb1]}
    >
      <View aria-hidden style={[markColumn, s.aic]}>
        {isSelected ? <SvgXml xml={MARKER_RENDERING} /> : null}
      </View>
      <View style={[s.flx_i, s.ml3]}>
        <LMText I18nId={mapDeliveryStatusToI18n(deliveryStatus)} style={[s.f5, s.b]} />
        <LMText style={[s.f7, s.gray40]}>
          {time ? `${address}  ·  ${unbroken(time)}` : address}
        </LMText>
      </View>
    </Pressable>
  );
};
