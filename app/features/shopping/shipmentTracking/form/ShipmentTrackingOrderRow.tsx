import { Pressable, TouchableOpacity } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { MerchantRow } from '#/features/paying/orders/list/rows/MerchantRow';
import { OrderLogo } from '#/features/paying/orders/list/rows/OrderRowV2';
import type { OrderRecord } from '#/features/paying/orders/types';

interface Props {
  order: OrderRecord;
  selectedOrder?: OrderRecord;
  index: number;
  onPress: (order: OrderRecord) => void;
}

export const ShipmentTrackingOrderRow = ({ order, selectedOrder, index, onPress }: Props) => {
  const isChosen = order.id === selectedOrder?.id;
  const press = () => onPress(order);
  const date = dateFormatter.formatWithI18n(order.orderDate, 'monthAndDay');
  return (
    <Pressable
      accessibilityRole={isChosen ? undefined : 'radio'}
      accessible={!isChosen}
      aria-checked={isChosen ? undefined : false}
      onPress={isChosen ? undefined : press}
      style={[s.mt2, s.ph3, s.pv1, s.ba, s.br3, s.b__gray80]}
      tabIndex={isChosen ? -1 : 0}
      testID={`shipmentTrackingFormScreen_ShipmentTrackingOrderRow:${index}`}
    >
      <MerchantRow
        detail={
          <LMText style={[s.f7, s.gray40]}>
            {t('shipmentTracking.form.ordered', { date })}
            <LMText style={[s.f7, s.gray40, s.b]}>{' · '}</LMText>
            {formatMoney(order.orderAmount)}
          </LMText>
        }
        logo={<OrderLogo order={order} />}
        name={order.merchantInfo?.name || t('shipmentTracking.misc.unknown')}
      >
        {selectedOrder ? (
          <TouchableOpacity accessibilityRole="button" hitSlop={HIT_SLOP} onPress={press}>
            <LMText I18nId="shipmentTracking.form.edit" style={[s.f6, s.underline]} />
          </TouchableOpacity>
        ) : (
          <RadioMark />
        )}
      </MerchantRow>
    </Pressable>
  );
};
