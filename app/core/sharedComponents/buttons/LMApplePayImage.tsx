import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { s } from '#/core/styles/tachyons';

/** The wallet-pay logo, where the phone has no button of its own for it. */
export const LMApplePayImage = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Image
    accessibilityLabel="Apple Pay"
    source={require('#/core/images/payment/paymentApplePay.png')}
    style={[s.ba, s.b__black, s.br2, style]}
  />
);
