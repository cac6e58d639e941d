import { escapeHtml } from '../pages';
import type { Consumer } from '../state/consumers';
import { currencyOfCountry } from '../state/money';
import { type SavedCard, walletOf } from '../state/paying/wallet';
import { membershipOf, MONTHLY_FEE } from '../state/rewards/membership';

const STYLE = `
body { font: 16px/1.5 system-ui, sans-serif; margin: 0 auto; padding: 24px 20px; max-width: 420px; color: #1b1a2b; background: #f7f6fb; }
header { font-weight: 800; letter-spacing: .02em; color: #4a3aa7; }
h1 { font-size: 24px; line-height: 1.25; margin: 20px 0 4px; }
p { margin: 0 0 20px; color: #5b586f; }
dl { display: flex; justify-content: space-between; margin: 0; padding: 14px 0; border-top: 1px solid #dcd9ea; }
dd { margin: 0; font-weight: 600; }
label { display: flex; gap: 12px; align-items: center; padding: 14px 0; border-top: 1px solid #dcd9ea; -webkit-user-select: none; }
button, a { display: block; box-sizing: border-box; width: 100%; margin-top: 12px; padding: 14px; border: 1px solid #4a3aa7; border-radius: 12px;
  background: none; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #4a3aa7; cursor: pointer; }
.main { background: #4a3aa7; color: #fff; }`;

const page = (title: string, text: string, rest = '') =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
  `<title>${escapeHtml(title)}</title><style>${STYLE}</style><header>Corvane Billing</header>` +
  `<h1>${escapeHtml(title)}</h1><p>${escapeHtml(text)}</p>${rest}`;

const row = (label: string, value: string) =>
  `<dl><dt>${escapeHtml(label)}</dt><dd>${escapeHtml(value)}</dd></dl>`;

const form = (content: string) => `<form method="post">${content}</form>`;

const button = (label: string, name: string, value: string, isMain = false) =>
  `<button name="${name}" value="${value}"${isMain ? ' class="main"' : ''}>${escapeHtml(label)}</button>`;

export const feeOf = ({ countryCode }: Consumer) =>
  new Intl.NumberFormat(`en-${countryCode}`, {
    style: 'currency',
    currency: currencyOfCountry(countryCode),
  }).format(MONTHLY_FEE / 100);

const nameOf = (card?: SavedCard) => (card ? `${card.brand} •••• ${card.truncatedNumber}` : 'None');

/** Each button is an outcome to try. */
export const checkoutPage = (consumer: Consumer) =>
  page(
    'Crest Card Program',
    'Your first month starts today.',
    row('Due today', feeOf(consumer)) +
      row('Card', nameOf(membershipOf(consumer).card)) +
      form(
        button(`Pay ${feeOf(consumer)}`, 'payment', 'paid', true) +
          button('Pay with a card that is declined', 'payment', 'declined') +
          button('Pay with a slow bank', 'payment', 'slow'),
      ),
  );

/**
 * Goes back to the app by itself. A frame that stands for the system's browser can't follow a link
 * into the app, so it is told of it (platform/pages/systemBrowser.web.ts).
 */
export const returnPage = (url: string) =>
  page(
    'Back to the app',
    'Your payment is being processed.',
    `<a class="main" href="${escapeHtml(url)}">Continue</a>` +
      `<script>const go = () => parent !== window && window.name !== 'web-view'
        ? parent.postMessage({ appLink: document.links[0].href }, '*')
        : document.links[0].click();
      addEventListener('load', go);</script>`,
  );

export const cardPage = (consumer: Consumer) => {
  const { card: held } = membershipOf(consumer);
  const choices = walletOf(consumer).cards.map(
    card =>
      `<label><input type="radio" name="card" value="${card.id}"${card === held ? ' checked' : ''}>${nameOf(card)}</label>`,
  );
  return page(
    'Payment method',
    'This card pays your monthly fee.',
    form(`${choices.join('')}<button class="main">Save</button>`),
  );
};

export const cardSavedPage = (consumer: Consumer) =>
  page(
    'Saved',
    'Close this page to go back to the app.',
    row('Card', nameOf(membershipOf(consumer).card)),
  );

export const overduePage = (consumer: Consumer) => {
  const { invoices, card } = membershipOf(consumer);
  const invoice = invoices.find(({ status }) => status === 'unpaid');
  if (!invoice) return page('All paid', 'Close this page to go back to the app.');
  return page(
    'Pay your balance',
    `Invoice #${invoice.id}`,
    row('Overdue', feeOf(consumer)) +
      row('Card', nameOf(card)) +
      form(button(`Pay ${feeOf(consumer)}`, 'payment', 'paid', true)),
  );
};
