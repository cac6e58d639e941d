import { memo } from 'react';
import { View } from 'react-native';

import type { InStoreCarousel } from '../../../locations/types';
import { NearbyCarousel } from './NearbyCarousel';
import { NearbyStoresLoading } from './NearbyStoresLoading';
import { NoNearbyStore } from './NoNearbyStore';

interface Props {
  isLoading?: boolean;
  carousels?: readonly InStoreCarousel[];
  noNearbyStore?: boolean;
}

export const NearbyStores = memo(function NearbyStores({
  isLoading = false,
  carousels = [],
  noNearbyStore = false,
}: Props) {
  if (noNearbyStore) return <NoNearbyStore />;
  if (isLoading) return <NearbyStoresLoading />;
  return (
    <View>
      {carousels.map(carousel => (
        <NearbyCarousel key={carousel.collectionKey} carousel={carousel} />
      ))}
    </View>
  );
});
