import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StatusBar, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s } from '#/core/styles/tachyons';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { useTopSlide } from './useTopSlide';

interface Props {
  show?: boolean;
  header?: ReactNode;
  children?: ReactNode;
  onClosePress?: () => void;
  autoClose?: boolean;
  duration?: number;
  initialDelay?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textColor?: string;
  /** Lightens the status bar while the panel is shown. */
  invertStatusBar?: boolean;
}

const panel: ViewStyle = {
  borderBottomLeftRadius: 20,
  borderBottomRightRadius: 20,
  zIndex: 1000,
};

const useInvertedStatusBar = (isInverted: boolean, delay: number) => {
  const isLight = useRef(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      isLight.current = isInverted;
      StatusBar.setBarStyle(isInverted ? 'light-content' : 'dark-content');
    }, delay);
    return () => clearTimeout(timer);
  }, [isInverted, delay]);

  const darken = () => {
    isLight.current = false;
    StatusBar.setBarStyle('dark-content');
  };
  // The next screen must not keep the light bar of a panel that went with its screen.
  useEffect(
    () => () => {
      if (isLight.current) StatusBar.setBarStyle('dark-content');
    },
    [],
  );
  return darken;
};

export const LMMegaToast = ({
  show = false,
  header,
  children,
  onClosePress,
  autoClose,
  duration,
  initialDelay,
  containerStyle,
  textColor,
  invertStatusBar = false,
}: Props) => {
  const delay = initialDelay || 100;
  const insets = useSafeAreaInsets();
  const darkenStatusBar = useInvertedStatusBar(invertStatusBar && show, delay);
  const close = () => {
    darkenStatusBar();
    onClosePress?.();
  };
  const slide = useTopSlide({
    show,
    autoClose,
    duration,
    initialDelay: delay,
    onAutoClosed: close,
  });
  return (
    <Animated.View
      pointerEvents={show ? 'auto' : 'none'}
      onLayout={slide.onLayout}
      style={[s.absolute, s.top_0, s.w_100, s.pa3, panel, containerStyle, slide.style]}
    >
      <View aria-hidden={!show} style={{ paddingTop: insets.top }}>
        <View style={[s.flx_row, s.aic, s.jcsb, s.mv2, s.ml2]}>
          {header}
          {onClosePress ? (
            <LMCloseButton relative type="thicker" color={textColor} onPress={close} />
          ) : null}
        </View>
        {children}
      </View>
    </Animated.View>
  );
};
