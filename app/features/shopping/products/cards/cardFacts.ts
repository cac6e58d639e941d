import { toCents } from '#/core/i18n/cents';
import { t } from '#/core/i18n/I18n';
import type { CardProduct } from './types';

/** Only products of the newer catalogue, which have long ids, can be favourites. */
export const isV2Product = ({ id, isSponsored }: CardProduct) =>
  typeof id === 'string' && id.length > 10 && !isSponsored;

export const isOnSale = ({ originalPriceFormatted }: CardProduct) =>
  Boolean(originalPriceFormatted);

export const getCardTitle = ({ name, merchantName }: CardProduct, isDesignV2 = false) => {
  if (!name) return merchantName ? t('stores.products.seeMore', { merchantName }) : '';
  return isDesignV2 || !merchantName ? name : `${merchantName} ${name}`;
};

export const getSalePercent = (product: CardProduct) => {
  const price = toCents(product.price || 0);
  const originalPrice = toCents(product.originalPrice || 0);
  if (!isOnSale(product) || !price || !originalPrice) return undefined;
  const percent = Math.round(((originalPrice - price) * 100) / originalPrice);
  return percent > 0 ? `${percent}${t('products.saleSuffix')}` : undefined;
};
