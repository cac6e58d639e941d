import { t } from '#/core/i18n/I18n';
import type { ProductRecord } from '#/features/shopping/products/types';
import type { StoreRecord } from '#/features/shopping/stores/types';
import type { FavoriteRecord } from './types';

export type FavoriteProduct = ProductRecord & { currencyCode?: string | null };

export const productFromFavorite = (
  favorite: FavoriteRecord,
  store?: StoreRecord | null,
): FavoriteProduct => {
  const { entity } = favorite;
  return {
    id: String(entity.id),
    inStock: false,
    mainImage: entity.imageUrl ?? store?.mainImage ?? '',
    merchantId: Number(entity.merchantId ?? 0),
    merchantName: entity.merchantName ?? '',
    name: entity.name ?? t('favorites.productPlaceholder', { name: store?.name ?? '' }),
    price: entity.price?.amount ?? '',
    currencyCode: entity.price?.currency,
    priceFormatted: entity.price?.formattedPrice ?? '',
    originalPrice: entity.originalPrice?.amount ?? null,
    originalPriceFormatted: entity.originalPrice?.formattedPrice ?? null,
    productUrl: entity.url ?? '',
    storeId: entity.shopId ?? '',
    storeName: store?.name ?? '',
    isSingleUseCardStore: store?.isSingleUseCardStore ?? false,
    type: favorite.type,
    updatedAt: favorite.createdAt,
    favorite,
    merchantLogoUrl: store?.logo ?? '',
    affiliateNetwork: entity.affiliateNetwork ?? null,
  };
};
