import { useEffect, useMemo, useState } from 'react';
import { type ListRenderItem, View, type ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';

import { getShopFeedHeaderDisplayInfo } from '#/core/featureFlags/fieldSelectors';
import { getIsSearchBarAvailable } from '#/core/featureFlags/selectors';
import { isWeb } from '#/core/helpers/platform';
import { getStatusBarOffset } from '#/core/helpers/screen';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { AnimatedFlatList } from '#/core/sharedComponents/rows/AnimatedFlatList';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { preloadStores } from '#/features/shopping/stores/actions';
import type { Category } from '#/features/shopping/stores/categories/types';
import { ShopFeedError } from '../components/ShopFeedError';
import { useHomeScreenView } from '../components/useHomeScreenView';
import { useShopList } from '../components/useShopList';
import { resetSearchBarAnimation } from '../scrollValues';
import { FeedOverlay } from '../tips/FeedOverlay';
import { CategoryRow } from './CategoryRows';
import { getHeaderFlags, headerComponentsFactory } from './headerComponentsFactory';
import { getFeaturedRows, getHasEverySourceFailed, getIsListFetching } from './selectors';
import { ShopFeedListFooter } from './ShopFeedListFooter';

const hidden: ViewStyle = { display: 'none' };

const keyOf = ({ id }: Category) => id;

const renderRow: ListRenderItem<Category> = ({ item }) => <CategoryRow category={item} />;

const useHeaderSections = () => {
  const shopFeedHeaderDisplayInfo = useAppSelector(getShopFeedHeaderDisplayInfo);
  const flags = useAppSelector(getHeaderFlags, shallowEqual);
  return useMemo(
    () =>
      shopFeedHeaderDisplayInfo
        .toSorted((one, other) => one.index - other.index)
        .flatMap(section => headerComponentsFactory(section, flags) ?? []),
    [shopFeedHeaderDisplayInfo, flags],
  );
};

/** The shop's older home, which the app puts together from what the preload fetched. */
export const ShopFeedListContainer = () => {
  const dispatch = useAppDispatch();
  const shopList = useShopList<Category>();
  const sections = useHeaderSections();
  const featuredCategories = useAppSelector(getFeaturedRows);
  const isFetching = useAppSelector(getIsListFetching);
  const hasFailed = useAppSelector(getHasEverySourceFailed);
  const isSearchBarAvailable = useAppSelector(getIsSearchBarAvailable);
  const [hasReachedEnd, setHasReachedEnd] = useState(false);
  useHomeScreenView();

  useEffect(() => {
    if (isFetching) resetSearchBarAnimation();
  }, [isFetching]);

  const padding = {
    paddingTop: getStatusBarOffset() + sizes.pt5 * (isSearchBarAvailable ? 2 : 1),
    paddingBottom: sizes.pb3,
  };

  if (hasFailed || sections.every(({ key }) => key === 'CategoryChipsMenu')) {
    return <ShopFeedError onRetryPress={() => dispatch(preloadStores())} style={padding} />;
  }
  return (
    <View style={s.flx_i}>
      {isFetching ? (
        <View style={[s.flx_i, s.aic, s.jcc]}>
          <LMActivityIndicator />
        </View>
      ) : null}
      <AnimatedFlatList
        {...shopList}
        data={featuredCategories}
        keyExtractor={keyOf}
        renderItem={renderRow}
        ListHeaderComponent={<>{sections}</>}
        ListFooterComponent={hasReachedEnd ? <ShopFeedListFooter /> : null}
        // An empty list is at its end before anybody has scrolled.
        onEndReached={() => setHasReachedEnd(hasReachedEnd || !isFetching)}
        initialNumToRender={3}
        // A browser doesn't tell that the growing header has moved the rows: a small window would miss them.
        windowSize={isWeb ? undefined : 3}
        contentContainerStyle={padding}
        style={isFetching && hidden}
        testID="shopFeedList"
      />
      <FeedOverlay />
    </View>
  );
};
