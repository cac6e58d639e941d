import { View } from 'react-native';

import { ChevronIconThin } from '../../icons/ChevronIconThin';
import type { OrderPaymentMethod } from '../../orders/answers';
import { MethodInfo, methodRow } from '../../orders/detail/method/MethodInfo';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

interface Props {
  paymentMethod?: OrderPaymentMethod | null;
}

export const PurchaseAgreementPaymentMethodInfo = ({ paymentMethod }: Props) => (
  <View style={methodRow} testID="purchaseAgreementPaymentMethod">
    <View style={[s.flx_i, s.flx_row, s.aic, s.mr2]}>
      <MethodInfo method={paymentMethod} isDetailed />
    </View>
    <ChevronIconThin color={palette.midGray} size={18} />
  </View>
);
