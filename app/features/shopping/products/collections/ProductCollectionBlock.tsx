import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { getRecommendedProductCollections } from '../selectors';
import { ProductCollectionBlockItem } from './ProductCollectionBlockItem';

interface Props {
  context?: string;
  style?: StyleProp<ViewStyle>;
}

/** The collections that are recommended to the consumer. */
export const ProductCollectionBlock = ({ context, style }: Props) => {
  const collections = useAppSelector(getRecommendedProductCollections);
  const analytics = useMemo(() => ({ context }), [context]);
  if (collections.length === 0) return null;
  return (
    <View style={style}>
      {collections.map(item => (
        <ProductCollectionBlockItem key={item.id} item={item} analytics={analytics} />
      ))}
    </View>
  );
};
