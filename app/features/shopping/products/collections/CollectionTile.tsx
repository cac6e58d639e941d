import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { isOnSale } from '../cards/cardFacts';
import { PriceRow } from '../cards/ProductCardRows';
import type { CardProduct } from '../cards/types';
import { CollectionImage } from './CollectionImage';
import { PAGE_WIDTH, TILE_HEIGHT, TILE_IMAGE_SIZE } from './collectionLayout';

interface Props {
  product: CardProduct;
  onPress: () => void;
}

export const CollectionTile = ({ product, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    onPress={onPress}
    style={[s.flx_row, s.aic, styles.tile]}
    testID="collectionTile"
  >
    <CollectionImage uri={product.mainImage} size={TILE_IMAGE_SIZE} />
    <View style={[s.flx_i, s.ph3]}>
      <LMText numberOfLines={2} style={[s.b, s.f6, s.lh_f6]}>
        {product.name}
      </LMText>
      <PriceRow product={product} isOnSale={isOnSale(product)} textStyle={s.f6} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: { width: PAGE_WIDTH, height: TILE_HEIGHT },
});
