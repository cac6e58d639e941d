/*
 * Gathers what a feed store's card needs and draws it in one of two designs, chosen by a feature
 * flag. The tile hook supplies the view, the caller's look is laid over it, and the heart is added
 * last. Both designs get the same view, except that the first also shows its left icon.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { getIsGuestModeActive } from '../../auth/selectors';
import { getStoreCardRedesignV2 } from '../../featureFlags/selectors';
import type { FeedStoreRecord } from '../../feed/types';
import { handleOfferPress } from '../../offers/handleFeedOfferPress';
import { useAppSelector } from '../../state/hooks';
import { logOfferBadgeClick } from '../opening/storeEvents';
import { StoreCardV1 } from './StoreCardV1';
import { StoreCardV2 } from './StoreCardV2';
import type { TileAnalytics } from './types';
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
  // The offer opens in both designs, but the badge click is logged only in the new one, with the
  // category name as its title.
  const pressOffer = () => {
    handleOfferPress(store, '', true, categoryName, listPosition);
    if (isRedesigned) logOfferBadgeClick({ ...analytics, title: categoryName });
  };
  const tileView = useTileView('tile', store, analytics, displayOffer ? pressOffer : undefined);
  // The hook runs even when no heart is shown, because hooks may not be called conditionally; its
  // result is then dropped.
  const heart = useStoreHeart(store, tileView.store, { categoryName });
  const view = { ...tileView, ...look, heart: displayFav && !isGuest ? heart : undefined };

  return isRedesigned ? <StoreCardV2 {...view} /> : <StoreCardV1 {...view} shouldShowLeftIcon />;
});
