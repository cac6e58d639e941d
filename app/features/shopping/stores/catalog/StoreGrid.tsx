import type { ReactNode } from 'react';
import { Animated, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';

import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import { isWeb } from '#/core/helpers/platform';
import { AnimatedFlatList } from '#/core/sharedComponents/rows/AnimatedFlatList';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import type { OfferPress, StoreCardType } from '../cards/types';
import { getTotalSearchResults } from '../selectors';
import { GRID_SHOP_TILE_SIZE } from '../shopLayoutConstants';
import type { StoreRecord } from '../types';
import { FeaturedStores } from './FeaturedStores';
import { PAGING_THRESHOLD, TWO_COLUMNS } from './gridLayout';
import { NoStoresFound } from './NoStoresFound';
import { PagingFooter } from './PagingFooter';
import { resetFilters } from './resetFilters';
import { storeGridScrollY, storeGridScrollYVelocity } from './scrollValues';
import { type CellKind, StoreGridCell } from './StoreGridCell';

export interface StoreListProps {
  stores?: StoreRecord[];
  /** As wide as the list, above the grid. */
  featuredStores?: StoreRecord[];
  fetchNextPage?: () => void;
  onOfferPress?: OfferPress;
  type?: StoreCardType;
  context?: string;
  categoryName?: string;
  categorySlug?: string;
  pageTitle?: string;
  listHeader?: ReactNode;
  listFooter?: ReactNode;
  displayOfferFilter?: boolean;
}

interface Props extends StoreListProps {
  /** A further page is loading. */
  isFetching?: boolean;
  /** Room above the content, for the filter bar. */
  storeGridOffset?: number;
  scrollContentStyle?: StyleProp<ViewStyle>;
  onFilterReset?: () => void;
  isGhostCardStoreGridRedesignEnabled?: boolean;
}

const NO_STORES: StoreRecord[] = [];

const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: storeGridScrollY } } }], {
  useNativeDriver: !isWeb,
});
const onScrollEndDrag = Animated.event(
  [{ nativeEvent: { velocity: { y: storeGridScrollYVelocity } } }],
  // iPhones tell the end of a drag to the script alone.
  { useNativeDriver: false },
);

const SELF_SPACED = { columnWrapperStyle: [s.jcsb, s.mh3] };

/** Spaced by a gap, so that a last row of two keeps to its columns. */
const threeColumns = (width: number) => ({
  numColumns: 3,
  columnWrapperStyle: [s.mh3, { columnGap: (width - 2 * sizes.mh3 - 3 * GRID_SHOP_TILE_SIZE) / 2 }],
});

export const StoreGrid = ({
  stores = NO_STORES,
  featuredStores = NO_STORES,
  fetchNextPage,
  isFetching,
  storeGridOffset = 0,
  scrollContentStyle,
  onOfferPress,
  onFilterReset,
  type,
  context,
  categoryName = '',
  categorySlug,
  pageTitle,
  listHeader,
  listFooter,
  isGhostCardStoreGridRedesignEnabled: hasSmallCards,
  displayOfferFilter = true,
}: Props) => {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const totalResults = useAppSelector(getTotalSearchResults) ?? 0;
  const isInStore = type === 'in-store';
  const card = { context, categoryName, totalResults, offerPress: onOfferPress };
  const cardKind: CellKind = hasSmallCards ? 'small' : 'full';
  const kind = categorySlug === STOREFRONT_ENTRYPOINT_CATEGORY_SLUG ? 'storefront' : cardKind;

  const reset = () => {
    resetFilters(dispatch, { displayOfferFilter });
    onFilterReset?.();
  };
  return (
    <AnimatedFlatList
      // A mounted list can't change its number of columns.
      key={cardKind}
      {...TWO_COLUMNS}
      {...(kind === 'storefront' && SELF_SPACED)}
      {...(hasSmallCards && threeColumns(width))}
      data={stores}
      renderItem={({ item, index }) => (
        <StoreGridCell
          {...card}
          kind={kind}
          item={item}
          type={type}
          position={index}
          pageTitle={pageTitle}
        />
      )}
      ListHeaderComponent={
        <>
          {listHeader}
          <FeaturedStores {...card} stores={featuredStores} isInStore={isInStore} />
        </>
      }
      ListEmptyComponent={<NoStoresFound onReset={reset} />}
      ListFooterComponent={<PagingFooter isFetching={isFetching}>{listFooter}</PagingFooter>}
      contentContainerStyle={[{ paddingTop: storeGridOffset || sizes.pt2 }, scrollContentStyle]}
      onEndReached={() => fetchNextPage?.()}
      onEndReachedThreshold={PAGING_THRESHOLD}
      onScroll={onScroll}
      onScrollEndDrag={onScrollEndDrag}
      scrollEnabled={stores.length > 0}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={!isInStore}
      testID="storeGrid"
    />
  );
};
