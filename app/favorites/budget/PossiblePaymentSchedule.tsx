import { View } from 'react-native';

import { getCountryCode } from '../../consumer/selectors';
import { getRepaymentContract } from '../../creditLimit/selectors';
import { dayjs } from '../../i18n/dayjs';
import { calculatePaymentAmounts } from '../../preApprovals/calculatePaymentAmounts';
import { LMPaymentProgress } from '../../sharedComponents/instalments/LMPaymentProgress';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { listFromPositions } from '../../state/positionMap';
import { s } from '../../styles/tachyons';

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
            <LMText style={[s.f6, s.gray40, s.tc]}>{dayjs(date).format('DD MMM')}</LMText>
          </View>
        ))}
      </View>
    </View>
  );
};
