/*
 * Draws one event of an instalment's history: day and amount, with the payment method or a
 * late-fee label below. Refund types get a plus before the amount.
 */
import { View } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import {
  CARD_LATE_FEE_PAYMENT,
  PaymentScheduleRefundEventTypesList,
} from '../../paymentScheduleEventTypes';
import type { PaymentScheduleEvent } from '../../types';
import { formatDay } from '../figures';
import { EventMethod } from './EventMethod';

/**
 * A late fee shows its label even if the event has a payment method, since it may belong to the
 * same charge as the instalment in the row beside it. Other events without a method have no second
 * line.
 */
export const PaymentScheduleEventItem = ({ history }: { history: PaymentScheduleEvent }) => {
  const { type, created, amount, paymentMethod } = history;
  return (
    <View accessible style={[s.pt2, s.pb3]}>
      <View style={s.flx_row}>
        <LMText style={[s.f6, s.b, s.flx_i]}>{formatDay(created)}</LMText>
        <LMText semibold style={s.f6}>
          {PaymentScheduleRefundEventTypesList.includes(type) ? '+' : ''}
          {formatMoney(amount)}
        </LMText>
      </View>
      {type === CARD_LATE_FEE_PAYMENT ? (
        <LMText
          I18nId="orders.paymentSchedule.lateFee"
          style={[s.f7, s.gray40]}
          testID="lateFeeLabel"
        />
      ) : (
        paymentMethod && <EventMethod method={paymentMethod} />
      )}
    </View>
  );
};
