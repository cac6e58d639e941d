import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { SHOP_CARD_WIDTH } from '#/features/shopping/stores/shopLayoutConstants';
import { ProductImage } from './ProductImage';
import { SelectionToggle } from './SelectionToggle';
import type { ProductLayoutProps } from './types';

interface Props {
  card: ProductLayoutProps;
  /** On the picture, and part of what is pressed. */
  badge?: ReactNode;
  heart: ReactNode;
  children: ReactNode;
}

/** The heart and the toggle lie beside the pressable part: a screen reader can't reach into it. */
export const ProductCardFrame = ({ card, badge, heart, children }: Props) => (
  <View style={[s.bg_white, styles.card, card.style]} testID="productCard">
    <Pressable
      accessibilityRole={card.isBudgetMode ? undefined : 'button'}
      disabled={card.isBudgetMode}
      onPress={card.onPress}
    >
      <View style={[s.bg_gray96, styles.picture, { height: card.imageHeight }]}>
        <ProductImage
          uri={card.product.mainImage}
          hasFailed={card.hasImageFailed}
          onError={card.onImageError}
          onMissing={card.trackMissingImage}
        />
        {badge}
      </View>
      <View style={s.pt2}>{children}</View>
    </Pressable>
    <View style={[styles.controls, { height: card.imageHeight }]}>
      {card.showFavorite ? heart : null}
      {card.isBudgetMode ? (
        <SelectionToggle
          label={card.cardTitle}
          isSelected={card.isSelected}
          onPress={card.onProductSelect}
        />
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { width: SHOP_CARD_WIDTH },
  picture: { borderRadius: 12, overflow: 'hidden' },
  controls: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
