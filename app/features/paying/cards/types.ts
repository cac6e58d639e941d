import type { PositionMap } from '#/core/state/positionMap';
import type { BillingAddress } from '#/features/account/address/types';
import type { PreferredPaymentMethod } from '#/features/account/consumer/types';

/** A saved card, as the back-end gives it. */
export interface CardRecord {
  token: string;
  id: string;
  /** Scheme key, such as "VISA". */
  brand: string;
  /** Its last digits. */
  truncatedNumber: string;
  /** Begins with the four-digit year, a hyphen and the two-digit month. */
  expiry: string;
  preferred: boolean;
  cvvRequired?: boolean;
  allowed?: boolean;
  /** "CREDIT", "DEBIT" or "PREPAID". */
  creditCardType?: string;
  issuingBank?: string;
  /** "APPLE_PAY" for a card of the phone's wallet. */
  method?: string;
  /** The kinds of order that it may pay; absent means all. */
  supportedOrderTypes?: string[] | PositionMap<string>;
  /** The card configuration supports its brand. */
  isValid?: boolean;
}

/** The data of a new card. */
export interface CardParams {
  cardHolderName?: string;
  cardNumber?: string;
  /** Two digits, as the year. */
  cardExpiryMonth?: string;
  cardExpiryYear?: string;
  cardSecurityCode?: string;
  address?: BillingAddress | null;
  /** The camera read the number. */
  usedOCR?: boolean;
  preferred?: boolean;
}

/** What the vault takes: a new card, a saved one by its token, or a wallet's payment source. */
export interface TokenizeParams extends Omit<CardParams, 'cardSecurityCode'> {
  cardSecurityCode?: string | null;
  token?: string | null;
  id?: string | null;
  paymentSourceId?: string | null;
}

/** How a tokenisation ended. The number 0 stands for a card that was accepted. */
export type ResultCode = number | string;

export interface CardAdditionStart {
  tokenisationUrl: string;
  traceId: string;
}

export interface TokeniseCardResult {
  resultCode?: ResultCode;
  traceId: string;
}

export type AddedCard = CardRecord & { traceId: string };

export type OnCardAdded = (card: CardRecord) => void;

export interface CardConfigurationEntry {
  /** Scheme key, such as "VISA". */
  name: string;
  /** Card numbers of the scheme match it. */
  regex: string;
  supported: boolean;
}

/** Where a card is removed or preferred. In a store the screens give their own feedback. */
export type CardContext = 'profile' | 'in-store';

export interface CardError {
  key?: string;
  message: string;
  label?: string;
}

/** The flow that asked for a 3-D Secure check. It begins the types of the actions that end the challenge. */
export type ThreeDSOrigin =
  | 'PROFILE'
  | 'REGISTRATION'
  | 'ORDER_PAY_NOW'
  | 'ORDER_CHANGE_PREFERRED_CARD';

/** For a card that is saved, or for one that pays once. */
export type ThreeDSWorkflow = 'BILLING' | 'PAYNOW';

export interface ThreeDSChallenge {
  challengeRequired: boolean;
  challengeUri: string;
  threeDSId: string;
}

/** What the challenge screen is opened with, and hands back to the flow that opened it. */
export interface ThreeDSCompletion<Original = object> {
  traceId: string;
  originalAction: Original;
  callback?: OnCardAdded;
  workflow: ThreeDSWorkflow;
}

export type ScanResult = 'match' | 'noMatch' | 'limitReached' | 'other';

/** Which flow a scan is for. With no flag set it confirms a purchase in a store. */
export interface ScanPurpose {
  isCardProvision?: boolean;
  isCompleteCardAdd?: boolean;
  isPayNow?: boolean;
  traceId?: string;
}

/** The payment card that a wallet set-up wants to see scanned. */
export interface ProvisionedCard {
  cardBrand?: string;
  lastFour?: string;
  expiryMonth?: string | number;
  expiryYear?: string | number;
}

export interface ScanCheckAnswer {
  isMatched?: boolean;
  isRetryable?: boolean;
}

export interface ReportableCardsAnswer {
  canCancel: boolean;
  creditCardList: CardRecord[];
}

export interface CardReportAnswer {
  status: string;
  allCardsFlag: boolean;
  /** To when the next payment moved, in milliseconds since the epoch. */
  dueDateOfAddCard?: number | string;
}

export interface CardsSliceState {
  /** By token. A removed card stays here: `fetchedIds` says which cards there are. */
  items: Record<string, CardRecord>;
  fetchedIds: string[];
  isFetching: boolean;
  isPosting: boolean;
  /** A list has arrived since the start or the last removal. */
  hasDoneFirstFetch: boolean;
  hasListFailed: boolean;
  error: CardError | null;
  configuration: CardConfigurationEntry[];
  /** What the form for a new card starts with. */
  newCard: CardParams;
  preferredPaymentMethod: PreferredPaymentMethod;
  preferredCardToken: string | null;
  newCardTabSelected: boolean;
  existingCardToken: string | null;
  existingCardSecurityCode: string | null;
  isCvvEntryRequired: boolean;
  isCompleteAddScanning: boolean;
  scanResult: ScanResult | null;
  showFailureModal: boolean;
  failureMessage: string | null;
  threeDSChallenge: ThreeDSChallenge | null;
  threeDSOrigin: ThreeDSOrigin | null;
  threeDSIsVerifying: boolean;
  showThreeDSFailureModal: boolean;
  threeDSFailureMessage: string | null;
}
