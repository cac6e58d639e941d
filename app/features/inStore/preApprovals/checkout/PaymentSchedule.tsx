import { View, type ViewStyle } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMPaymentDateListHorizontal } from '#/core/sharedComponents/instalments/LMPaymentDateListHorizontal';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { listPaymentDates } from '#/features/account/creditLimit/listPaymentDates';
import { getContractOnShow } from './getContractOnShow';

const button: ViewStyle = { height: 32, borderRadius: 10 };

/** The heading of the dates, and the way to the calculator. */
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

/** Keep the row's height while the first summary loads. */
const BLANKS = ['', '', '', ''];

export const RepaymentDetails = ({ loading }: { loading: boolean }) => {
  const dates = listPaymentDates(useAppSelector(getContractOnShow));
  return (
    <LMPaymentDateListHorizontal
      paymentDates={loading && dates.length === 0 ? BLANKS : dates}
      loading={loading}
    />
  );
};
