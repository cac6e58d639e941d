/*
 * Rows for linking a bank account, with its successes, its errors and a pending payment. Screens
 * that depend on a bank's answer are reached by playing the bank's log-in, and the bank's name
 * decides where it ends; the others are opened by route with a ready account or amount.
 */
import { playBankLink } from '../support/bankLink';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

/**
 * The update sheet builds its line from this object: 'Bayside Bank account ••••', one space of
 * whatever kind, then 6789.
 */
const account = { id: 501, issuingBank: 'Bayside Bank', numberMask: '6789' };

/**
 * Returns a via for the named bank instead of running it, so that a row can state its bank in
 * place. The add screen must be open before the log-in is played on it.
 */
const signInTo = (bank: string) => async (phone: Phone) => {
  await openRoute(phone, 'addBankAccount');
  await playBankLink(phone, bank);
};

/**
 * Some routes come twice because the flag set changes their texts: with the older flags 'Bank
 * Account' becomes 'Checking Account'.
 */
export const screens: Screen[] = [
  { route: 'selectPaymentMethodBottomSheet', consumer: 'jordan', see: ['Bank account', 'Try me!'] },
  { route: 'addBankAccount', consumer: 'jordan', see: ['Add a Bank Account', /currency: USD/] },
  {
    route: 'addBankAccount',
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    see: ['Add a Checking Account', /currency: USD/],
  },
  {
    route: 'selectBankAccount',
    consumer: 'jordan',
    via: signInTo('Bayside Bank'),
    see: ['Select your bank account', 'Everyday Checking', "2 accounts can't be linked"],
  },
  {
    route: 'selectBankAccount',
    consumer: 'jordan',
    phone: { flagSet: 'older' },
    via: signInTo('Harbor Credit Union'),
    see: ['Select your checking account', 'Member Checking'],
  },
  {
    route: 'bankAccountSuccessAccountSelect',
    consumer: 'jordan',
    params: { savedAccount: account },
    see: ['Your account is linked!', 'Yes, make preferred'],
  },
  { route: 'bankAccountErrorEligibility', consumer: 'jordan', see: 'Add debit or credit card' },
  { route: 'bankAccountErrorAddBank', consumer: 'jordan', see: /trouble connecting/ },
  {
    route: 'bankAccountErrorAccountSelectGeneric',
    consumer: 'jordan',
    via: signInTo('The bank does not answer'),
    see: 'Link bank later',
  },
  {
    route: 'bankAccountErrorAccountSelectNoAccounts',
    consumer: 'jordan',
    via: signInTo('Pinecrest Savings'),
    see: 'No eligible accounts found',
  },
  {
    route: 'updateBankAccountBottomSheet',
    consumer: 'jordan',
    params: { bankAccount: account },
    see: /Bayside Bank account ••••\s6789/,
  },
  {
    route: 'bankAccountPaymentSuccessPending',
    consumer: 'jordan',
    params: { amount: '$35.50', orderId: 1001, orderPaid: false },
    see: ['Your payment of $35.50 is pending', 'up to 5 business days'],
  },
];
