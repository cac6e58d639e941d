import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s } from '#/core/styles/tachyons';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import { ProductCard } from '#/features/shopping/products/cards/ProductCard';
import type { ProductRecord } from '#/features/shopping/products/types';
import {
  IN_STORE_SHOP_CARD_HEIGHT,
  SHOP_CARD_HEIGHT,
  SHOP_CARD_WIDTH,
} from '../shopLayoutConstants';
import type { StoreRecord } from '../types';
import { StoreCard } from './StoreCard';
import type { CardProps } from './types';

export type ShopItem = StoreRecord | ProductRecord;

interface Props extends Pick<CardProps, 'type' | 'position' | 'categoryName' | 'context'> {
  item: ShopItem;
}

export const isStore = (item: ShopItem): item is StoreRecord =>
  'storeUrl' in item || 'organicStoreUrl' in item;

export const ShopItemCard = memo(function ShopItemCard({ item, type, ...place }: Props) {
  return isStore(item) ? (
    <StoreCard {...place} item={item} type={type} offerPress={handleOfferPress} />
  ) : (
    <ProductCard {...place} product={item} isDesignV2 />
  );
});

export const ShopItemCardLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: SHOP_CARD_WIDTH, height: SHOP_CARD_HEIGHT }, style]}>
    <LMHorizontalLoader width={SHOP_CARD_WIDTH} height={IN_STORE_SHOP_CARD_HEIGHT} />
    <LMHorizontalLoader width={SHOP_CARD_WIDTH / 16} height={16} style={s.mt2} />
    <LMHorizontalLoader width={SHOP_CARD_WIDTH} height={16} style={s.mt2} />
  </View>
);
