import { useEffect, useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from './LMText';

interface Props {
  textLabel?: string;
  imageSource?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const grow = (value: Animated.Value, delay: number) =>
  Animated.timing(value, { toValue: 1, duration: 500, delay, useNativeDriver: !isWeb });

/** A badge that grows in once, then shows its words. */
export const LMAnimatedTextLabel = ({ textLabel, imageSource, style, textStyle }: Props) => {
  const [size] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.parallel([grow(size, 100), grow(opacity, 300)]).start();
  }, [size, opacity]);

  const scale = size.interpolate({ inputRange: [0, 1], outputRange: [0, 1.5] });
  return (
    <Animated.View
      style={[
        s.absolute,
        s.jcc,
        s.mt5,
        s.bg_primary,
        { height: 50, width: 0.9 * sizes.w5, borderRadius: 6 },
        style,
        { transform: [{ scaleX: scale }, { scaleY: scale }] },
      ]}
    >
      <Animated.View style={[s.flx_row, s.aic, s.jcc, { opacity }]}>
        {imageSource ? (
          <Image source={imageSource} style={[s.ml2, s.mr1, { width: 16, height: 14 }]} />
        ) : null}
        <LMText style={[s.b, s.black, s.f7, { width: 0.8 * sizes.w5 }, textStyle]}>
          {textLabel}
        </LMText>
      </Animated.View>
    </Animated.View>
  );
};
