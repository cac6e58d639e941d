import type { FeedProduct } from '#/features/shopping/feed/types';
import type { CardProduct } from '../cards/types';
import { shapeProductResponse } from '../shapeProduct';
import type { CollectionProduct } from './types';

const getIsNewProduct = (product: CollectionProduct): product is FeedProduct => 'url' in product;

export const getProductShape = (product: CollectionProduct): CardProduct => {
  if (!getIsNewProduct(product)) return shapeProductResponse(product);
  const { merchant, store } = product;
  return {
    id: product.id,
    type: '',
    name: product.name,
    mainImage: product.resources.imageUrl,
    merchantName: merchant.name,
    merchantId: Number(merchant.id),
    storeName: store.name,
    storeId: store.id,
    productUrl: product.url,
    price: product.price,
    priceFormatted: product.price,
    originalPrice: null,
    originalPriceFormatted: product.sale?.originalPrice || null,
    inStock: true,
    updatedAt: '',
    isSingleUseCardStore: merchant.isSingleUsePayment,
    affiliateNetwork: merchant.affiliateNetwork || undefined,
  };
};
