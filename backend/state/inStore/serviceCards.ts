import { randomUUID } from 'node:crypto';

import { notFound } from '../../errors';
import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';
import { isMember } from '../rewards/membership';

interface ServiceCard {
  token: string;
  lastFour: string;
  cardType: string;
  pinSet?: boolean;
  walletTokens: { referenceId: string; serviceProvider: string }[];
}

const newCard = ({ id, number }: Consumer, cardType: string): ServiceCard => ({
  token: `card-${id}`,
  lastFour: String(7000 + number),
  cardType,
  walletTokens: [],
});

/** Cards are Mastercards in Australia, and Visa cards everywhere else. */
export const networkOf = ({ countryCode }: Consumer) =>
  countryCode === 'AU' ? 'MASTERCARD' : 'VISA';

/** The browser's wallet shows a token's last four characters, and counts a seeded token as its own. */
const addToken = (consumer: Consumer, card: ServiceCard, prefix: string) => {
  const token = {
    referenceId: `${prefix}-${card.lastFour}`,
    serviceProvider: `TOKEN_PROVIDER_${networkOf(consumer)}`,
  };
  card.walletTokens.push(token);
  return token;
};

const seedCard = (consumer: Consumer) => {
  const { hasHistory, serviceCard } = consumer;
  if (serviceCard ? serviceCard !== 'on-another-phone' : !hasHistory) return null;
  const card = newCard(consumer, 'IN_STORE');
  addToken(consumer, card, serviceCard ? 'elsewhere' : 'seeded');
  return card;
};

const heldBy = perConsumer(consumer => ({ card: seedCard(consumer) }));

/** A member's card pays anywhere, and changes with the membership. */
export const serviceCardOf = (consumer: Consumer) => {
  const { card } = heldBy(consumer);
  if (!card) throw notFound('card');
  card.cardType = isMember(consumer) ? 'ANYWHERE' : 'IN_STORE';
  return card;
};

/** Who has a card keeps it, and its tokens. */
export const createServiceCard = (consumer: Consumer, cardType: string) =>
  (heldBy(consumer).card ??= newCard(consumer, cardType));

export const issueWalletToken = (consumer: Consumer) =>
  addToken(consumer, serviceCardOf(consumer), randomUUID());
