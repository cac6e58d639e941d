/*
 * Runs the option picked in the order menu and logs it. runOption looks the option up in two
 * tables keyed by OrderOption, one holding handlers and one holding analytics event names, so a
 * new option doesn't compile until both have an entry. With no order the handlers are skipped and
 * a new support ticket is opened instead.
 */
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { useAppDispatch } from '#/core/state/hooks';
import { notReceivedGoods } from '#/features/paying/reportProblem/actions';
import { showNewTicket, showOpenOrNewTicket } from '#/features/service/helpCentre/actions';
import { doPaymentRescheduleCheck } from '../../actions';
import { title } from '../../orderHelpers';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import { openMethodChange } from '../method/openMethodChange';
import type { OrderOption } from './getOrderOptionsList';

interface Subject {
  order: OrderRecord;
  nextPayment?: PaymentScheduleRecord | null;
  dispatch: ReturnType<typeof useAppDispatch>;
}

const EVENTS: Record<OrderOption, string> = {
  changeMethod: 'Order - Change Payment Method',
  changeDate: 'Order - Change Payment Date - V2',
  monthlyPlanNotice: 'Order - Change Payment Date - CL',
  return: 'Order - Returning an order - V2',
  report: 'Order - Initiate reporting problem help',
  support: 'Order - Contact support from order',
};

/**
 * Chooses the route by disputeFlowType. ALIBABA and CUSTOM_DECLINE share reportResult and differ
 * in their flag and log context; a value without a case of its own, or none, goes to
 * merchantContact.
 */
const report = ({ order, dispatch }: Subject) => {
  const orderId = String(order.id);
  switch (order.disputeFlowType) {
    case 'SUP':
      return NavigationService.navigate('selectReason', { order });
    case 'ALIBABA':
      return NavigationService.navigate('reportResult', {
        orderId,
        isAlibaba: true,
        logParams: { context: 'alibaba' },
      });
    case 'CUSTOM_DECLINE':
      return NavigationService.navigate('reportResult', {
        orderId,
        isCustomDecline: true,
        logParams: { context: 'custom_decline' },
      });
    default:
      // Of the four branches only this one dispatches, and it does so before the screen opens.
      dispatch(notReceivedGoods());
      return NavigationService.navigate('merchantContact', { order });
  }
};

const ACTIONS: Record<OrderOption, (subject: Subject) => unknown> = {
  changeMethod: ({ order }) => openMethodChange(order.id, title(order)),
  // With no next payment the && stops here and nothing is dispatched, yet runOption still logs the
  // event.
  changeDate: ({ order, nextPayment, dispatch }) =>
    nextPayment && dispatch(doPaymentRescheduleCheck(nextPayment, title(order))),
  monthlyPlanNotice: ({ order }) =>
    NavigationService.navigate('paymentReschedulerConsumerLending', { backTitle: title(order) }),
  return: ({ order }) => NavigationService.navigate('returnOrder', { order }),
  report,
  support: ({ order, dispatch }) => dispatch(showOpenOrNewTicket(order.id)),
};

export const runOption = (
  option: OrderOption,
  { order, ...rest }: Omit<Subject, 'order'> & Partial<Subject>,
) => {
  // Without a current order, support is all that is offered.
  if (order) ACTIONS[option]({ order, ...rest });
  else rest.dispatch(showNewTicket());
  // Logged on both paths, after the handler was called but without waiting for what it started. A
  // handler that throws leaves no event.
  amplitudeClient.logEvent(EVENTS[option]);
};
