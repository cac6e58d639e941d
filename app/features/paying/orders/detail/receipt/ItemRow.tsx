/*
 * Lays out the two-column rows of a receipt and words their header and subtotal. A style passed to
 * ItemRow goes to both cells and replaces the default grey, as the bold header does.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  value?: string | number;
  style?: StyleProp<TextStyle>;
}

export const ItemRow = ({ label, value, style = s.gray40 }: Props) => (
  <View style={[s.flx_row, s.mb1]}>
    <LMText style={[s.f6, s.flx_i, s.pr2, style]}>{label}</LMText>
    <LMText style={[s.f6, s.tr, { minWidth: '30%' }, style]}>{value}</LMText>
  </View>
);

export const ItemsHeader = () => (
  <ItemRow
    label={t('orders.orderDetails.item')}
    value={t('orders.orderDetails.quantity')}
    style={s.b}
  />
);

/**
 * Sums quantities, not rows: quantities 1 and 2 give "Subtotal - 3 items". An empty list sums to
 * 0, which is counted as 1 and gives "Subtotal - 1 item".
 */
export const subtotalLabel = (items: readonly { quantity: number }[]) => {
  const count = items.reduce((sum, item) => sum + item.quantity, 0) || 1;
  const things =
    count > 1 ? t('orders.orderDetails.subtotal.items') : t('orders.orderDetails.subtotal.item');
  return `${t('orders.orderDetails.subtotal.subtotal')} - ${count} ${things}`;
};
