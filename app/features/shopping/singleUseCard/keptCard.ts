import { getBundlePrefixForKeychain } from '#/core/config/deviceFacts';
import { getConsumerId } from '#/core/requests/context';
import type { BodyOf } from '#/core/requests/kestro/call';
import type { confirmSingleUseCard } from '#/core/requests/kestro/calls/singleUseCardCalls';
import { serverNow } from '#/core/requests/serverClock';
import { recordError } from '#/platform/measuring/crashLog';
import {
  getInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
} from '#/platform/security/keychain';
import type { GhostCardMerchant } from './merchant';
import type { SingleUseCardTokens } from './types';

/** What it takes to cancel a card. Its whole number and its code are stored nowhere. */
export interface KeptCard {
  merchant: GhostCardMerchant;
  tokens: SingleUseCardTokens;
  validUntil: string;
  /** An order tells them of its card. */
  lastDigits?: string;
}

const DAY = 86_400_000;

const entryName = () => `${getBundlePrefixForKeychain()}single-use-card`;

const read = async () => {
  const entry = await getInternetCredentials(entryName());
  return entry
    ? { owner: entry.username, card: JSON.parse(entry.password) as KeptCard }
    : undefined;
};

/**
 * Keeps the card in case the phone ends the app, which forgets every open screen. Before it is confirmed nobody knows
 * how long it lives.
 */
export const keepCard = (
  merchant: GhostCardMerchant,
  tokens: SingleUseCardTokens,
  confirmed?: BodyOf<typeof confirmSingleUseCard>,
) => {
  const card: KeptCard = {
    merchant,
    tokens,
    validUntil: confirmed?.cardValidUntil ?? new Date(serverNow() + DAY).toISOString(),
    lastDigits: confirmed?.paymentDetails.virtualCard.cardNumber.slice(-4),
  };
  return setInternetCredentials(entryName(), getConsumerId(), JSON.stringify(card)).catch(
    recordError,
  );
};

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

/** The consumer's card that went with the app, unless it has run out since. */
export const getKeptCard = async () => {
  const kept = await read();
  const isLive = kept?.owner === getConsumerId() && Date.parse(kept.card.validUntil) > serverNow();
  return isLive ? kept.card : undefined;
};
