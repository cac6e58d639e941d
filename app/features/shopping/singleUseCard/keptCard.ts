import { getBundlePrefixForKeychain } from '#/core/config/deviceFacts';
import { getConsumerId } from '#/core/requests/context';
import { recordError } from '#/platform/measuring/crashLog';
import {
  getInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from '#/platform/security/keychain';
import type { GhostCardMerchant } from './merchant';
import type { SingleUseCardTokens } from './types';

/** What it takes to cancel a card. Its number and code are stored nowhere. */
export interface KeptCard {
  merchant: GhostCardMerchant;
  tokens: SingleUseCardTokens;
  /** Not known before the card is confirmed. */
  validUntil?: string;
}

const entryName = () => `${getBundlePrefixForKeychain()}single-use-card`;

const read = async () => {
  const entry = await getInternetCredentials(entryName());
  return entry
    ? { owner: entry.username, card: JSON.parse(entry.password) as KeptCard }
    : undefined;
};

/** Keeps the card in case the phone ends the app, which forgets every open screen. */
export const keepCard = (card: KeptCard) =>
  setInternetCredentials(entryName(), getConsumerId(), JSON.stringify(card)).catch(recordError);

/** Without tokens, whichever it is. */
export const forgetCard = async (tokens?: SingleUseCardTokens) => {
  try {
    const kept = await read();
    if (!tokens || tokens.token === kept?.card.tokens.token) {
      await resetInternetCredentials(entryName());
    }
  } catch (error) {
    recordError(error);
  }
};

/** The card that went with the app, unless it has run out since. It is told of once. */
export const takeKeptCard = async () => {
  const kept = await read();
  if (kept?.owner !== getConsumerId()) return undefined;
  const { card } = kept;
  await forgetCard(card.tokens);
  return card.validUntil && Date.parse(card.validUntil) < Date.now() ? undefined : card;
};
