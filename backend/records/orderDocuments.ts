import { escapeHtml } from '../pages';
import type { Consumer } from '../state/consumers';
import { currencyOfCountry } from '../state/money';
import { type Order, totalOf } from '../state/orders/orders';

type Words = [en: string, fr: string, it: string, es: string];

const LANGUAGES = ['en', 'fr', 'it', 'es'];

const TITLES = {
  INSTALLMENT_AGREEMENT: [
    'Instalment Agreement',
    'Contrat de paiement échelonné',
    'Contratto di pagamento rateale',
    'Contrato de pago a plazos',
  ],
  FINAL_PAYMENT_SCHEDULE: [
    'Final Payment Schedule',
    'Échéancier définitif',
    'Piano di pagamento definitivo',
    'Calendario de pagos definitivo',
  ],
  LOAN_AGREEMENT: [
    'Loan Agreement',
    'Contrat de prêt',
    'Contratto di finanziamento',
    'Contrato de préstamo',
  ],
  FINAL_LOAN_AGREEMENT: [
    'Final Loan Agreement',
    'Contrat de prêt définitif',
    'Contratto di finanziamento definitivo',
    'Contrato de préstamo definitivo',
  ],
  CREDIT_SCORE_DISCLOSURE: [
    'Credit Score Disclosure',
    'Information sur la cote de crédit',
    'Informativa sul merito creditizio',
    'Información sobre la calificación crediticia',
  ],
  PAYMENT_AUTHORISATION: [
    'Payment Authorisation',
    'Autorisation de prélèvement',
    'Autorizzazione al pagamento',
    'Autorización de pago',
  ],
} satisfies Record<string, Words>;

const WORDS = {
  consumer: ['Customer', 'Client', 'Cliente', 'Cliente'],
  store: ['Store', 'Magasin', 'Negozio', 'Tienda'],
  order: ['Order', 'Commande', 'Ordine', 'Pedido'],
  date: ['Date', 'Date', 'Data', 'Fecha'],
  payments: ['Payments', 'Paiements', 'Pagamenti', 'Pagos'],
  deferred: ['Not yet set', 'À définir', 'Da definire', 'Por determinar'],
  total: ['Total', 'Total', 'Totale', 'Total'],
  sample: [
    'This sample document has no legal meaning.',
    'Cet exemple de document n’a aucune valeur juridique.',
    'Questo documento di esempio non ha valore legale.',
    'Este documento de ejemplo no tiene validez legal.',
  ],
} satisfies Record<string, Words>;

const STYLE =
  'body{font:15px/1.5 system-ui,sans-serif;margin:20px;color:#15181f}h1{font-size:24px;line-height:1.25}' +
  'h2{font-size:17px;margin:28px 0 4px}table{width:100%;border-collapse:collapse}' +
  'td{padding:8px 0;border-bottom:1px solid #e3e6ec}td+td{text-align:right;font-weight:600}p{color:#616773}';

type DocType = keyof typeof TITLES;

const toAmerican = (title: string) =>
  title.replace('Instalment', 'Installment').replace('Authorisation', 'Authorization');

/** The final documents come once the dates are set, the authorisation with autopay. */
export const docTypesOf = ({ loan, instalments, isAutopayOff }: Order): DocType[] => {
  const hasDates = instalments.every(({ dueDate }) => dueDate);
  const types: (DocType | false)[] = loan
    ? [
        'LOAN_AGREEMENT',
        hasDates && 'FINAL_LOAN_AGREEMENT',
        'CREDIT_SCORE_DISCLOSURE',
        !isAutopayOff && 'PAYMENT_AUTHORISATION',
      ]
    : ['INSTALLMENT_AGREEMENT', hasDates && 'FINAL_PAYMENT_SCHEDULE'];
  return types.filter(type => !!type);
};

const table = (rows: string[][]) =>
  `<table>${rows.map(row => `<tr><td>${row.map(escapeHtml).join('<td>')}`).join('')}</table>`;

export const renderDocument = (consumer: Consumer, order: Order, docType: DocType) => {
  const locale = consumer.preferredLocale;
  const say = (words: Words) => words[Math.max(LANGUAGES.indexOf(locale.slice(0, 2)), 0)];
  const title = say(TITLES[docType]);
  const currency = currencyOfCountry(consumer.countryCode);
  const money = (cents: number) =>
    (cents / 100).toLocaleString(locale, { style: 'currency', currency });
  const day = (date: string) =>
    new Date(date).toLocaleDateString(locale, { dateStyle: 'long', timeZone: 'UTC' });

  const parties = table([
    [say(WORDS.consumer), `${consumer.givenNames} ${consumer.surname}`],
    [say(WORDS.store), order.store.name],
    [say(WORDS.order), `# ${order.id}`],
    [say(WORDS.date), day(order.orderDate)],
  ]);
  const payments = table([
    ...order.instalments.map(({ dueDate, amount }) => [
      dueDate ? day(dueDate) : say(WORDS.deferred),
      money(amount),
    ]),
    [say(WORDS.total), money(totalOf(order))],
  ]);
  return (
    `<!doctype html><html lang="${escapeHtml(locale)}"><meta charset="utf-8">` +
    `<meta name="viewport" content="width=device-width"><style>${STYLE}</style>` +
    `<h1>${locale === 'en-US' ? toAmerican(title) : title}</h1>${parties}<h2>${say(WORDS.payments)}</h2>${payments}` +
    `<p>${say(WORDS.sample)}</p>`
  );
};

/** What is agreed to before the amount is known. Only the terms of the United States link to it. */
export const renderInStoreAgreement = (consumer: Consumer, cents: number) => {
  const currency = currencyOfCountry(consumer.countryCode);
  const limit = (cents / 100).toLocaleString('en-US', { style: 'currency', currency });
  return (
    '<!doctype html><html lang="en-US"><meta charset="utf-8">' +
    `<meta name="viewport" content="width=device-width"><style>${STYLE}</style><h1>Installment Agreement</h1>` +
    table([
      ['Customer', `${consumer.givenNames} ${consumer.surname}`],
      ['Purchases up to', limit],
      ['Interest', 'None'],
    ]) +
    '<h2>Your payments</h2><p>We pay the store. You repay the amount of your purchase in equal parts: ' +
    'the first at the till, the others every two weeks. You may pay early at no cost.</p>' +
    '<h2>Missed payments</h2><p>A payment that is ten days late may bring a fee. ' +
    'While one is overdue, you can make no new purchase.</p>' +
    '<h2 id="payment-authorization">Payment Authorization</h2><p>You allow us to charge each part to your ' +
    'linked payment method on the day that it is due. You may change that method at any time.</p>' +
    `<p>${WORDS.sample[0]}</p>`
  );
};
