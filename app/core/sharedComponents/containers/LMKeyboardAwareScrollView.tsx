import { useEffect, useRef } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  TextInput,
} from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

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
  // Otherwise the first tap on a button would only close the keyboard.
  keyboardShouldPersistTaps = 'handled',
  onFocus,
  onLayout,
  onScroll,
  onContentSizeChange,
  ...rest
}: LMKeyboardAwareScrollViewProps) => {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);

  const showEnd = () => {
    if (scrollToEnd) scrollView.current?.scrollToEnd();
  };
  const keyboardTop = useRef<number>(undefined);
  const showFocusedInput = () => {
    const top = keyboardTop.current;
    if (top === undefined) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height + extraScrollHeight + extraHeight - top;
      if (hidden > 0) scrollView.current?.scrollTo({ y: offset.current + hidden });
    });
  };
  const handleKeyboard = useEffectEvent((top?: number) => {
    keyboardTop.current = top;
    showFocusedInput();
  });

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', event =>
        handleKeyboard(event.endCoordinates.screenY),
      ),
      Keyboard.addListener('keyboardDidHide', () => handleKeyboard()),
    ];
    return () => listeners.forEach(listener => listener.remove());
  }, []);

  useEffect(() => {
    if (scrollToEnd) scrollView.current?.scrollToEnd();
  }, [scrollToEnd]);

  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      scrollEventThrottle={16}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      {...rest}
      ref={scrollView}
      onFocus={event => {
        // The keyboard stays while the focus moves from field to field.
        showFocusedInput();
        onFocus?.(event);
      }}
      onLayout={event => {
        // Where the app has shrunk for the keyboard, there is further to scroll now.
        showFocusedInput();
        onLayout?.(event);
      }}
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
