import { useMemo, useState } from 'react';
import type { ViewToken } from 'react-native';

import { ON_SWIPED, VIEWABILITY_CONFIG } from '../offers/sizes';
import type { LoyaltyGiftCardItem } from '../types';

/** Gives what has been seen of a list, for its events, and the props with which the list tells it. */
export const useViewedGiftCards = <Item>(
  /** The cards that an item of the list holds. */
  cardsOf: (item: Item) => readonly LoyaltyGiftCardItem[],
) => {
  const [viewedGiftCardsNames, setNames] = useState<string[]>([]);
  const [hasScrolled, setHasScrolled] = useState(false);
  // A list takes no other handler while it lives.
  const listProps = useMemo(
    () => ({
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) => {
        const seen = viewableItems
          .flatMap(({ item }) => cardsOf(item as Item))
          .map(({ merchantName }) => merchantName);
        setNames(names => {
          const all = new Set([...names, ...seen]);
          return all.size > names.length ? [...all] : names;
        });
      },
      [ON_SWIPED]: () => setHasScrolled(true),
    }),
    [cardsOf],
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
