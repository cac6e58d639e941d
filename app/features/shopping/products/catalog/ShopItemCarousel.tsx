import { View } from 'react-native';

import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { s } from '#/core/styles/tachyons';
import { type ShopItem, ShopItemCard } from '#/features/shopping/stores/cards/ShopItemCard';
import type { StoreCardType } from '#/features/shopping/stores/cards/types';
import { HEADER_STYLE } from '#/features/shopping/stores/carousels/FeedCategoryHeader';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import { SHOP_CARD_WIDTH } from '#/features/shopping/stores/shopLayoutConstants';

interface Props {
  shopItems: readonly ShopItem[];
  categoryName: string;
  context?: string;
  type?: StoreCardType;
  onPressCategoryDetail?: () => void;
}

export const ShopItemCarousel = ({
  shopItems,
  type = 'default',
  onPressCategoryDetail,
  ...place
}: Props) => (
  <View>
    <CategoryHeader
      categoryName={place.categoryName}
      displayRightButton={Boolean(onPressCategoryDetail)}
      onPress={onPressCategoryDetail}
      style={HEADER_STYLE}
    />
    <StoreRow
      data={shopItems}
      itemWidth={SHOP_CARD_WIDTH}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item, index }) => (
        <View style={s.mr2}>
          <ShopItemCard {...place} item={item} type={type} position={index} />
        </View>
      )}
    />
  </View>
);
