import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../consumers';
import type { Order, OrderPayment } from '../orders/ledger';
import { bankPayment, cardPayment, tindlePayment, walletPayment } from './payWith';
import { walletOf } from './wallet';

/** One of these names a method that the consumer has with the service. */
export interface MethodChoice {
  token?: string;
  paymentSourceId?: string;
  tindlePaymentMethodId?: string | number;
  bankAccountId?: string | number;
}

/** Without a loan, whatever is paid in four. */
type Plan = Pick<Order, 'loan'>;

export const acceptedBrandsOf = ({ loan }: Plan) =>
  loan ? ['VISA', 'MASTERCARD'] : ['VISA', 'MASTERCARD', 'AMEX'];

export const checkBrand = (order: Plan, { brand }: { brand: string }) => {
  if (!acceptedBrandsOf(order).includes(brand)) throw new ApiError(412, 'unsupported_card_type');
};

const savedCard = (consumer: Consumer, order: Plan, token?: string) => {
  const card = walletOf(consumer).cards.find(held => held.token === token);
  if (!card) throw notFound('card');
  if (!card.allowed) throw new ApiError(412, 'card_not_enabled');
  checkBrand(order, card);
  if (order.loan && card.creditCardType !== 'DEBIT')
    throw new ApiError(412, 'unsupported_payment_method');
  return cardPayment(card);
};

const bankAccount = (consumer: Consumer, order: Plan, id: string | number) => {
  const account = walletOf(consumer).bankAccounts.find(held => String(held.id) === String(id));
  if (!account) throw notFound('bank account');
  if (account.status !== 'LINKED' || order.loan)
    throw new ApiError(412, 'unsupported_payment_method');
  return bankPayment(account);
};

/** The named method, if it may pay this order. */
export const chosenMethod = (
  consumer: Consumer,
  order: Plan,
  choice: MethodChoice,
): OrderPayment => {
  const { token, paymentSourceId, tindlePaymentMethodId, bankAccountId } = choice;
  if (bankAccountId) return bankAccount(consumer, order, bankAccountId);
  if (tindlePaymentMethodId || paymentSourceId?.startsWith('tindle-')) {
    const { tindleTag } = walletOf(consumer);
    if (!tindleTag) throw notFound('Tindle payment method');
    return tindlePayment(tindleTag, tindlePaymentMethodId);
  }
  return paymentSourceId ? walletPayment(paymentSourceId) : savedCard(consumer, order, token);
};
