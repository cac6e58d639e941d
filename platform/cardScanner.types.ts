export interface ScannedCard {
  number?: string;
  /** Digits, as text or number, as the year. */
  expiryMonth?: string | number;
  expiryYear?: string | number;
  cvc?: string;
  cardholderName?: string;
}

export interface ScanResult {
  /** "scanned" when a card was read. */
  action: string;
  payload?: ScannedCard;
}
