import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { listCards } from '../../../cards/actions';
import { ACH_BANK_ACCOUNT_METHOD_TYPE } from '../../../constants/bankAccounts';
import { t } from '../../../i18n/I18n';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppDispatch } from '../../../state/hooks';
import { s } from '../../../styles/tachyons';
import type { OrderPaymentMethod } from '../../answers';
import type { OrderId } from '../../types';
import { outlined } from '../screen/styles';
import { BankInfo } from './BankInfo';
import { CardInfo } from './CardInfo';
import { openMethodChange } from './openMethodChange';
import { useIsUnlinked } from './useIsUnlinked';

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

const row = [s.flx_row, s.aic, s.ph3, s.pv2, s.minh3, outlined];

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
  const isUnlinked = useIsUnlinked(method);

  const describe = () => {
    if (!method) return <LMText I18nId="orderCardInfo.noPaymentDetails" style={[s.f5, s.b]} />;
    if (method.method === ACH_BANK_ACCOUNT_METHOD_TYPE) {
      return <BankInfo paymentMethod={method} isValid={!isUnlinked} />;
    }
    return <CardInfo paymentMethod={method} isDetailed={isDetailed} />;
  };
  const content = (
    <>
      <View style={[s.flx_i, s.flx_row, s.aic, s.mr2]}>{describe()}</View>
      {children}
    </>
  );
  if (orderPaid) {
    return (
      <View style={row} testID="orderPaymentMethod">
        {content}
      </View>
    );
  }
  const change = () => {
    dispatch(listCards());
    openMethodChange(orderId, orderTitle);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint={t('orders.orderOptionsBottomSheet.changePaymentMethod')}
      onPress={change}
      style={row}
      testID="orderPaymentMethod"
    >
      {content}
    </TouchableOpacity>
  );
};
