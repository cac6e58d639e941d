import type { FastifyReply } from 'fastify';

import { logoOf } from '../links';
import { escapeHtml, sendDocument } from '../pages';
import { countryOf, formatPrice, type Audience } from '../records/directory';
import { FORM_STYLE } from '../shop/site/style';
import { shopWords } from '../shop/site/texts';
import type { Store } from '../shop/stores';
import { brandOf } from '../state/brands';
import type { Consumer } from '../state/consumers';
import { dateFromNow } from '../state/dates';
import { splitEvenly } from '../state/money';
import type { OrderPayment } from '../state/orders/ledger';
import { paymentDatesOf } from '../state/orders/payDay';
import { askForCard } from '../state/paying/addCard';
import { preferredPaymentOf } from '../state/paying/payWith';
import { findBestDiscount } from '../state/rewards/discounts';
import { portalWords } from './texts';

export interface Purchase {
  store: Store;
  /** Cents. */
  amount: number;
  audience: Audience;
}

const STYLE = `:root{--ink:#15181f}${FORM_STYLE}
header{padding:14px 16px;background:#a8c8ff;color:#15181f;font-size:20px;font-weight:800;letter-spacing:-.02em;text-align:center}
.purchase{display:flex;align-items:center;gap:12px;margin-top:16px;padding:12px;border-radius:14px;background:#f3f5f9}
.purchase img{width:44px;height:44px;border-radius:50%}.purchase small{display:block}.purchase>b{margin-left:auto;font-size:18px;white-space:nowrap}
h2{margin-top:0;font-size:15px;color:#626773}form h2{margin-top:16px}ol{margin:0;padding:0;list-style:none}
li,.method{display:flex;align-items:center;gap:12px;padding:8px 0}li b,.method b{margin-left:auto}
.method{margin:6px 0 0;padding-top:14px;border-top:1px solid #eceef2}
i{width:24px;height:24px;border:2px solid #2b62c9;border-radius:50%;background:conic-gradient(#2b62c9 var(--paid),#fff 0)}
small a{text-decoration:underline}
.waiting{width:32px;height:32px;margin:64px auto;border:3px solid #dfe3ec;border-top-color:#2b62c9;border-radius:50%;animation:turn 1s linear infinite}
@keyframes turn{to{rotate:1turn}}`;

const drawCardForm = (consumer: Consumer, locale: string) => {
  const words = shopWords(locale);
  const field = (label: string) =>
    `<label class="field">${label}<input inputmode="numeric" autocomplete="off"></label>`;
  return (
    `<form data-trace="${askForCard(consumer)}" data-refused="${portalWords(locale).cardRefused}">` +
    `<h2>${portalWords(locale).addCard}</h2>${field(words.number)}${field(words.expiry)}${field(words.code)}</form>`
  );
};

/** Hands the vault the card that a newcomer types. Gives what went wrong. */
export const VAULT_CARD = `
const vaultCard = async () => {
  const form = document.querySelector('[data-trace]');
  if (!form) return '';
  const [cardNumber, expiry, cardSecurityCode] = Array.from(form, ({ value }) => value.replace(/\\D/g, ''));
  const { trace: traceId, refused } = form.dataset;
  const [cardExpiryMonth, cardExpiryYear] = [expiry.slice(0, 2), expiry.slice(-2)];
  const answer = await fetch('/card-vault/tokenise', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ traceId, cardNumber, cardExpiryMonth, cardExpiryYear, cardSecurityCode }),
  });
  return (await answer.json()).resultCode === 0 ? '' : refused;
};`;

const describePayment = (payment: OrderPayment) => {
  const { method, tindletag, issuingBank = '', numberMask, truncatedNumber } = payment;
  if (method === 'APPLE_PAY') return 'Apple Pay';
  return tindletag ?? `${issuingBank} •••• ${numberMask ?? truncatedNumber}`.trim();
};

export const drawSchedule = (consumer: Consumer, { store, amount, audience }: Purchase) => {
  const words = portalWords(audience.locale);
  const discount =
    findBestDiscount(consumer, { store, cents: amount, isInStore: false })?.cents ?? 0;
  const dates = paymentDatesOf(consumer);
  const day = new Intl.DateTimeFormat(audience.locale, {
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });
  const rows = splitEvenly(amount - discount, dates.length).map(
    (part, index) =>
      `<li><i style="--paid:${((index + 1) / dates.length) * 100}%"></i>` +
      `${dates[index] === dateFromNow(0) ? words.today : day.format(new Date(dates[index]))}<b>${formatPrice(part, audience)}</b></li>`,
  );
  const payment = preferredPaymentOf(consumer);
  return (
    `<h1>${words.hello} ${escapeHtml(consumer.givenNames)}</h1><h2>${words.schedule} · ${formatPrice(amount - discount, audience)}</h2><ol>${rows.join('')}</ol>` +
    (discount
      ? `<p class="method">${words.promotion}<b>−${formatPrice(discount, audience)}</b></p>`
      : '') +
    (payment
      ? `<p class="method">${words.paidWith}<b>${escapeHtml(describePayment(payment))}</b></p>`
      : drawCardForm(consumer, audience.locale))
  );
};

export const termsLink = ({ host, locale }: Audience) =>
  `<a target="_blank" href="${escapeHtml(host)}/sites/lumora/instalment-agreement">${portalWords(locale).terms}</a>`;

export const sendPortalPage = (
  reply: FastifyReply,
  { store, amount, audience }: Purchase,
  content: string,
) => {
  const brand = brandOf(countryOf(audience));
  return sendDocument(reply.header('cache-control', 'no-store'), {
    locale: audience.locale,
    title: brand,
    style: STYLE,
    body:
      `<header>${brand}</header><main><div class="purchase"><img alt="" src="${logoOf(store, '')}">` +
      `<div><small>${portalWords(audience.locale).payingAt}</small><b>${escapeHtml(store.name)}</b></div>` +
      `<b>${formatPrice(amount, audience)}</b></div>${content}</main>`,
  });
};
