import { useState } from 'react';
import { Animated, Easing, LayoutAnimation, Pressable, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { PaymentScheduleRecord } from '../../types';
import { historyOf } from '../history';
import { ExpandChevron } from './ExpandChevron';
import { PaymentHistoryListItem } from './PaymentHistoryListItem';
import { getStatusColor, renderLabel, renderMoney } from './rowStatus';

interface Props {
  paymentSchedule: PaymentScheduleRecord;
  isLast: boolean;
  hasDeferredPaymentSchedules: boolean;
  paymentUpFront?: boolean;
  paymentInterval?: string;
}

const DURATION = 50;
/** Grows where a long label needs a line of its own. */
const row = { minHeight: 64 };
const statusBar = { width: 4, height: 36 };
const rule = { borderBottomWidth: 0.5 };

const useOpening = () => {
  const [isOpen, setIsOpen] = useState(false);
  const [transition] = useState(() => new Animated.Value(0));
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.create(DURATION, 'linear', 'opacity'));
    Animated.timing(transition, {
      toValue: isOpen ? 0 : 1,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    }).start();
    setIsOpen(!isOpen);
  };
  return { isOpen, transition, toggle };
};

export const OrderPaymentScheduleListItem = ({
  paymentSchedule,
  isLast,
  hasDeferredPaymentSchedules,
  paymentUpFront = false,
  paymentInterval,
}: Props) => {
  const { isOpen, transition, toggle } = useOpening();
  const { installmentOrder, dueDate, hasHistory } = paymentSchedule;
  const due = hasDeferredPaymentSchedules
    ? dateFormatter.convertChargeAtShipInstallmentDateToText(
        installmentOrder - 1,
        paymentUpFront,
        paymentInterval,
      )
    : dateFormatter.formatAsOrderDate(dueDate);
  return (
    <View style={!isLast && [rule, s.b__gray80]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={hasHistory ? isOpen : undefined}
        onPress={toggle}
        style={[s.flx_row, s.aic, s.ph3, s.pv2, row]}
        testID={`instalment-${installmentOrder}`}
      >
        <View style={[s.br1, statusBar, { backgroundColor: getStatusColor(paymentSchedule) }]} />
        <View style={[s.flx_i, s.ml3]}>
          <View style={s.flx_row}>
            <LMText style={[s.f5, s.b, s.flx_i, s.mr2]}>
              {dateFormatter.installmentDateTitleText(installmentOrder, true, isLast)}
            </LMText>
            <LMText style={[s.f5, s.b]}>{renderMoney(paymentSchedule)}</LMText>
          </View>
          <View style={[s.flx_row, s.flx_wrap]}>
            <LMText style={[s.f7, s.gray40, s.mr2]}>{due}</LMText>
            {renderLabel(paymentSchedule)}
          </View>
        </View>
        <ExpandChevron transition={transition} hasHistory={hasHistory} style={s.ml2} />
      </Pressable>
      {isOpen
        ? historyOf(paymentSchedule).map(({ event, key }) => (
            <PaymentHistoryListItem key={key} history={event} />
          ))
        : null}
    </View>
  );
};
