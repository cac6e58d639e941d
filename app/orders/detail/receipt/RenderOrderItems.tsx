import { type StyleProp, type TextStyle, View } from 'react-native';

import { t } from '../../../i18n/I18n';
import { formatMoney } from '../../../i18n/money';
import { LMText } from '../../../sharedComponents/text/LMText';
import { listFromPositions } from '../../../state/positionMap';
import { s } from '../../../styles/tachyons';
import type { OrderRecord } from '../../types';
import { Section, type SectionProps } from './Section';

interface RowProps {
  label: string;
  value?: string | number;
  style?: StyleProp<TextStyle>;
}

const Row = ({ label, value, style = s.gray40 }: RowProps) => (
  <View style={[s.flx_row, s.mb1]}>
    <LMText style={[s.f6, s.flx_i, s.pr2, style]}>{label}</LMText>
    <LMText style={[s.f6, s.tr, { minWidth: '30%' }, style]}>{value}</LMText>
  </View>
);

const subtotalLabel = ({ orderItems }: OrderRecord) => {
  const count = listFromPositions(orderItems).reduce((sum, item) => sum + item.quantity, 0) || 1;
  const things =
    count > 1 ? t('orders.orderDetails.subtotal.items') : t('orders.orderDetails.subtotal.item');
  return `${t('orders.orderDetails.subtotal.subtotal')} - ${count} ${things}`;
};

/** Every figure is the back-end's: nothing is summed here. */
const renderPriceAdjustment = (order: OrderRecord) => {
  const donation = order.orderSummary?.donation?.amount;
  const promo = order.orderSummary?.totalPromoDiscountAmount;
  const total = order.orderSummary?.orderAmountAfterPromoDiscount;
  return (
    <View style={s.mt3}>
      <Row label={subtotalLabel(order)} value={formatMoney(order.orderAmount)} />
      {donation && donation.amount > 0 ? (
        <Row label={t('orders.orderDetail.donation')} value={formatMoney(donation)} />
      ) : null}
      {promo && promo.amount > 0 ? (
        <Row label={t('orders.orderDetail.promo')} value={`-${formatMoney(promo)}`} />
      ) : null}
      <Row
        label={t('orders.orderDetails.totalAmountPayable')}
        value={total && formatMoney(total)}
        style={s.b}
      />
    </View>
  );
};

export const RenderOrderItems = ({ order, divider }: SectionProps) =>
  order.orderItems ? (
    <Section divider={divider}>
      <Row
        label={t('orders.orderDetails.item')}
        value={t('orders.orderDetails.quantity')}
        style={s.b}
      />
      {listFromPositions(order.orderItems).map(({ name, quantity }, position) => (
        <Row key={position} label={name} value={quantity} />
      ))}
      {renderPriceAdjustment(order)}
    </Section>
  ) : null;
