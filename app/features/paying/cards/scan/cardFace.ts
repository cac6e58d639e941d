import { detectCardBrand, toBrandCode } from '../cardForm/cardFormHelpers';
import { formatExpiry } from '../formatExpiry';
import type { CardRecord, ProvisionedCard, ScanPurpose, TokenizeParams } from '../types';

/** What a scan is for, and the card that it is about. */
export interface ScanFlow extends ScanPurpose {
  cardProvisionData?: ProvisionedCard;
  completeCardAddData?: TokenizeParams;
}

interface CardFace {
  brand?: string;
  lastFour?: string;
  expiry?: string;
}

/** How the card to scan is named to the consumer. A purchase in a store is paid by the default card. */
export const getCardFace = (flow: ScanFlow, defaultCard?: CardRecord): CardFace => {
  if (flow.isCardProvision) {
    const { cardBrand, lastFour, expiryMonth, expiryYear } = flow.cardProvisionData ?? {};
    const expiry =
      expiryMonth && expiryYear
        ? `${String(expiryMonth).padStart(2, '0')}/${expiryYear}`
        : undefined;
    return { brand: cardBrand, lastFour, expiry };
  }
  if (flow.isCompleteCardAdd) {
    const { cardNumber, cardExpiryMonth, cardExpiryYear } = flow.completeCardAddData ?? {};
    return {
      brand: toBrandCode(detectCardBrand(cardNumber)),
      lastFour: cardNumber?.slice(-4),
      expiry: cardExpiryMonth && cardExpiryYear && `${cardExpiryMonth}/${cardExpiryYear}`,
    };
  }
  if (!defaultCard) return {};
  const { brand, truncatedNumber, expiry } = defaultCard;
  return {
    brand,
    lastFour: truncatedNumber,
    expiry: expiry && formatExpiry(expiry),
  };
};
