import type { CARD_BRAND_NAMES } from '../constants/payments';

export type CardBrandCode = keyof typeof CARD_BRAND_NAMES;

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
  /** The card configuration supports its brand. */
  isValid?: boolean;
}

export interface BillingAddress {
  street1: string;
  street2: string;
  city: string;
  state: string;
  postcode: string;
  country: string;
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

/** How a tokenisation ended. The number 0 stands for a card that was accepted. */
export type ResultCode = number | string;

export interface CardConfigurationEntry {
  /** Scheme key, such as "VISA". */
  name: string;
  /** Card numbers of the scheme match it. */
  regex: string;
  supported: boolean;
}

export interface CardsSliceState {
  configuration: CardConfigurationEntry[];
  /** What the form for a new card starts with. */
  newCard: CardParams;
}
