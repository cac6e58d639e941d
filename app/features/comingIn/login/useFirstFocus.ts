import { type RefObject, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** The keyboard would make the opening of the screen stutter. */
const OPENING_DURATION = 500;

/** Gives a field the focus once its screen has opened. Other fields call what it returns when they have it first. */
export const useFirstFocus = (field: RefObject<TextInput | null>, isWanted: boolean) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (isWanted) timer.current = setTimeout(() => field.current?.focus(), OPENING_DURATION);
    return () => clearTimeout(timer.current);
  }, [field, isWanted]);
  return () => clearTimeout(timer.current);
};
