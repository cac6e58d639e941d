import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';

import { isAndroid, isWeb } from '#/core/helpers/platform';
import { useListHeaderHideSnapAnimation } from '#/core/sharedComponents/rows/listHeaderHideSnapAnimation';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getActiveStoreFilters, getActiveStoreSort } from '../selectors';
import { storeGridScrollY, storeGridScrollYVelocity } from './scrollValues';

const HEIGHT = 40;
const place: ViewStyle = { position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT };

interface Props {
  isHidden: boolean;
  children: ReactNode;
}

/** Lies over the top of the grid, and slides away while that scrolls down. */
export const SlidingFilterBar = ({ isHidden, children }: Props) => {
  const filters = useAppSelector(getActiveStoreFilters);
  const sort = useAppSelector(getActiveStoreSort);
  const translateY = useListHeaderHideSnapAnimation(
    storeGridScrollY,
    storeGridScrollYVelocity,
    HEIGHT,
  );

  // A list that is loaded anew starts at its top without a scroll event.
  useEffect(() => {
    Animated.timing(storeGridScrollY, {
      toValue: 0,
      duration: isAndroid ? 10 : 0,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: !isWeb,
    }).start();
  }, [filters, sort]);

  return (
    <Animated.View
      aria-hidden={isHidden}
      pointerEvents={isHidden ? 'none' : 'auto'}
      style={[place, s.bg_white, { opacity: isHidden ? 0 : 1, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
};
