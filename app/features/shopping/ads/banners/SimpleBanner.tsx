/*
 * Shows an ad as a single pressable picture, with room for children drawn on top, which is how
 * `CountdownBanner` adds its clock.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { AdPicture } from './AdPicture';
import { AdPressable, type BannerProps } from './AdPressable';

interface Props extends BannerProps {
  /**
   * Off by default; React Native ignores the `false` this leaves in the style array.
   */
  shadowBorder?: boolean;
  /** Drawn over the picture. */
  children?: ReactNode;
}

const card: ViewStyle = {
  backgroundColor: palette.white,
  borderRadius: 10,
  shadowColor: palette.black,
  shadowOpacity: 0.08,
  shadowRadius: 2,
  shadowOffset: { width: 1, height: 1 },
  elevation: isIOS ? 4 : 2,
};

/**
 * The card styles the pressable, whereas `marginHorizontal` is applied to the picture within it.
 */
export const SimpleBanner = ({
  imageWidth,
  imageHeight,
  marginHorizontal = sizes.mh3,
  shadowBorder = false,
  children,
  ...pressable
}: Props) => (
  <AdPressable {...pressable} style={[s.ma1, shadowBorder && card]} testID="simpleBanner">
    <AdPicture
      uri={pressable.event.imageUrl}
      width={imageWidth}
      height={imageHeight}
      style={[s.br4, { marginHorizontal }]}
    >
      {children}
    </AdPicture>
  </AdPressable>
);
