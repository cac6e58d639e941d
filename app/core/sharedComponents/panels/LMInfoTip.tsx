import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMButton } from '../buttons/LMButton';
import { LMText } from '../text/LMText';
import { TooltipTriangle } from './TooltipTriangle';

const TRIANGLE_HEIGHT = 11;

interface Props {
  title?: string;
  body?: string;
  children?: ReactNode;
  onPress?: () => void;
  showButton?: boolean;
  buttonText?: string;
  buttonOnPress?: () => void;
  /** Milliseconds before the tip fades in. */
  delay?: number;
  trianglePointUp?: boolean;
  triangleColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  containerBodyStyle?: StyleProp<ViewStyle>;
  triangleStyle?: StyleProp<ViewStyle>;
}

export const LMInfoTip = ({
  title,
  body,
  children,
  onPress,
  showButton,
  buttonText,
  buttonOnPress,
  delay = 0,
  trianglePointUp = false,
  triangleColor = palette.secondary,
  containerStyle,
  containerBodyStyle,
  triangleStyle,
}: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [firstDelay] = useState(delay);
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: firstDelay,
      useNativeDriver: !isWeb,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, firstDelay]);

  const pointer = (
    <View style={[s.aic, trianglePointUp ? s.jcfs : s.jcfe, { height: TRIANGLE_HEIGHT }]}>
      <TooltipTriangle
        color={triangleColor}
        height={TRIANGLE_HEIGHT}
        pointUp={trianglePointUp}
        style={triangleStyle}
      />
    </View>
  );
  // A disabled frame would have its buttons announced as disabled too.
  const Frame = onPress ? Pressable : View;
  return (
    <Animated.View style={[s.w_90, s.asc, containerStyle, { opacity }]}>
      <Frame {...(onPress && { onPress })}>
        {trianglePointUp ? pointer : null}
        <View style={[s.ass, s.br3, s.pa3, s.bg_secondary, containerBodyStyle]}>
          <View style={s.ph3}>
            {title ? <LMText style={[s.f5, s.b, s.white]}>{title}</LMText> : null}
            {body ? <LMText style={[s.f6, s.white, s.mv2]}>{body}</LMText> : null}
            {children}
            {showButton ? (
              <LMButton type="transparent" onPress={buttonOnPress} style={s.mt2}>
                {buttonText}
              </LMButton>
            ) : null}
          </View>
        </View>
        {trianglePointUp ? null : pointer}
      </Frame>
    </Animated.View>
  );
};
