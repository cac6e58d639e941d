import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { LMPaymentProgress } from '#/core/sharedComponents/instalments/LMPaymentProgress';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { listFromPositions } from '#/core/state/positionMap';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { calculatePaymentAmounts } from '#/features/account/creditLimit/calculatePaymentAmounts';
import { getRepaymentContract } from '#/features/account/creditLimit/selectors';

const INSTALMENTS = 4;

export const PossiblePaymentSchedule = ({ total }: { total: number }) => {
  const country = useAppSelector(getCountryCode);
  const dates = listFromPositions(useAppSelector(getRepaymentContract)?.paymentDates);
  // Where consumers pay in three, three quarters would understate the price.
  const amounts = calculatePaymentAmounts(total, country, Math.min(dates.length, INSTALMENTS));
  return (
    <View style={s.mt4}>
      <LMText
        accessibilityRole="header"
        I18nId="favorites.budgetingPlanModal.possiblePaymentSchedule"
        style={[s.b, s.tc]}
      />
      <View style={[s.flx_row, s.mt3]}>
        {dates.map((date, index) => (
          <View key={date} style={[s.flx_i, s.aic]} testID="possiblePayment">
            <LMPaymentProgress size="Small" index={index + 1} maxStep={dates.length} />
            <LMText style={[s.f6, s.b, s.tc, s.mt2]}>{amounts[index]}</LMText>
            <LMText style={[s.f6, s.gray40, s.tc]}>
              {dateFormatter.formatAs(date, 'DD MMM', dateFormatter.FORMAT_TYPE.SHORT_NO_YEAR)}
            </LMText>
          </View>
        ))}
      </View>
    </View>
  );
};
