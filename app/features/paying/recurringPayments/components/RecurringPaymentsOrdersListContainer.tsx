import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { OptionBox } from '#/features/paying/orders/payment/components/OptionBox';
import { getOrdersForBillingAgreement } from '../actions';
import { getOrdersForBillingAgreementSelector } from '../selectors';
import type { BillingAgreementId } from '../types';
import { RecurringPaymentsOrder } from './RecurringPaymentsOrder';

interface Props {
  billingAgreementId: BillingAgreementId;
}

export const RecurringPaymentsOrdersListContainer = ({ billingAgreementId }: Props) => {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(
    getOrdersForBillingAgreementSelector(billingAgreementId),
  )?.relatedOrders;

  // An order that is opened may be paid there: the way back loads them again.
  const loadedFor = useRef<BillingAgreementId>(undefined);
  const markStale = () => {
    loadedFor.current = undefined;
  };
  useFocusEffect(
    useCallback(() => {
      if (loadedFor.current === billingAgreementId) return;
      loadedFor.current = billingAgreementId;
      dispatch(getOrdersForBillingAgreement(billingAgreementId));
    }, [dispatch, billingAgreementId]),
  );

  if (!orders?.length) {
    return <LMText I18nId="orders.recurringPaymentsDetails.noOrders" style={[s.f5, s.gray40]} />;
  }
  return (
    <OptionBox>
      {orders.map(order => (
        <RecurringPaymentsOrder key={order.id} order={order} onOpen={markStale} />
      ))}
    </OptionBox>
  );
};
