import type { FastifyReply } from 'fastify';

import { escapeHtml } from '../pages';
import type { Checkout } from '../state/shopping/checkouts';
import { drawSchedule, sendPortalPage, termsLink } from './portalPage';
import { portalWords } from './texts';

const withParameters = (address: string, parameters: Record<string, string>) => {
  const url = new URL(address);
  // The page must not run what somebody hands in as an address.
  if (!/^https?:$/.test(url.protocol)) return '/';
  for (const [name, value] of Object.entries(parameters)) url.searchParams.set(name, value);
  return escapeHtml(url.href);
};

/** A single-use card's checkout was opened by the consumer, so the portal asks for no log-in. */
export const sendCardApproval = (reply: FastifyReply, checkout: Checkout, host: string) => {
  const { consumer, store, amount, ppaConfirmToken } = checkout;
  const locale = `${consumer.preferredLocale.slice(0, 2)}-${consumer.countryCode}`;
  const purchase = { store, amount, audience: { host, locale } };
  const words = portalWords(locale);
  const confirmUrl = withParameters(checkout.confirmUrl, { status: 'SUCCESS', ppaConfirmToken });
  const cancelUrl = withParameters(checkout.cancelUrl, { status: 'CANCELLED' });
  return sendPortalPage(
    reply,
    purchase,
    `${drawSchedule(consumer, purchase)}<p><small>${words.onlyWhatIsSpent}<br>${termsLink(purchase.audience)}</small></p>` +
      `<a class="button" href="${confirmUrl}">${words.confirm}</a>` +
      `<a class="button quiet" href="${cancelUrl}">${words.cancel}</a>`,
  );
};
