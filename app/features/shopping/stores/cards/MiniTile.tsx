import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { handleOfferPress } from '#/features/shopping/offers/handleFeedOfferPress';
import { logOfferBadgeClick } from '../opening/storeEvents';
import { MiniStore } from './MiniStore';
import type { TileAnalytics } from './types';
import { useTileView } from './useStoreView';

interface Props {
  store: FeedStoreRecord;
  analytics: TileAnalytics;
  position: number;
  style?: StyleProp<ViewStyle>;
}

export const MiniTile = memo(function MiniTile({ store, analytics, position, style }: Props) {
  const onOfferPress = () => {
    logOfferBadgeClick({ ...analytics, title: analytics.categoryName });
    handleOfferPress(store, '', true, analytics.categoryName, position);
  };
  const view = useTileView(
    'miniTile',
    store,
    { ...analytics, listPosition: position },
    onOfferPress,
  );
  return <MiniStore {...view} offerReach={50} style={style} />;
});
