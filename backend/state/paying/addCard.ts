import { ApiError } from '../../errors';
import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';
import { cardPayment, preferredPaymentOf } from './payWith';
import { openTrace, spendTrace } from './traces';
import { newCard, preferCard, walletOf } from './wallet';

/** Takes over what was handed to the vault under the trace. */
export const addCard = (consumer: Consumer, traceId: string, isPreferred?: boolean) => {
  const { card: vaulted } = spendTrace(consumer, traceId);
  if (!vaulted) throw new ApiError(412, 'precondition_failed', 'No card was tokenised');
  const { brand, truncatedNumber, expiry } = vaulted;
  const wallet = walletOf(consumer);
  const card = newCard({ brand, truncatedNumber, expiry });
  wallet.cards.push(card);
  if (isPreferred || wallet.cards.length === 1) preferCard(wallet, card);
  return card;
};

const checkoutOf = perConsumer(consumer => ({ trace: openTrace(consumer) }));

/** Gives the trace for the card that a checkout asks for where the consumer has none. */
export const askForCard = (consumer: Consumer) => {
  const held = checkoutOf(consumer);
  if (held.trace.isUsed) held.trace = openTrace(consumer);
  return held.trace.id;
};

/** The preferred method, or the card that the checkout has asked for. */
export const paymentForPurchase = (consumer: Consumer) =>
  preferredPaymentOf(consumer) ?? cardPayment(addCard(consumer, checkoutOf(consumer).trace.id));
