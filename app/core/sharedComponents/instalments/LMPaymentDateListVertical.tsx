import type { ConfigType } from 'dayjs';
import { View, type ViewStyle } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney, type Money } from '#/core/i18n/money';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { LMPaymentProgress, SIZES } from './LMPaymentProgress';

interface Props {
  paymentDates?: ConfigType[];
  paymentAmounts?: Money[];
}

const first: ViewStyle = { borderTopLeftRadius: 10, borderTopRightRadius: 10 };
const last: ViewStyle = {
  borderBottomWidth: 1,
  borderBottomLeftRadius: 10,
  borderBottomRightRadius: 10,
};

export const LMPaymentDateListVertical = ({ paymentDates = [], paymentAmounts }: Props) => {
  const count = paymentDates.length;
  if (count === 0) return null;
  return (
    <View>
      {paymentDates.map((date, position) => {
        if (!date) return null;
        const isToday = dateFormatter.isToday(date);
        const isLast = position === count - 1;
        const amount = paymentAmounts?.[position];
        return (
          <View
            key={position}
            style={[
              s.flx_row,
              s.aic,
              s.pa3,
              s.bl,
              s.br,
              s.bt,
              s.b__lightGray,
              position === 0 && first,
              isLast && last,
            ]}
          >
            <LMPaymentProgress index={position + 1} size={SIZES.SMALL} maxStep={count} />
            <View style={[s.flx_i, s.ml3]}>
              <View style={[s.flx_row, s.jcsb, s.flx_wrap]}>
                <LMText style={[s.offBlack, s.b]}>
                  {dateFormatter.installmentDateTitleText(position + 1, true, isLast)}
                </LMText>
                <LMText style={isToday ? s.black : s.darkGray}>
                  {amount ? formatMoney(amount) : null}
                </LMText>
              </View>
              <View style={[s.flx_row, s.jcsb]}>
                {isToday ? (
                  <LMText I18nId="sharedComponents.paymentDateList.today" style={s.darkGray} />
                ) : (
                  <LMText style={s.darkGray}>{dateFormatter.formatWithI18n(date, 'long')}</LMText>
                )}
                {isToday ? (
                  <LMText I18nId="orders.ordersManagement.paid" style={[s.f7, s.secondary]} />
                ) : null}
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
};
