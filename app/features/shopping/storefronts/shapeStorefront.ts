/*
 * Turns server answers and flag entries into the shapes the storefront screens use. A manager
 * answer becomes a record whose collections carry shaped products; a flag entry becomes a
 * storefront with settings in place of collections. Products are shaped without their merchant's
 * details, which supplyProductsList adds once the store is known.
 */
import { listOf } from '#/core/helpers/listOf';
import type { StoreRecord } from '#/features/shopping/stores/types';
import type {
  CombinedStorefront,
  GridProduct,
  ProductAnswer,
  StorefrontAnswer,
  StorefrontFlagEntry,
  StorefrontProduct,
  StorefrontRecord,
} from './types';

/**
 * The literal types kept by `as const` also define the collection status type in types.ts.
 */
export const COLLECTION_STATUS = { PUBLISHED: 'published', UNPUBLISHED: 'unpublished' } as const;

/**
 * Fields are picked by name, so a new one in the answer must be added here to get through. A
 * missing originalPriceFormatted becomes null.
 */
const shapeProductResponse = (item: ProductAnswer, storeId: string): StorefrontProduct => ({
  id: item.id,
  type: item.type,
  name: item.name,
  mainImage: item.mainImage,
  productUrl: item.productUrl,
  price: item.price,
  priceFormatted: item.priceFormatted,
  originalPrice: item.originalPrice,
  originalPriceFormatted: item.originalPriceFormatted ?? null,
  inStock: item.inStock,
  updatedAt: item.updatedAt,
  affiliateNetwork: item.affiliateNetwork,
  merchantName: '',
  storeId,
});

export const shapeProductSetFromStorefrontManagerResponse = (
  items: ProductAnswer[],
  storeId: string,
) => listOf(items).map(item => shapeProductResponse(item, storeId));

export const shapeStorefrontFromStorefrontManager = (
  { data }: StorefrontAnswer,
  storeId: string,
): StorefrontRecord => ({
  bannerImageUrl: data.bannerImageUrl,
  logoUrl: data.logoUrl,
  description: data.description,
  status: data.status,
  collections: listOf(data.collections).map(collection => ({
    id: collection.id,
    name: collection.name,
    slug: collection.slug,
    itemsCount: collection.itemsCount,
    status: collection.status,
    url: collection.url,
    products: shapeProductSetFromStorefrontManagerResponse(collection.products, storeId),
  })),
});

/**
 * An entry has no status of its own, so it counts as published. Its settings go under
 * collections_shop and `collections` stays unset.
 */
export const shapeStorefrontFromFlag = (entry: StorefrontFlagEntry): CombinedStorefront => ({
  bannerImageUrl: entry.bannerImage,
  logoUrl: entry.logo,
  description: '',
  status: COLLECTION_STATUS.PUBLISHED,
  collections_shop: entry.collections,
});

/**
 * The store's fields come after the spread, so its name replaces the one set in
 * shapeProductResponse.
 */
const supplyProductField = (store: StoreRecord, product: StorefrontProduct): GridProduct => ({
  ...product,
  merchantId: store.merchantId,
  merchantName: store.name ?? '',
  isSingleUseCardStore: store.isSingleUseCardStore,
});

/**
 * No store gives an empty list, since the merchant fields could not be filled in.
 */
export const supplyProductsList = (
  store: StoreRecord | null | undefined,
  products: readonly StorefrontProduct[],
) => (store ? products.map(product => supplyProductField(store, product)) : []);
