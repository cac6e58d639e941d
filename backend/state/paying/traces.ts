import type { FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import { hostOf } from '../../links';
import type { Consumer } from '../consumers';
import type { Order, Payment } from '../orders/orders';

/** What was handed to the card vault under a trace. The number itself isn't kept. */
interface VaultedCard {
  brand: string;
  truncatedNumber: string;
  expiry: string;
  needsScan: boolean;
  failedScans: number;
  /** Its bank challenges the holder, if it is asked. */
  needsChallenge: boolean;
  /** Set once the bank has been asked. */
  challenge?: 'open' | 'passed' | 'failed';
  /** The vault takes it, and the service doesn't. */
  hasUnsupportedIssuer: boolean;
}

/** Ties the steps of one card addition or payment together. */
export interface Trace {
  id: string;
  consumer: Consumer;
  card?: VaultedCard;
  /** A saved card or a wallet's payment source was named instead of a new card. */
  savedMethod?: { token?: string; paymentSourceId?: string };
  /** The saved card was held up to the camera. */
  isScanned?: boolean;
  pays?: { order: Order; payments: Payment[]; isPayOff?: boolean };
  isUsed?: boolean;
}

const traces = new Map<string, Trace>();

export const openTrace = (consumer: Consumer, pays?: Trace['pays']) => {
  const trace: Trace = { id: randomUUID(), consumer, pays };
  traces.set(trace.id, trace);
  return trace;
};

export const findTrace = (id: string) => {
  const trace = traces.get(id);
  if (!trace) throw notFound('trace');
  return trace;
};

/** Each trace is good for one completion by the consumer who opened it. */
export const spendTrace = (consumer: Consumer, id: string) => {
  const trace = findTrace(id);
  if (trace.consumer !== consumer) throw notFound('trace');
  if (trace.isUsed) throw new ApiError(412, 'precondition_failed', 'The trace was used before');
  const { challenge = 'passed', needsScan, hasUnsupportedIssuer } = trace.card ?? {};
  if (challenge !== 'passed') throw new ApiError(412, 'authentication_failed');
  if (hasUnsupportedIssuer) throw new ApiError(412, 'unsupported_card_issuer');
  if (needsScan) throw new ApiError(412, 'card_scan_required');
  trace.isUsed = true;
  return trace;
};

/** Where the vault takes the card of a trace. */
export const vaultUrl = (request: FastifyRequest) => `${hostOf(request)}/card-vault/tokenise`;
