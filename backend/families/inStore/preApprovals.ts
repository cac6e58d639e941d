import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import { moneyOf, type Money } from '../../state/money';
import { isOverdue, ordersOf } from '../../state/orders';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';
import { repaymentContract, spendable } from '../../state/standing';
import { openTrace, spendTrace, vaultUrl } from '../../state/traces';

interface Summary {
  id: number;
  amount: Money;
  repaymentContract: ReturnType<typeof repaymentContract>;
  expiresAt: string;
  traceId: string;
}

type PreApproval = Omit<Summary, 'traceId'> & {
  status: 'ACTIVATED' | 'CANCELLED';
  paymentDetails: { paymentMethodType: string };
};

const MINUTE = 1 / 1440;
const SUMMARY_LIFE = 15 * MINUTE;
const PRE_APPROVAL_LIFE = 10 * MINUTE;

const inStoreOf = perConsumer(() => ({
  summary: null as Summary | null,
  preApprovals: [] as PreApproval[],
}));

const checkStanding = (consumer: Consumer) => {
  const isLate = ordersOf(consumer).some(({ instalments }) => instalments.some(isOverdue));
  if (isLate) throw new ApiError(412, 'overdue_payments');
  if (spendable(consumer) === 0) throw new ApiError(412, 'invalid_amount');
};

/** What the consumer may spend in a shop: a summary first, and for a few minutes the approval itself. */
export const preApprovals = async (server: FastifyInstance) => {
  server.get('/v1/consumers/pre-approvals', async request => {
    const { preApprovals: held } = inStoreOf(consumerOf(request));
    return held.filter(({ expiresAt }) => expiresAt > timeFromNow(0)).slice(0, 1);
  });

  server.get('/v1/consumers/pre-approvals/configuration', async request => {
    const consumer = consumerOf(request);
    return { minimumAmount: moneyOf(consumer, 100), maximumAmount: moneyOf(consumer, 150_000) };
  });

  server.post('/v1/consumers/pre-approval-summary', async request => {
    const consumer = consumerOf(request);
    checkStanding(consumer);
    const held = inStoreOf(consumer);
    const { traceId, ...summary } = (held.summary = {
      id: consumer.number * 1000 + held.preApprovals.length + 1,
      amount: moneyOf(consumer, spendable(consumer)),
      repaymentContract: repaymentContract(consumer, spendable(consumer)),
      expiresAt: timeFromNow(SUMMARY_LIFE),
      traceId: openTrace(consumer).id,
    });
    return {
      ...summary,
      cardSetup: { url: vaultUrl(request), traceId },
      purchasePaymentAgreementDocumentUrl: null,
      renderedHtml: '<h1>Payment agreement</h1><p>You pay in four equal parts.</p>',
    };
  });

  server.post<{ Params: { id: string } }>('/v1/consumers/pre-approvals/:id', async request => {
    const consumer = consumerOf(request);
    const held = inStoreOf(consumer);
    if (held.summary?.id !== Number(request.params.id)) throw notFound('summary');
    const { traceId, ...summary } = held.summary;
    spendTrace(consumer, traceId);
    held.summary = null;
    const preApproval: PreApproval = {
      ...summary,
      expiresAt: timeFromNow(PRE_APPROVAL_LIFE),
      status: 'ACTIVATED',
      paymentDetails: { paymentMethodType: 'CREDIT_CARD' },
    };
    held.preApprovals.unshift(preApproval);
    return preApproval;
  });

  server.post<{ Params: { id: string } }>(
    '/v1/consumers/pre-approvals/:id/cancelled',
    async request => {
      const { preApprovals: held } = inStoreOf(consumerOf(request));
      const preApproval = held.find(({ id }) => id === Number(request.params.id));
      if (!preApproval) throw notFound('pre-approval');
      if (preApproval.status !== 'ACTIVATED')
        throw new ApiError(412, 'invalid_pre_approval_status');
      preApproval.status = 'CANCELLED';
      return preApproval;
    },
  );
};
