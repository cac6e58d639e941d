import { Animated } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

/** How far the feed on show is scrolled. The shop's header follows it. */
export const shopFeedScroll = new Animated.Value(0);

export const scrollEndDragVelocity = new Animated.Value(0);

export const resetSearchBarAnimation = () => {
  shopFeedScroll.setValue(0);
  scrollEndDragVelocity.setValue(0);
};

/** The props by which a list drives the two values. */
export const createScrollProps = () => ({
  scrollEventThrottle: 16,
  onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: shopFeedScroll } } }], {
    useNativeDriver: !isWeb,
  }),
  onScrollEndDrag: Animated.event([{ nativeEvent: { velocity: { y: scrollEndDragVelocity } } }], {
    // iPhones tell the end of a drag to the script alone.
    useNativeDriver: false,
  }),
});
