import { useEffect, useEffectEvent, useRef } from 'react';
import type { TextInput } from 'react-native';

/** A field that takes the focus while its screen still slides in makes the slide jump. */
const SCREEN_SLIDE = 450;

/** Gives the ref for a form's first field. */
export const useFocusWhenShown = (isWanted: () => boolean) => {
  const field = useRef<TextInput>(null);
  const focus = useEffectEvent(() => {
    if (isWanted()) field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => focus(), SCREEN_SLIDE);
    return () => clearTimeout(timer);
  }, []);
  return field;
};
