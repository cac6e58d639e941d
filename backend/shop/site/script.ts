/** Runs in every page of a shop. It leaves a page only by a click on a link, as a visitor would. */
export const SHOP_SCRIPT = `
const { shop, query, failed, page } = document.body.dataset;
const one = selector => document.querySelector(selector);
const quantities = JSON.parse(sessionStorage.getItem(shop) ?? '{}');
const tellApp = (type, payload) => window.LumoraReactNativeWebView?.postMessage(JSON.stringify({ type, payload }));
const say = text => { one('[role=alert]').textContent = text; if (text) one('[role=alert]').scrollIntoView({ block: 'nearest' }); };

const post = async (path, fields) => {
  const answer = await fetch(shop + path + query, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ quantities, isExpress: one('#express')?.checked, code: one('#code')?.value, ...fields }),
  });
  return { isOk: answer.ok, ...(await answer.json()) };
};

let drawings = 0;
const drawBag = async () => {
  const count = Object.values(quantities).reduce((sum, quantity) => sum + quantity, 0);
  Object.assign(one('.bag b'), { textContent: count, hidden: count === 0 });
  if (!one('#bag')) return;
  const drawing = ++drawings;
  const { html } = await post('/bag', { isEditable: page === 'bag' }).catch(() => ({}));
  if (drawing !== drawings) return;
  if (!html) return say(failed);
  const { id, step } = document.activeElement.dataset;
  one('#bag').innerHTML = html;
  one('[data-id="' + id + '"][data-step="' + step + '"]')?.focus();
  for (const part of document.querySelectorAll('[data-needs-goods]')) part.hidden = count === 0;
};

const finish = () => {
  sessionStorage.removeItem(shop);
  sessionStorage.setItem(shop + '/paid', 'yes');
  one('#thanks').click();
};

document.addEventListener('click', ({ target }) => {
  const { id, step } = target.closest('[data-step]')?.dataset ?? {};
  if (!id) return;
  quantities[id] = Math.min((quantities[id] ?? 0) + Number(step), Number(document.body.dataset.most));
  if (quantities[id] <= 0) delete quantities[id];
  sessionStorage.setItem(shop, JSON.stringify(quantities));
  if (page === 'bag') drawBag();
  else one('.bag').click();
});
document.addEventListener('change', ({ target }) => (target.name === 'delivery' || target.id === 'code') && drawBag());

const portal = one('#lumora__iframe-checkout-container');
const closePortal = () => { portal.replaceChildren(); portal.hidden = true; };

const openPortal = async () => {
  const { portalUrl } = await post('/service-checkout');
  if (!portalUrl) throw new Error(failed);
  const frame = document.createElement('iframe');
  frame.title = one('#pay').textContent;
  frame.src = portalUrl + (window.canHandleLumoraTokenRequest ? '&inApp=true' : '');
  portal.replaceChildren(frame);
  portal.hidden = false;
};

addEventListener('message', ({ source, origin, data }) => {
  if (!source || source !== portal?.firstChild?.contentWindow) return;
  if (data.status === 'LOADED') {
    tellApp('onCheckoutLoaded');
    if (window.canHandleLumoraTokenRequest) tellApp('CHECKOUT_TOKEN_REQUEST', origin);
  }
  if (data.status === 'DECLINED') tellApp('onCheckoutError', { error: 'Declined', errorCode: 'declined' });
  if (data.status === 'CANCELLED') closePortal();
  if (data.status === 'APPROVED') finish();
});

const chargeCard = async () => {
  const { number, expiry, code } = Object.fromEntries(new FormData(one('form')));
  const { isOk, message } = await post('/charge', { card: { number, expiry, code } });
  if (isOk) finish();
  else say(message);
};

one('form')?.addEventListener('submit', async event => {
  event.preventDefault();
  say('');
  one('#pay').disabled = true;
  await (portal ? openPortal() : chargeCard()).catch(() => say(failed));
  one('#pay').disabled = false;
});

if (page === 'thanks' && sessionStorage.getItem(shop + '/paid')) {
  sessionStorage.removeItem(shop + '/paid');
  if (one('[data-has-service]')) addEventListener('load', () => ['onOrderComplete', 'checkoutCompleted'].forEach(type => tellApp(type)));
}
// A page that comes back from the browser's cache would show the bag as it was.
addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
drawBag();`;
