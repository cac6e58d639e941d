import { useEffect, useMemo, useState } from 'react';
import { Animated } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

const SNAP_DURATION = 200;

/** From 0 to `-distance` as the list scrolls down, and back as soon as it scrolls up. A pull past its start moves nothing. */
const createListHeaderHideSnapAnimation = (
  scroll: Animated.Value,
  snapOffset: Animated.Value,
  distance: number,
  start = 0,
) => {
  const scrolled = scroll.interpolate({
    inputRange: [start, start + 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });
  // oxlint-disable-next-line typescript/no-unsafe-class-instance-assignment -- the typings hide the base class
  return Animated.multiply(Animated.diffClamp(Animated.add(scrolled, snapOffset), 0, distance), -1);
};

/** The vertical translation of a header that hides over a list, and is never left halfway by a drag. */
export const useListHeaderHideSnapAnimation = (
  scroll: Animated.Value,
  endDragVelocity: Animated.Value,
  distance: number,
  start = 0,
) => {
  const [snapOffset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    let offset = start;
    let isGoingDown = false;
    // The sign of the velocity differs between the systems, so the direction is read off the offset.
    const following = scroll.addListener(({ value }) => {
      if (value !== offset) isGoingDown = value > offset;
      offset = value;
    });
    const snapping = endDragVelocity.addListener(() => {
      const step = isGoingDown && offset - start > distance ? distance : -distance;
      snapOffset.stopAnimation(current =>
        Animated.timing(snapOffset, {
          toValue: current + step,
          duration: SNAP_DURATION,
          useNativeDriver: !isWeb,
        }).start(),
      );
    });
    return () => {
      scroll.removeListener(following);
      endDragVelocity.removeListener(snapping);
    };
  }, [scroll, endDragVelocity, snapOffset, distance, start]);

  return useMemo(
    () => createListHeaderHideSnapAnimation(scroll, snapOffset, distance, start),
    [scroll, snapOffset, distance, start],
  );
};
