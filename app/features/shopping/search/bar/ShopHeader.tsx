import { useState } from 'react';
import { type Animated, type LayoutRectangle, StyleSheet, View } from 'react-native';

import {
  getInboxNotificationsEnabled,
  getIsSearchBarAvailable,
} from '#/core/featureFlags/selectors';
import { getStatusBarOffset } from '#/core/helpers/screen';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { sizes } from '#/core/styles/tachyons';
import { getInboxUnreadCount } from '#/features/account/inbox/selectors';
import { FavoritesIntroTooltip } from '#/features/shopping/favorites/header/FavoritesIntroTooltip';
import { getIsIntroTipDue } from '#/features/shopping/favorites/selectors';
import { TipLayer } from '#/features/shopping/feed/tips/TipLayer';
import { CARD_RADIUS, type Translation } from './headerCard';
import { ScrollCoverGradient } from './ScrollCoverGradient';
import { SearchBarContainerBody } from './SearchBarContainerBody';
import { SearchBarContainerHeader } from './SearchBarContainerHeader';

interface Props {
  translateY: Translation;
  searchTransition: Animated.Value;
  onBackButtonPressed: () => void;
  openSearchMode: () => void;
}

const getHasUnreadMessages = (state: RootState) =>
  getInboxNotificationsEnabled(state) && getInboxUnreadCount(state) > 0;

/** The card that floats over the feed. */
export const ShopHeader = ({ translateY, ...searchRow }: Props) => {
  const hasSearchBar = useAppSelector(getIsSearchBarAvailable);
  const hasUnreadMessages = useAppSelector(getHasUnreadMessages);
  const hasFavoritesTip = useAppSelector(getIsIntroTipDue);
  const [heart, setHeart] = useState<{ x: number; y: number }>();
  const top = getStatusBarOffset();

  const calculateIconPosition = ({ y, height }: LayoutRectangle) =>
    setHeart({ x: sizes.mr3, y: top + y + height + sizes.h1 / 2 });

  return (
    <>
      <ScrollCoverGradient statusBarOffset={top} />
      <View pointerEvents="box-none" style={[styles.card, { top }]} testID="shopHeader">
        <SearchBarContainerHeader
          searchMode={false}
          profileIconShowReddot={hasUnreadMessages}
          calculateIconPosition={calculateIconPosition}
          animatedSearchBarTranslateY={hasSearchBar ? translateY : undefined}
        />
        {hasSearchBar ? (
          <SearchBarContainerBody animatedSearchBarTranslateY={translateY} {...searchRow} />
        ) : null}
      </View>
      {hasFavoritesTip && heart ? (
        <TipLayer>
          <FavoritesIntroTooltip favoritesHeaderButtonCoords={heart} />
        </TipLayer>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: '2.5%',
    width: '95%',
    zIndex: 2,
    borderRadius: CARD_RADIUS,
    overflow: 'hidden',
  },
});
