import type { ViewProps } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LinearGradient } from '#/platform/views/gradient';
import type { GradientProps } from '#/platform/views/gradient.types';

interface Props extends Pick<GradientProps, 'start' | 'end'> {
  noGradient?: boolean;
  colors?: GradientProps['colors'];
  style?: ViewProps['style'];
  children?: ViewProps['children'];
}

const CLEAR = ['transparent', 'transparent'] as const;
const FADING = ['#FFFFFF', '#F8F7F7'] as const;

/** A container that can fade to light grey at its bottom edge. */
export const LMGradientWhite = ({
  noGradient = true,
  colors = noGradient ? CLEAR : FADING,
  start = { x: 0, y: 0.95 },
  end = { x: 0, y: 1 },
  style,
  children,
}: Props) => (
  <LinearGradient colors={colors} start={start} end={end} style={[s.flx_i, style]}>
    {children}
  </LinearGradient>
);
