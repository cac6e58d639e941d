import { useWindowDimensions, View } from 'react-native';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { StoreCard } from '../cards/StoreCard';
import type { CardProps } from '../cards/types';
import type { StoreRecord } from '../types';

interface Props extends Omit<CardProps, 'item' | 'type'> {
  stores: StoreRecord[];
  isInStore: boolean;
}

export const FeaturedStores = ({ stores, isInStore, context, ...card }: Props) => {
  const rowWidth = useWindowDimensions().width - sizes.mh4;
  // The second design brings its own height, caption included.
  const isRedesigned = useAppSelector(getStoreCardRedesignV2);
  const size = isRedesigned ? undefined : { height: (rowWidth - sizes.mr3) / 2 };
  return stores.map((store, index) => (
    <View key={store.id} style={[s.mh3, (!isRedesigned || isInStore) && s.mb3]}>
      <StoreCard
        {...card}
        item={store}
        position={index}
        context={context && `featured-${context}`}
        isFeatured
        style={size}
      />
    </View>
  ));
};
