import { View } from 'react-native';

import { CategoryHeader } from '../../sharedComponents/rows/CategoryHeader';
import { type ShopItem, ShopItemCard } from '../../stores/cards/ShopItemCard';
import type { StoreCardType } from '../../stores/cards/types';
import { HEADER_STYLE } from '../../stores/carousels/FeedCategoryHeader';
import { StoreRow } from '../../stores/carousels/StoreRow';
import { SHOP_CARD_WIDTH } from '../../stores/shopLayoutConstants';
import { s } from '../../styles/tachyons';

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
