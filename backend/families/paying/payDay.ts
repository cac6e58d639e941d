/*
 * Serves one URL twice: GET returns the consumer's pay day record, and POST changes the preferred
 * day in it. POST writes to the record that payDayOf hands out and sends that same record back.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { PAY_DAYS, payDayOf } from '../../state/orders/payDay';
import { consumerOf } from '../../state/sessions';

export const payDay = async (server: FastifyInstance) => {
  const url = '/v1/consumers/preferred-payment-day';

  server.get(url, async request => payDayOf(consumerOf(request)));
  server.post<{ Body: { preferredPaymentDay: string | null } }>(url, async request => {
    const held = payDayOf(consumerOf(request));
    const day = request.body.preferredPaymentDay;
    if (!held.isEligible) throw new ApiError(403, 'forbidden', 'Not eligible for a pay day');
    // Null skips the list check and so clears the preference. Eligibility comes first, so an
    // ineligible consumer gets 403 whatever day was sent.
    if (day !== null && !PAY_DAYS.includes(day)) {
      throw new ApiError(422, 'invalid_object', 'The pay day must be a day from Monday to Friday');
    }
    held.preferredPaymentDay = day;
    return held;
  });
};
