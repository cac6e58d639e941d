import { pictureOf } from '../../links';
import { escapeHtml } from '../../pages';
import { formatPrice, type Audience } from '../../records/directory';
import { describeStore } from '../descriptions';
import { productsOfStore, type Product } from '../products';
import { articleOf, giftCardOf, type Article } from './bag';
import { serviceLine, type ShopPage, type Visit } from './layout';
import { shopWords } from './texts';

const priceTag = ({ price, originalPrice }: Article, audience: Audience) =>
  `<b>${formatPrice(price, audience)} ${originalPrice ? `<s>${formatPrice(originalPrice, audience)}</s>` : ''}</b>`;

const shelf = (articles: Article[], audience: Audience) => {
  const cards = articles.map(
    article =>
      `<a href="${escapeHtml(article.url)}"><img alt="" src="${escapeHtml(article.imageUrl)}">` +
      `${escapeHtml(article.name)}${priceTag(article, audience)}</a>`,
  );
  return `<nav class="shelf">${cards.join('')}</nav>`;
};

const articlesOf = ({ store, audience }: Visit) =>
  productsOfStore(store).map(product => articleOf(product, audience));

export const windowPage = (visit: Visit): ShopPage => {
  const { store, audience } = visit;
  const articles = store.inStoreOnly ? [] : [...articlesOf(visit), giftCardOf(store, audience)];
  return {
    name: 'window',
    title: store.name,
    content:
      `<img class="wide" alt="" src="${pictureOf(store.id, 'wide', '')}"><main><h1>${escapeHtml(store.name)}</h1>` +
      `<p>${describeStore(store, audience.locale)}</p>${shelf(articles, audience)}</main>`,
  };
};

const sizeChoice = (size: string, index: number) =>
  `<label><input type="radio" name="size"${index === 0 ? ' checked' : ''}><span>${size}</span></label>`;

const articlePage = (visit: Visit, article: Article, text: string, sizes: string[]): ShopPage => {
  const { audience } = visit;
  const words = shopWords(audience.locale);
  const others = articlesOf(visit).filter(({ id }) => id !== article.id);
  return {
    name: 'product',
    title: article.name,
    content:
      `<img class="product" alt="" src="${escapeHtml(article.imageUrl)}"><main><h1>${escapeHtml(article.name)}</h1>` +
      `<p class="price">${priceTag(article, audience)}</p>${serviceLine(visit, article.price)}` +
      `<div class="sizes">${sizes.map(sizeChoice).join('')}</div>` +
      `<button class="button" data-id="${article.id}" data-step="1">${words.add}</button>` +
      `<p>${text}</p><h2>${words.more}</h2>${shelf(others.slice(0, 4), audience)}</main>`,
  };
};

export const productPage = (visit: Visit, product: Product) =>
  articlePage(
    visit,
    articleOf(product, visit.audience),
    describeStore(visit.store, visit.audience.locale),
    product.sizes,
  );

export const giftCardPage = (visit: Visit) =>
  articlePage(
    visit,
    giftCardOf(visit.store, visit.audience),
    shopWords(visit.audience.locale).giftCard,
    [],
  );
