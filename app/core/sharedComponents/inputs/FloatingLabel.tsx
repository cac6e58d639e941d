import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { MAX_FONT_SCALE } from '#/core/styles/fontScale';
import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

/** Milliseconds that a floating label takes from one place to the other. */
export const FADE_DURATION = 200;

const LOW = 0.001;
const HIGH = 1;

interface Props {
  text?: string;
  /** Small above the text, or large where the text will be. */
  isUp: boolean;
  color: string;
  /** Distances from the top of the view that holds the field. */
  lowTop: number;
  highTop: number;
  /** Space at the left and right. */
  inset?: number;
  lowSize?: number;
  maxFontSizeMultiplier?: number | null;
  /** For a label that stands above its field once it is up. */
  onPress?: () => void;
}

/** It lets touches through, so that a tap, or a long press to paste, reaches the field under it. */
export const FloatingLabel = memo(function FloatingLabel({
  text,
  isUp,
  color,
  lowTop,
  highTop,
  inset = 0,
  lowSize = sizes.f5,
  maxFontSizeMultiplier = MAX_FONT_SCALE,
  onPress,
}: Props) {
  const [progress] = useState(() => new Animated.Value(isUp ? HIGH : LOW));
  const wasUp = useRef(isUp);
  useEffect(() => {
    if (wasUp.current === isUp) return;
    wasUp.current = isUp;
    Animated.timing(progress, {
      toValue: isUp ? HIGH : LOW,
      duration: FADE_DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: !isWeb,
    }).start();
  }, [isUp, progress]);

  const smallScale = sizes.f7 / lowSize;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [lowTop, highTop] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1, smallScale] });
  const press = isUp ? onPress : undefined;
  return (
    <View
      aria-hidden
      style={[s.absolute, s.top_0, { left: inset, right: inset }, press ? null : letThrough]}
    >
      <Animated.View
        style={{
          // A small label has room for more letters.
          width: isUp ? `${100 / smallScale}%` : '100%',
          transformOrigin: 'left top',
          transform: [{ translateY }, { scale }],
        }}
      >
        <LMText
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          onPress={press}
          suppressHighlighting
          style={{ fontSize: lowSize, color }}
        >
          {text}
        </LMText>
      </Animated.View>
    </View>
  );
});

const letThrough = { pointerEvents: 'none' } as const;
