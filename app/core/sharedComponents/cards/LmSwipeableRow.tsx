import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type GestureResponderHandlers,
  type LayoutChangeEvent,
  TouchableOpacity,
  View,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';

interface Props {
  rowContent?: ReactNode;
  /** Drawn on the button that a swipe to the left, or the keyboard's focus, reveals. Without it there is nothing to reveal. */
  buttonContent?: ReactNode;
  /** What screen readers call the button. */
  buttonLabel?: string;
  buttonColor?: string;
  buttonOnPress?: () => void;
}

const SWIPE_START = 10;

/** Slides the row aside. Touches that move up or down are left to the list around it. */
const useSwipe = () => {
  const [offset] = useState(() => new Animated.Value(0));
  const start = useRef({ x: 0, y: 0, offset: 0 });
  const settledAt = useRef(0);
  // Not state: each row that a list adds would be drawn twice.
  const buttonWidth = useRef(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    buttonWidth.current = nativeEvent.layout.width;
  };

  const getOffset = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(
      Math.max(start.current.offset + nativeEvent.pageX - start.current.x, -buttonWidth.current),
      0,
    );

  const settle = (toValue: number) => {
    settledAt.current = toValue;
    Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: !isWeb }).start();
  };
  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, offset: settledAt.current };
      return false;
    },
    onMoveShouldSetResponderCapture: ({ nativeEvent }) => {
      const across = Math.abs(nativeEvent.pageX - start.current.x);
      const down = Math.abs(nativeEvent.pageY - start.current.y);
      return across > SWIPE_START && across > down;
    },
    // Or Android's list takes the touch back as soon as the thumb strays up or down.
    onResponderGrant: () => true,
    onResponderTerminationRequest: () => false,
    onResponderMove: event => offset.setValue(getOffset(event)),
    onResponderRelease: event =>
      settle(getOffset(event) < -buttonWidth.current / 2 ? -buttonWidth.current : 0),
    onResponderTerminate: () => settle(0),
  };
  const open = () => settle(-buttonWidth.current);
  return { offset, handlers, measure, open, close: () => settle(0) };
};

const RowOverButton = ({
  rowContent,
  buttonContent,
  buttonLabel,
  buttonColor,
  buttonOnPress,
}: Props) => {
  const { offset, handlers, measure, open, close } = useSwipe();
  const press = () => {
    close();
    buttonOnPress?.();
  };
  return (
    <View {...handlers} style={s.of_hidden}>
      <Animated.View style={[s.bg_white, { zIndex: 1, transform: [{ translateX: offset }] }]}>
        {rowContent}
      </Animated.View>
      <View onLayout={measure} style={[s.absolute, s.top_0, s.bottom_0, s.right_0]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={buttonLabel}
          onFocus={open}
          onBlur={close}
          onPress={press}
          style={[s.flx_i, s.aic, s.jcc, s.ph4, { backgroundColor: buttonColor }]}
        >
          {buttonContent}
        </TouchableOpacity>
      </View>
    </View>
  );
};

export const LmSwipeableRow = (props: Props) =>
  props.buttonContent ? <RowOverButton {...props} /> : props.rowContent;
