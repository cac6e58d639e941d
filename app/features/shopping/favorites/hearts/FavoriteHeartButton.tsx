import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';
import { type HeartProps, HeartTouchArea } from './HeartTouchArea';
import { FavoritesIconFilledAnimated, FavoritesIconOutlinedAnimated } from './icons';

interface Props extends HeartProps {
  /** The filled heart of the store-card look sits on a white badge. */
  showBackgroundOverlay?: boolean;
  /** Keeps the classic look while the store-card look is on. */
  isStoreCardV1Override?: boolean;
}

export const FavoriteHeartButton = ({
  size = 24,
  heartColor = palette.accessory5,
  fillStyle,
  showBackgroundOverlay = true,
  isStoreCardV1Override,
  ...area
}: Props) => (
  <HeartTouchArea {...area} size={size} borderRadius={sizes.br2}>
    {area.favorite ? (
      <FavoritesIconFilledAnimated
        size={size}
        heartColor={heartColor}
        showBackgroundOverlay={showBackgroundOverlay}
        isStoreCardV1Override={isStoreCardV1Override}
      />
    ) : (
      <FavoritesIconOutlinedAnimated
        size={size}
        fillStyle={fillStyle}
        isStoreCardV1Override={isStoreCardV1Override}
      />
    )}
  </HeartTouchArea>
);
