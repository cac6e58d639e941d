import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

/** A field that takes the focus while its screen still slides in makes the slide jump. */
const SCREEN_SLIDE = 450;

/** Gives the ref for a form's first field. A screen that has been left by then takes no focus from the next. */
export const useFocusWhenShown = (isWanted = () => true) => {
  const navigation = use(NavigationContext);
  const field = useRef<TextInput>(null);
  const focus = useEffectEvent(() => {
    if (navigation?.isFocused() !== false && isWanted()) field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => focus(), SCREEN_SLIDE);
    return () => clearTimeout(timer);
  }, []);
  return field;
};
