import { View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';
import { MethodFrame, type MethodInfoProps } from '../method/MethodFrame';

const CHEVRON_SIZE = 18;

export const OrderPaymentMethodInfo = (props: MethodInfoProps) => (
  <MethodFrame {...props} isDetailed>
    <View style={{ width: CHEVRON_SIZE, height: CHEVRON_SIZE }}>
      {props.orderPaid ? null : <ChevronIconThin color={palette.midGray} size={CHEVRON_SIZE} />}
    </View>
  </MethodFrame>
);
