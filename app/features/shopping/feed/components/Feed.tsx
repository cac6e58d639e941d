import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { memo, useCallback, useMemo } from 'react';
import { View } from 'react-native';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { getShopFeed } from '../actions';
import {
  getFeed,
  getFeedCurrentPage,
  getFeedErrorMessage,
  getIsFeedFetching,
  getIsFeedFullyPaginated,
} from '../selectors';
import { FeedOverlay } from '../tips/FeedOverlay';
import { FeedList } from './FeedList';
import { ShopFeedError } from './ShopFeedError';
import { useHomeScreenView } from './useHomeScreenView';

const ANALYTICS = { context: 'homepage-tile' };

/**
 * An empty list is at its end after every failure, and each failure leads a guest out of the shop:
 * so a guest's failed feed is asked for again only when they come back.
 */
const useFeedRequests = () => {
  const store = useAppStore();
  const navigation = useNavigation();

  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      if (getIsGuestModeActive(state) && getFeedErrorMessage(state)) store.dispatch(getShopFeed());
    }, [store]),
  );

  return useCallback(() => {
    const state = store.getState();
    const isSettled = getIsFeedFullyPaginated(state) || getFeedErrorMessage(state);
    if (navigation.isFocused() && !isSettled && !getIsFeedFetching(state))
      store.dispatch(getShopFeed());
  }, [store, navigation]);
};

export const Feed = memo(function Feed() {
  const dispatch = useAppDispatch();
  const feed = useAppSelector(getFeed);
  const isFetching = useAppSelector(getIsFeedFetching);
  const errorMessage = useAppSelector(getFeedErrorMessage);
  const page = useAppSelector(getFeedCurrentPage);
  const isGuest = useAppSelector(getIsGuestModeActive);
  const onEndReached = useFeedRequests();
  useHomeScreenView();

  const padding = useMemo(
    () => ({
      paddingTop: getStatusBarOffset() + sizes.pt5 * (isGuest ? 1.8 : 2),
      paddingBottom: sizes.pb3,
    }),
    [isGuest],
  );

  if (errorMessage && !isGuest && page === 0) {
    return <ShopFeedError onRetryPress={() => dispatch(getShopFeed())} style={padding} />;
  }
  return (
    <View style={s.flx_i}>
      <FeedList
        feed={feed}
        isFeedFetching={isFetching}
        contentContainerStyle={padding}
        onEndReached={onEndReached}
        analytics={ANALYTICS}
      />
      <FeedOverlay />
    </View>
  );
});
