import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** What is paid: "2nd payment". */
  paymentInstallment: string;
  paymentTotal: string;
}

export const OrderPaymentHeader = ({ paymentInstallment, paymentTotal }: Props) =>
  paymentInstallment && paymentTotal ? (
    <View accessible accessibilityRole="header" style={[s.aic, s.mb4]} testID="orderPaymentHeader">
      <LMText adjustsFontSizeToFit numberOfLines={1} style={[s.f1, s.b]}>
        {paymentTotal}
      </LMText>
      <LMText style={[s.f5, s.b, s.tc]}>{paymentInstallment}</LMText>
    </View>
  ) : null;
