import { CARD_BRAND_NAMES } from '#/core/constants/payments';
import type { CardRecord } from '#/features/paying/cards/types';

const brandNames: Partial<Record<string, string>> = CARD_BRAND_NAMES;

/** "VISA •••• 4242" */
export const getCardInfo = ({ brand, truncatedNumber }: CardRecord) =>
  `${brand} •••• ${truncatedNumber}`;

/** The values for a text that names a card, with the brand as people write it. */
export const getCardWords = ({ brand, truncatedNumber }: CardRecord) => ({
  brand: brandNames[brand] ?? brand,
  truncatedNumber,
});

/** What a screen reader says for a card, whose brand is otherwise only a picture. */
export const getCardLabel = (card: CardRecord) =>
  `${getCardWords(card).brand} •••• ${card.truncatedNumber}`;

/** "05/27". Cut from the text: as a date it could slip into another month. */
export const getShortExpiry = ({ expiry }: CardRecord) =>
  expiry ? `${expiry.slice(5, 7)}/${expiry.slice(2, 4)}` : undefined;

export const toFinancialInstrument = (card: CardRecord) => ({
  type: card.creditCardType,
  provider: card.brand,
  lastFour: card.truncatedNumber,
});
