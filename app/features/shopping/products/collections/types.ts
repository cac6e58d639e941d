import type { FeedProduct } from '#/features/shopping/feed/types';
import type { ProductPlacement } from '../cards/types';
import type { ProductItem } from '../types';

export type CollectionProduct = ProductItem | FeedProduct;

/** A collection or a group of them, as the directory or as the feed shapes it. */
export interface Collection {
  id: string;
  name: string;
  slug: string;
  position?: number;
  priceRange?: string | null;
  totalProductCount?: number | string;
  source?: string | null;
  lastUpdated?: string | null;
  /** The directory's shape only. */
  productIds?: string[];
  products?: CollectionProduct[];
  collections?: Collection[];
}

type OfProduct = 'position' | `category${string}` | `collection${string}`;

/** Handed down from the place that shows a collection, and on to the pages that it opens. */
export interface CollectionAnalytics extends Omit<ProductPlacement, OfProduct> {
  merchantId?: string | number | null;
  merchantName?: string | null;
}

/** What every view of a collection hands on when it opens it. */
export interface CollectionOrigin {
  analytics?: CollectionAnalytics;
  backTitle?: string;
}
