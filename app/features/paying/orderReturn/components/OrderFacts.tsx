import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { ReturnStepProps } from '../types';

interface Props extends ReturnStepProps {
  isMonthFirst: boolean;
}

export const OrderFacts = ({ order, isMonthFirst }: Props) => {
  const facts = {
    'orders.return.returnDetails.retailer': order.merchantInfo?.name,
    'orders.return.returnDetails.orderTotal': order.orderAmount && formatMoney(order.orderAmount),
    'orders.return.returnDetails.orderId': order.id,
    'orders.return.returnDetails.purchaseDate': dateFormatter.formatAs(
      order.orderDate ?? null,
      isMonthFirst ? 'MMMM DD, YYYY' : 'DD MMMM YYYY',
      dateFormatter.FORMAT_TYPE.LONG,
    ),
  };
  return (
    <View>
      {Object.entries(facts).map(([labelId, value]) => (
        <LMText key={labelId} style={[s.f5, s.mb1]}>
          <LMText I18nId={labelId} style={[s.f5, s.b]} /> {value}
        </LMText>
      ))}
    </View>
  );
};
