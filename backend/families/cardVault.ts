/*
 * Takes payment details for a trace, an object shared through `findTrace`, and answers with a
 * result code. A card number is cut down to its brand, last digits and expiry before it is stored
 * on the trace; a saved method only sets a flag. The last digits also decide whether the card is
 * refused, needs a scan or needs a challenge, and the challenge pages clear that last mark again.
 */
import type { FastifyInstance } from 'fastify';

import { sendPage } from '../pages';
import { consumerOf } from '../state/sessions';
import { findTrace } from '../state/traces';

const ACCEPTED = 0;
const REFUSED = 5;

/** The last digits choose what the card's bank does. */
const REFUSED_CARD = '0002';
const SCANNED_CARD = '0010';
const CHALLENGED_CARD = '0028';

interface CardBody {
  traceId: string;
  cardNumber?: string;
  cardExpiryMonth?: string;
  cardExpiryYear?: string;
  token?: string;
  paymentSourceId?: string;
}

/**
 * Goes by the first two digits: 34 and 37 are AMEX, 51 to 55 and 22 to 27 MASTERCARD. Everything
 * else counts as VISA, whatever it starts with.
 */
const brandOf = (cardNumber: string) => {
  if (/^3[47]/.test(cardNumber)) return 'AMEX';
  return /^(5[1-5]|2[2-7])/.test(cardNumber) ? 'MASTERCARD' : 'VISA';
};

/** The outside service that is given card numbers, so that the core back-end never sees one. */
export const cardVault = async (server: FastifyInstance) => {
  server.post<{ Body: CardBody }>('/card-vault/tokenise', async ({ body }) => {
    const trace = findTrace(body.traceId);
    // Spaces and dashes are dropped first, since the brand and the last four digits are read by
    // position.
    const number = body.cardNumber?.replace(/\D/g, '') ?? '';
    // Without a card number the request has to name a saved method by its token or payment source;
    // with neither it is refused.
    if (!number) {
      trace.hasSavedMethod = Boolean(body.token ?? body.paymentSourceId);
      return { resultCode: trace.hasSavedMethod ? ACCEPTED : REFUSED, traceId: trace.id };
    }
    const truncatedNumber = number.slice(-4);
    // A refusal is a normal answer with its own result code, not an HTTP error. It returns before
    // the trace is touched, so a card from an earlier try stays there.
    if (truncatedNumber === REFUSED_CARD) return { resultCode: REFUSED, traceId: trace.id };
    // The expiry is put together as year and month: "31" and "04" become "2031-04".
    trace.card = {
      brand: brandOf(number),
      truncatedNumber,
      expiry: `20${body.cardExpiryYear}-${body.cardExpiryMonth}`,
      needsScan: truncatedNumber === SCANNED_CARD,
      needsChallenge: truncatedNumber === CHALLENGED_CARD,
    };
    return { resultCode: ACCEPTED, traceId: trace.id };
  });

  server.get<{ Params: { id: string } }>('/card-vault/challenge/:id', async ({ params }, reply) =>
    sendPage(reply, 'Is it you?', 'Your bank wants to be sure before it pays.', [
      { text: 'Yes, it is me', url: `/card-vault/challenge/${findTrace(params.id).id}/done` },
    ]),
  );

  server.get<{ Params: { id: string } }>(
    '/card-vault/challenge/:id/done',
    async ({ params }, reply) => {
      const { card } = findTrace(params.id);
      // Opening this page is the confirmation. A trace without a card is left alone and still gets
      // the thank-you page.
      if (card) card.needsChallenge = false;
      return sendPage(reply, 'Thank you', 'You can go back to the app.');
    },
  );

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
