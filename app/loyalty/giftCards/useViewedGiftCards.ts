import { useMemo, useState } from 'react';
import type { ViewToken } from 'react-native';

import { VIEWABILITY_CONFIG } from '../offers/sizes';
import type { LoyaltyGiftCardItem } from '../types';

/** Gives what has been seen of a list, for its events, and the props with which the list tells it. */
export const useViewedGiftCards = () => {
  const [viewedGiftCardsNames, setNames] = useState<string[]>([]);
  const [hasScrolled, setHasScrolled] = useState(false);
  // A list takes no other handler while it lives.
  const listProps = useMemo(
    () => ({
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) => {
        const seen = viewableItems.map(({ item }) => (item as LoyaltyGiftCardItem).merchantName);
        setNames(names => {
          const all = new Set([...names, ...seen]);
          return all.size > names.length ? [...all] : names;
        });
      },
      onScrollEndDrag: () => setHasScrolled(true),
    }),
    [],
  );
  const viewed = useMemo(
    () => ({
      viewedGiftCardsNames,
      hasScrolled,
      viewedGiftCardsQuantity: viewedGiftCardsNames.length,
    }),
    [viewedGiftCardsNames, hasScrolled],
  );
  return { viewed, listProps };
};
