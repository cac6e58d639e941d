import { View, type ViewStyle } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

const button: ViewStyle = { height: 32, borderRadius: 10 };

export const PaymentSchedule = ({
  loading,
  onPress,
}: {
  loading: boolean;
  onPress: () => void;
}) => (
  <View style={[s.flx_row, s.aic, s.jcsb, s.mb3]}>
    <View style={[s.mr2, { flexShrink: 1 }]}>
      <LMText
        I18nId="POS.card.lumoraCard.availToSpend.orderPaymentDates"
        loading={loading}
        semibold
        adjustsFontSizeToFit
        numberOfLines={2}
        maxFontSizeMultiplier={1}
        style={isShortPhone ? s.f6 : s.f5}
      />
    </View>
    <LMButton
      type="transparent-dark"
      small
      I18nId="POS.card.lumoraCard.availToSpend.ctaCalcPayments"
      loading={loading}
      onPress={loading ? undefined : onPress}
      style={button}
      textStyle={s.f6}
    />
  </View>
);
