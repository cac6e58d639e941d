import type { PurchaseAgreementAnswer } from '#/features/paying/purchaseAgreement/types';
import type { BillingAgreementRecord } from '#/features/paying/recurringPayments/types';
import type { Store } from '../shop/stores';
import { addressesOf } from '../state/account/addresses';
import type { Consumer } from '../state/consumers';
import { moneyOf } from '../state/money';
import type { BillingAgreement, PurchaseAgreement } from '../state/paying/agreements';
import { SHOP_PHONES } from './orders';

/** At an hour that is on the same date from Honolulu to Auckland. */
const on = (date: string) => `${date}T10:00:00.000Z`;

const contactOf = (consumer: Consumer, store: Store) => ({
  id: store.merchantId,
  contactEmail: `help@${store.slug}.example`,
  contactNumber: SHOP_PHONES[consumer.countryCode],
});

const helpPageOf = (store: Store, host: string) => `${host}/shop/stores/${store.id}/help`;

const methodOf = ({ payment, bin }: BillingAgreement): BillingAgreementRecord['paymentMethod'] => {
  if (!payment) return null;
  const { id, method, brand, truncatedNumber, expiry, issuingBank, numberMask } = payment;
  const masked = method === 'APPLE_PAY' ? '•••• ' : (bin ?? '').padEnd(12, '*');
  return {
    id,
    type: method,
    cardBrand: brand,
    maskedPan: truncatedNumber && masked + truncatedNumber,
    expiryDate: expiry && `${expiry.slice(5, 7)}/${expiry.slice(0, 4)}`,
    issuingBank,
    numberMask,
  };
};

export const billingAgreementRecord = (
  consumer: Consumer,
  agreement: BillingAgreement,
  host: string,
): BillingAgreementRecord => {
  const { id, status, store, since } = agreement;
  return {
    id,
    status,
    merchantName: store.name,
    createdAt: on(since),
    merchant: {
      ...contactOf(consumer, store),
      tradingName: store.name,
      contactUrl: helpPageOf(store, host),
    },
    paymentMethod: methodOf(agreement),
  };
};

export const purchaseAgreementRecord = (
  consumer: Consumer,
  { id, status, store, since, cents, paid, payment }: PurchaseAgreement,
  host: string,
): PurchaseAgreementAnswer => ({
  id,
  status,
  type: 'PURCHASE',
  channel: 'ONLINE',
  createdAt: on(since),
  amount: moneyOf(consumer, cents),
  amountRemaining: moneyOf(consumer, cents - paid),
  merchant: {
    ...contactOf(consumer, store),
    companyName: store.name,
    detailsUrl: helpPageOf(store, host),
  },
  paymentMethod: payment,
});

export const purchaseAgreementDetails = (
  consumer: Consumer,
  { items }: PurchaseAgreement,
): PurchaseAgreementAnswer['details'] => {
  const { line1, suburb, state, postcode } = addressesOf(consumer).home;
  return {
    items: items.map((item, index) => ({ ...item, id: index + 1 })),
    shippingAddress: { line1, suburb, state, postcode },
  };
};
