import type { FieldValues } from './formFillView.types';
import { PAGE_BRIDGE } from './pageBridge';

/** Begins what the watching script posts; the rest is JSON. */
export const REPORT_PREFIX = 'formFill:';

/**
 * Plays the form-fill service on the local shops, which mark what it would find: fields by `data-fill`,
 * the cart by `data-cart`. What is typed into a card's fields stays in the page.
 */
export const WATCHING_SCRIPT = `(() => {
  if (window.isWatchedForForms) return;
  window.isWatchedForForms = true;
  const tell = report => window.${PAGE_BRIDGE}.postMessage('${REPORT_PREFIX}' + JSON.stringify(report));
  const address = text => (text ? new URL(text, document.baseURI).href : null);
  const shownFields = () => [...document.querySelectorAll('[data-fill]')].filter(field => !field.closest('[hidden]'));

  const readCart = cart => cart && {
    total: Number(cart.dataset.total),
    currency: cart.dataset.currency ?? null,
    products: [...cart.querySelectorAll('[data-cart-product]')].map(({ dataset }) => ({
      name: dataset.name ?? null,
      quantity: Number(dataset.quantity),
      lineTotal: Number(dataset.lineTotal),
      itemPrice: Number(dataset.itemPrice),
      url: address(dataset.url),
      imageUrl: address(dataset.imageUrl),
    })),
  };

  const told = {};
  const tellIfNew = (name, found) => {
    const text = JSON.stringify(found);
    if (found && text !== told[name]) tell({ [name]: found });
    told[name] = text;
  };
  const look = () => {
    const fields = shownFields().map(field => field.dataset.fill);
    tellIfNew('cart', readCart(document.querySelector('[data-cart]')));
    tellIfNew('fields', fields.length > 0 ? fields : null);
  };
  new MutationObserver(look).observe(document.body, { subtree: true, childList: true, attributeFilter: ['hidden'] });
  look();

  const isCaptured = field => field.dataset.fill && !field.dataset.fill.startsWith('CreditCards.');
  addEventListener('input', ({ target }) => {
    if (!isCaptured(target)) return;
    const typed = shownFields().filter(field => isCaptured(field) && field.value);
    tell({ values: Object.fromEntries(typed.map(field => [field.dataset.fill, field.value])) });
  });
})();`;

export const fillingScript = (payload: FieldValues) => `(() => {
  const payload = new Map(${JSON.stringify(Object.entries(payload))});
  for (const field of document.querySelectorAll('[data-fill]')) {
    if (!payload.has(field.dataset.fill)) continue;
    field.value = payload.get(field.dataset.fill);
    for (const name of ['input', 'change']) field.dispatchEvent(new Event(name, { bubbles: true }));
  }
})();`;
