import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** A field that takes the focus while its screen still slides in makes the slide jump. */
const SCREEN_SLIDE = 500;

/**
 * Gives the ref for a form's first field, and what the other fields call when the consumer is in them before it takes
 * the focus. A screen that has been left by then takes none from the next.
 */
export const useFocusWhenShown = (isWanted = true) => {
  const navigation = use(NavigationContext);
  const field = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isWanted) return undefined;
    timer.current = setTimeout(() => {
      if (navigation?.isFocused() !== false) field.current?.focus();
    }, SCREEN_SLIDE);
    return () => clearTimeout(timer.current);
  }, [isWanted, navigation]);
  return [field, () => clearTimeout(timer.current)] as const;
};
