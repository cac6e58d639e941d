/*
 * Draws one product as a tappable row, with its image on the left and its name above its price.
 * The sale check runs once for the price's colour and once for the struck original price, so a
 * coloured price and a struck one appear together. What a tap does is left to the caller's
 * onPress.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
import { isOnSale } from '../cards/cardFacts';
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
      <View style={[s.flx_row, s.flx_wrap]}>
        <LMText style={[s.f6, s.mr2, isOnSale(product) ? s.mossGem : s.gray40]}>
          {product.priceFormatted}
        </LMText>
        {isOnSale(product) ? (
          <LMText style={[s.f6, s.gray40, styles.struck]}>{product.originalPriceFormatted}</LMText>
        ) : null}
      </View>
    </View>
  </TouchableOpacity>
);

/**
 * Both dimensions come from the shared layout constants, so the tile does not grow with its text;
 * the name is cut at two lines.
 */
const styles = StyleSheet.create({
  tile: { width: PAGE_WIDTH, height: TILE_HEIGHT },
  struck: { textDecorationLine: 'line-through' },
});
