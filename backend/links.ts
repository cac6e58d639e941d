import type { FastifyRequest } from 'fastify';

import { findProduct } from './shop/products';
import { findStore, type Store } from './shop/stores';
import { siteOf } from './sites';

/** Where the caller reached us: pictures and links in answers need whole addresses. */
export const hostOf = (request: FastifyRequest) =>
  `${request.protocol}://${request.headers.host ?? 'localhost'}`;

export const logoOf = ({ id }: Pick<Store, 'id'>, host: string) =>
  `${host}/pictures/logos/${id}.svg`;

export const giftLogoOf = (host: string) => `${host}/pictures/logos/gift.svg`;

/** `banner` keeps its left half free for words; the others have their goods in the middle. */
export type PictureShape = 'square' | 'portrait' | 'wide' | 'banner';

/** The subject is a store's or a product's id, or a category's or a collection's slug. Any other text gets some theme. */
export const pictureOf = (subject: string | number, shape: PictureShape, host: string) =>
  `${host}/pictures/${shape}/${encodeURIComponent(subject)}.svg`;

export const photoOf = (subject: string | number, host: string) =>
  pictureOf(subject, 'square', host);

/** The store's name on one line, about four times as wide as high. */
export const wordmarkOf = ({ id }: Pick<Store, 'id'>, host: string) =>
  `${host}/pictures/wordmarks/${id}.svg`;

/** The ground of a storefront's entry card. */
export const tileOf = ({ id }: Pick<Store, 'id'>, host: string) =>
  `${host}/pictures/tiles/${id}.svg`;

/** The origin of a store's own web site. */
export const shopSiteOf = (store: Pick<Store, 'slug'> | undefined, host: string) =>
  siteOf(store?.slug ?? 'shop', host);

/** The origin of the checkout's pages. */
export const portalSiteOf = (host: string) => siteOf('checkout', host);

export const storePageOf = (
  { id, merchantId }: Pick<Store, 'id' | 'merchantId'>,
  host: string,
  locale?: string,
) =>
  `${shopSiteOf(findStore(id), host)}/shop/stores/${id}?merchant_id=${merchantId}${locale ? `&locale=${locale}` : ''}`;

export const productPageOf = ({ id }: { id: string }, host: string, locale?: string) =>
  `${shopSiteOf(findProduct(id)?.store, host)}/shop/products/${id}${locale ? `?locale=${locale}` : ''}`;
