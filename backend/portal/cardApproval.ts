import type { FastifyReply } from 'fastify';

import { escapeHtml } from '../pages';
import { mayBuy } from '../state/account/identities';
import type { Checkout } from '../state/shopping/checkouts';
import { drawSchedule, sendPortalPage, termsLink, VAULT_CARD } from './portalPage';
import { portalWords } from './texts';

const withParameters = (address: string, parameters: Record<string, string>) => {
  const url = new URL(address);
  // The page must not run what somebody hands in as an address.
  if (!/^https?:$/.test(url.protocol)) return '/';
  for (const [name, value] of Object.entries(parameters)) url.searchParams.set(name, value);
  return escapeHtml(url.href);
};

const SCRIPT = `${VAULT_CARD}
document.querySelector('#confirm').addEventListener('click', async event => {
  if (!document.querySelector('[data-trace]')) return;
  event.preventDefault();
  const refusal = await vaultCard();
  document.querySelector('[role=alert]').textContent = refusal;
  if (!refusal) location.href = event.target.href;
});`;

/** A single-use card's checkout was opened by the consumer, so the portal asks for no log-in. */
export const sendCardApproval = (reply: FastifyReply, checkout: Checkout, host: string) => {
  const { consumer, store, amount, ppaConfirmToken } = checkout;
  const locale = `${consumer.preferredLocale.slice(0, 2)}-${consumer.countryCode}`;
  const purchase = { store, amount, audience: { host, locale } };
  const words = portalWords(locale);
  const confirmUrl = withParameters(checkout.confirmUrl, { status: 'SUCCESS', ppaConfirmToken });
  const cancelUrl = withParameters(checkout.cancelUrl, { status: 'CANCELLED' });
  const cancel = `<a class="button quiet" href="${cancelUrl}">${words.cancel}</a>`;
  if (!mayBuy(consumer))
    return sendPortalPage(reply, purchase, `<p role="alert">${words.verifyFirst}</p>${cancel}`);
  return sendPortalPage(
    reply,
    purchase,
    `${drawSchedule(consumer, purchase)}<p><small>${words.onlyWhatIsSpent}<br>${termsLink(purchase.audience)}</small></p><p role="alert"></p>` +
      `<a id="confirm" class="button" href="${confirmUrl}">${words.confirm}</a>${cancel}<script>{${SCRIPT}}</script>`,
  );
};
