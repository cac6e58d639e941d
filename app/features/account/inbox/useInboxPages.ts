import { useEffect, useRef, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { fetchInboxMessages } from './actions';
import { getInboxLoadOffset, getIsInboxAllFetched, getIsInboxFetching } from './selectors';

/** Loads the inbox page by page while its screen is open. */
export const useInboxPages = () => {
  const dispatch = useAppDispatch();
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

  const loadFirstPage = useEffectEvent(refresh);
  useEffect(() => loadFirstPage(), []);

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
