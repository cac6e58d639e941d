import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { pictureOf, productPageOf, storePageOf, wordmarkOf } from '../links';
import { escapeHtml, sendPage } from '../pages';
import { audienceOf } from '../records/audience';
import { formatPrice, type Audience } from '../records/directory';
import { describeStore } from './descriptions';
import { offerOf } from './offers';
import { findProduct, productNameOf, productsOfStore, type Product } from './products';
import { SETTINGS } from './settings';
import { findStore, type Store } from './stores';
import { inLanguage, type Wording } from './wording';

const STYLE =
  'body{font:16px/1.45 system-ui,sans-serif;margin:0 auto;max-width:720px;color:#22252d;background:#fff}' +
  'a{color:inherit;text-decoration:none}img{display:block;width:100%}header img{width:190px;padding:12px 16px}' +
  'h1,h2,p{margin:16px}h1{font-size:24px;line-height:1.2}h2{font-size:18px}s{color:#777;font-weight:400}' +
  'aside{padding:8px 16px;color:#fff;text-align:center;font-size:14px}' +
  'nav{display:grid;grid-template-columns:1fr 1fr;gap:20px 12px;margin:16px 16px 32px;font-size:14px}' +
  'nav img{aspect-ratio:1;border-radius:12px;margin-bottom:8px}b{display:block}' +
  'p span{display:inline-block;margin-right:8px;padding:6px 14px;border:1px solid #ccc;border-radius:8px}';

const MORE: Wording = [
  'You may also like',
  'Vous aimerez aussi',
  'Potrebbe piacerti anche',
  'También te puede gustar',
];

const priceTag = ({ price, originalPrice }: Product, audience: Audience) =>
  `<b>${formatPrice(price, audience)} ${originalPrice ? `<s>${formatPrice(originalPrice, audience)}</s>` : ''}</b>`;

const shelf = (products: Product[], audience: Audience) => {
  const { host, locale } = audience;
  const cards = products.map(
    product =>
      `<a href="${escapeHtml(productPageOf(product, host, locale))}"><img alt="" src="${pictureOf(product.id, 'square', '')}">` +
      `${escapeHtml(productNameOf(product, locale))}${priceTag(product, audience)}</a>`,
  );
  return `<nav>${cards.join('')}</nav>`;
};

const sendShopPage = (
  reply: FastifyReply,
  store: Store,
  { host, locale }: Audience,
  title: string,
  content: string,
) => {
  const offer = offerOf(store, locale);
  const strip = offer && [offer.text, offer.code].filter(Boolean).join(' · ');
  return reply
    .type('text/html; charset=utf-8')
    .send(
      `<!doctype html><html lang="${locale}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
        `<title>${escapeHtml(title)}</title><style>${STYLE}</style>` +
        (strip
          ? `<aside style="background:${SETTINGS[store.setting].floor}">${strip}</aside>`
          : '') +
        `<header><a href="${escapeHtml(storePageOf(store, host, locale))}"><img alt="${escapeHtml(store.name)}" src="${wordmarkOf(store, '')}"></a></header>${content}`,
    );
};

type ById = FastifyRequest<{ Params: { id: string } }>;

/** The stores' own web sites: to look at, not to buy from. */
export const merchantPages = async (server: FastifyInstance) => {
  server.get('/shop/stores/:id', async (request: ById, reply) => {
    const store = findStore(request.params.id);
    if (!store) return sendPage(reply.code(404), 'Closed', 'This shop has closed.');
    const audience = audienceOf(request);
    return sendShopPage(
      reply,
      store,
      audience,
      store.name,
      `<img alt="" src="${pictureOf(store.id, 'wide', '')}"><h1>${escapeHtml(store.name)}</h1>` +
        `<p>${describeStore(store, audience.locale)}</p>${shelf(productsOfStore(store), audience)}`,
    );
  });

  server.get('/shop/products/:id', async (request: ById, reply) => {
    const product = findProduct(request.params.id);
    if (!product) return sendPage(reply.code(404), 'Sold out', 'This product is no longer sold.');
    const audience = audienceOf(request);
    const { store, sizes } = product;
    const name = productNameOf(product, audience.locale);
    const others = productsOfStore(store).filter(other => other !== product);
    return sendShopPage(
      reply,
      store,
      audience,
      name,
      `<img alt="" src="${pictureOf(product.id, 'square', '')}"><h1>${escapeHtml(name)}</h1>` +
        `<p>${priceTag(product, audience)}</p><p>${sizes.map(size => `<span>${size}</span>`).join('')}</p>` +
        `<p>${describeStore(store, audience.locale)}</p>` +
        `<h2>${inLanguage(MORE, audience.locale)}</h2>${shelf(others.slice(0, 4), audience)}`,
    );
  });
};
