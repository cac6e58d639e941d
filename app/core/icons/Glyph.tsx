import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** Props of the icons whose colours are fixed. */
export type IconProps = {
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export type ColorIconProps = IconProps & { color?: string };

type IconBoxProps = IconProps & { grid?: number; children: ReactNode };

/** The square box that icons share; the caller's style has the last word on its size. */
export function IconBox({ size = 24, style, testID, grid = 24, children }: IconBoxProps) {
  return (
    <View style={[{ aspectRatio: 1, width: size, height: size }, style]} testID={testID}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${grid} ${grid}`} fill="none">
        {children}
      </Svg>
    </View>
  );
}

type GlyphProps = ColorIconProps & {
  /** Outline drawn with the family's round pen. */
  line?: string;
  lineWidth?: number;
  /** Filled shape; inner outlines are holes. */
  solid?: string;
};

/** A one-colour icon on the 24 grid: lines 2 wide with round ends, and solid shapes. */
export function Glyph({ line, lineWidth = 2, solid, color = palette.black, ...box }: GlyphProps) {
  return (
    <IconBox {...box}>
      {solid ? <Path d={solid} fill={color} fillRule="evenodd" /> : null}
      {line ? (
        <Path
          d={line}
          stroke={color}
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ) : null}
    </IconBox>
  );
}
