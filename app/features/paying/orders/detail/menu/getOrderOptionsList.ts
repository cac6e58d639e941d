import {
  getOptionsChangePaymentDateEnabled,
  getReportProblemButtonEnabled,
  getReportProblemConsumerLendingEnabled,
  getReturnOrderForConsumerLendingEnabled,
} from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { OrderChannel, PaymentType } from '../../orderEnums';
import {
  checkHasDeferredPaymentSchedules,
  isDisputesEnabledOrder,
  owesNothing,
} from '../../orderHelpers';
import { getCurrentOrderId, getOrderItemById, getOrdersState } from '../../selectors';
import {
  getOwingPayment,
  getShowChangeNextPayment,
  getShowReturnOrder,
  listOrderPaymentSchedules,
} from '../../sliceReaders';

export type OrderOption =
  | 'changeMethod'
  | 'changeDate'
  | 'monthlyPlanNotice'
  | 'return'
  | 'report'
  | 'support';

export type Menu = 'text' | 'icon';

/** Each return to the order reloads it, and there is no current order until that has succeeded. */
export const getCurrentOrder = (state: RootState) =>
  getOrderItemById(state, getCurrentOrderId(state) ?? getOrdersState(state).openedOrderId);

export const getNextPayment = (state: RootState) =>
  getOwingPayment(getOrdersState(state), getCurrentOrder(state)?.id);

/** What a menu offers for the current order. */
export const getOrderOptionsList = (state: RootState, menu: Menu): OrderOption[] => {
  const slice = getOrdersState(state);
  const order = getCurrentOrder(state);
  if (!order) return menu === 'icon' ? ['support'] : [];

  const { id } = order;
  const isPaid = owesNothing(order);
  const isDeferred = checkHasDeferredPaymentSchedules(listOrderPaymentSchedules(slice, id));
  const isRunning = !isPaid && !isDeferred && !!getNextPayment(state);
  const canChangeDate =
    isRunning && getShowChangeNextPayment(slice, id, getOptionsChangePaymentDateEnabled(state));
  const canReturn =
    isRunning &&
    order.channel !== OrderChannel.MONEY &&
    getShowReturnOrder(slice, id, getReturnOrderForConsumerLendingEnabled(state));
  const reportsAreOn = getReportProblemButtonEnabled(state);

  const offered: (OrderOption | false | undefined)[] =
    menu === 'icon'
      ? [
          canChangeDate && 'changeDate',
          canReturn && 'return',
          order.canBeDisputed && reportsAreOn && 'report',
          'support',
        ]
      : [
          (isRunning || (isDeferred && !isPaid)) && 'changeMethod',
          canChangeDate &&
            (order.paymentType === PaymentType.PCL ? 'monthlyPlanNotice' : 'changeDate'),
          canReturn && 'return',
          isDisputesEnabledOrder(
            order,
            order.canBeDisputed,
            getReportProblemConsumerLendingEnabled(state),
            reportsAreOn,
          ) && 'report',
        ];
  return offered.filter(option => !!option);
};
