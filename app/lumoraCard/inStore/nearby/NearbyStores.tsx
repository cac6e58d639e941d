/*
 * Chooses what the nearby section shows: a notice that there is no store, a loading state or the
 * carousels. The carousels come in two passes so that the first appears early.
 */
import { Fragment, memo, useDeferredValue } from 'react';
import { View } from 'react-native';

import type { InStoreCarousel } from '../../../locations/types';
import { LoyaltyInStoreOffersSection } from '../../../loyalty/inStore/LoyaltyInStoreOffersSection';
import { NearbyCarousel } from './NearbyCarousel';
import { NearbyStoresLoading } from './NearbyStoresLoading';
import { NoNearbyStore } from './NoNearbyStore';

interface Props {
  isLoading?: boolean;
  carousels?: readonly InStoreCarousel[];
  noNearbyStore?: boolean;
}

/** The first is drawn ahead of the others, which lie below the fold. */
const Carousels = ({ carousels }: { carousels: readonly InStoreCarousel[] }) => {
  // The first render gets false and draws one carousel; React then renders again in the background
  // with true. Of five carousels, one is drawn and then all five, with the loyalty offers placed
  // after the first.
  const showsAll = useDeferredValue(true, false);
  return (
    <View>
      {(showsAll ? carousels : carousels.slice(0, 1)).map((carousel, index) => (
        <Fragment key={carousel.collectionKey}>
          <NearbyCarousel carousel={carousel} />
          {showsAll && index === 0 ? (
            <LoyaltyInStoreOffersSection screenContext="in-store" />
          ) : null}
        </Fragment>
      ))}
    </View>
  );
};

export const NearbyStores = memo(function NearbyStores({
  isLoading = false,
  carousels = [],
  noNearbyStore = false,
}: Props) {
  // Takes precedence over isLoading when both are set.
  if (noNearbyStore) return <NoNearbyStore />;
  if (isLoading) return <NearbyStoresLoading />;
  return <Carousels carousels={carousels} />;
});
