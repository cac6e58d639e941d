import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderHandlers, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { useAlertProps } from '../text/useAlertProps';

export interface LMTopBannerHandle {
  /** Again while it shows, it stays for as long anew. */
  show: () => void;
}

interface Props {
  I18nId: string;
  icon: ReactNode;
  /** Milliseconds. */
  leaveDuration: number;
  style?: ViewStyle;
  ref: Ref<LMTopBannerHandle>;
}

const ENTER_DURATION = 300;
const STAY = 3000;
const HEIGHT = 48;
const TOP = 8;
const DRAG_START = 4;

const Message = ({ text }: { text: string }) => (
  <LMText {...useAlertProps(text)} adjustsFontSizeToFit numberOfLines={1} semibold style={s.ml2}>
    {text}
  </LMText>
);

/** A short notice that slides down from above its parent, and back by itself or when it is dragged. */
export const LMTopBanner = ({ I18nId, icon, leaveDuration, style, ref }: Props) => {
  const [isShown, setIsShown] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const startY = useRef(0);

  const slide = (toValue: number, duration: number) =>
    Animated.timing(progress, {
      toValue,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: !isWeb,
    });
  const run = (motion: Animated.CompositeAnimation) =>
    motion.start(({ finished }) => finished && setIsShown(false));
  const show = () => {
    setIsShown(true);
    run(
      Animated.sequence([
        slide(1, ENTER_DURATION),
        Animated.delay(STAY - ENTER_DURATION),
        slide(0, leaveDuration),
      ]),
    );
  };
  useImperativeHandle(ref, () => ({ show }));

  const drag: GestureResponderHandlers = {
    onStartShouldSetResponder: ({ nativeEvent }) => {
      startY.current = nativeEvent.pageY;
      return true;
    },
    onResponderMove: ({ nativeEvent }) => {
      if (Math.abs(nativeEvent.pageY - startY.current) >= DRAG_START) run(slide(0, leaveDuration));
    },
  };

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-HEIGHT - TOP, 0] });
  return isShown ? (
    <Animated.View
      {...drag}
      style={[
        dropShadowStyle,
        s.absolute,
        s.asc,
        s.flx_row,
        s.aic,
        s.jcc,
        s.bg_primary,
        s.br4,
        s.ph3,
        bar,
        style,
        { transform: [{ translateY }] },
      ]}
    >
      {icon}
      <Message text={t(I18nId)} />
    </Animated.View>
  ) : null;
};

const bar: ViewStyle = { top: TOP, height: HEIGHT, zIndex: 10 };
