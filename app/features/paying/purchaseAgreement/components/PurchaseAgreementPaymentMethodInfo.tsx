import { View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { OrderPaymentMethod } from '#/features/paying/orders/answers';
import { MethodInfo, methodRow } from '#/features/paying/orders/detail/method/MethodInfo';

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
