import { memo } from 'react';
import { View } from 'react-native';

import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { DoubleStackedStoresList } from './DoubleStackedStoresList';
import { HEADER_STYLE } from './FeedCategoryHeader';
import { type CategoryRowProps, useCategoryRow } from './useCategoryRow';

export const GhostCardCategoryStores = memo(function GhostCardCategoryStores(
  props: CategoryRowProps,
) {
  const { openCategory, list } = useCategoryRow(props);
  return (
    <View>
      <CategoryHeader
        categoryName={props.category.name}
        onPress={() => openCategory({ context: props.analytics?.context ?? 'category-preview' })}
        style={HEADER_STYLE}
      />
      <DoubleStackedStoresList {...list} />
    </View>
  );
});
