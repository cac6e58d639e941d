import { useEffect, useRef, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { clearUnreadCount, fetchInboxMessages, readInboxMessages } from './actions';
import {
  getInboxLoadOffset,
  getInboxUnreadCount,
  getIsInboxAllFetched,
  getIsInboxFetching,
} from './selectors';

/** Loads the inbox page by page while its screen is open. Opening and leaving it count as reading. */
export const useInboxPages = () => {
  const dispatch = useAppDispatch();
  const unreadCount = useAppSelector(getInboxUnreadCount);
  const isFetching = useAppSelector(getIsInboxFetching);
  const isAllFetched = useAppSelector(getIsInboxAllFetched);
  const offset = useAppSelector(getInboxLoadOffset);
  const [request, setRequest] = useState<'refresh' | 'more'>('refresh');
  /** The list reports its end as soon as it is drawn: only a scroll may ask for more. */
  const mayLoadAtEnd = useRef(false);

  const refresh = () => {
    if (isFetching) return;
    setRequest('refresh');
    dispatch(fetchInboxMessages(0, false));
  };

  const loadMore = () => {
    if (isFetching || isAllFetched) return;
    setRequest('more');
    dispatch(fetchInboxMessages(offset));
  };

  const open = useEffectEvent(() => {
    const hadUnread = unreadCount > 0;
    if (hadUnread) dispatch(clearUnreadCount());
    if (!isFetching) dispatch(fetchInboxMessages(0, false));
    return hadUnread;
  });
  useEffect(() => {
    const hadUnread = open();
    return () => {
      dispatch(readInboxMessages());
      if (hadUnread) dispatch(clearUnreadCount());
    };
  }, [dispatch]);

  return {
    refresh,
    loadMore,
    loadAtEnd: () => {
      if (!mayLoadAtEnd.current) return;
      mayLoadAtEnd.current = false;
      loadMore();
    },
    allowLoadAtEnd: () => {
      mayLoadAtEnd.current = true;
    },
    isRefreshing: isFetching && request === 'refresh',
    isLoadingMore: isFetching && request === 'more',
  };
};
