import { memo, useState } from 'react';

import { getIsProductTileDesignV3Enabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { SHOP_CARD_HEIGHT, SHOP_CARD_WIDTH } from '#/features/shopping/stores/shopLayoutConstants';
import { getCardTitle, isOnSale, isV2Product } from './cardFacts';
import { ProductCardV2 } from './ProductCardV2';
import { ProductCardV3 } from './ProductCardV3';
import type { CardProduct, ProductLayoutProps, ProductPlacement } from './types';
import { useProductCard } from './useProductCard';

type PassedOn = Pick<ProductLayoutProps, 'isBudgetMode' | 'isSelected' | 'style'>;

interface ProductCardProps extends ProductPlacement, PassedOn {
  product: CardProduct;
  /** Called before the heart's press is handled. */
  onFavoritePressed?(this: void, product: CardProduct): void;
  onProductSelect?(this: void, product: CardProduct): void;
  /** The heart then adds to this list. */
  wishlistId?: string;
  isDesignV2?: boolean;
}

export const ProductCard = memo(function ProductCard({
  product,
  onFavoritePressed,
  onProductSelect,
  wishlistId,
  isBudgetMode,
  isSelected,
  style,
  isDesignV2 = false,
  ...placement
}: ProductCardProps) {
  const isDesignV3 = useAppSelector(getIsProductTileDesignV3Enabled);
  const [hasImageFailed, setHasImageFailed] = useState(false);
  const card = useProductCard(product, placement, wishlistId);

  const shared = {
    product,
    cardTitle: getCardTitle(product, isDesignV2),
    isProductOnSale: isOnSale(product),
    hasImageFailed,
    onImageError: () => setHasImageFailed(true),
    trackMissingImage: card.trackMissingImage,
    onPress: card.open,
    showFavorite: isV2Product(product) && !isBudgetMode,
    isFavorite: card.isFavorite,
    onFavPressed: () => {
      onFavoritePressed?.(product);
      card.toggleFavorite();
    },
    isBudgetMode,
    isSelected,
    onProductSelect: () => onProductSelect?.(product),
    style,
  };
  return isDesignV3 ? (
    <ProductCardV3 {...shared} imageHeight={SHOP_CARD_WIDTH} />
  ) : (
    <ProductCardV2 {...shared} imageHeight={(SHOP_CARD_HEIGHT * 2) / 3} isDesignV2={isDesignV2} />
  );
});
