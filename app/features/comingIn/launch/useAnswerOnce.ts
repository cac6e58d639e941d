import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** For the prompts around a login: a second tap would answer the next prompt unseen. */
export const useAnswerOnce = (answer: () => void) => {
  const hasAnswered = useRef(false);
  useFocusEffect(
    useCallback(() => {
      hasAnswered.current = false;
    }, []),
  );
  return () => {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    answer();
  };
};
