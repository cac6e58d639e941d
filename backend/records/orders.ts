import { logoOf } from '../links';
import { addressesOf } from '../state/addresses';
import type { Consumer } from '../state/consumers';
import { moneyOf } from '../state/money';
import {
  isOverdue,
  orderOwed,
  owedOf,
  totalOf,
  type Instalment,
  type Order,
} from '../state/orders';

const sum = (order: Order, field: 'paid' | 'pending' | 'refunded') =>
  order.instalments.reduce((total, instalment) => total + instalment[field], 0);

const ANNUAL_RATE = 9.99;

const loanOf = (consumer: Consumer, order: Order) => {
  const total = totalOf(order);
  const interest = Math.round(total * 0.03);
  return {
    term: order.instalments.length,
    monthlyPayment: moneyOf(consumer, order.instalments[0].amount),
    amountFinanced: moneyOf(consumer, total - interest),
    totalInterest: moneyOf(consumer, interest),
    totalCost: moneyOf(consumer, total),
    payoutAmount: moneyOf(consumer, orderOwed(order)),
    effectiveApr: ANNUAL_RATE,
    currentInterestRate: ANNUAL_RATE,
    currentInterestRateStartDate: order.orderDate,
    hasInterestRateChanged: false,
  };
};

export const orderRecord = (consumer: Consumer, order: Order, host: string) => {
  const money = (cents: number) => moneyOf(consumer, cents);
  const total = totalOf(order);
  const refunded = sum(order, 'refunded');
  const { line1, suburb, state, postcode } = addressesOf(consumer).home;
  return {
    id: order.id,
    channel: order.channel,
    source: order.source,
    paymentType: order.paymentType,
    orderDate: order.orderDate,
    orderAmount: money(total),
    orderSummary: {
      owed: money(orderOwed(order)),
      paid: money(sum(order, 'paid')),
      pending: money(sum(order, 'pending')),
      refundedInstallment: money(refunded),
      orderAmountAfterRefund: money(total - refunded),
      orderAmountAfterPromoDiscount: money(total),
      totalPromoDiscountAmount: money(0),
      donation: { amount: money(0) },
    },
    merchantInfo: {
      id: order.store.merchantId,
      name: order.store.name,
      logoUrl: logoOf(order.store, host),
      email: `help@${order.store.slug}.example`,
      contactUrl: `${host}/shop/stores/${order.store.id}/help`,
      contactNumber: null,
    },
    orderPayment: order.payment,
    orderItems: order.items,
    shippingAddress: { line1, suburb, state, postcode },
    supportedCardTypes: ['VISA', 'MASTERCARD', 'AMEX'],
    loan: order.paymentType === 'PCL' ? loanOf(consumer, order) : null,
    paymentUpFront: false,
    paymentInterval: order.paymentType === 'PCL' ? 'MONTHLY' : 'FORTNIGHTLY',
    canBeDisputed: true,
    disputeFlowType: order.source === 'SINGLE_USE_CARD' ? 'SUP' : 'STANDARD',
    autopayDisabled: order.isAutopayOff,
    returningOrderInProgress: order.isReturning,
    preorder: false,
  };
};

export const scheduleRecord = (consumer: Consumer, order: Order, instalment: Instalment) => {
  const money = (cents: number) => moneyOf(consumer, cents);
  const owed = owedOf(instalment);
  const owing = order.instalments.filter(held => owedOf(held) > 0);
  const isLastOwed = order.paymentType === 'PCL' && owing.length === 1 && owing[0] === instalment;
  return {
    id: instalment.id,
    orderId: order.id,
    dueDate: instalment.dueDate,
    installmentOrder: order.instalments.indexOf(instalment) + 1,
    installmentsCount: order.instalments.length,
    originalAmount: money(instalment.amount),
    overdue: isOverdue(instalment),
    summary: {
      paid: money(instalment.paid),
      owed: money(owed),
      refundedInstallment: money(instalment.refunded),
      pending: money(instalment.pending),
      payable: money(owed),
      orderFee: money(0),
      owedLateFee: money(0),
    },
    events: instalment.events.map(event => ({ ...event, amount: money(event.amount) })),
    isNuvraEligible: owed > 0 && !isOverdue(instalment),
    isInstallmentLastAndOwed: isLastOwed,
  };
};
