import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { s, sizes } from '#/core/styles/tachyons';
import { DELIVERY_STATUSES } from '../deliveryStatus';
import {
  DELIVERED_ICON_RENDERING,
  IN_TRANSIT_ICON_RENDERING,
  OUT_FOR_DELIVERY_ICON_RENDERING,
  PENDING_ICON_RENDERING,
} from '../renderings';

const DRAWINGS = new Map<unknown, string>([
  [DELIVERY_STATUSES.DELIVERED, DELIVERED_ICON_RENDERING],
  [DELIVERY_STATUSES.IN_TRANSIT, IN_TRANSIT_ICON_RENDERING],
  [DELIVERY_STATUSES.OUT_FOR_DELIVERY, OUT_FOR_DELIVERY_ICON_RENDERING],
]);

const tile = { width: 1.5 * sizes.w2, height: 1.5 * sizes.h2, borderRadius: 8 };

export const ShipmentTrackingStatus = ({ deliveryStatus }: { deliveryStatus?: string | null }) => (
  <View
    aria-hidden
    style={[
      tile,
      s.aic,
      s.jcc,
      deliveryStatus === DELIVERY_STATUSES.DELIVERED ? s.bg_primary : s.bg_gray96,
    ]}
  >
    <SvgXml xml={DRAWINGS.get(deliveryStatus) ?? PENDING_ICON_RENDERING} />
  </View>
);
