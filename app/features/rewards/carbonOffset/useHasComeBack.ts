import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** True from the app's return to the foreground until the screen has been drawn once with the focus. */
export const useHasComeBack = () => {
  const [hasComeBack, setHasComeBack] = useState(false);

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', next => {
      setHasComeBack(next === 'active' && (previous === 'inactive' || previous === 'background'));
      previous = next;
    });
    return () => subscription.remove();
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (hasComeBack) setHasComeBack(false);
    }, [hasComeBack]),
  );

  return hasComeBack;
};
