import { Dimensions } from 'react-native';

export { PRODUCT_SEARCH_PAGE_SIZE } from '#/core/config/shopDirectory';

const { width } = Dimensions.get('window');

export const SHOP_CARD_WIDTH = width / 2.25;
export const SHOP_CARD_HEIGHT = SHOP_CARD_WIDTH * 1.2;
export const IN_STORE_SHOP_CARD_HEIGHT = SHOP_CARD_WIDTH * 0.8;
export const MINI_SHOP_CARD_WIDTH = width / 5.25;
export const MINI_SHOP_CARD_HEIGHT = MINI_SHOP_CARD_WIDTH;
export const GRID_SHOP_TILE_SIZE = width / 3.6;
export const CATEGORY_CARD_WIDTH = width / 2.25;

export const SUPPORTED_STORE_FILTERS = ['has_in_store', 'has_offer'] as const;
export const SUPPORTED_STORE_SORT_OPTIONS = [
  'relevance',
  'newest',
  'most_popular',
  'distance',
] as const;
export const DEFAULT_STORE_SORT_OPTION = 'relevance';

/** None: products have filters of their own, and no order to choose. */
export const SUPPORTED_PRODUCT_FILTERS: readonly string[] = [];
export const SUPPORTED_PRODUCT_SORT_OPTIONS: readonly string[] = [];

/** What a card calls the part of a store that failed to show. */
export const metaDataStore = {
  mainImage: 'Main image',
  featuredImage: 'Featured image',
  merchantLogo: 'Merchant logo',
  merchantName: 'Merchant name',
} as const;
