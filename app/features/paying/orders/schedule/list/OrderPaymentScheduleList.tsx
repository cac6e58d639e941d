import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { outlined } from '../../detail/screen/styles';
import { checkHasDeferredPaymentSchedules } from '../../orderHelpers';
import type { PaymentScheduleRecord } from '../../types';
import { OrderPaymentScheduleListItem } from './OrderPaymentScheduleListItem';

interface Props {
  /** By due date. */
  paymentSchedules?: PaymentScheduleRecord[];
  paymentUpFront?: boolean;
  paymentInterval?: string;
}

export const OrderPaymentScheduleList = ({ paymentSchedules, ...plan }: Props) => {
  if (!paymentSchedules) return null;
  const isDeferred = checkHasDeferredPaymentSchedules(paymentSchedules);
  return (
    <View style={[outlined, s.of_hidden]}>
      {paymentSchedules.map((schedule, position) => (
        <OrderPaymentScheduleListItem
          key={schedule.id}
          paymentSchedule={schedule}
          isLast={position === paymentSchedules.length - 1}
          hasDeferredPaymentSchedules={isDeferred}
          {...plan}
        />
      ))}
    </View>
  );
};
