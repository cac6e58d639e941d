import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** The screen has come in by then. */
const DELAY = 300;

/** Turns true a moment after the screen has opened, and lets what then appears slide in. */
export const useDelayLayoutAnimation = () => {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      setIsDue(true);
    }, DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isDue;
};
