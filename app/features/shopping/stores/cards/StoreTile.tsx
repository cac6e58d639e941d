import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { handleOfferPress } from '#/features/shopping/offers/handleFeedOfferPress';
import { logOfferBadgeClick } from '../opening/storeEvents';
import { StoreCardV1 } from './StoreCardV1';
import { StoreCardV2 } from './StoreCardV2';
import type { FullStoreView, TileAnalytics } from './types';
import { useStoreHeart } from './useStoreHeart';
import { useTileView } from './useStoreView';

interface Props {
  store: FeedStoreRecord;
  analytics: TileAnalytics;
  displayFav?: boolean;
  displayOffer?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Unlike a card, it always shows where its offer is valid. */
const StoreTileV1 = (view: FullStoreView) => <StoreCardV1 {...view} shouldShowLeftIcon />;

/** It keeps the room for an offer, so that a row doesn't grow when one scrolls in. */
const StoreTileV2 = (view: FullStoreView) => <StoreCardV2 {...view} isShopFeed={false} />;

/** A store of the feed, drawn as a card is. */
export const StoreTile = memo(function StoreTile({
  store,
  analytics,
  displayFav = true,
  displayOffer = true,
  ...look
}: Props) {
  const { categoryName, listPosition } = analytics;
  const isRedesigned = useAppSelector(getStoreCardRedesignV2);
  const isGuest = useAppSelector(getIsGuestModeActive);
  const onOfferPress = () => {
    handleOfferPress(store, '', true, categoryName, listPosition);
    if (isRedesigned) logOfferBadgeClick({ ...analytics, title: categoryName });
  };
  const tileView = useTileView('tile', store, analytics, displayOffer ? onOfferPress : undefined);
  const heart = useStoreHeart(store, tileView.store, { categoryName });
  const view = { ...tileView, ...look, heart: displayFav && !isGuest ? heart : undefined };

  return isRedesigned ? <StoreTileV2 {...view} /> : <StoreTileV1 {...view} />;
});
