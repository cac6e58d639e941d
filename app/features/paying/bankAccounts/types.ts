export type {
  PlaidEventRecord,
  PlaidExitRecord,
  PlaidSuccessRecord,
} from '#/platform/paying/bankLink.types';

export type BankAccountId = number | string;

/** A linked account, as the back-end sends it. */
export interface BankAccountRecord {
  id: BankAccountId;
  /** "UNLINKED" once the link to the bank has broken. */
  status: 'LINKED' | 'UNLINKED';
  issuingBank: string;
  numberMask: string;
  /** Among the bank accounts. It pays only while the consumer's preferred kind is a bank account. */
  preferred: boolean;
  numOfActiveOrders: number;
  /** Absent where it may pay any order. */
  supportedOrderTypes?: string[] | Record<string, string>;
}

export interface BankAccountEligibility {
  /** May link an account. */
  eligible: boolean;
  /** A linked account may become an order's method. */
  orderDefault: boolean;
  /** A linked account may pay an instalment now. */
  manualPayment: boolean;
}

export interface BankInstitution {
  name: string;
  url: string;
  /** A PNG in base64, without prefix. */
  logo?: string | null;
}

/** An account that was found at the bank. */
export interface BankAccountChoice {
  fingerprint: string;
  name: string;
  numberMask: string;
  validAccount: boolean;
  linkedThisConsumer: boolean;
  linkedOtherConsumers: boolean;
}

export interface BankAccountError {
  key: string;
  message?: string;
}

export interface LinkTokenAnswer {
  plaidLinkToken: string;
}

export interface FoundAccountsAnswer {
  bank: BankInstitution;
  accounts: BankAccountChoice[];
}

export interface SavedAccountsAnswer {
  accounts: BankAccountRecord[];
}

export interface SaveAccountAnswer {
  account: BankAccountRecord;
}

export interface BankAccountState {
  eligibility: BankAccountEligibility | null;
  token: string | null;
  updateToken: string | null;
  /** The account that an update token was last asked for: a late answer for another doesn't count. */
  relinkingId: string | null;
  accountSelect: {
    /** Of the sign-in that came last: what an earlier bank answers late doesn't count. */
    publicToken: string | null;
    bank: BankInstitution | null;
    accounts: BankAccountChoice[] | null;
    selected: BankAccountChoice | null;
  };
  accountSaved: {
    accounts: BankAccountRecord[] | null;
    /** The account that is chosen on an order's payment screen. */
    selectedId: BankAccountId | null;
  };
  error: BankAccountError | null;
  promptPreferredOnSuccess: boolean;
}
