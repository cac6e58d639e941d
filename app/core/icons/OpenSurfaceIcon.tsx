/*
 * Fills one outline in a square box and hands leftover props to the drawing surface.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import type { ColorIconProps } from './Glyph';

type SurfaceProps = ComponentProps<typeof Svg>;

/**
 * Names found in both types keep the icon's own meaning.
 */
export type OpenSurfaceIconProps = ColorIconProps & Omit<SurfaceProps, keyof ColorIconProps>;

/** An icon whose drawing surface takes every further prop, its view box included. */
export function OpenSurfaceIcon({
  size = 24,
  color = palette.black,
  style,
  testID,
  shape,
  ...surface
}: OpenSurfaceIconProps & { shape: string }) {
  // `surface` is spread last, so a given `viewBox` replaces the default; `style` and `testID` stay
  // on the box.
  return (
    <View style={[{ aspectRatio: 1, width: size, height: size }, style]} testID={testID}>
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" {...surface}>
        <Path d={shape} fill={color} fillRule="evenodd" />
      </Svg>
    </View>
  );
}
