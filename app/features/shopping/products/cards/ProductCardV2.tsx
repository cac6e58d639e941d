import { View } from 'react-native';

import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { FavoriteHeartButton } from '#/features/shopping/favorites/hearts/FavoriteHeartButton';
import { ProductCardFrame } from './ProductCardFrame';
import { PriceRow, StoreRow } from './ProductCardRows';
import type { ProductLayoutProps } from './types';

const LogoPlate = ({ uri }: { uri?: string }) =>
  uri ? (
    <View style={[s.absolute, s.bottom_2, s.right_2, s.bg_white, s.br3, s.pa1]}>
      <LMStoreLogo imageUri={uri} size={40} displayError={false} />
    </View>
  ) : null;

export const ProductCardV2 = ({
  isDesignV2,
  ...card
}: ProductLayoutProps & { isDesignV2: boolean }) => (
  <ProductCardFrame
    card={card}
    badge={isDesignV2 ? null : <LogoPlate uri={card.product.merchantLogoUrl} />}
    heart={
      <FavoriteHeartButton
        favorite={card.isFavorite}
        itemName={card.cardTitle}
        onPress={card.onFavPressed}
        style={[s.absolute, s.top_2, s.right_2]}
      />
    }
  >
    {isDesignV2 ? <StoreRow product={card.product} textStyle={[s.f7, s.gray40]} /> : null}
    <LMText numberOfLines={2} style={[s.f6, s.b]}>
      {card.cardTitle}
    </LMText>
    <PriceRow product={card.product} isOnSale={card.isProductOnSale} textStyle={s.f6} />
  </ProductCardFrame>
);
