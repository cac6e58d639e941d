import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { StoreTile } from '../cards/StoreTile';
import { appendCategoryIdToStoreUrl } from '../opening/appendCategoryIdToStoreUrl';
import { getSponsoredFeedStoresForCategory } from '../selectors';
import { SHOP_CARD_WIDTH } from '../shopLayoutConstants';
import { FeedCategoryHeader, type FeedCategoryProps } from './FeedCategoryHeader';
import { StoreRow } from './StoreRow';
import { useGhostCardCarouselLogging } from './useGhostCardCarouselLogging';
import { withSponsoredFirst } from './withSponsoredFirst';

export const CategoryStoresCarousel = memo(function CategoryStoresCarousel(
  props: FeedCategoryProps,
) {
  const { categoryStores: category, analytics } = props;
  const isRedesigned = useAppSelector(getStoreCardRedesignV2);
  const sponsored = useAppSelector(
    useMemo(() => getSponsoredFeedStoresForCategory(category), [category]),
  );
  const own = useMemo(
    () => appendCategoryIdToStoreUrl(category.id, category.stores, true),
    [category],
  );
  const stores = useMemo(() => withSponsoredFirst(sponsored, own), [sponsored, own]);
  const { onScrollEndDrag } = useGhostCardCarouselLogging(category);
  return (
    <View>
      <FeedCategoryHeader {...props} />
      <StoreRow
        data={stores}
        itemWidth={SHOP_CARD_WIDTH}
        keyExtractor={({ id }) => `${category.name}-${id}`}
        renderItem={({ item }) => <StoreTile store={item} analytics={analytics} style={s.mr2} />}
        onScrollEndDrag={onScrollEndDrag}
        style={!isRedesigned && s.mb3}
      />
    </View>
  );
});
