/*
 * Takes card details for a trace and answers with a result code. A body whose card number holds
 * digits is checked as a new card, and any other body chooses a saved method. Only an accepted
 * result is written to the trace, where the later steps of verifying and paying find it. A
 * separate route makes payment sources for the phone wallet and needs no trace.
 */
import type { FastifyInstance } from 'fastify';

import { findTrace, type Trace } from '../../state/paying/traces';
import { expiryOf, walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

const RESULT = { accepted: 0, incorrect: 21, duplicate: 22, noFunds: 41, refused: 61 };

// The last digits choose what the card's bank does.
const REFUSALS: Record<string, number> = { '0002': RESULT.refused, '0051': RESULT.noFunds };
const SCANNED = ['0010', '0044'];
const CHALLENGED = ['0028', '0044'];
const UNSUPPORTED_ISSUER = '0036';

interface CardBody {
  traceId: string;
  cardNumber?: string;
  cardExpiryMonth?: string;
  cardExpiryYear?: string;
  cardSecurityCode?: string;
  token?: string;
  paymentSourceId?: string;
}

/**
 * Judges by the first two digits alone: 34 and 37 are AMEX, 51 to 55 and 22 to 27 are MASTERCARD,
 * and all the rest count as VISA.
 */
const brandOf = (cardNumber: string) => {
  if (/^3[47]/.test(cardNumber)) return 'AMEX';
  return /^(5[1-5]|2[2-7])/.test(cardNumber) ? 'MASTERCARD' : 'VISA';
};

const takeSavedMethod = (trace: Trace, { token, paymentSourceId, cardSecurityCode }: CardBody) => {
  if (!token && !paymentSourceId) return RESULT.refused;
  const card = walletOf(trace.consumer).cards.find(held => held.token === token);
  // Only a card found in the wallet can ask for its security code. A payment source sent without a
  // token matches none and goes on.
  if (card?.cvvRequired && !cardSecurityCode) return RESULT.incorrect;
  trace.savedMethod = { token, paymentSourceId };
  return RESULT.accepted;
};

const takeNewCard = (
  trace: Trace,
  number: string,
  { cardExpiryMonth, cardExpiryYear }: CardBody,
) => {
  const truncatedNumber = number.slice(-4);
  // Comes before the expiry date is read, so a number ending in 0002 gives 61 whatever else was
  // sent.
  if (REFUSALS[truncatedNumber]) return REFUSALS[truncatedNumber];
  const [year, month] = [Number(cardExpiryYear), Number(cardExpiryMonth)];
  // A missing part becomes NaN, which fails here just as zero does. The year has two digits: '31'
  // is stored as 2031.
  if (!year || !month) return RESULT.incorrect;
  const expiry = expiryOf(2000 + year, month);
  const isSaved = walletOf(trace.consumer).cards.some(
    held => held.truncatedNumber === truncatedNumber && held.expiry === expiry,
  );
  // A trace that pays may use a card that is already saved; otherwise the same last digits with
  // the same expiry count as a duplicate.
  if (isSaved && !trace.pays) return RESULT.duplicate;
  trace.card = {
    brand: brandOf(number),
    truncatedNumber,
    expiry,
    needsScan: SCANNED.includes(truncatedNumber),
    failedScans: 0,
    needsChallenge: CHALLENGED.includes(truncatedNumber),
    hasUnsupportedIssuer: truncatedNumber === UNSUPPORTED_ISSUER,
  };
  return RESULT.accepted;
};

/** The outside service that is given card numbers, so that the core back-end never sees one. */
export const cardVault = async (server: FastifyInstance) => {
  server.post<{ Body: CardBody }>('/card-vault/tokenise', async ({ body }) => {
    const trace = findTrace(body.traceId);
    // Spaces and dashes are dropped. A number without digits ends up empty and is treated as if
    // none was sent.
    const number = body.cardNumber?.replace(/\D/g, '');
    const resultCode = number ? takeNewCard(trace, number, body) : takeSavedMethod(trace, body);
    return { resultCode, traceId: trace.id };
  });

  /** Turns the phone wallet's payment token into a payment source. */
  server.post<{ Body: { source?: { payment_method_type?: string } } }>(
    '/card-vault/wallet-tokens',
    async request => ({
      data: {
        source_id: `source-${consumerOf(request).id}`,
        card_type: request.body.source?.payment_method_type?.toUpperCase() ?? 'DEBIT',
      },
    }),
  );
};
