/*
 * Links bank accounts to a consumer's wallet and manages them there. The usual path is to ask for
 * a link token, send the bank's public token to see the accounts on offer, and link one of these
 * by its fingerprint. The linked account then lives in the wallet's `bankAccounts`, which the
 * other routes list, validate, prefer or shorten. Two wallet values have to move together: the
 * `preferred` mark on an account and the wallet's `preferredMethod`.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../errors';
import type { Consumer } from '../state/consumers';
import { consumerOf } from '../state/sessions';
import { prefer, walletOf, type BankAccount } from '../state/wallet';

const BANK = { name: 'Bayside Bank', url: 'https://bayside-bank.example', logo: null };

/** The accounts that the consumer's bank shows after its log-in. */
const FOUND = [
  { fingerprint: 'everyday', name: 'Everyday account', numberMask: '1122', validAccount: true },
  { fingerprint: 'shared', name: 'Shared account', numberMask: '3344', validAccount: true },
  { fingerprint: 'savings', name: 'Savings account', numberMask: '5566', validAccount: false },
];

/** A public token that begins so comes from a bank without any account to link. */
const EMPTY_BANK = 'empty';

/**
 * Both ids are compared as text, because the address gives a string and the body of the validate
 * call a number; 501 and "501" find the same account.
 */
const findAccount = (consumer: Consumer, id: string | number) => {
  const account = walletOf(consumer).bankAccounts.find(held => String(held.id) === String(id));
  if (!account) throw notFound('bank account');
  return account;
};

const link = (consumer: Consumer, fingerprint: string): BankAccount => {
  // An account that the bank shows but that isn't valid, such as the savings one, is refused with
  // the same 412 as an unknown fingerprint.
  const choice = FOUND.find(held => held.fingerprint === fingerprint && held.validAccount);
  if (!choice) throw new ApiError(412, 'precondition_failed', 'The account can not be linked');
  const { bankAccounts } = walletOf(consumer);
  // The new id is one above the highest held, and at least 501: an empty list gives 501, and a
  // list with 501 and 503 gives 504. The first account of an empty list becomes the preferred one.
  const account: BankAccount = {
    id: Math.max(500, ...bankAccounts.map(({ id }) => id)) + 1,
    status: 'LINKED',
    issuingBank: BANK.name,
    numberMask: choice.numberMask,
    preferred: bankAccounts.length === 0,
    numOfActiveOrders: 0,
  };
  bankAccounts.push(account);
  return account;
};

export const bankAccounts = async (server: FastifyInstance) => {
  server.get('/v1/consumers/bank-accounts/eligible', async request => {
    // Only consumers in the US can pay from a bank account, and the two other answers follow from
    // that.
    const eligible = consumerOf(request).countryCode === 'US';
    return { eligible, orderDefault: eligible, manualPayment: eligible };
  });

  for (const kind of ['link', 'update']) {
    server.post(`/v1/consumers/bank-accounts/create-${kind}-token`, async request => ({
      plaidLinkToken: `${kind}-${consumerOf(request).id}`,
    }));
  }

  server.post<{ Body: { publicToken: string } }>(
    '/v1/consumers/bank-accounts/add-public-token',
    async request => {
      const { bankAccounts: held } = walletOf(consumerOf(request));
      if (request.body.publicToken.startsWith(EMPTY_BANK)) {
        throw new ApiError(412, 'precondition_failed', 'No account can be linked');
      }
      // The accounts in a wallet carry no fingerprint, so whether one is already linked is told by
      // its number mask. Accounts that can't be linked are listed too, with `validAccount` false.
      const accounts = FOUND.map(account => ({
        ...account,
        linkedThisConsumer: held.some(({ numberMask }) => numberMask === account.numberMask),
        linkedOtherConsumers: account.fingerprint === 'shared',
      }));
      return { bank: BANK, accounts };
    },
  );

  server.post<{ Body: { fingerprint: string } }>(
    '/v1/consumers/bank-accounts/link-account',
    async request => ({ account: link(consumerOf(request), request.body.fingerprint) }),
  );

  server.post<{ Body: { achBankAccountId: number } }>(
    '/v1/consumers/bank-accounts/validate',
    async request => {
      const consumer = consumerOf(request);
      findAccount(consumer, request.body.achBankAccountId).status = 'LINKED';
      return { accounts: walletOf(consumer).bankAccounts };
    },
  );

  server.get('/v1/consumers/bank-accounts', async request => ({
    accounts: walletOf(consumerOf(request)).bankAccounts,
  }));

  server.put<{ Params: { id: string } }>(
    '/v1/consumers/bank-accounts/:id/preferred',
    async request => {
      const consumer = consumerOf(request);
      const wallet = walletOf(consumer);
      // Looked up before anything is changed, so an unknown id leaves the earlier preference as it
      // was.
      const account = findAccount(consumer, request.params.id);
      prefer(wallet.bankAccounts, account);
      wallet.preferredMethod = 'ACH_BANK_ACCOUNT';
      return account;
    },
  );

  server.delete<{ Params: { id: string } }>(
    '/v1/consumers/bank-accounts/:id',
    async (request, reply) => {
      const consumer = consumerOf(request);
      const wallet = walletOf(consumer);
      const account = findAccount(consumer, request.params.id);
      // The wallet gets a new array, so code that holds on to the old one still sees the removed
      // account. Read the list through the wallet again after this.
      wallet.bankAccounts = wallet.bankAccounts.filter(held => held !== account);
      // Without its preferred account the wallet goes back to cards. None of the remaining
      // accounts is marked as preferred in its place.
      if (account.preferred) wallet.preferredMethod = 'CREDIT_CARD';
      return reply.code(204).send();
    },
  );
};
