import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Keyboard,
  type KeyboardEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  TextInput,
} from 'react-native';

export interface LMKeyboardAwareScrollViewProps extends ScrollViewProps {
  /** Points to keep between the focused input and the keyboard. */
  extraScrollHeight?: number;
  extraHeight?: number;
  /** Shows the end of the content. */
  scrollToEnd?: boolean;
}

/** A scroll view that keeps the focused input above the keyboard. */
export const LMKeyboardAwareScrollView = ({
  extraScrollHeight = 0,
  extraHeight = 0,
  scrollToEnd = false,
  onScroll,
  onContentSizeChange,
  ...rest
}: LMKeyboardAwareScrollViewProps) => {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);

  const showEnd = () => {
    if (scrollToEnd) scrollView.current?.scrollToEnd();
  };
  const showFocusedInput = useEffectEvent(({ endCoordinates }: KeyboardEvent) => {
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + extraScrollHeight + extraHeight - endCoordinates.screenY;
      if (hidden > 0) scrollView.current?.scrollTo({ y: offset.current + hidden });
    });
  });

  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', showFocusedInput);
    return () => listener.remove();
  }, []);

  useEffect(() => {
    if (scrollToEnd) scrollView.current?.scrollToEnd();
  }, [scrollToEnd]);

  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      scrollEventThrottle={16}
      {...rest}
      ref={scrollView}
      onScroll={(event: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onContentSizeChange={(width, height) => {
        showEnd();
        onContentSizeChange?.(width, height);
      }}
    />
  );
};
