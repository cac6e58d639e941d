/*
 * Runs a paid monthly membership from two sides: an API for the app, and the HTML pages and PDF
 * invoices of a billing service. The two meet in a visit, which the API opens for the session's
 * consumer and whose id it puts in a page's URL. The pages have no session and find the consumer
 * through that id. What they change lands in the shared membership state, where the app reads it
 * afterwards through the billing or membership status.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { hostOf } from '../../links';
import {
  cardPage,
  cardSavedPage,
  checkoutPage,
  feeOf,
  overduePage,
  returnPage,
} from '../../membership/billingPages';
import { writePdf } from '../../membership/invoicePdf';
import { linkTo } from '../../phonePage/links';
import { type Consumer, findById } from '../../state/consumers';
import { addDays, addMonths } from '../../state/dates';
import { moneyOf } from '../../state/money';
import { walletOf } from '../../state/paying/wallet';
import { perConsumer } from '../../state/perConsumer';
import * as state from '../../state/rewards/membership';
import { consumerOf } from '../../state/sessions';

/**
 * price is the fee as text within a phrase, priceValue the same monthly fee as money, so both have
 * to follow the one constant.
 */
const planFor = (consumer: Consumer) => ({
  name: 'Lumora Crest',
  title: 'Pay in 4, anywhere you tap',
  description: 'The Crest Card works wherever your phone does.',
  price: `${feeOf(consumer)} a month`,
  priceValue: moneyOf(consumer, state.MONTHLY_FEE),
  benefits: [
    {
      title: 'Every shop that takes your wallet',
      description: 'Not only the ones that know us. Always interest-free.',
      comingSoon: false,
    },
    {
      title: 'Members’ offers in-store',
      description: 'Earn money back where you shop the most.',
      comingSoon: false,
    },
    {
      title: 'One free payment move a month',
      description: 'For when pay day and payment day disagree.',
      comingSoon: true,
    },
  ],
  // Only Americans have the number that the identity check asks for.
  requiredSignupSteps: { idv: consumer.countryCode === 'US', creditCheck: true },
  planDetails: [],
  freeTrial: null,
});

/**
 * paidUntil feeds one of two fields, and the other is null. If it is 2025-05-10, a running
 * membership has its nextDueDate then, while a cancelled one is validUntil that day. Cancelling
 * also empties enrolledPlan at once, even if the paid time isn't over yet.
 */
const answerFor = (consumer: Consumer) => {
  const { status, subscribedOn, cancelledOn, paidUntil } = state.membershipOf(consumer);
  const isCancelled = cancelledOn !== null;
  return {
    status,
    eligiblePlans: state.mayJoin(consumer) ? [planFor(consumer)] : [],
    enrolledPlan: subscribedOn && !isCancelled ? planFor(consumer) : null,
    nextDueDate: isCancelled ? null : paidUntil,
    validUntil: isCancelled ? paidUntil : null,
    subscribedOn,
    cancelledOn,
    reeligibleDate: state.rejoinDateOf(consumer),
  };
};

/**
 * A period ends the day before the next begins: from 2025-03-10, one month on is 2025-04-10, and
 * one day less gives 2025-04-09. The fee is due on the period's first day. The PDF's path carries
 * the consumer's id because its route looks the membership up by that.
 */
const invoicesFor = (consumer: Consumer, host: string) =>
  state.membershipOf(consumer).invoices.map(({ id, status, from, paidOn, card }) => ({
    invoiceId: id,
    status,
    datePaid: paidOn ?? null,
    dateDue: from,
    billingPeriodStartDate: from,
    billingPeriodEndDate: addDays(addMonths(from, 1), -1),
    amountDueMoney: moneyOf(consumer, state.MONTHLY_FEE),
    paymentMethod: card ? { brand: card.brand, truncatedNumber: card.truncatedNumber } : null,
    pdfUrl: `${host}/membership-billing/invoices/${consumer.id}/${id}.pdf`,
  }));

/** The last four digits choose how the checks go. The credit check isn't sent them, so they are kept. */
const DIGITS = { unverified: '0000', tooMany: '0429', frozenCredit: '0010', noCredit: '0020' };
/**
 * Written by the identity check and read by the credit check, so the second depends on the first
 * having run.
 */
const identityOf = perConsumer(() => ({ last4Ssn: '' }));

const checkCredit = (consumer: Consumer) => {
  const { last4Ssn } = identityOf(consumer);
  // Frozen credit is looked at first, so it wins even for the surname that otherwise fails with
  // whatever digits.
  if (last4Ssn === DIGITS.frozenCredit) return 'FROZEN_CREDIT';
  return last4Ssn === DIGITS.noCredit || consumer.surname === 'Reject' ? 'FAIL' : 'PASS';
};

const url = '/membership/v1';

/**
 * Each entry becomes a POST route under the common prefix. What a change returns is dropped,
 * because the app gets the whole membership back instead. A change that throws leaves the app with
 * the error and no record.
 */
const CHANGES: Record<string, (consumer: Consumer) => unknown> = {
  'confirm-membership': state.confirm,
  'membership-signup-billing-timeout': state.settleSlowPayments,
  'subscription/cancel': state.cancel,
  'subscription/resume': state.resume,
  'subscription/refund': state.refund,
};

export const membership = async (server: FastifyInstance) => {
  server.get(`${url}/membership-waitlist-status`, async request => ({
    inWaitlist: state.isInWaitlist(consumerOf(request)),
  }));
  server.get(`${url}/membership-status`, async request => answerFor(consumerOf(request)));
  server.post(`${url}/membership-status`, async request => {
    const consumer = consumerOf(request);
    state.joinUnpaid(consumer);
    return answerFor(consumer);
  });
  server.delete(`${url}/membership-status`, async request => {
    const consumer = consumerOf(request);
    state.end(consumer);
    return answerFor(consumer);
  });
  for (const [path, change] of Object.entries(CHANGES)) {
    server.post(`${url}/${path}`, async request => {
      const consumer = consumerOf(request);
      change(consumer);
      return answerFor(consumer);
    });
  }

  server.post<{ Body: { last4Ssn: string } }>(
    `${url}/identity_verification/verify`,
    async request => {
      const { last4Ssn } = request.body;
      // The digits are kept before the 429 is thrown, so the credit check goes by the latest
      // attempt, even a refused one.
      identityOf(consumerOf(request)).last4Ssn = last4Ssn;
      if (last4Ssn === DIGITS.tooMany) throw new ApiError(429, 'too_many_requests');
      return { verified: last4Ssn !== DIGITS.unverified };
    },
  );
  server.post(`${url}/credit_check/verify`, async request => ({
    status: checkCredit(consumerOf(request)),
  }));

  server.get(`${url}/billing-checkout-url`, async request => {
    const consumer = consumerOf(request);
    // Opens a visit although the request is a GET. Its id ends the form's URL and comes back later
    // as the referenceId of billing-status.
    const { id } = state.openBilling(consumer);
    return {
      billingCheckoutFormUrl: `${hostOf(request)}/membership-billing/checkout/${id}`,
      status: state.membershipOf(consumer).status,
    };
  });
  server.get<{ Querystring: { referenceId: string } }>(`${url}/billing-status`, async request => {
    const visit = state.findVisit(request.query.referenceId);
    // Somebody else's visit is reported as not found, which doesn't give away that it exists.
    if (visit.consumer !== consumerOf(request)) throw notFound('payment');
    return { status: state.billingStatusOf(visit) };
  });

  server.get(`${url}/subscription/invoices`, async request => ({
    invoices: invoicesFor(consumerOf(request), hostOf(request)),
  }));
  // The second value of each pair must be the name of a page that membershipPages serves, as it
  // becomes part of the URL.
  for (const [path, page] of [
    ['change_payment_url', 'card'],
    ['pay_invoice_url', 'overdue'],
  ]) {
    server.get(`${url}/subscription/${path}`, async request => ({
      url: `${hostOf(request)}/membership-billing/${page}/${state.openBilling(consumerOf(request)).id}`,
    }));
  }
};

type Visited = { Params: { id: string }; Body: Record<string, string | undefined> };

const sendHtml = (reply: FastifyReply, html: string) =>
  reply.type('text/html; charset=utf-8').send(html);

const visitOf = ({ params }: FastifyRequest<Visited>) => state.findVisit(params.id);

/** The billing service's own pages. */
export const membershipPages = async (server: FastifyInstance) => {
  // Fastify doesn't parse HTML forms by itself, so without this the pages' POST requests would be
  // refused. The fields become a plain object, and of a field sent twice the last value stays.
  server.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: FastifyRequest, body: string | Buffer) =>
      Object.fromEntries(new URLSearchParams(String(body))),
  );
  const base = '/membership-billing';

  server.get<Visited>(`${base}/checkout/:id`, async (request, reply) =>
    sendHtml(reply, checkoutPage(visitOf(request).consumer)),
  );
  server.post<Visited>(`${base}/checkout/:id`, async (request, reply) => {
    const visit = visitOf(request);
    // Narrows free text to the three known outcomes. A missing or different value becomes
    // undefined, and takeFirstFee is called with that.
    const payment = (['paid', 'declined', 'slow'] as const).find(
      outcome => outcome === request.body.payment,
    );
    state.takeFirstFee(visit, payment);
    // The visit's id goes back to the app in the link, so that it can ask billing-status about
    // this very payment. The fee is dealt with before the page is sent.
    const path = `membership/billing-status?referenceId=${visit.id}`;
    return sendHtml(reply, returnPage(linkTo(visit.consumer, path)));
  });

  server.get<Visited>(`${base}/card/:id`, async (request, reply) =>
    sendHtml(reply, cardPage(visitOf(request).consumer)),
  );
  server.post<Visited>(`${base}/card/:id`, async (request, reply) => {
    const { consumer } = visitOf(request);
    // Searching the consumer's own wallet means that an id from elsewhere matches nothing and
    // leaves the membership's card as it was.
    const card = walletOf(consumer).cards.find(({ id }) => id === request.body.card);
    if (card) state.membershipOf(consumer).card = card;
    return sendHtml(reply, cardSavedPage(consumer));
  });

  server.get<Visited>(`${base}/overdue/:id`, async (request, reply) =>
    sendHtml(reply, overduePage(visitOf(request).consumer)),
  );
  server.post<Visited>(`${base}/overdue/:id`, async (request, reply) => {
    const { consumer } = visitOf(request);
    // Paying comes before the page is drawn, so the same page shows the state after the payment.
    state.payOverdue(consumer);
    return sendHtml(reply, overduePage(consumer));
  });

  server.get<{ Params: { consumer: string; id: string } }>(
    `${base}/invoices/:consumer/:id.pdf`,
    async ({ params }, reply) => {
      const consumer = findById(params.consumer);
      const invoice =
        consumer && state.membershipOf(consumer).invoices.find(({ id }) => id === params.id);
      // An unknown consumer makes invoice undefined as well, so this one check covers both cases,
      // and past it the consumer is known to exist.
      if (!invoice) throw notFound('invoice');
      return reply
        .type('application/pdf')
        .send(
          writePdf([
            `Invoice #${invoice.id}`,
            'Lumora Crest Card Program',
            `${consumer.givenNames} ${consumer.surname}`,
            `Billing period: ${invoice.from} to ${addDays(addMonths(invoice.from, 1), -1)}`,
            `Total: ${feeOf(consumer)}`,
            invoice.paidOn ? `Paid ${invoice.paidOn}` : 'Not paid yet',
          ]),
        );
    },
  );
};
