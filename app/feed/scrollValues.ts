import { Animated } from 'react-native';

/** How far the feed on show is scrolled. The shop's header follows it. */
export const shopFeedScroll = new Animated.Value(0);

export const scrollEndDragVelocity = new Animated.Value(0);

export const resetSearchBarAnimation = () => {
  shopFeedScroll.setValue(0);
  scrollEndDragVelocity.setValue(0);
};
