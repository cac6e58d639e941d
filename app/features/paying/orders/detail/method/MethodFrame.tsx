/*
 * Puts the payment method in its row and decides whether the row can be pressed. The same content
 * goes into a plain View for a paid order and into a touchable for an unpaid one, whose press
 * requests the cards and opens the change screen.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { listCards } from '#/features/paying/cards/actions';
import type { OrderPaymentMethod } from '../../answers';
import type { OrderId } from '../../types';
import { MethodInfo, methodRow } from './MethodInfo';
import { openMethodChange } from './openMethodChange';
import { useUnlinkedWarning } from './useUnlinkedWarning';

/**
 * A null or missing paymentMethod is allowed: the row then says there are no details, and on an
 * unpaid order it can still be pressed to choose one.
 */
export interface MethodInfoProps {
  paymentMethod?: OrderPaymentMethod | null;
  orderTitle: string;
  orderId: OrderId;
  orderPaid: boolean;
}

interface Props extends MethodInfoProps {
  /** With a card's expiry, and with the pictures at their own size. */
  isDetailed?: boolean;
  /** Ends the row. */
  children: ReactNode;
}

/** What an order is charged to. While it owes money, that can be changed. */
export const MethodFrame = ({
  paymentMethod: method,
  orderTitle,
  orderId,
  orderPaid,
  isDetailed,
  children,
}: Props) => {
  const dispatch = useAppDispatch();
  // Hooks have to run before the early return below, so a paid order with an unlinked account
  // raises the warning too.
  const isUnlinked = useUnlinkedWarning(method);

  const content = (
    <>
      <View style={[s.flx_i, s.flx_row, s.aic, s.mr2]}>
        <MethodInfo method={method} isDetailed={isDetailed} isUnlinked={isUnlinked} />
      </View>
      {children}
    </>
  );
  if (orderPaid) {
    return (
      <View style={methodRow} testID="orderPaymentMethod">
        {content}
      </View>
    );
  }
  const change = () => {
    // The same pair of steps as the menu's changeMethod option: request the cards, then open the
    // screen that changes the method.
    dispatch(listCards());
    openMethodChange(orderId, orderTitle);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint={t('orders.orderOptionsBottomSheet.changePaymentMethod')}
      onPress={change}
      style={methodRow}
      testID="orderPaymentMethod"
    >
      {content}
    </TouchableOpacity>
  );
};
