import { memo, useCallback } from 'react';
import { type ListRenderItem, type StyleProp, type ViewStyle } from 'react-native';

import {
  getGhostCardCarouselRedesignEnabled,
  getShopFeedAdUnitEnabled,
  getShopFeedAPIProductCollectionEnabled,
} from '#/core/featureFlags/selectors';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { AnimatedFlatList } from '#/core/sharedComponents/rows/AnimatedFlatList';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { FirstSixtyDaysQuestAuTerms } from '#/features/rewards/loyalty/quest/FirstSixtyDaysQuestAuTerms';
import { AUTH_FEED, GUEST_FEED } from '../constants';
import type { FeedAnalytics, FeedEntry } from '../types';
import { feedComponentsFactory } from './feedComponentsFactory';
import { useShopList } from './useShopList';

interface Props {
  feed: FeedEntry[];
  isFeedFetching: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onEndReached: () => void;
  analytics: FeedAnalytics;
}

const FeedRow = memo(feedComponentsFactory);

const keyOf = (item: FeedEntry, index: number) => `${item?.component}-${index}`;

export const FeedList = memo(({ feed, isFeedFetching, analytics, ...listProps }: Props) => {
  const shopList = useShopList<FeedEntry>();
  const feedType = useAppSelector(getIsGuestModeActive) ? GUEST_FEED : AUTH_FEED;
  const hasStackedRow = useAppSelector(getGhostCardCarouselRedesignEnabled);
  const hasAdUnits = useAppSelector(getShopFeedAdUnitEnabled);
  const hasInlineCollections = useAppSelector(getShopFeedAPIProductCollectionEnabled);

  const renderItem = useCallback<ListRenderItem<FeedEntry>>(
    ({ item, index }) => (
      <FeedRow
        feedItem={item}
        index={index}
        analytics={analytics}
        feedType={feedType}
        isGhostCardCarouselRedesignEnabled={hasStackedRow}
        isShopFeedAdUnitEnabled={hasAdUnits}
        isShopFeedAPIProductCollectionEnabled={hasInlineCollections}
      />
    ),
    [analytics, feedType, hasStackedRow, hasAdUnits, hasInlineCollections],
  );

  return (
    <AnimatedFlatList
      {...shopList}
      {...listProps}
      data={feed}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={6}
      maxToRenderPerBatch={1}
      onEndReachedThreshold={0.5}
      ListFooterComponent={
        isFeedFetching ? (
          <LMActivityIndicator style={[s.asc, s.mv5]} />
        ) : (
          <FirstSixtyDaysQuestAuTerms />
        )
      }
      testID={feed.length > 0 ? 'shopFeed' : 'emptyShopFeed'}
    />
  );
});
