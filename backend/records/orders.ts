import type {
  OrderAnswer,
  OrderLoanAnswer,
  PaymentScheduleAnswer,
} from '#/features/paying/orders/answers';
import { logoOf } from '../links';
import type { Consumer } from '../state/consumers';
import { moneyOf, splitEvenly, toMoney } from '../state/money';
import {
  type Instalment,
  isActive,
  isOverdue,
  type Order,
  type OrderPayment,
  outstandingOf,
  owedOf,
  priceOf,
  type ScheduleEvent,
  sumOver,
  totalOf,
} from '../state/orders/orders';
import { payoutOf } from '../state/orders/payOff';
import { acceptedBrandsOf } from '../state/paying/chosenMethod';

/** From ranges that are kept free for fiction. */
export const SHOP_PHONES: Record<string, string> = {
  AU: '1800 975 707',
  NZ: '0800 555 014',
  US: '(800) 555-0147',
  CA: '(800) 555-0163',
  GB: '0808 157 0192',
  FR: '01 99 00 41 27',
  IT: '02 0000 4127',
  ES: '900 000 412',
};

/** Shops that deal with problems themselves, or through their marketplace. */
const OWN_DISPUTES: Partial<Record<string, string>> = {
  'Harbour Tailors': 'CUSTOM_DECLINE',
  'Pixel Pantry': 'ALIBABA',
};

const loanOf = (consumer: Consumer, order: Order, withPayout: boolean): OrderLoanAnswer | null => {
  if (!order.loan) return null;
  const { annualRate, interest, hasDownPayment, rateChangedOn } = order.loan;
  const monthly = order.instalments.slice(hasDownPayment ? 1 : 0);
  const repaid = monthly.reduce((sum, { amount }) => sum + amount, 0);
  return {
    term: monthly.length,
    monthlyPayment: moneyOf(consumer, monthly[0].amount),
    amountFinanced: moneyOf(consumer, repaid - interest),
    totalInterest: moneyOf(consumer, interest),
    totalCost: moneyOf(consumer, totalOf(order)),
    ...(withPayout && { payoutAmount: moneyOf(consumer, payoutOf(order)) }),
    effectiveApr: annualRate,
    currentInterestRate: annualRate,
    currentInterestRateStartDate: rateChangedOn ?? order.orderDate,
    hasInterestRateChanged: !!rateChangedOn,
  };
};

const summaryOf = (consumer: Consumer, order: Order) => {
  const money = (cents: number) => moneyOf(consumer, cents);
  const sum = (read: (instalment: Instalment) => number) => money(sumOver(order, read));
  const { promo = 0, donation = 0, fee = 0 } = order;
  const payable = priceOf(order) - promo + donation + fee;
  return {
    owed: sum(outstandingOf),
    paid: sum(({ paid, refunded }) => paid - refunded),
    pending: sum(({ pending }) => pending),
    refundedInstallment: sum(({ refunded }) => refunded),
    orderAmountAfterRefund: money(
      payable - sumOver(order, ({ refunded, waived }) => refunded + waived),
    ),
    orderAmountAfterPromoDiscount: money(payable),
    totalPromoDiscountAmount: money(promo),
    donation: { amount: money(donation) },
  };
};

/** The amount that pays a plan off is worked out only when one order is asked for. */
export const orderRecord = (
  consumer: Consumer,
  order: Order,
  host: string,
  { withPayout = false } = {},
): OrderAnswer => {
  const { store, foreign, channel } = order;
  const { line1, suburb, state, postcode } = order.sentTo;
  const price = moneyOf(consumer, priceOf(order));
  const isInStore = channel === 'IN_STORE' || channel === 'IN_STORE_CARD';
  const isShipped = channel === 'ONLINE' && order.source === 'MERCHANT';
  return {
    id: order.id,
    token: `order-${order.id}`,
    channel,
    source: order.source,
    paymentType: order.paymentType,
    orderDate: order.orderDate,
    orderAmount: price,
    orderSummary: summaryOf(consumer, order),
    merchantInfo: {
      id: store.merchantId,
      name: store.name,
      logoUrl: logoOf(store, host),
      email: `help@${store.slug}.example`,
      contactUrl: `${host}/shop/stores/${store.id}/help`,
      contactNumber: store.hasLocations ? SHOP_PHONES[consumer.countryCode] : null,
      ...((isInStore || channel === 'MONEY') && { suburb, state }),
    },
    orderPayment: order.payment,
    // What came off the price is told below the goods.
    orderItems: order.items.length > 0 || order.promo ? order.items : undefined,
    shippingAddress: isShipped ? { line1, suburb, state, postcode } : null,
    supportedCardTypes: acceptedBrandsOf(order),
    loan: loanOf(consumer, order, withPayout),
    paymentUpFront: order.loan?.hasDownPayment ?? true,
    paymentInterval: order.loan ? 'MONTHLY' : 'FORTNIGHTLY',
    canBeDisputed: channel === 'ONLINE',
    disputeFlowType:
      order.source === 'SINGLE_USE_CARD' ? 'SUP' : (OWN_DISPUTES[store.name] ?? 'STANDARD'),
    autopayDisabled: order.isAutopayOff && isActive(order),
    returningOrderInProgress: order.isReturning,
    preorder: !!order.isPreorder,
    ...(foreign && {
      exchangeRate: foreign.rate,
      merchantOrderAmount: toMoney(Math.round(priceOf(order) / foreign.rate), foreign.currency),
    }),
    ...(channel === 'MONEY' && { lmMoneyTransaction: { amount: price } }),
  };
};

const sourceOf = ({
  method,
  brand,
  truncatedNumber = '',
  issuingBank,
  numberMask = '',
  tindletag,
}: OrderPayment) => {
  if (method === 'TINDLE_PAY')
    return { description: tindletag, paymentMethod: { name: tindletag } };
  if (method === 'ACH_BANK_ACCOUNT')
    return {
      description: `${issuingBank} ****${numberMask}`,
      paymentMethod: { issuingBank, name: `${issuingBank} ****${numberMask}` },
    };
  return {
    description: `${brand} ************${truncatedNumber}`,
    paymentMethod: method === 'APPLE_PAY' ? { name: 'Apple Pay' } : { brand, truncatedNumber },
  };
};

const eventRecord = (consumer: Consumer, { type, created, amount, paidWith }: ScheduleEvent) => ({
  type,
  created,
  amount: moneyOf(consumer, amount),
  ...(paidWith && sourceOf(paidWith)),
});

export const scheduleRecord = (
  consumer: Consumer,
  order: Order,
  instalment: Instalment,
): PaymentScheduleAnswer => {
  const money = (cents: number) => moneyOf(consumer, cents);
  const position = order.instalments.indexOf(instalment);
  const owed = outstandingOf(instalment);
  const owing = order.instalments.filter(held => outstandingOf(held) > 0);
  return {
    id: instalment.id,
    orderId: order.id,
    dueDate: instalment.dueDate,
    installmentOrder: position + 1,
    installmentsCount: order.instalments.length,
    originalAmount: money(instalment.amount),
    overdue: isOverdue(instalment),
    summary: {
      paid: money(instalment.paid),
      owed: money(owed),
      refundedInstallment: money(instalment.refunded),
      pending: money(instalment.pending),
      payable: money(owedOf(instalment)),
      orderFee: money(splitEvenly(order.fee ?? 0, order.instalments.length)[position]),
      owedLateFee: money(Math.min(instalment.lateFee, owed)),
    },
    events: instalment.events.map(event => eventRecord(consumer, event)),
    isNuvraEligible: owed > 0 && !isOverdue(instalment),
    isInstallmentLastAndOwed: !!order.loan && owing.length === 1 && owing[0] === instalment,
  };
};
