import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import {
  PaymentSchedulePaymentEventTypesList,
  PaymentScheduleRefundEventTypesList,
  TINDLE_INSTALLMENT_PAYMENT,
} from '../../paymentScheduleEventTypes';
import type { PaymentScheduleEvent } from '../../types';

const band = { maxHeight: 68 };
const words = [s.f7, s.white];

const sourceOf = ({ type, description }: PaymentScheduleEvent) => {
  if (!description) return '';
  if (type === TINDLE_INSTALLMENT_PAYMENT) return description;
  return PaymentSchedulePaymentEventTypesList.includes(type)
    ? description.slice(-6).replaceAll('*', '•')
    : '';
};

export const PaymentHistoryListItem = ({ history }: { history: PaymentScheduleEvent }) => {
  const { type, created, amount } = history;
  const kind = t(`orders.paymentHistory.${type}`, { defaultValue: '' });
  return (
    <View accessible style={[s.flx_row, s.aic, s.ph3, s.pv2, s.bg_secondary, band]}>
      <LMText style={words}>{dateFormatter.formatAsOrderDate(created)}</LMText>
      <LMText numberOfLines={2} style={[words, s.flx_i, s.mh2, s.tc]}>
        {`${kind}  ${sourceOf(history)}`}
      </LMText>
      <LMText semibold style={words}>
        {PaymentScheduleRefundEventTypesList.includes(type) ? '-' : ''}
        {formatMoney(amount)}
      </LMText>
    </View>
  );
};
