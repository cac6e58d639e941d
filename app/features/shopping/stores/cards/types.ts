import type { StyleProp, ViewStyle } from 'react-native';

import type { StoreFacts } from '../opening/storeFacts';
import type { StoreRecord } from '../types';

export type StoreCardType = 'default' | 'in-store';

export type OfferPress = (
  store: StoreRecord,
  context: string | undefined,
  inAppBrowserEnabled: boolean,
) => void;

/** What the cards of every size take. */
export interface CardProps {
  item: StoreRecord;
  type?: StoreCardType;
  /** Without it the offer's badge can't be pressed. */
  offerPress?: OfferPress;
  position?: number;
  context?: string;
  categoryName?: string;
  totalResults?: number;
  pageTitle?: string;
  displayOffer?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface TileAnalytics {
  context?: string;
  categoryName?: string;
  listPosition?: number;
}

/** What a drawing is given, by a card or by a tile. */
export interface StoreView {
  store: StoreFacts;
  /** Absent where no badge is to show. */
  offerBadge?: { text: string; onPress?: () => void };
  onPress: () => void;
  /** Tells which picture or text of the store is missing. */
  report: (attribute: string) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface FullStoreView extends StoreView {
  heart?: { favorite: boolean; itemName: string; onPress: () => void };
  isFeatured?: boolean;
}
