import { type ComponentRef, useEffect, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

const MEASURE_INTERVAL = 500;

interface Props extends ViewProps {
  /** Told `false` at mount, then of every change. */
  onChange: (isVisible: boolean) => void;
}

/** The left edge doesn't count. A bottom of 0 is a view that isn't laid out. */
const liesInWindow = (top: number, bottom: number, right: number) => {
  const { width, height } = Dimensions.get('window');
  // A view as wide as the window is measured a fraction of a point wider on some densities.
  return bottom !== 0 && top >= 0 && bottom <= height && right > 0 && Math.floor(right) <= width;
};

/** Says whether its content lies wholly on the screen. It polls, and so needs no help from what scrolls it. */
export const VisibilitySensor = ({ onChange, children, ...viewProps }: Props) => {
  const view = useRef<ComponentRef<typeof View>>(null);
  const report = useEffectEvent(onChange);

  useEffect(() => {
    let wasVisible = false;
    report(false);
    const timer = setInterval(() => {
      view.current?.measureInWindow((x, y, width, height) => {
        const isVisible = liesInWindow(y, y + height, x + width);
        if (!view.current || isVisible === wasVisible) return;
        wasVisible = isVisible;
        report(isVisible);
      });
    }, MEASURE_INTERVAL);
    return () => clearInterval(timer);
  }, []);

  return (
    <View {...viewProps} ref={view} collapsable={false}>
      {children}
      <View />
    </View>
  );
};
