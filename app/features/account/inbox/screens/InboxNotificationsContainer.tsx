import { useEffect, useRef } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isWeb } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { ListCell } from '#/core/sharedComponents/rows/ListCell';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { clearUnreadCount, readInboxMessages } from '../actions';
import { InboxFooter } from '../components/InboxFooter';
import { SwipeableMessage } from '../components/SwipeableMessage';
import { getInboxUnreadCount, getIsInboxFetching, getVisibleInboxMessages } from '../selectors';
import type { InboxMessage } from '../types';
import { useInboxPages } from '../useInboxPages';

/** Opening the inbox and leaving it count as reading all of it. */
const useMarkAsRead = () => {
  const dispatch = useAppDispatch();
  const unreadCount = useAppSelector(getInboxUnreadCount);
  const clearCount = useEffectEvent(() => {
    const hadUnread = unreadCount > 0;
    if (hadUnread) dispatch(clearUnreadCount());
    return hadUnread;
  });
  useEffect(() => {
    const hadUnread = clearCount();
    return () => {
      dispatch(readInboxMessages());
      if (hadUnread) dispatch(clearUnreadCount());
    };
  }, [dispatch]);
};

const renderItem = ({ item }: { item: InboxMessage }) => <SwipeableMessage message={item} />;

const Inbox = () => {
  const list = useRef<FlatList<InboxMessage>>(null);
  const messages = useAppSelector(getVisibleInboxMessages);
  const isFetching = useAppSelector(getIsInboxFetching);
  const { bottom } = useSafeAreaInsets();
  useMarkAsRead();
  const { refresh, loadMore, loadAtEnd, allowLoadAtEnd, isRefreshing, isLoadingMore } =
    useInboxPages();
  const isEmpty = !messages.length;

  const tryAgain = () => {
    if (!isEmpty) list.current?.scrollToOffset({ offset: 0 });
    refresh();
  };

  if (isEmpty && isFetching) return <ContainerLoader />;
  return (
    <FlatList
      ref={list}
      testID="inboxList"
      data={messages}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      CellRendererComponent={ListCell}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      ListHeaderComponent={
        <LMTitleText I18nId="consumer.profileTab.notifications" style={[s.ph3, s.pb3]} />
      }
      ListFooterComponent={
        <InboxFooter
          isEmpty={isEmpty}
          isLoadingMore={isLoadingMore}
          onLoadMore={loadMore}
          onTryAgain={tryAgain}
        />
      }
      onEndReached={loadAtEnd}
      onEndReachedThreshold={0.2}
      onMomentumScrollBegin={allowLoadAtEnd}
      // Browsers tell nothing of a scroll's momentum.
      onScroll={isWeb ? allowLoadAtEnd : undefined}
      refreshControl={
        <RefreshControl enabled={!isFetching} refreshing={isRefreshing} onRefresh={refresh} />
      }
      contentContainerStyle={{ paddingBottom: bottom }}
      style={[s.flx_i, s.bg_white]}
    />
  );
};

export const InboxNotificationsContainer = () => (
  <LMErrorBoundary>
    <Inbox />
  </LMErrorBoundary>
);
