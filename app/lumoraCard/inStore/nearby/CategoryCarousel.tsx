/*
 * Draws a titled row of in-store categories, each card opening the stores of its category. The
 * parent supplies the categories and decides about the badge. A press hands the whole category to
 * useNavigateToCategory, which builds the address and opens the screen.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { t } from '../../../i18n/I18n';
import type { InStoreCategoryResource } from '../../../locations/answers';
import { CategoryHeader } from '../../../sharedComponents/rows/CategoryHeader';
import { NewBadge } from '../../../stores/cards/NewBadge';
import { HEADER_STYLE } from '../../../stores/carousels/FeedCategoryHeader';
import { StoreRow } from '../../../stores/carousels/StoreRow';
import { CATEGORY_CARD_WIDTH } from '../../../stores/shopLayoutConstants';
import { s, sizes } from '../../../styles/tachyons';
import { useNavigateToCategory } from '../useNavigateToCategory';
import { CategoryCard } from './CategoryCard';

interface Props {
  title?: string;
  categories: readonly InStoreCategoryResource[];
  newBadgeShown: boolean;
}

/**
 * The memo compares props by reference, so the parent must pass the same categories array while
 * nothing has changed; a new array with equal contents draws the whole row again.
 */
export const CategoryCarousel = memo(function CategoryCarousel({
  title,
  categories,
  newBadgeShown,
}: Props) {
  // The category screen gets the in-store tab's name as the title of its way back.
  const navigateToCategory = useNavigateToCategory({ backTitle: t('tabBar.inStore') });
  // The width given to the row has to match the real width of a card, and each id must be unique
  // in the list, as it serves as the key.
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
