/*
 * Draws an order's items with the price lines beneath them. Both the rows and the item count in
 * the subtotal's label come from listFromPositions, while the money is taken from the order and
 * its summary and only formatted.
 */
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { listFromPositions } from '#/core/state/positionMap';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';
import { ItemRow, ItemsHeader, subtotalLabel } from './ItemRow';
import { Section, type SectionProps } from './Section';

/** Every figure is the back-end's: nothing is summed here. */
const renderPriceAdjustment = (order: OrderRecord) => {
  // The donation's money sits one level deeper than the promo's, hence the extra amount.
  const donation = order.orderSummary?.donation?.amount;
  const promo = order.orderSummary?.totalPromoDiscountAmount;
  // May be missing; the total's row then keeps its label and has no value.
  const total = order.orderSummary?.orderAmountAfterPromoDiscount;
  return (
    <View style={s.mt3}>
      <ItemRow
        label={subtotalLabel(listFromPositions(order.orderItems))}
        value={formatMoney(order.orderAmount)}
      />
      {donation && donation.amount > 0 ? (
        <ItemRow label={t('orders.orderDetail.donation')} value={formatMoney(donation)} />
      ) : null}
      {promo && promo.amount > 0 ? (
        <ItemRow label={t('orders.orderDetail.promo')} value={`-${formatMoney(promo)}`} />
      ) : null}
      <ItemRow
        label={t('orders.orderDetails.totalAmountPayable')}
        value={total && formatMoney(total)}
        style={s.b}
      />
    </View>
  );
};

/**
 * Only missing orderItems hide the section. An order with an empty set of items still gets the
 * header, the subtotal and the total.
 */
export const RenderOrderItems = ({ order, divider }: SectionProps) =>
  order.orderItems ? (
    <Section divider={divider}>
      <ItemsHeader />
      {listFromPositions(order.orderItems).map(({ name, quantity }, position) => (
        <ItemRow key={position} label={name} value={quantity} />
      ))}
      {renderPriceAdjustment(order)}
    </Section>
  ) : null;
