import { type RefObject, useMemo, useRef } from 'react';
import type { ViewToken } from 'react-native';

import { ON_SWIPED, VIEWABILITY_CONFIG } from './sizes';

/** What has been seen of a list since it was opened, for its events. */
export interface ViewedOffers {
  viewedOffersIds: string[];
  hasScrolled: boolean;
}

export type ViewedOffersRef = RefObject<ViewedOffers>;

/** Gives the record, and the props with which a list fills it. Nothing is drawn anew meanwhile. */
export const useViewedOffers = () => {
  const viewed = useRef<ViewedOffers>({ viewedOffersIds: [], hasScrolled: false });
  // A list takes no other handler while it lives.
  const listProps = useMemo(
    () => ({
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) => {
        const ids = [...viewed.current.viewedOffersIds, ...viewableItems.map(({ key }) => key)];
        viewed.current = { ...viewed.current, viewedOffersIds: [...new Set(ids)] };
      },
      [ON_SWIPED]: () => {
        viewed.current = { ...viewed.current, hasScrolled: true };
      },
    }),
    [],
  );
  return { viewed, listProps };
};
