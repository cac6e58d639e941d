import { pictureOf, productPageOf, shopSiteOf } from '../../links';
import { countryOf, type Audience } from '../../records/directory';
import { offerOf } from '../offers';
import { findProduct, productNameOf, type Product } from '../products';
import type { Store } from '../stores';
import { inLanguage } from '../wording';
import { GIFT_CARD, GIFT_CARD_ID, GIFT_CARD_PRICE } from './giftCard';

export const EXPRESS_DELIVERY = 2495;
export const MOST_OF_ONE = 9;

/** Elsewhere the prices include it. */
const SALES_TAX: Partial<Record<string, number>> = { US: 0.08, CA: 0.08 };

export interface Article {
  id: string;
  name: string;
  /** Cents. */
  price: number;
  originalPrice?: number | null;
  url: string;
  imageUrl: string;
}

interface Line extends Article {
  quantity: number;
}

/** What a page sends: the bag itself lives in its session storage. */
export interface BagContents {
  quantities?: Record<string, unknown>;
  isExpress?: boolean;
  /** As it was typed. */
  code?: unknown;
}

export const articleOf = (product: Product, { host, locale }: Audience): Article => ({
  id: product.id,
  name: productNameOf(product, locale),
  price: product.price,
  originalPrice: product.originalPrice,
  url: productPageOf(product, host, locale),
  imageUrl: pictureOf(product.id, 'square', host),
});

export const giftCardOf = (store: Store, { host, locale }: Audience): Article => ({
  id: GIFT_CARD_ID,
  name: inLanguage(GIFT_CARD, locale),
  price: GIFT_CARD_PRICE,
  url: `${shopSiteOf(store, host)}/shop/stores/${store.id}/gift-card?locale=${locale}`,
  imageUrl: `${shopSiteOf(store, host)}/shop/stores/${store.id}/gift-card.svg`,
});

const sumOf = (lines: Line[]) =>
  lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0);

const findArticle = (store: Store, id: string, audience: Audience) => {
  if (id === GIFT_CARD_ID) return giftCardOf(store, audience);
  const product = findProduct(id);
  return product?.store === store ? articleOf(product, audience) : undefined;
};

/** The code of the shop's offer takes a share off all but gift cards, once there are goods for its minimum. */
const readCode = (lines: Line[], store: Store, typed: string) => {
  const offer = offerOf(store, 'en');
  const goods = sumOf(lines.filter(({ id }) => id !== GIFT_CARD_ID));
  const minimum = typed === offer?.code ? (offer.minimumPurchase ?? 0) * 100 : Infinity;
  const discount = goods < minimum ? 0 : Math.round((goods * (offer?.percent ?? 0)) / 100);
  return { typed, minimum, discount };
};

/** Prices are the shop's, whatever the page says. */
export const priceBag = (
  store: Store,
  { quantities = {}, isExpress, code = '' }: BagContents,
  audience: Audience,
) => {
  const lines = Object.entries(quantities).flatMap(([id, asked]) => {
    const article = findArticle(store, id, audience);
    const quantity = Math.min(Math.trunc(Number(asked)), MOST_OF_ONE);
    return article && quantity > 0 ? [{ ...article, quantity }] : [];
  });
  const subtotal = sumOf(lines);
  const usedCode = readCode(lines, store, String(code).trim().toUpperCase());
  const delivery = isExpress ? EXPRESS_DELIVERY : 0;
  const tax = Math.round((subtotal - usedCode.discount) * (SALES_TAX[countryOf(audience)] ?? 0));
  const total = subtotal - usedCode.discount + delivery + tax;
  return { store, audience, lines, subtotal, code: usedCode, delivery, tax, total };
};

export type Bag = ReturnType<typeof priceBag>;
