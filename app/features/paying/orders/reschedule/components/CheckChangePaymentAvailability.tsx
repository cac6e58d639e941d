import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { doPaymentRescheduleCheck } from '../../actions';
import type { PaymentScheduleRecord } from '../../types';

interface Props {
  nextPayment: PaymentScheduleRecord;
  backTitle?: string;
}

/** Asks for the dates again whenever the screen comes into view. */
export const CheckChangePaymentAvailability = ({ nextPayment, backTitle }: Props) => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(doPaymentRescheduleCheck(nextPayment, backTitle));
    }, [dispatch, nextPayment, backTitle]),
  );
  return null;
};
