/*
 * Draws the hearts in their classic, store-card and V2 looks, each a path inside an icon that
 * grows when it first appears. A feature flag chooses between the classic and the store-card look,
 * unless the caller overrides it, while V2 ignores the flag. Filled and outlined hearts are
 * separate components, so switching between them mounts a new icon and plays the growth again.
 */
import { Path, Rect } from 'react-native-svg';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { FillStyle } from './FillStyle';
import { GrowingIcon } from './GrowingIcon';
import * as paths from './heartPaths';

const FILLED = 'FavoritesIconFilledAnimated';
const OUTLINED = 'FavoritesIconOutlinedAnimated';

/**
 * With a zoom of 1.3, a heart of size 24 is drawn 31.2 wide, so the badge reaches beyond the box
 * that the layout reserves.
 */
const ON_BADGE = { viewBox: paths.BADGE_BOX, zoom: 1.3 };
const BLACK_LINE = { stroke: palette.black, strokeWidth: 2, strokeLinejoin: 'round' } as const;
const WHITE_LINE = { stroke: palette.white, strokeWidth: 1.5, strokeLinejoin: 'round' } as const;

const badge = <Rect width={32} height={32} rx={12} fill={palette.white} />;

/**
 * The selector stands first so that the hook runs at every render. With the override in front,
 * `&&` could skip it.
 */
const useStoreCardLook = (isOverridden?: boolean) =>
  useAppSelector(getStoreCardRedesignV2) && !isOverridden;

interface FilledProps {
  size: number;
  heartColor: string;
  showBackgroundOverlay?: boolean;
  isStoreCardV1Override?: boolean;
}

/**
 * `heartColor` counts in the classic look only: on the store card the heart is black. Without
 * `showBackgroundOverlay` the badge is left out too.
 */
export const FavoritesIconFilledAnimated = ({
  size,
  heartColor,
  showBackgroundOverlay,
  isStoreCardV1Override,
}: FilledProps) =>
  useStoreCardLook(isStoreCardV1Override) ? (
    <GrowingIcon size={size} {...ON_BADGE} testID={FILLED}>
      {showBackgroundOverlay ? badge : null}
      <Path d={paths.BADGE_FILLED_HEART} fill={palette.black} />
    </GrowingIcon>
  ) : (
    <GrowingIcon size={size} viewBox={paths.CLASSIC_BOX} testID={FILLED}>
      <Path d={paths.CLASSIC_HEART} fill={heartColor} {...WHITE_LINE} />
    </GrowingIcon>
  );

interface OutlinedProps {
  size: number;
  fillStyle?: FillStyle;
  isStoreCardV1Override?: boolean;
}

export const FavoritesIconOutlinedAnimated = ({
  size,
  fillStyle,
  isStoreCardV1Override,
}: OutlinedProps) => {
  const isHollow = fillStyle === FillStyle.Hollow;
  // A hollow heart keeps the classic box even when the store-card look is on. The hook has to stay
  // ahead of `!isHollow`, or a change of `fillStyle` would change the number of hooks called. No
  // `fillStyle` at all counts as solid.
  return useStoreCardLook(isStoreCardV1Override) && !isHollow ? (
    <GrowingIcon size={size} {...ON_BADGE} testID={OUTLINED}>
      {badge}
      <Path d={paths.BADGE_OUTLINED_HEART} {...BLACK_LINE} />
    </GrowingIcon>
  ) : (
    <GrowingIcon size={size} viewBox={paths.CLASSIC_BOX} testID={OUTLINED}>
      {isHollow ? (
        <Path d={paths.HOLLOW_HEART} {...BLACK_LINE} />
      ) : (
        <Path d={paths.CLASSIC_HEART} fill={palette.black} fillOpacity={0.4} {...WHITE_LINE} />
      )}
    </GrowingIcon>
  );
};

/**
 * Uses the same test id as the classic icon, so tests can look for a filled heart without knowing
 * its version.
 */
export const FavoritesIconFilledAnimatedV2 = ({
  size,
  heartColor,
}: Pick<FilledProps, 'size' | 'heartColor'>) => (
  <GrowingIcon size={size} viewBox={paths.V2_BOX} testID={FILLED}>
    <Path d={paths.V2_HEART} fill={heartColor} {...BLACK_LINE} />
  </GrowingIcon>
);

/** Looks the same in both fill styles. */
export const FavoritesIconOutlinedAnimatedV2 = ({ size }: Pick<OutlinedProps, 'size'>) => (
  <GrowingIcon size={size} viewBox={paths.V2_BOX} testID={OUTLINED}>
    <Path d={paths.V2_HEART} {...BLACK_LINE} />
  </GrowingIcon>
);
