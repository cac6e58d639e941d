import { settings } from '#/core/config/settings';
import { REDIRECT_URI } from '#/core/constants/bankAccounts';
import type {
  BankAccountEligibility,
  BankAccountRecord,
  FoundAccountsAnswer,
  LinkTokenAnswer,
  SaveAccountAnswer,
  SavedAccountsAnswer,
} from '#/features/paying/bankAccounts/types';
import { path } from '../urlParts';
import { core, del, get, holding, post, put } from './call';
import type { Id } from './call';

/** Where the bank's log-in returns to: the app itself on Android, a page elsewhere. */
const returnAddress = (androidPackageName?: string) =>
  androidPackageName ? { androidPackageName } : { redirectUri: settings.shopHost + REDIRECT_URI };

/** Paying from a bank account: linking one, choosing and removing it. */
export const bankAccountEndpoints = {
  doGetBankAccountEligibility: core(() =>
    get<BankAccountEligibility>('consumers/bank-accounts/eligible'),
  ),
  doGetPlaidLinkToken: core((androidPackageName?: string) =>
    post<LinkTokenAnswer>(
      'consumers/bank-accounts/create-link-token',
      returnAddress(androidPackageName),
      holding('plaidLinkToken'),
    ),
  ),
  doGetPlaidUpdateToken: core((achBankAccountId: Id, androidPackageName?: string) =>
    post<LinkTokenAnswer>(
      'consumers/bank-accounts/create-update-token',
      {
        achBankAccountId,
        ...returnAddress(androidPackageName),
      },
      holding('plaidLinkToken'),
    ),
  ),
  doGetBankAccounts: core((publicToken: string) =>
    post<FoundAccountsAnswer>(
      'consumers/bank-accounts/add-public-token',
      { publicToken },
      holding('accounts'),
    ),
  ),
  doSaveBankAccount: core((fingerprint: string) =>
    post<SaveAccountAnswer>(
      'consumers/bank-accounts/link-account',
      { fingerprint },
      holding('account'),
    ),
  ),
  doValidateRelinkBankAccount: core((achBankAccountId: Id) =>
    post<SavedAccountsAnswer>(
      'consumers/bank-accounts/validate',
      { achBankAccountId },
      holding('accounts'),
    ),
  ),
  doGetBankAccountsSaved: core(() =>
    get<SavedAccountsAnswer>('consumers/bank-accounts', holding('accounts')),
  ),
  doUpdatePreferredBank: core((bankAccountId: Id) =>
    put<BankAccountRecord>(path`consumers/bank-accounts/${bankAccountId}/preferred`),
  ),
  doDeleteBankAccount: core((bankAccountId: Id) =>
    del(path`consumers/bank-accounts/${bankAccountId}`),
  ),
};
