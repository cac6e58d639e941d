import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { FeedProductCollection } from '#/features/shopping/feed/types';
import { ProductCollectionBlockItem } from '#/features/shopping/products/collections/ProductCollectionBlockItem';

interface Props {
  productCollection?: FeedProductCollection;
  context?: string;
  style?: StyleProp<ViewStyle>;
}

export const ProductCollectionBlockCarousel = ({ productCollection, context, style }: Props) => {
  const analytics = useMemo(() => ({ context }), [context]);
  return productCollection ? (
    <View style={style}>
      <ProductCollectionBlockItem item={productCollection} analytics={analytics} />
    </View>
  ) : null;
};
