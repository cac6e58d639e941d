/*
 * Chooses what the nearby section shows: a failure with a retry, the way to the online shop, a
 * placeholder, nothing, or the carousels. The carousels are mounted in a chain, one after another,
 * with the loyalty offers placed after the first.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useHadFreeMoment } from '#/core/helpers/useHadFreeMoment';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import type { InStoreCarousel } from '#/features/inStore/locations/types';
import { LoyaltyInStoreOffersSection } from '#/features/rewards/loyalty/inStore/LoyaltyInStoreOffersSection';
import { NearbyCarousel } from './NearbyCarousel';
import { NearbyStoresLoading } from './NearbyStoresLoading';
import { NoNearbyStore } from './NoNearbyStore';

interface Props {
  isLoading?: boolean;
  carousels?: readonly InStoreCarousel[];
  noNearbyStore?: boolean;
  /** After a failure. */
  onRetry?: () => void;
}

interface CarouselsProps {
  /**
   * Must hold at least one, because the first is drawn unchecked. NearbyStores returns early on an
   * empty list, and the recursion checks the rest.
   */
  carousels: readonly InStoreCarousel[];
  children?: ReactNode;
}

/** They are drawn one by one. The children follow the first. */
const Carousels = ({ carousels: [first, ...others], children }: CarouselsProps) => {
  // Every level waits for its own moment: of three carousels, the third can mount only after the
  // second has had its turn.
  const isFirstDrawn = useHadFreeMoment();
  return (
    <>
      <NearbyCarousel carousel={first} />
      {isFirstDrawn ? children : null}
      {isFirstDrawn && others.length > 0 ? (
        <Carousels key={others[0].collectionKey} carousels={others} />
      ) : null}
    </>
  );
};

export const NearbyStores = memo(function NearbyStores({
  isLoading = false,
  carousels = [],
  noNearbyStore = false,
  onRetry,
}: Props) {
  // Comes before the loading check, so this answer shows even while loading. A retry handler marks
  // the case as a failure rather than as an empty neighbourhood.
  if (noNearbyStore) return onRetry ? <LMLoadFailure onRetry={onRetry} /> : <NoNearbyStore />;
  if (isLoading) return <NearbyStoresLoading />;
  if (carousels.length === 0) return null;
  return (
    <View>
      <Carousels carousels={carousels}>
        <LoyaltyInStoreOffersSection screenContext="in-store" />
      </Carousels>
    </View>
  );
});
