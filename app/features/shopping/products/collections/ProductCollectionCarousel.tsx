import type { StyleProp, ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import { ProductCollectionCard } from './ProductCollectionCard';
import type { Collection, CollectionOrigin } from './types';

interface Props extends CollectionOrigin {
  productCollections?: Collection[];
  style?: StyleProp<ViewStyle>;
}

export const ProductCollectionCarousel = ({ productCollections, style, ...origin }: Props) =>
  productCollections?.length ? (
    <StoreRow
      data={productCollections}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) => (
        <ProductCollectionCard {...origin} collection={item} style={s.mr2} />
      )}
      scrollEnabled={productCollections.length > 1}
      style={style}
    />
  ) : null;
