/*
 * Lays out in-store categories as a header above a horizontal row of cards. The data comes in
 * through props and a press goes out through the navigate function, which gets the whole category
 * and opens its stores. The row needs the same width constant that the cards use for themselves,
 * or its layout would not match what is drawn.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { s, sizes } from '#/core/styles/tachyons';
import type { InStoreCategoryResource } from '#/features/inStore/locations/answers';
import { NewBadge } from '#/features/shopping/stores/cards/NewBadge';
import { HEADER_STYLE } from '#/features/shopping/stores/carousels/FeedCategoryHeader';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import { CATEGORY_CARD_WIDTH } from '#/features/shopping/stores/shopLayoutConstants';
import { useNavigateToCategory } from '../useNavigateToCategory';
import { CategoryCard } from './CategoryCard';

interface Props {
  title?: string;
  categories: readonly InStoreCategoryResource[];
  /**
   * The caller decides this, because the showings are counted there and not here.
   */
  newBadgeShown: boolean;
}

/**
 * The memo compares props by identity, so it skips a render only while the caller passes the same
 * categories array.
 */
export const CategoryCarousel = memo(function CategoryCarousel({
  title,
  categories,
  newBadgeShown,
}: Props) {
  // The back title names the tab that the opened screen returns to.
  const navigateToCategory = useNavigateToCategory({ backTitle: t('tabBar.inStore') });
  return (
    <View testID="inStoreCategories">
      <CategoryHeader
        badge={newBadgeShown ? <NewBadge style={s.mh2} /> : undefined}
        categoryName={title}
        displayRightButton={false}
        fontSize={sizes.f4}
        style={HEADER_STYLE}
      />
      <StoreRow
        data={categories}
        itemWidth={CATEGORY_CARD_WIDTH}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <CategoryCard
            context="in-store"
            image={item.attributes.main_image_url}
            name={item.attributes.title}
            onPress={() => navigateToCategory(item)}
            position={index}
            style={s.mr2}
          />
        )}
        style={s.mb3}
      />
    </View>
  );
});
