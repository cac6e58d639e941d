import type { MoneyText } from '#/core/i18n/money';
import { noteChange } from '#/core/requests/freshness';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { isRefused } from './errors';
import { forgetCard } from './keptCard';
import type { SingleUseCardTokens } from './types';

/** The end of each card's latest change, by its token. */
const ends = new Map<string, Promise<unknown>>();

/** One after another, so that what was asked for last holds. Each changes what is left to spend. */
const inOrder = <Answer>({ token }: SingleUseCardTokens, change: () => Promise<Answer>) => {
  const answer = (ends.get(token) ?? Promise.resolve())
    .then(change)
    .finally(() => noteChange('orders'));
  ends.set(
    token,
    answer.catch(() => {}),
  );
  return answer;
};

/** Gives the card, which is handed out once. */
export const confirmCard = (tokens: SingleUseCardTokens) =>
  inOrder(tokens, async () => (await mobileApiProxyClient.confirmSingleUseCard(tokens)).data);

/** Gives the amount that was granted. */
export const adjustCard = (tokens: SingleUseCardTokens, amount: MoneyText) =>
  inOrder(tokens, async () => {
    const send = () => mobileApiProxyClient.adjustSingleUseCard({ ...tokens, amount });
    const { data } = await send().catch((error: unknown) => {
      if (isRefused(error)) throw error;
      // The answer was lost. Setting the same amount again changes nothing, and tells it.
      return send();
    });
    return data.adjustedCheckoutAmount;
  });

export const cancelCard = (tokens: SingleUseCardTokens) =>
  inOrder(tokens, async () => {
    await mobileApiProxyClient.cancelSingleUseCard(tokens);
    void forgetCard(tokens);
  });
