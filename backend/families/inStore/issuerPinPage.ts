/*
 * Shows a web page on which a consumer sets the card's PIN, and takes the PIN that the page sends
 * back. The address carries a one-time token made by the PIN route, and `holderOf` checks it with
 * the other values on both the GET and the POST. The page's script posts to its own address, so
 * those values come along again. Once the PIN is set the token is removed and the browser goes on
 * to the success address.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import { escapeHtml, sendDocument, sendPage } from '../../pages';
import { pinTokens, setPin } from '../../state/inStore/cardPins';
import { serviceCardOf } from '../../state/inStore/serviceCards';

type Query = Partial<
  Record<'one_time_token' | 'user_token' | 'card_token' | 'success_url', string>
>;

/**
 * The texts are taken by position when the page is built, so each language needs all six in this
 * same order.
 */
const TEXTS: Record<string, string[]> = {
  en: [
    'Card ending in',
    'New PIN',
    'Confirm PIN',
    'Set PIN',
    'The PINs do not match.',
    'The PIN could not be set.',
  ],
  fr: [
    'Carte se terminant par',
    'Nouveau code',
    'Confirmez le code',
    'Définir le code',
    'Les codes sont différents.',
    'Le code n’a pas pu être défini.',
  ],
  it: [
    'Carta che termina con',
    'Nuovo PIN',
    'Conferma il PIN',
    'Imposta il PIN',
    'I PIN non corrispondono.',
    'Impossibile impostare il PIN.',
  ],
  es: [
    'Tarjeta terminada en',
    'Nuevo PIN',
    'Confirma el PIN',
    'Establecer el PIN',
    'Los PIN no coinciden.',
    'No se ha podido establecer el PIN.',
  ],
};

const STYLE = `
  body { font: 16px/1.5 system-ui, sans-serif; margin: 24px 16px; color: #15181f }
  h1 { font-size: 20px }
  label { display: block; margin-top: 16px; font-size: 14px; color: #555 }
  input, button { box-sizing: border-box; width: 100%; padding: 14px; border-radius: 10px; font-size: 17px }
  input { margin-top: 4px; border: 1px solid #999; letter-spacing: 8px }
  button { border: 0; background: #1f3a68; color: #fff; font-weight: 600 }
  p { min-height: 24px; color: #b3261e }`;

/**
 * The two entries are compared only here; the server receives just one. Texts and the next address
 * come from the form's data attributes, so the script is the same in each language. A failed
 * connection is turned into undefined and shows the same message as a refusal.
 */
const SCRIPT = `
  const [form] = document.forms;
  const tell = text => (form.querySelector('p').textContent = text);
  form.onsubmit = async event => {
    event.preventDefault();
    if (form.pin.value !== form.again.value) return tell(form.dataset.mismatch);
    const answer = await fetch(location.href, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ pin: form.pin.value }),
    }).catch(() => undefined);
    if (answer?.ok) location.href = form.dataset.next;
    else tell(form.dataset.failure);
  };`;

/**
 * The browser holds back the form until there are exactly four digits. The script reads the inputs
 * by these names, so they must stay `pin` and `again`.
 */
const field = (name: string, label: string) =>
  `<label>${label}<input name="${name}" type="password" inputmode="numeric" autocomplete="off" pattern="[0-9]{4}" maxlength="4" required></label>`;

/** Whose page it is, if all that its address says fits together. */
const holderOf = ({ one_time_token = '', user_token, card_token, success_url = '' }: Query) => {
  const consumer = pinTokens.get(one_time_token);
  // The user token must belong to the consumer for whom the PIN token was made. The success
  // address must be a web address, because the script sends the browser there.
  if (!consumer || consumer.id !== user_token || !/^https?:\/\//.test(success_url))
    return undefined;
  return serviceCardOf(consumer).token === card_token ? consumer : undefined;
};

/** The card issuer's own page for the PIN, which the app shows in a web view. */
export const issuerPinPage = async (server: FastifyInstance) => {
  const url = '/card-pin/set_pin';

  server.get<{ Querystring: Query }>(url, async ({ query }, reply) => {
    const consumer = holderOf(query);
    // A person reads this answer, so it is a page; the POST below answers the script and gives a
    // 401 instead.
    if (!consumer)
      return sendPage(reply, 'This link has expired', 'Go back to the app and start again.');
    const locale = consumer.preferredLocale;
    // Only the language part counts: "fr-CA" gets the French texts, and a language that isn't
    // listed, such as "de-DE", the English ones. Showing the page doesn't use up the token, so it
    // can be reloaded.
    const [card, pin, again, submit, mismatch, failure] = TEXTS[locale.slice(0, 2)] ?? TEXTS.en;
    // The success address comes from the query and is escaped before it goes into an attribute;
    // the labels are constants from above.
    return sendDocument(reply, {
      locale,
      title: submit,
      style: STYLE,
      body: `<h1>${card} ${serviceCardOf(consumer).lastFour}</h1>
        <form method="post" data-next="${escapeHtml(String(query.success_url))}" data-mismatch="${mismatch}" data-failure="${failure}">
          ${field('pin', pin)}${field('again', again)}<p role="alert"></p><button>${submit}</button>
        </form><script>${SCRIPT}</script>`,
    });
  });

  server.post<{ Querystring: Query; Body: { pin?: unknown } }>(url, async ({ query, body }) => {
    const consumer = holderOf(query);
    if (!consumer) throw new ApiError(401, 'invalid_token');
    setPin(consumer, body.pin);
    // Removed only after the PIN is set: if `setPin` throws, the token still works and the same
    // page can try again. Afterwards the address shows the expired page.
    pinTokens.delete(String(query.one_time_token));
    return {};
  });
};
