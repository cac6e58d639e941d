import { useRef, useState } from 'react';
import { Animated, Keyboard } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

const SLIDE_DURATION = 200;
const CLOSING_DELAY = 100;

interface Options {
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Opens and closes the list of a picker. */
export const usePickerList = ({ onFocus, onBlur }: Options) => {
  const [isShown, setIsShown] = useState(false);
  const [slide] = useState(() => new Animated.Value(0));
  /** From the first close on, taps on the list that is going away do nothing. */
  const isOpen = useRef(false);

  const slideTo = (toValue: number, delay = 0) =>
    Animated.timing(slide, { toValue, delay, duration: SLIDE_DURATION, useNativeDriver: !isWeb });

  const open = () => {
    if (isOpen.current) return;
    isOpen.current = true;
    Keyboard.dismiss();
    onFocus?.();
    setIsShown(true);
    slideTo(1).start();
  };
  const closeThen = (afterwards?: () => void) => {
    if (!isOpen.current) return;
    isOpen.current = false;
    onBlur?.();
    slideTo(0, CLOSING_DELAY).start(() => {
      // It may have been opened anew meanwhile.
      if (!isOpen.current) setIsShown(false);
      afterwards?.();
    });
  };
  // A press would hand its event to `closeThen`.
  const close = () => closeThen();
  return { isShown, isOpen, slide, open, close, closeThen };
};
