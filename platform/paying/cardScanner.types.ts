export interface ScannedCard {
  number?: string;
  /** The scanner's own verdict that this is a real card. */
  isCardValid?: boolean;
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
