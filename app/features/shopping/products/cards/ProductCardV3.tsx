import { getIsProductDisplaySalePercentEnabled } from '#/core/featureFlags/selectors';
import { LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { FavoriteHeartButtonV2 } from '#/features/shopping/favorites/hearts/FavoriteHeartButtonV2';
import { getSalePercent } from './cardFacts';
import { ProductCardFrame } from './ProductCardFrame';
import { PriceRow, StoreRow } from './ProductCardRows';
import type { ProductLayoutProps } from './types';

export const ProductCardV3 = (card: ProductLayoutProps) => {
  const showsPercent = useAppSelector(getIsProductDisplaySalePercentEnabled);
  const salePercent = showsPercent ? getSalePercent(card.product) : undefined;
  // In budget mode the toggle has that corner.
  const badgeSide = card.isBudgetMode ? s.left_2 : s.right_2;
  return (
    <ProductCardFrame
      card={card}
      badge={
        salePercent ? (
          <LMCardBadge text={salePercent} style={[s.absolute, s.top_2, badgeSide, s.pv1]} />
        ) : null
      }
      heart={
        <FavoriteHeartButtonV2
          favorite={card.isFavorite}
          itemName={card.cardTitle}
          onPress={card.onFavPressed}
          style={[s.absolute, s.bottom_2, s.right_2, s.bg_white]}
        />
      }
    >
      <StoreRow product={card.product} textStyle={[s.f7, s.b]} />
      <LMText numberOfLines={2} style={s.f6}>
        {card.cardTitle}
      </LMText>
      <PriceRow product={card.product} isOnSale={card.isProductOnSale} textStyle={s.f7} />
    </ProductCardFrame>
  );
};
