/*
 * Turns an entry into a plain HTML page for the web site. It finds the last product shelf, draws
 * the blocks up to it and sets them in a page with the audience's language. Blocks other than
 * banners, texts and shelves come out as nothing.
 */
import { pictureOf, productPageOf } from '../links';
import { escapeHtml } from '../pages';
import type { Audience } from '../records/directory';
import { findCollection } from '../shop/collections';
import { productNameOf } from '../shop/products';
import type { Block, Entry } from './blocks';

const STYLE =
  'body{font:16px/1.5 system-ui,sans-serif;margin:16px auto;padding:0 16px;max-width:640px;color:#15181f}' +
  'img{display:block;width:100%;max-height:420px;object-fit:cover;border-radius:16px;margin:16px 0 8px}' +
  'h3{font-size:24px;margin:24px 0 4px}h5{font:inherit;margin:0}a{color:inherit}' +
  'nav{display:grid;grid-template-columns:1fr 1fr;gap:0 12px;font-size:14px}nav a{text-decoration:none}';

const shelf = (slug: string, { host, locale }: Audience) => {
  // An unknown collection gives an empty shelf instead of an error. Longer ones stop at six
  // products, three rows of two.
  const cards = (findCollection(slug)?.products ?? [])
    .slice(0, 6)
    .map(
      product =>
        `<a href="${productPageOf(product, host, locale)}"><img alt="" src="${pictureOf(product.id, 'square', '')}">` +
        `${escapeHtml(productNameOf(product, locale))}</a>`,
    );
  return `<nav>${cards.join('')}</nav>`;
};

/** The site draws a page's pictures, texts and products. */
const drawBlock = ({ component: { name, options } }: Block, audience: Audience) => {
  if (name === 'Banner') return `<img alt="" src="${String(options.image)}">`;
  // The content is markup already, as passage makes it, so escaping it would show the tags. Titles
  // and product names are plain text and are escaped.
  if (name === 'Text') return String(options.content);
  return name === 'Product Collection' ? shelf(String(options.collectionSlug), audience) : '';
};

export const drawWebVersion = ({ title, name, blocks }: Entry, audience: Audience) => {
  // Without a shelf this is -1, the slice below is empty and the page has no content.
  const lastShelf = blocks.findLastIndex(
    ({ component }) => component.name === 'Product Collection',
  );
  // The texts further down speak of videos and draws, which only the app has.
  const content = blocks.slice(0, lastShelf + 1).map(block => drawBlock(block, audience));
  return (
    `<!doctype html><html lang="${audience.locale}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
    `<title>${escapeHtml(title ?? name)}</title><style>${STYLE}</style>${content.join('')}`
  );
};
