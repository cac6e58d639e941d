import type { OfferPress, StoreCardType } from '../cards/types';
import type { StoreRecord } from '../types';

export interface ListAnalytics {
  context?: string;
  pageTitle?: string;
}

export interface StoresListProps {
  stores: readonly StoreRecord[];
  type?: StoreCardType;
  categoryName?: string;
  onOfferPress?: OfferPress;
  onScrollEndDrag?: () => void;
  analytics?: ListAnalytics;
}
