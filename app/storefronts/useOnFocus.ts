import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '../helpers/useEffectEvent';

/** Runs whenever the screen gains focus, and when the subject changes while it has it. Never without a subject. */
export const useOnFocus = (subject: unknown, callback: () => void) => {
  const isFocused = useIsFocused();
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused && subject) run();
  }, [isFocused, subject]);
};
