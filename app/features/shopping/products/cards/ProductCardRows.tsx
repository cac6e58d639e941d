import { type StyleProp, type TextStyle, View } from 'react-native';

import { CardBadgeColour, LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { CardProduct } from './types';

interface Props {
  product: CardProduct;
  textStyle: StyleProp<TextStyle>;
}

export const StoreRow = ({ product, textStyle }: Props) => {
  const name = product.storeName || product.merchantName;
  if (!name && !product.isSponsored) return null;
  return (
    <View style={[s.flx_row, s.aic]}>
      <LMText numberOfLines={1} style={[{ flexShrink: 1 }, textStyle]}>
        {name}
      </LMText>
      {product.isSponsored ? (
        <LMCardBadge
          i18nId="products.disclosure"
          color={CardBadgeColour.Gray}
          style={[s.ml2, s.mb0, s.asc]}
        />
      ) : null}
    </View>
  );
};

export const PriceRow = ({ product, isOnSale, textStyle }: Props & { isOnSale: boolean }) => (
  <View style={[s.flx_row, s.flx_wrap, s.mt1]}>
    <LMText numberOfLines={1} style={[textStyle, s.mr2, isOnSale ? s.mossGem : s.gray40]}>
      {product.priceFormatted}
    </LMText>
    {isOnSale ? (
      <LMText
        numberOfLines={1}
        style={[textStyle, s.gray40, { textDecorationLine: 'line-through' }]}
      >
        {product.originalPriceFormatted}
      </LMText>
    ) : null}
  </View>
);
