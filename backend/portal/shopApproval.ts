import type { FastifyReply } from 'fastify';

import { escapeHtml } from '../pages';
import type { ShopCheckout } from '../state/shopping/shopCheckouts';
import { sendPortalPage, termsLink, VAULT_CARD, type Purchase } from './portalPage';
import { portalWords } from './texts';

/** How long the app gets to hand over a login token before the log-in form shows, in ms. */
const WAIT_FOR_APP = 5000;

const SCRIPT = `${VAULT_CARD}
const one = selector => document.querySelector(selector);
const query = new URLSearchParams(location.search);
const tellShop = status => parent.postMessage({ status }, one('[data-shop]').dataset.shop);
const say = text => (one('[role=alert]').textContent = text);
let step = 'waiting';
let loginToken;
const show = next => {
  step = next;
  for (const part of document.querySelectorAll('[data-step]')) part.hidden = part.dataset.step !== step;
};
const post = (path, fields) =>
  fetch('/checkout-portal/' + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ token: query.get('token'), ...fields }),
  }).then(answer => answer.json()).catch(() => ({ message: one('[role=alert]').dataset.failed }));

const logIn = async fields => {
  const answer = await post('session', fields);
  if (answer.errorCode === 'declined') {
    show('declined');
    tellShop('DECLINED');
  } else if (answer.html) {
    loginToken = answer.loginToken;
    one('#schedule').innerHTML = answer.html;
    show('schedule');
  } else {
    if (fields.email) say(answer.message);
    return false;
  }
  say(answer.message ?? '');
  return true;
};
const askToLogIn = () => step === 'waiting' && show('login');

addEventListener('message', async ({ source, data }) => {
  if (source !== parent || typeof data !== 'string') return;
  const { type, payload } = JSON.parse(data);
  if (type === 'LUMORA_CHECKOUT_LOGIN_TOKEN' && !(await logIn({ loginToken: payload }))) askToLogIn();
});
one('form').addEventListener('submit', event => {
  event.preventDefault();
  logIn(Object.fromEntries(new FormData(event.target)));
});
one('#confirm').addEventListener('click', async ({ target }) => {
  target.disabled = true;
  const refusal = await vaultCard();
  const { status, message } = refusal ? { message: refusal } : await post('approve', { loginToken });
  if (status) return tellShop(status);
  target.disabled = false;
  say(message);
});
one('#cancel').addEventListener('click', () => tellShop('CANCELLED'));

tellShop('LOADED');
if (one('[data-has-cookie]')) logIn({}).then(askToLogIn);
else setTimeout(askToLogIn, query.has('inApp') ? ${WAIT_FOR_APP} : 0);`;

export const purchaseOf = ({ bag: { store, total, audience } }: ShopCheckout): Purchase => ({
  store,
  amount: total,
  audience,
});

/** The portal as it stands in a frame of a shop's page. */
export const sendShopApproval = (
  reply: FastifyReply,
  checkout: ShopCheckout,
  hasCookie: boolean,
) => {
  const purchase = purchaseOf(checkout);
  const words = portalWords(purchase.audience.locale);
  return sendPortalPage(
    reply,
    purchase,
    `<div data-step="waiting" class="waiting"${hasCookie ? ' data-has-cookie' : ''}></div>` +
      `<form data-step="login" hidden><h1>${words.logIn}</h1>` +
      `<label class="field">${words.email}<input name="email" type="email" required></label>` +
      `<label class="field">${words.password}<input name="password" type="password" required></label>` +
      `<button class="button">${words.logIn}</button></form>` +
      `<div data-step="schedule" hidden><div id="schedule"></div><p><small>${termsLink(purchase.audience)}</small></p>` +
      `<button id="confirm" class="button">${words.confirm}</button></div>` +
      `<p role="alert" data-failed="${words.failed}" data-shop="${escapeHtml(purchase.audience.host)}"></p>` +
      `<button id="cancel" class="button quiet">${words.cancel}</button><script>{${SCRIPT}}</script>`,
  );
};
