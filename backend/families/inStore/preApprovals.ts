/*
 * Turns what a consumer can spend into an approval for paying in a shop. A summary comes first: it
 * fixes an amount and opens a trace, under which the app hands a payment method to the vault.
 * Posting to the summary's id then checks the consumer again, takes that method and puts a
 * short-lived pre-approval in the consumer's in-store state, where it can be read or cancelled.
 * The state has room for several summaries but for one pre-approval.
 */
import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import { renderInStoreAgreement } from '../../records/orderDocuments';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import {
  hasExpired,
  inStoreOf,
  LARGEST_PURCHASE,
  type PreApproval,
  SMALLEST_PURCHASE,
  type Summary,
} from '../../state/inStore/preApprovals';
import { moneyOf } from '../../state/money';
import { isOverdue, ordersOf } from '../../state/orders/orders';
import { repaymentContract, spendable, standingOf } from '../../state/orders/standing';
import { chosenMethod } from '../../state/paying/chosenMethod';
import { tindlePayment } from '../../state/paying/payWith';
import { findTrace, openTrace, spendTrace, vaultUrl } from '../../state/paying/traces';
import { walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

/**
 * Lifetimes are counted in days, and a day has 1440 minutes: 15 minutes come to 15 / 1440, about
 * 0.0104.
 */
const MINUTE = 1 / 1440;
const SUMMARY_LIFE = 15 * MINUTE;
const PRE_APPROVAL_LIFE = 10 * MINUTE;

/** A saved card with these last digits has to be scanned for each pre-approval. */
const SCANNED = '0010';

/**
 * Refusals share status 412, so the error code is what tells them apart.
 */
const refuse = (errorCode: string) => new ApiError(412, errorCode);

/**
 * The order decides which reason is reported: a consumer who is late and also has nothing left to
 * spend hears of the late payment. One overdue instalment in one order is enough.
 */
const checkStanding = (consumer: Consumer) => {
  const isLate = ordersOf(consumer).some(({ instalments }) => instalments.some(isOverdue));
  if (isLate) throw refuse('overdue_payments');
  if (standingOf(consumer).accountStatus !== 'REGISTERED') throw refuse('rejected_by_fraud');
  if (spendable(consumer) === 0) throw refuse('invalid_amount');
};

/** Summaries are fetched after every log-in, and a refusal is a lasting notice: most get one of nought instead. */
const checkOffer = (consumer: Consumer) => {
  if (consumer.email === 'till-late@mail.test') checkStanding(consumer);
  const { cards, preferredMethod } = walletOf(consumer);
  // A preferred card that isn't allowed matters only while cards are the chosen way to pay. With
  // another preferred method the same card brings no refusal.
  const isRestricted = cards.some(({ preferred, allowed }) => preferred && !allowed);
  if (isRestricted && preferredMethod === 'CREDIT_CARD') throw refuse('card_not_enabled');
};

/** What was handed to the vault under the summary's trace. */
const takePayment = (consumer: Consumer, { traceId }: Summary) => {
  // The trace has to hold a saved method by now, so the app must finish with the vault before it
  // asks for the approval.
  const { savedMethod, isScanned } = findTrace(traceId);
  if (!savedMethod) throw refuse('precondition_failed');
  const { preferredMethod, tindleTag } = walletOf(consumer);
  // The app hands over a card for Tindle Pay too.
  const payment =
    preferredMethod === 'TINDLE_PAY'
      ? tindlePayment(tindleTag)
      : chosenMethod(consumer, {}, savedMethod);
  // Tested on the payment that was chosen, since that is what carries the last digits.
  if (payment.truncatedNumber === SCANNED && !isScanned) throw refuse('card_scan_required');
  // Spent last, so that a refusal above leaves the trace open and the consumer can try again with
  // the same summary.
  spendTrace(consumer, traceId);
  return payment;
};

/**
 * Shared by summary and pre-approval, so the amount and the repayment contract come from the same
 * cents in both.
 */
const offerOf = (consumer: Consumer, { id, cents }: Summary | PreApproval) => ({
  id,
  amount: moneyOf(consumer, cents),
  repaymentContract: repaymentContract(consumer, cents),
});

/**
 * EXPIRED is worked out on reading and isn't stored: the held status stays ACTIVATED when the time
 * runs out. A cancelled pre-approval goes on showing CANCELLED after its time.
 */
export const preApprovalRecord = (consumer: Consumer, preApproval: PreApproval) => ({
  ...offerOf(consumer, preApproval),
  expiresAt: preApproval.expiresAt,
  status:
    preApproval.status === 'ACTIVATED' && hasExpired(preApproval) ? 'EXPIRED' : preApproval.status,
  paymentDetails: { paymentMethodType: preApproval.payment.method },
});

/** What the consumer may spend in a shop: a summary first, and for a few minutes the approval itself. */
export const preApprovals = async (server: FastifyInstance) => {
  const url = '/v1/consumers/pre-approvals';

  // A list of one at most; it is empty until a first pre-approval is made.
  server.get(url, async request => {
    const consumer = consumerOf(request);
    const { preApproval } = inStoreOf(consumer);
    return preApproval ? [preApprovalRecord(consumer, preApproval)] : [];
  });

  server.get(`${url}/configuration`, async request => {
    const consumer = consumerOf(request);
    return {
      minimumAmount: moneyOf(consumer, SMALLEST_PURCHASE),
      maximumAmount: moneyOf(consumer, LARGEST_PURCHASE),
    };
  });

  server.post('/v1/consumers/pre-approval-summary', async request => {
    const consumer = consumerOf(request);
    checkOffer(consumer);
    const summary = {
      id: randomUUID(),
      cents: spendable(consumer),
      expiresAt: timeFromNow(SUMMARY_LIFE),
      traceId: openTrace(consumer).id,
    };
    const held = inStoreOf(consumer);
    // Expired summaries are swept out whenever a new one is added. Earlier ones that still have
    // time left stay usable beside it.
    held.summaries = [...held.summaries.filter(other => !hasExpired(other)), summary];
    // The count includes the new summary: a consumer's first goes out without expiresAt, a second
    // one within the quarter of an hour goes out with it.
    return {
      ...offerOf(consumer, summary),
      // The service doesn't always say.
      ...(held.summaries.length % 2 === 0 && { expiresAt: summary.expiresAt }),
      cardSetup: { url: vaultUrl(request), traceId: summary.traceId },
      purchasePaymentAgreementDocumentUrl: null,
      renderedHtml: renderInStoreAgreement(consumer, summary.cents),
    };
  });

  server.post<{ Params: { id: string } }>(`${url}/:id`, async request => {
    const consumer = consumerOf(request);
    const held = inStoreOf(consumer);
    const summary = held.summaries.find(({ id }) => id === request.params.id);
    if (!summary) throw notFound('summary');
    // An expired summary that is still held gets a 412; once a newer summary has swept it out, the
    // same id gets a 404.
    if (hasExpired(summary)) throw refuse('timeout_error');
    checkStanding(consumer);
    // The amount can shrink after the summary but not grow: 50000 cents offered with 30000
    // spendable now gives 30000. The object is complete before it is assigned, so when takePayment
    // throws, the former pre-approval stays in place.
    held.preApproval = {
      id: randomUUID(),
      cents: Math.min(summary.cents, spendable(consumer)),
      expiresAt: timeFromNow(PRE_APPROVAL_LIFE),
      status: 'ACTIVATED',
      payment: takePayment(consumer, summary),
    };
    // A summary is good for one pre-approval; posting to its id again ends in a 404.
    held.summaries = held.summaries.filter(other => other !== summary);
    return preApprovalRecord(consumer, held.preApproval);
  });

  server.post<{ Params: { id: string } }>(`${url}/:id/cancelled`, async request => {
    const consumer = consumerOf(request);
    const { preApproval } = inStoreOf(consumer);
    // Covers the consumer without a pre-approval too, as undefined differs from the id in the
    // path.
    if (preApproval?.id !== request.params.id) throw notFound('pre-approval');
    // A second cancellation is refused here, because the first one changed the stored status.
    if (preApproval.status !== 'ACTIVATED') throw refuse('invalid_pre_approval_status');
    preApproval.status = 'CANCELLED';
    return preApprovalRecord(consumer, preApproval);
  });
};
