/*
 * Links US consumers' bank accounts and manages them as a way to pay. Linking takes several calls
 * in order: a link token, then the public token of the bank signed in to, then the fingerprint of
 * the chosen account. The bank is remembered per consumer between the last two, and the new
 * account goes into the wallet. The other routes work on the wallet's accounts: they list,
 * validate, prefer and remove them.
 */
import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { dateFromNow } from '../../state/dates';
import { isActive, ordersOf } from '../../state/orders/orders';
import { type Bank, BANKS } from '../../state/paying/banks';
import { type BankAccount, prefer, walletOf } from '../../state/paying/wallet';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

const PATH = '/v1/consumers/bank-accounts';

/** The bank that the consumer last signed in to, and how many accounts they have ever linked. */
const linkingOf = perConsumer((): { bank?: Bank; linked: number } => ({ linked: 0 }));

/**
 * Refusals share one status and code, so the message is what tells them apart.
 */
const refused = (message: string) => new ApiError(412, 'precondition_failed', message);

const isInUS = (consumer: Consumer) => consumer.countryCode === 'US';

/** Takes a card that lasts two more months, and an account in good standing. */
const mayLink = (consumer: Consumer) =>
  isInUS(consumer) &&
  consumer.behaviour !== 'hardship' &&
  walletOf(consumer).cards.some(({ expiry }) => expiry.slice(0, 7) > dateFromNow(61).slice(0, 7));

/**
 * The payment method is tested along with the id, because the id by itself doesn't say that the
 * order is paid from a bank account.
 */
const countActiveOrders = (consumer: Consumer, { id }: BankAccount) =>
  ordersOf(consumer).filter(
    order =>
      isActive(order) && order.payment.method === 'ACH_BANK_ACCOUNT' && order.payment.id === id,
  ).length;

/**
 * The number of active orders is counted on each reading and not kept with the account, so it
 * can't fall behind the orders.
 */
export const bankAccountRecord = (consumer: Consumer, account: BankAccount) => ({
  ...account,
  numOfActiveOrders: countActiveOrders(consumer, account),
  supportedOrderTypes: ['PBI'],
});

const listOf = (consumer: Consumer) => ({
  accounts: walletOf(consumer).bankAccounts.map(account => bankAccountRecord(consumer, account)),
});

/**
 * Ids come as text from a path and as numbers from a body, so both sides are turned into text
 * before they are compared.
 */
const findAccount = (consumer: Consumer, id: string | number) => {
  const account = walletOf(consumer).bankAccounts.find(held => String(held.id) === String(id));
  if (!account) throw notFound('bank account');
  return account;
};

/**
 * Marks the accounts that the consumer already has. They are recognised by bank name and number
 * mask, since the account that link stores has no fingerprint. A removed account can therefore be
 * chosen again.
 */
const choicesAt = (consumer: Consumer, bank: Bank) =>
  bank.accounts.map(found => ({
    ...found,
    linkedThisConsumer: walletOf(consumer).bankAccounts.some(
      ({ issuingBank, numberMask }) => issuingBank === bank.name && numberMask === found.numberMask,
    ),
  }));

/**
 * The first account linked gets 601, the next 602. The count doesn't go down on removal, so after
 * 602 is removed the next one is 603 and no id returns.
 */
const FIRST_NEW_ID = 601;

const link = (consumer: Consumer, fingerprint: string): BankAccount => {
  const linking = linkingOf(consumer);
  const { bank } = linking;
  // Without a bank from an earlier add-public-token call there is no choice, and the request is
  // refused below. The fingerprint is looked for at that last bank only.
  const choice = bank && choicesAt(consumer, bank).find(found => found.fingerprint === fingerprint);
  if (!choice?.validAccount || !bank) throw refused('The account can not be linked');
  // The first flag is worked out from the wallet, the second comes with the bank's own data;
  // either one stops the linking.
  if (choice.linkedThisConsumer || choice.linkedOtherConsumers)
    throw refused('The account is already linked');
  const { bankAccounts } = walletOf(consumer);
  // The first account in an empty wallet becomes the preferred one among bank accounts. The
  // wallet's preferred method isn't changed by this.
  const account: BankAccount = {
    id: FIRST_NEW_ID + linking.linked++,
    status: 'LINKED',
    issuingBank: bank.name,
    numberMask: choice.numberMask,
    preferred: bankAccounts.length === 0,
  };
  bankAccounts.push(account);
  return account;
};

export const bankAccounts = async (server: FastifyInstance) => {
  server.get(`${PATH}/eligible`, async request => {
    const consumer = consumerOf(request);
    // Eligibility is narrower than the other two. A US consumer in hardship, or without a card
    // that lasts long enough, gets false here and true for the rest. The card's month must come
    // after the month 61 days ahead; the same month isn't enough.
    return {
      eligible: mayLink(consumer),
      orderDefault: isInUS(consumer),
      manualPayment: isInUS(consumer),
    };
  });

  server.post(`${PATH}/create-link-token`, async request => {
    if (!isInUS(consumerOf(request)))
      throw refused('Bank accounts are not offered in this country');
    return { plaidLinkToken: `link-${randomUUID()}` };
  });

  server.post<{ Body: { achBankAccountId: string } }>(
    `${PATH}/create-update-token`,
    async request => {
      // Called for its 404 alone: an update token is given just for an account that the consumer
      // has.
      findAccount(consumerOf(request), request.body.achBankAccountId);
      return { plaidLinkToken: `update-${randomUUID()}` };
    },
  );

  server.post<{ Body: { publicToken: string } }>(`${PATH}/add-public-token`, async request => {
    const consumer = consumerOf(request);
    const bank = BANKS.get(request.body.publicToken);
    if (!bank) throw new ApiError(400, 'invalid_public_token');
    // Comes before the bank is remembered, so a bank with nothing to link doesn't replace the one
    // held from an earlier sign-in.
    if (!bank.accounts.some(({ validAccount }) => validAccount))
      throw refused('No account can be linked');
    // The link-account route reads this later. Signing in to another bank replaces it, and
    // fingerprints from the former bank then no longer count.
    linkingOf(consumer).bank = bank;
    const { name, url, logo } = bank;
    return { bank: { name, url, logo }, accounts: choicesAt(consumer, bank) };
  });

  server.post<{ Body: { fingerprint: string } }>(`${PATH}/link-account`, async request => {
    const consumer = consumerOf(request);
    return { account: bankAccountRecord(consumer, link(consumer, request.body.fingerprint)) };
  });

  server.post<{ Body: { achBankAccountId: number } }>(`${PATH}/validate`, async request => {
    const consumer = consumerOf(request);
    // Sets the account to LINKED again, which also lifts the refusal in the preferred route. The
    // reply is the whole list, not just this account.
    findAccount(consumer, request.body.achBankAccountId).status = 'LINKED';
    return listOf(consumer);
  });

  server.get(PATH, async request => listOf(consumerOf(request)));

  server.put<{ Params: { id: string } }>(`${PATH}/:id/preferred`, async request => {
    const consumer = consumerOf(request);
    const wallet = walletOf(consumer);
    const account = findAccount(consumer, request.params.id);
    if (account.status === 'UNLINKED') throw refused('The account must be linked again');
    // Two choices are made together: which bank account comes first, and that bank accounts come
    // before the other ways to pay.
    prefer(wallet.bankAccounts, account);
    wallet.preferredMethod = 'ACH_BANK_ACCOUNT';
    return bankAccountRecord(consumer, account);
  });

  server.delete<{ Params: { id: string } }>(`${PATH}/:id`, async (request, reply) => {
    const consumer = consumerOf(request);
    const wallet = walletOf(consumer);
    const account = findAccount(consumer, request.params.id);
    // An account must stay while active orders are paid from it; once none are left it can go.
    if (countActiveOrders(consumer, account) > 0) throw refused('The account pays active orders');
    wallet.bankAccounts = wallet.bankAccounts.filter(held => held !== account);
    // The method falls back to cards when the removed account was the preferred one and bank
    // accounts were the chosen way to pay. Removing another account leaves the method as it is.
    if (account.preferred && wallet.preferredMethod === 'ACH_BANK_ACCOUNT')
      wallet.preferredMethod = 'CREDIT_CARD';
    return reply.code(204).send();
  });
};
