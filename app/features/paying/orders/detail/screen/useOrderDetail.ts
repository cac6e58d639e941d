import { useEffect } from 'react';

import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { getReportProblemButtonEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { listCards } from '#/features/paying/cards/actions';
import {
  navigateToOrderInstallmentConsumerLendingPayment,
  navigateToOrderInstallmentPayment,
} from '../../actions';
import { useOrder, useOrderPaymentSchedules } from '../../hooks';
import { PaymentType } from '../../orderEnums';
import { checkHasDeferredPaymentSchedules, owesNothing, title } from '../../orderHelpers';
import { getOrderIsLoading } from '../../selectors';
import type { OrderRecord } from '../../types';
import { openMethodChange } from '../method/openMethodChange';
import { useGhostCardOrderDetails } from '../singleUseCard/useGhostCardOrderDetails';
import type { OrderScreenProps } from './types';
import { useExtraAction } from './useExtraAction';
import { type ReloadRules, useFocusReload } from './useFocusReload';
import { useOrderCheck } from './useOrderCheck';

/** Where the generations differ. */
interface Rules extends ReloadRules {
  isKnownPaid?: boolean;
  /** The menu is offered elsewhere than in the header. */
  hidesOptions?: boolean;
  describePayment: (order: OrderRecord) => EventProperties;
}

/** All that the order's screen loads, decides and does. */
export const useOrderDetail = (props: OrderScreenProps, rules: Rules) => {
  const { navigation, orderId, showOptions } = props;
  const dispatch = useAppDispatch();
  const order = useOrder(orderId);
  const { paymentSchedules, payablePaymentSchedules } = useOrderPaymentSchedules(orderId);
  const isOrderLoading = useAppSelector(state => getOrderIsLoading(state, orderId));
  const canReport = useAppSelector(getReportProblemButtonEnabled) && !!order?.canBeDisputed;
  const isPaid = !!rules.isKnownPaid || owesNothing(order);
  const isMonthlyPlan = order?.paymentType === PaymentType.PCL;

  useFocusReload(orderId, isMonthlyPlan, rules);

  // Opening the route again replaces its params, this one among them.
  const hasOptions = !rules.hidesOptions && (canReport || !isPaid);
  useEffect(() => {
    if (showOptions !== hasOptions) navigation.setParams({ showOptions: hasOptions });
  }, [navigation, showOptions, hasOptions]);

  useOrderCheck(orderId, !!order);
  const ghostCard = useGhostCardOrderDetails(order);

  const pay = (held: OrderRecord) => {
    const backTitle = title(held);
    NavigationService.dispatch(
      isMonthlyPlan
        ? navigateToOrderInstallmentConsumerLendingPayment({ backTitle, orderId })
        : navigateToOrderInstallmentPayment({
            backTitle,
            order: held,
            paymentSchedule: payablePaymentSchedules,
          }),
    );
    amplitudeClient.logEventWithProps('Order - Custom Payment', rules.describePayment(held));
  };
  const payNow = order && payablePaymentSchedules.length > 0 ? () => pay(order) : undefined;
  const changePaymentMethod = () => {
    dispatch(listCards());
    openMethodChange(orderId, title(order));
  };
  useExtraAction(props, { payNow, changePaymentMethod: order && changePaymentMethod });

  const isDeferred = checkHasDeferredPaymentSchedules(paymentSchedules);
  return {
    order,
    paymentSchedules,
    payablePaymentSchedules,
    isPaid,
    isLoading: isOrderLoading || ghostCard.isLoading,
    ghostCardOrderDetails: ghostCard.details,
    /** Each is missing while it isn't offered. */
    makePayment: isPaid || isDeferred ? undefined : payNow,
    viewInStore: ghostCard.viewInStore,
  };
};

export type OrderDetail = ReturnType<typeof useOrderDetail>;
