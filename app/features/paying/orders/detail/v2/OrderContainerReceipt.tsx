import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { number } from '../../orderHelpers';
import { ReceiptSections } from '../receipt/ReceiptSections';
import { Line, type OrderProps, Section } from '../receipt/Section';

const RenderOrderInfo = ({ order }: OrderProps) => (
  <Section>
    <LMText selectable style={[s.f6, s.gray40]}>
      {number(order)}
    </LMText>
    <Line>{dateFormatter.formatWithI18n(order.orderDate, dateFormatter.FORMAT_TYPE.LONG)}</Line>
  </Section>
);

export const OrderContainerReceipt = ({ order }: OrderProps) => (
  <View style={[s.mh3, s.mb3]}>
    <RenderOrderInfo order={order} />
    <ReceiptSections order={order} divider={<LineSeparator />} hasIcons />
  </View>
);
