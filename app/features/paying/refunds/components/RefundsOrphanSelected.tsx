/*
 * Sums up a chosen refund or order as a titled panel of text lines. Two thin exports turn their
 * record into translated lines and hand them to one private component that does the drawing. Both
 * render nothing until a record is given, so a screen can mount them before a choice is made.
 */
import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { RefundCandidateOrder, OrphanedRefundItem } from '../types';
import { Panel } from './Panel';

/**
 * A date missing at run time goes to the formatter as null, not undefined.
 */
const formatDate = (date: string) =>
  dateFormatter.formatAs(date ?? null, 'DD MMMM YYYY', dateFormatter.FORMAT_TYPE.LONG);

const RefundsOrphanSelected = ({
  title,
  items,
  id,
}: {
  title: string;
  /**
   * The texts must differ from one another, because each also serves as its own React key.
   */
  items: string[];
  id: string;
}) => (
  <Panel testID={id}>
    <LMText accessibilityRole="header" style={[s.f6, s.b]}>
      {title}
    </LMText>
    <View style={s.mt1}>
      {items.map(line => (
        <LMText key={line} style={[s.f6, s.mt1]}>
          {line}
        </LMText>
      ))}
    </View>
  </Panel>
);

/**
 * The fixed id becomes the panel's testID, so tests can tell this panel from the order's.
 */
export const RefundsOrphanSelectedRefund = ({ refund }: { refund?: OrphanedRefundItem }) =>
  refund ? (
    <RefundsOrphanSelected
      id="selectedRefund"
      title={t('orders.refunds.orphan.selected.refund.title')}
      items={[
        t('orders.refunds.orphan.selected.refund.name', { name: refund.schemeMerchantName }),
        t('orders.refunds.orphan.selected.refund.amount', {
          amount: formatMoney(refund.refundAmount),
        }),
        t('orders.refunds.orphan.selected.refund.date', { date: formatDate(refund.refundDate) }),
        t('orders.refunds.orphan.selected.refund.id', { id: refund.id }),
      ]}
    />
  ) : null;

/**
 * Shows the order's original amount, not what is still owed on it.
 */
export const RefundsOrphanSelectedOrder = ({ order }: { order?: RefundCandidateOrder }) =>
  order ? (
    <RefundsOrphanSelected
      id="selectedOrder"
      title={t('orders.refunds.orphan.selected.order.title')}
      items={[
        t('orders.refunds.orphan.selected.order.name', { name: order.merchantName }),
        t('orders.refunds.orphan.selected.order.amount', {
          amount: formatMoney(order.originalAmount),
        }),
        t('orders.refunds.orphan.selected.order.date', { date: formatDate(order.orderDate) }),
        t('orders.refunds.orphan.selected.order.id', { id: order.id }),
      ]}
    />
  ) : null;
