import { type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { environment } from '#/core/config/environment';
import { s } from '#/core/styles/tachyons';
import { Lottie } from '#/platform/views/lottie';
import type { AnimationLayer } from '../animations/movingShape';
import { hexToUnitColour } from './hexToUnitColour';
import { loadingDotsAnimation } from './loadingDotsAnimation';

interface Props {
  loading?: boolean;
  /** "#RGB" or "#RRGGBB". */
  color?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Keep their place, unseen, while the logo moves over them. */
  children?: ReactNode;
}

const recolour = (layer: AnimationLayer, colour: number[]): AnimationLayer => ({
  ...layer,
  shapes: layer.shapes.map((group, index) => {
    if (index > 0) return group;
    const it = group.it.map((item, place) =>
      place === 1 && item.c?.k ? { ...item, c: { ...item.c, k: colour } } : item,
    );
    return { ...group, it };
  }),
});

export const LMLoadingLogo = ({
  loading = true,
  color = '#000000',
  width = 100,
  height = 50,
  style,
  testID,
  children,
}: Props) => {
  const animation = useMemo(() => {
    const colour = hexToUnitColour(color);
    return {
      ...loadingDotsAnimation,
      layers: loadingDotsAnimation.layers.map(layer => recolour(layer, colour)),
    };
  }, [color]);

  if (!loading) return children;
  return (
    <View style={[children ? undefined : { width, height }, style]} testID={testID}>
      {children ? <View style={s.o_0}>{children}</View> : null}
      <Lottie
        source={animation}
        autoPlay
        loop={!environment.isTest}
        style={[s.absolute_fill, { top: 4 }]}
      />
    </View>
  );
};
