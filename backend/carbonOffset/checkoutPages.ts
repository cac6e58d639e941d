/*
 * Renders the two HTML pages of a carbon offset checkout, the request for payment and the receipt,
 * in the consumer's language. Both hand their parts to page, which adds the shared head, photo and
 * script. It escapes the title and text but inserts rest as markup, so callers escape the
 * addresses they put there. No payment is taken or stored here: the form posts to the address the
 * caller supplies.
 */
import { escapeHtml } from '../pages';
import { linkTo } from '../phonePage/links';
import type { Consumer } from '../state/consumers';
import { currencyOfCountry } from '../state/money';
import { languageOf, type projectsFor } from './projects';

export interface Checkout {
  consumer: Consumer;
  project: ReturnType<typeof projectsFor>[number];
  /**
   * In hundredths of the currency unit; priceOf divides by 100 for display.
   */
  cents: number;
}

/**
 * Looked up by the result of languageOf, so a language added there needs an entry here. These
 * words go into the markup unescaped and must hold no tags.
 */
const WORDS = {
  en: {
    total: 'Your contribution',
    card: 'Test card',
    pay: 'Pay',
    cancel: 'Cancel',
    thanks: 'Thank you!',
    paid: 'Paid',
    back: 'Back to the app',
  },
  fr: {
    total: 'Votre contribution',
    card: 'Carte de test',
    pay: 'Payer',
    cancel: 'Annuler',
    thanks: 'Merci\u00a0!',
    paid: 'Payé',
    back: 'Retour à l’application',
  },
  it: {
    total: 'Il tuo contributo',
    card: 'Carta di prova',
    pay: 'Paga',
    cancel: 'Annulla',
    thanks: 'Grazie!',
    paid: 'Pagato',
    back: 'Torna all’app',
  },
  es: {
    total: 'Tu aportación',
    card: 'Tarjeta de prueba',
    pay: 'Pagar',
    cancel: 'Cancelar',
    thanks: '¡Gracias!',
    paid: 'Pagado',
    back: 'Volver a la app',
  },
};

const STYLES = `
body { font: 16px/1.5 system-ui, sans-serif; margin: 0 auto; padding: 20px; max-width: 420px; color: #17291f; background: #f6f8f3; }
header { font-weight: 800; font-size: 20px; color: #1f6b45; }
h1 { font-size: 22px; line-height: 1.25; margin: 16px 0 0; }
img { display: block; width: 100%; aspect-ratio: 2; margin-top: 16px; border-radius: 12px; }
p { margin: 0 0 16px; color: #55645a; }
div { display: flex; justify-content: space-between; padding: 12px 0; border-top: 1px solid #d9e0d4; }
button, a { display: block; box-sizing: border-box; width: 100%; margin-top: 12px; padding: 14px; border: 0;
  border-radius: 10px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #1f6b45; cursor: pointer; }
.main { background: #1f6b45; color: #fff; }`;

/** A phone opens a link to the app by itself. The browser's stand-in for its view must be told. */
const HAND_OVER_LINKS = `
for (const link of parent === window ? [] : document.links) {
  link.onclick = event => {
    event.preventDefault();
    parent.postMessage({ appLink: link.href }, '*');
  };
}`;

/**
 * The script stands last because document.links must already contain the links in rest when it
 * runs. The first photo is read without a check, which holds because projectsFor gives each
 * project one.
 */
const page = ({ consumer, project }: Checkout, title: string, text: string, rest: string) =>
  `<!doctype html><html lang="${languageOf(consumer)}"><meta charset="utf-8">` +
  `<meta name="viewport" content="width=device-width"><title>Patch</title><style>${STYLES}</style>` +
  `<header>Patch</header><img alt="" src="${escapeHtml(project.photoUrls[0])}">` +
  `<h1>${escapeHtml(title)}</h1><p>${escapeHtml(text)}</p>${rest}<script>${HAND_OVER_LINKS}</script>`;

/**
 * Neither argument is escaped, so pass fixed words and formatted prices only.
 */
const row = (label: string, value: string) => `<div>${label}<b>${value}</b></div>`;

/**
 * The locale sets the notation and the country sets the currency. With en-US and USD, 1250 cents
 * give $12.50. Intl throws a RangeError for a malformed locale tag, so preferredLocale must be
 * well formed.
 */
const priceOf = ({ consumer, cents }: Checkout) =>
  new Intl.NumberFormat(consumer.preferredLocale, {
    style: 'currency',
    currency: currencyOfCountry(consumer.countryCode),
  }).format(cents / 100);

/**
 * The form has no fields, so whatever the payment needs must already be in payUrl. Cancelling is a
 * plain link and posts nothing.
 */
export const paymentPage = (checkout: Checkout, payUrl: string) => {
  const { consumer, project } = checkout;
  const words = WORDS[languageOf(consumer)];
  const price = priceOf(checkout);
  return page(
    checkout,
    project.name,
    project.country,
    row(words.total, price) +
      row(words.card, '•••• 4242') +
      `<form method="post" action="${escapeHtml(payUrl)}"><button class="main">${words.pay} ${price}</button></form>` +
      `<a href="${escapeHtml(linkTo(consumer, 'carbon-offset'))}">${words.cancel}</a>`,
  );
};

export const receiptPage = (checkout: Checkout) => {
  const words = WORDS[languageOf(checkout.consumer)];
  // The cancel link lacks this query, so the app can tell a return after payment from a cancelled
  // one.
  const wayBack = linkTo(checkout.consumer, 'carbon-offset?previousScreen=checkout');
  return page(
    checkout,
    words.thanks,
    checkout.project.name,
    `${row(words.paid, priceOf(checkout))}<a class="main" href="${escapeHtml(wayBack)}">${words.back}</a>`,
  );
};
