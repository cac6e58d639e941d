import type { StyleProp, ViewStyle } from 'react-native';

import type { ProductRecord } from '../types';

/** What a card needs of a product: one that is made from a favourite may lack the rest. */
export type CardProduct = Pick<ProductRecord, 'id'> & Partial<ProductRecord>;

type Id = string | number | null;

/** Where a product is shown and how the consumer got there, for analytics. */
export interface ProductPlacement {
  position?: number;
  categoryName?: string;
  categoryId?: Id;
  context?: string;
  pageTitle?: string;
  pageSlug?: string;
  collectionName?: string | null;
  collectionId?: Id;
  collectionSource?: string | null;
  adPosition?: Id;
  adFormat?: string;
  actionArea?: string;
  adId?: Id;
  advertiserId?: Id;
  campaignId?: Id;
  creativeId?: Id;
  flightId?: Id;
  originalContext?: string;
  originalPosition?: Id;
  originalAdPosition?: Id;
  originalCategoryName?: string;
}

export interface ProductLayoutProps {
  product: CardProduct;
  cardTitle: string;
  isProductOnSale: boolean;
  imageHeight: number;
  hasImageFailed: boolean;
  onImageError: () => void;
  trackMissingImage: () => void;
  onPress: () => void;
  showFavorite: boolean;
  isFavorite: boolean;
  onFavPressed: () => void;
  isBudgetMode?: boolean;
  isSelected?: boolean;
  onProductSelect?: () => void;
  style?: StyleProp<ViewStyle>;
}
