/*
 * Puts a heading with a plan badge above an order's timeline, and for a monthly plan the monthly
 * cost in between. The payment type alone decides between the two forms, and the instalments
 * themselves are left to TimeLine.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PaymentType } from '../../orderEnums';
import type { OrderRecord } from '../../types';
import { formatLoanMoney, formatRate } from '../figures';
import { TimeLine } from './TimeLine';

interface Props {
  order: OrderRecord;
}

/**
 * The loan may be missing, so its figures go to the formatters as undefined.
 */
const MonthlyCost = ({ order: { loan } }: Props) => (
  <View style={s.mb3}>
    <LMText
      I18nId="orders.paymentSchedule.monthlyPayment"
      interpolationValues={{ amount: formatLoanMoney(loan?.monthlyPayment) }}
      style={[s.f3, s.b]}
    />
    <LMText
      I18nId="orders.paymentSchedule.interest"
      interpolationValues={{
        amount: formatLoanMoney(loan?.totalInterest),
        apr: formatRate(loan?.effectiveApr),
      }}
      style={[s.f6, s.gray40]}
    />
  </View>
);

/**
 * headingStyle comes last in the heading's list and so overrides the styles before it.
 */
export const OrderPaymentScheduleLine = ({
  order,
  headingStyle,
}: Props & { headingStyle?: StyleProp<TextStyle> }) => {
  // Whatever is not PCL is labelled as pay in four. A monthly plan without a known term has a dash
  // in its badge.
  const isMonthlyPlan = order.paymentType === PaymentType.PCL;
  return (
    <View>
      <View style={[s.flx_row, s.aic, s.mb3]}>
        <LMText
          I18nId="orders.paymentSchedule.title"
          accessibilityRole="header"
          style={[s.f5, s.b, s.flx_i, s.mr2, headingStyle]}
        />
        <View style={[s.bg_primary, s.br4, s.ph3, s.pv1]}>
          <LMText style={[s.f7, s.b]}>
            {isMonthlyPlan
              ? t('orders.paymentSchedule.monthPlural', { term: order.loan?.term ?? '-' })
              : t('orders.orderDetails.payIn4')}
          </LMText>
        </View>
      </View>
      {isMonthlyPlan ? <MonthlyCost order={order} /> : null}
      <TimeLine order={order} />
    </View>
  );
};
