/*
 * Pairs the V2 icons with the shared touch area, filled for a favourite and outlined otherwise. A
 * `fillStyle` is accepted but changes nothing, and `heartColor` shows only once the heart is
 * filled.
 */
import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';
import { type HeartProps, HeartTouchArea } from './HeartTouchArea';
import { FavoritesIconFilledAnimatedV2, FavoritesIconOutlinedAnimatedV2 } from './icons';

export const FavoriteHeartButtonV2 = ({
  size = sizes.f2,
  heartColor = palette.black,
  ...area
}: HeartProps) => (
  <HeartTouchArea {...area} size={size} borderRadius={1.5 * sizes.br3}>
    {area.favorite ? (
      <FavoritesIconFilledAnimatedV2 size={size} heartColor={heartColor} />
    ) : (
      <FavoritesIconOutlinedAnimatedV2 size={size} />
    )}
  </HeartTouchArea>
);
