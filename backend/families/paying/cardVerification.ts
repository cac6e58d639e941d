/*
 * Settles the two checks that a new card can need before it is used. A scan compares the last four
 * digits of the physical card with those on record. A challenge is opened by the initiate route,
 * answered on the bank's page, and accepted by the finalise route once it has passed. Progress is
 * kept on the trace and its card, and the trace has to belong to the calling consumer.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { hostOf } from '../../links';
import type { Consumer } from '../../state/consumers';
import { findTrace } from '../../state/paying/traces';
import { walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

const MOST_FAILED_SCANS = 3;

interface Scan {
  traceId?: string;
  physicalCard?: { maskedPan?: string; verified?: boolean };
}

/**
 * Another consumer's trace is answered as not found. The result is undefined while the trace has
 * no new card, for example when a saved method was chosen.
 */
const cardOf = (consumer: Consumer, traceId: string) => {
  const trace = findTrace(traceId);
  if (trace.consumer !== consumer) throw notFound('trace');
  return trace.card;
};

/** A scan is of the new card of its trace, or else of the preferred card. */
const checkScan = (consumer: Consumer, { traceId, physicalCard }: Scan) => {
  const newCard = traceId ? cardOf(consumer, traceId) : undefined;
  const card = newCard ?? walletOf(consumer).cards.find(({ preferred }) => preferred);
  const isMatched =
    physicalCard?.verified === true && physicalCard.maskedPan?.slice(-4) === card?.truncatedNumber;
  if (traceId && isMatched) findTrace(traceId).isScanned = true;
  if (!newCard) return { isMatched, isRetryable: true };

  // The third failure already answers that no retry is possible, as 3 < 3 is false. From then on
  // even a matching scan is turned down, and the card goes on needing one.
  if (newCard.failedScans >= MOST_FAILED_SCANS) return { isMatched: false, isRetryable: false };
  if (isMatched) newCard.needsScan = false;
  else newCard.failedScans += 1;
  return { isMatched, isRetryable: newCard.failedScans < MOST_FAILED_SCANS };
};

/** Proof that a card is the consumer's own: a scan of it, or the challenge of its bank. */
export const cardVerification = async (server: FastifyInstance) => {
  server.post<{ Body: Scan }>('/v1/consumers/card-scan/check', async request =>
    checkScan(consumerOf(request), request.body),
  );

  server.post<{ Body: { traceId: string } }>('/v1/consumers/threeDS/initiate', async request => {
    const { traceId } = request.body;
    const card = cardOf(consumerOf(request), traceId);
    if (!card?.needsChallenge) return { challengeRequired: false };
    // The bank's page records an answer only while the challenge is open, so initiating again
    // gives a failed one another try.
    card.challenge = 'open';
    return {
      challengeRequired: true,
      challengeUri: `${hostOf(request)}/card-bank/challenge/${traceId}`,
      threeDSId: `3ds-${traceId}`,
    };
  });

  server.post<{ Body: { traceId: string; threeDSId?: string } }>(
    '/v1/consumers/threeDS/finalise',
    async request => {
      const { traceId, threeDSId } = request.body;
      const card = cardOf(consumerOf(request), traceId);
      // Both are needed: a passed challenge and the id that the initiate route gave for this same
      // trace.
      if (card?.challenge !== 'passed' || threeDSId !== `3ds-${traceId}`) {
        throw new ApiError(412, 'authentication_failed');
      }
      return {};
    },
  );
};
