import { testEndpoints, toCore } from '#/test/endpoints';
import { bankAccountEndpoints } from './bankAccounts';

const redirectUri = 'https://shop.test/account/plaid-oauth';

testEndpoints(
  bankAccountEndpoints,
  { ...toCore, answer: { plaidLinkToken: 't', account: {}, accounts: [] } },
  [
    ['doGetBankAccountEligibility', [], 'GET consumers/bank-accounts/eligible'],
    ['doGetPlaidLinkToken', [], 'POST consumers/bank-accounts/create-link-token', { redirectUri }],
    [
      'doGetPlaidLinkToken',
      ['app.id'],
      'POST consumers/bank-accounts/create-link-token',
      { androidPackageName: 'app.id' },
    ],
    [
      'doGetPlaidUpdateToken',
      ['b1'],
      'POST consumers/bank-accounts/create-update-token',
      { achBankAccountId: 'b1', redirectUri },
    ],
    [
      'doGetPlaidUpdateToken',
      ['b1', 'app.id'],
      'POST consumers/bank-accounts/create-update-token',
      { achBankAccountId: 'b1', androidPackageName: 'app.id' },
    ],
    [
      'doGetBankAccounts',
      ['public'],
      'POST consumers/bank-accounts/add-public-token',
      { publicToken: 'public' },
    ],
    [
      'doSaveBankAccount',
      ['print'],
      'POST consumers/bank-accounts/link-account',
      { fingerprint: 'print' },
    ],
    [
      'doValidateRelinkBankAccount',
      ['b1'],
      'POST consumers/bank-accounts/validate',
      { achBankAccountId: 'b1' },
    ],
    ['doGetBankAccountsSaved', [], 'GET consumers/bank-accounts'],
    ['doUpdatePreferredBank', ['b1'], 'PUT consumers/bank-accounts/b1/preferred'],
    ['doDeleteBankAccount', ['b1'], 'DELETE consumers/bank-accounts/b1'],
  ],
);
