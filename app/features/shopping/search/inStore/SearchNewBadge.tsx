import { useEffect } from 'react';

import { IN_STORE_SEARCH_SERVICES_CATEGORY_SEEN_COUNT } from '#/core/constants/storageKeys';
import { useAsyncStorageNumberState } from '#/core/helpers/asyncStorageState';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { NewBadge } from '#/features/shopping/stores/cards/NewBadge';

const SHOWINGS = 5;

export const SearchNewBadge = () => {
  const [seen, setSeen, isLoading] = useAsyncStorageNumberState(
    IN_STORE_SEARCH_SERVICES_CATEGORY_SEEN_COUNT,
    0,
  );
  const count = useEffectEvent(() => setSeen(seen + 1));
  useEffect(() => {
    if (!isLoading) count();
  }, [isLoading]);
  return !isLoading && seen <= SHOWINGS ? <NewBadge /> : null;
};
