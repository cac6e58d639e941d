import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { hostOf } from '../../links';
import { sendPage } from '../../pages';
import type { Consumer } from '../../state/consumers';
import { dateFromNow } from '../../state/dates';
import { moneyOf } from '../../state/money';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';
import { walletOf } from '../../state/wallet';

const PRICE = 999;
const DAYS_OF_A_PERIOD = 30;

/** The last four digits of the identity number choose the outcome of the check. */
const REFUSED_DIGITS = '0000';
const UNKNOWN_DIGITS = '1111';
const NO_CREDIT_SURNAME = 'Reject';

const membershipOf = perConsumer(({ countryCode }) => ({
  status: countryCode === 'US' ? 'inactive' : 'ineligible',
  subscribedOn: null as string | null,
  cancelledOn: null as string | null,
  validUntil: null as string | null,
}));

const planFor = (consumer: Consumer) => ({
  name: 'Crest',
  title: 'Crest membership',
  description: 'Your card everywhere.',
  price: `$${moneyOf(consumer, PRICE).amount} a month`,
  priceValue: moneyOf(consumer, PRICE),
  benefits: [
    {
      title: 'Pay in four everywhere',
      description: 'In every shop with your card',
      comingSoon: false,
    },
    { title: 'Early offers', description: 'A day before everybody else', comingSoon: true },
  ],
  requiredSignupSteps: { idv: true, creditCheck: true },
  planDetails: [],
  freeTrial: null,
});

const record = (consumer: Consumer) => {
  const held = membershipOf(consumer);
  const isMember = held.subscribedOn !== null && held.status !== 'inactive';
  return {
    ...held,
    eligiblePlans: held.status === 'inactive' ? [planFor(consumer)] : [],
    enrolledPlan: isMember ? planFor(consumer) : null,
    nextDueDate: held.status === 'active' ? dateFromNow(DAYS_OF_A_PERIOD) : null,
    reeligibleDate: null,
  };
};

const invoicesOf = (consumer: Consumer, host: string) => {
  const [card] = walletOf(consumer).cards;
  return membershipOf(consumer).subscribedOn
    ? [
        {
          invoiceId: `${consumer.number}001`,
          status: 'paid',
          datePaid: dateFromNow(0),
          dateDue: dateFromNow(0),
          billingPeriodStartDate: dateFromNow(0),
          billingPeriodEndDate: dateFromNow(DAYS_OF_A_PERIOD),
          amountDueMoney: moneyOf(consumer, PRICE),
          paymentMethod: card && { brand: card.brand, truncatedNumber: card.truncatedNumber },
          pdfUrl: `${host}/membership-billing/invoice`,
        },
      ]
    : [];
};

export const membership = async (server: FastifyInstance) => {
  const url = '/membership/v1';
  const changes: Record<string, (consumer: Consumer) => object> = {
    'subscription/cancel': () => ({
      status: 'pending_cancellation',
      cancelledOn: dateFromNow(0),
      validUntil: dateFromNow(DAYS_OF_A_PERIOD),
    }),
    'subscription/resume': () => ({ status: 'active', cancelledOn: null, validUntil: null }),
    'subscription/refund': () => ({ status: 'refunded' }),
    'confirm-membership': () => ({ status: 'active' }),
    'membership-signup-billing-timeout': () => ({ status: 'inactive', subscribedOn: null }),
  };

  server.get(`${url}/membership-waitlist-status`, async request => {
    consumerOf(request);
    return { inWaitlist: false };
  });
  server.get(`${url}/membership-status`, async request => record(consumerOf(request)));
  server.post(`${url}/membership-status`, async request => {
    const consumer = consumerOf(request);
    return Object.assign(membershipOf(consumer), {
      status: 'active',
      subscribedOn: dateFromNow(0),
    });
  });
  server.delete(`${url}/membership-status`, async request =>
    Object.assign(membershipOf(consumerOf(request)), { status: 'inactive', subscribedOn: null }),
  );
  for (const [path, change] of Object.entries(changes)) {
    server.post(`${url}/${path}`, async request => {
      const consumer = consumerOf(request);
      return Object.assign(membershipOf(consumer), change(consumer));
    });
  }

  server.post<{ Body: { last4Ssn: string } }>(
    `${url}/identity_verification/verify`,
    async request => {
      consumerOf(request);
      if (request.body.last4Ssn === REFUSED_DIGITS) throw new ApiError(422, 'max_attempts');
      return { verified: request.body.last4Ssn !== UNKNOWN_DIGITS };
    },
  );
  server.post<{ Body: { name: { surname: string } } }>(
    `${url}/credit_check/verify`,
    async request => {
      consumerOf(request);
      return { status: request.body.name.surname === NO_CREDIT_SURNAME ? 'FAIL' : 'PASS' };
    },
  );

  server.get(`${url}/billing-checkout-url`, async request => {
    const { id } = consumerOf(request);
    return {
      billingCheckoutFormUrl: `${hostOf(request)}/membership-billing/checkout?referenceId=${id}`,
      status: membershipOf(consumerOf(request)).status,
    };
  });
  server.get(`${url}/billing-status`, async request => {
    const held = membershipOf(consumerOf(request));
    Object.assign(held, { status: 'active_pending_confirmation', subscribedOn: dateFromNow(0) });
    return { status: 'Success' };
  });
  server.get(`${url}/subscription/invoices`, async request => ({
    invoices: invoicesOf(consumerOf(request), hostOf(request)),
  }));
  for (const page of ['change_payment_url', 'pay_invoice_url']) {
    server.get(`${url}/subscription/${page}`, async request => {
      consumerOf(request);
      return { url: `${hostOf(request)}/membership-billing/${page.split('_')[0]}` };
    });
  }
};

const RETURN_URL = 'https://lumora.example/en-US/membership/billing-status';

/** The billing service's own pages. */
export const membershipPages = async (server: FastifyInstance) => {
  server.get<{ Params: { page: string }; Querystring: { referenceId?: string } }>(
    '/membership-billing/:page',
    async ({ params, query }, reply) => {
      const isCheckout = params.page === 'checkout';
      const url = `${RETURN_URL}?referenceId=${encodeURIComponent(query.referenceId ?? '')}`;
      return sendPage(
        reply,
        'Crest membership',
        isCheckout ? 'Pay for your first month.' : 'There is nothing to pay. Go back to the app.',
        isCheckout ? [{ text: 'Pay', url }] : [],
      );
    },
  );
};
