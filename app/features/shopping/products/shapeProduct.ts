import { addProtocolIfNotPresent } from '#/core/helpers/url';
import type { ProductItem, ProductRecord, ProductsAnswer, ProductsState } from './types';

export const shapeProductResponse = ({ id, type, attributes }: ProductItem): ProductRecord => ({
  id,
  type,
  name: attributes.name,
  mainImage: addProtocolIfNotPresent(attributes.main_image_url),
  merchantId: attributes.merchant_id,
  merchantName: attributes.merchant_name,
  merchantLogoUrl: addProtocolIfNotPresent(attributes.new_merchant_logo_url),
  storeName: attributes.store_name ?? '',
  storeId: attributes.store_id ? String(attributes.store_id) : '',
  productUrl: attributes.link_to_merchant,
  price: attributes.price,
  priceFormatted: attributes.price_formatted ?? '',
  originalPrice: attributes.original_price ?? null,
  originalPriceFormatted: attributes.original_price_formatted ?? null,
  inStock: attributes.in_stock,
  updatedAt: attributes.updated_at,
  isSingleUseCardStore: attributes.merchant_single_use_payment ?? false,
  affiliateNetwork: attributes.affiliate_network ?? null,
});

/** A collection's products come without a store's name. */
const productCollectionProductResponse2ProductResponse = ({
  id,
  type,
  attributes,
}: ProductItem): ProductItem => ({
  id,
  type,
  attributes: {
    ...attributes,
    store_name: attributes.merchant_name,
    price_formatted: attributes.price_formatted || '',
    original_price: attributes.original_price ? String(attributes.original_price) : '',
    affiliate_network: attributes.affiliate_network || '',
  },
});

/** Unused: the app fetches a collection with its products, and `getProductShape` shapes those. */
export const shapeProductCollectProductResponse = (items: ProductItem[]): ProductRecord[] =>
  items.map(productCollectionProductResponse2ProductResponse).map(shapeProductResponse);

export const productsStateFromResponse = (
  key: string,
  { data }: ProductsAnswer,
  items: ProductsState['items'],
  fetchedIds: ProductsState['fetchedIds'],
  append = false,
) => {
  const ids = data.map(({ id }) => id);
  return {
    productItems: {
      ...items,
      ...Object.fromEntries(data.map(item => [item.id, shapeProductResponse(item)])),
    },
    fetchedIds: {
      ...fetchedIds,
      [key]: append ? [...new Set([...(fetchedIds[key] ?? []), ...ids])] : ids,
    },
  };
};
