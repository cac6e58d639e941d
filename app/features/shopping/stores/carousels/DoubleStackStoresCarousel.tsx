import { memo } from 'react';
import { View } from 'react-native';

import { MiniTile } from '../cards/MiniTile';
import { FeedCategoryHeader, type FeedCategoryProps } from './FeedCategoryHeader';
import { StoreColumns } from './StoreColumns';
import { useGhostCardCarouselLogging } from './useGhostCardCarouselLogging';

export const DoubleStackStoresCarousel = memo(function DoubleStackStoresCarousel(
  props: FeedCategoryProps,
) {
  const { categoryStores: category, analytics } = props;
  const { onScrollEndDrag } = useGhostCardCarouselLogging(category);
  return (
    <View>
      <FeedCategoryHeader {...props} />
      <StoreColumns
        stores={category.stores ?? []}
        initialNumToRender={5}
        keyExtractor={(_, index) => `${category.name}-${category.id}-${index}`}
        onScrollEndDrag={onScrollEndDrag}
        renderStore={(store, position, style) => (
          <MiniTile key={store.id} {...{ store, analytics, position, style }} />
        )}
      />
    </View>
  );
});
