import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

const MEASURE_INTERVAL = 500;

interface Props extends ViewProps {
  /** Told `false` at mount, then of every change that is seen while the screen has the focus. */
  onChange: (isVisible: boolean) => void;
}

/** The left edge doesn't count. A bottom of 0 is a view that isn't laid out. */
const liesInWindow = (top: number, bottom: number, right: number) => {
  const { width, height } = Dimensions.get('window');
  // A view as wide as the window is measured a fraction of a point wider on some densities.
  return bottom !== 0 && top >= 0 && bottom <= height && right > 0 && Math.floor(right) <= width;
};

/**
 * Says whether its content lies wholly on the screen. It polls, and so needs no help from what scrolls it; but not below
 * another screen or tab, where each measure would hold up what the consumer sees.
 */
export const VisibilitySensor = ({ onChange, children, ...viewProps }: Props) => {
  const view = useRef<ComponentRef<typeof View>>(null);
  const wasVisible = useRef(false);
  const report = useEffectEvent(onChange);
  const isFocused = useIsFocused();

  useEffect(() => {
    report(false);
  }, []);

  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setInterval(() => {
      view.current?.measureInWindow((x, y, width, height) => {
        const isVisible = liesInWindow(y, y + height, x + width);
        if (!view.current || isVisible === wasVisible.current) return;
        wasVisible.current = isVisible;
        report(isVisible);
      });
    }, MEASURE_INTERVAL);
    return () => clearInterval(timer);
  }, [isFocused]);

  return (
    <View {...viewProps} ref={view} collapsable={false}>
      {children}
      <View />
    </View>
  );
};
